/**
 * Builds the game and serves it: `npm start`, on another port with `npm start -- 8080`. When the page is loaded after a
 * change, the game is built anew first.
 */
import { execFile } from 'node:child_process';
import { createReadStream, existsSync, lstatSync, readdirSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { networkInterfaces } from 'node:os';
import { extname, join } from 'node:path';
import { pipeline } from 'node:stream';
import { promisify } from 'node:util';
import { commandLine, numberOf, refuse } from './command-line.ts';
import { root } from './svg.ts';

const www = join(root, 'www/');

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

/** `prepare` runs before the page is sent; when it fails, the page says why. */
export function serve(port: number, prepare?: () => Promise<void>): Promise<Server> {
  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const { pathname } = new URL(request.url ?? '/', 'http://game');
    const file = join(www, decodeURIComponent(pathname), pathname.endsWith('/') ? 'index.html' : '');
    if (!file.startsWith(www)) return response.writeHead(404).end();
    if (file.endsWith('.html')) {
      const problem = await prepare?.().catch(String);
      if (problem) return response.writeHead(500, { 'content-type': 'text/plain; charset=utf-8' }).end(problem);
    }
    if (!existsSync(file) || !statSync(file).isFile()) return response.writeHead(404).end();
    response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
    // A download that is broken off needs no answer, but its file is closed.
    pipeline(createReadStream(file), response, () => undefined);
  };
  const server = createServer((request, response) => {
    // An address that can't be read.
    answer(request, response).catch(() => response.writeHead(400).end());
  });
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, () => done(server));
  });
}

/** When each file was last changed that the game is made from: any of them may have a time in the future. */
function changed(): string {
  const files = ['src', 'pictures', 'sounds', 'fonts', 'tools'].flatMap(folder => [
    folder,
    ...readdirSync(root + folder, { recursive: true }).map(file => `${folder}/${file}`),
  ]);
  // Some editors keep a lock beside what they edit: a link that leads nowhere.
  return files.map(file => lstatSync(root + file).mtimeMs).join();
}

let built = '';
let building = Promise.resolve();

/** Builds after a change, one build at a time; in a process of its own, which reads all sources anew. */
function keepBuilt(): Promise<void> {
  building = building
    .catch(() => undefined)
    .then(async () => {
      const now = changed();
      if (now === built) return;
      const build = promisify(execFile)(process.execPath, ['--import', 'tsx', 'tools/build.ts', '--map'], {
        cwd: root,
      });
      build.child.stdout?.pipe(process.stdout);
      await build;
      built = now;
    });
  return building;
}

/** The addresses at which others in the network reach this machine. Some containers may not tell them. */
function addresses(): string[] {
  try {
    const places = Object.values(networkInterfaces()).flatMap(found => found ?? []);
    return places.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address);
  } catch {
    return [];
  }
}

/** On this port, or the next free one, which it tells. */
async function start(port: number): Promise<number> {
  try {
    await serve(port, keepBuilt);
    return port;
  } catch (problem) {
    const { code, message } = problem as NodeJS.ErrnoException;
    // Windows keeps about a hundred ports in a row for virtual machines. Those below 1024 may need an administrator.
    const isTaken = code === 'EADDRINUSE' || (code === 'EACCES' && port >= 1024);
    if (!isTaken) refuse(`Port ${port} can't be used (${message}). Try another: npm start -- 8080`);
    return start(port + 1);
  }
}

if (process.argv[1] === import.meta.filename) {
  const port = numberOf('The port', commandLine({}).words[0] ?? process.env.PORT ?? '3000');
  // What is wrong can be mended while it runs.
  await keepBuilt().catch(({ message }) => console.error(message));
  const free = await start(port);
  if (free !== port) console.log(`Port ${port} is taken`);
  console.log(`Ninu's Little Kitchen: http://localhost:${free}/`);
  for (const address of addresses()) console.log(`On a tablet in the same network: http://${address}:${free}/`);
}
