/** Builds the game and serves it: `npm start`, on another port with `npm start -- 8080`. */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, normalize } from 'node:path';
import { buildGame } from './build.ts';
import { root } from './svg.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
};

export function serve(port: number): Promise<Server> {
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://game').pathname));
    const file = `${root}www${path.endsWith('/') ? `${path}index.html` : path}`;
    if (!existsSync(file) || !statSync(file).isFile()) return response.writeHead(404).end();
    response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
    createReadStream(file).pipe(response);
  });
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, () => done(server));
  });
}

if (process.argv[1]?.endsWith('tools/serve.ts')) {
  const port = Number(process.argv[2] ?? process.env.PORT ?? 3000);
  await buildGame();
  await serve(port);
  console.log(`Ninu's Little Kitchen: http://localhost:${port}/`);
}
