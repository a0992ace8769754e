/*
 * Starts the server on a free port and asks for a malformed path and for paths that lead outside,
 * each of which must get an error status.
 */
import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { serve } from '../tools/serve.ts';

test('whatever address it is asked for, the server answers and goes on', async () => {
  const server = await serve(0);
  const ask = async (path: string) =>
    (await fetch(`http://localhost:${(server.address() as AddressInfo).port}${path}`)).status;
  try {
    assert.equal(await ask('/%E0%A4%A'), 400);
    // Encoded like this, the paths reach the server as written; fetch would itself resolve a plain
    // "../".
    for (const outside of ['/%2e%2e%2fpackage.json', '/..%5cpackage.json']) assert.equal(await ask(outside), 404);
  } finally {
    server.close();
  }
});
