import assert from 'node:assert/strict';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import { serve } from '../tools/serve.ts';

test('whatever address it is asked for, the server answers and goes on', async () => {
  const server = await serve(0);
  const ask = async (path: string) =>
    (await fetch(`http://localhost:${(server.address() as AddressInfo).port}${path}`)).status;
  try {
    assert.deepEqual([await ask('/%E0%A4%A'), await ask('/%2e%2e%2fpackage.json')], [400, 404]);
  } finally {
    server.close();
  }
});
