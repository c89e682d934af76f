import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { basename, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

/** `npm start` serves the built game. `npm run dev` serves the sources, and open pages follow every change of them. */
const isDev = process.argv.includes('--dev');
const starter = process.ppid;
// When a terminal is closed, writing to it fails. Such an error must not end the process before the world is saved.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});

/** Builds the client in another process, while this one loads the modules below. */
function buildClient() {
  const vite = fileURLToPath(new URL('../node_modules/vite/bin/vite.js', import.meta.url));
  return once(spawn(process.execPath, [vite, 'build', '--logLevel', 'warn'], { stdio: 'inherit' }), 'exit');
}
const built = isDev ? undefined : buildClient();

const { makeAhead } = await import('../content/host.ts');
if (built) void makeAhead();
const { startWorld } = await import('../world/host/start.ts');
const { Obstacle } = await import('../world/host/store.ts');

const wished = Number(process.env['PORT'] ?? 8080);
/** The file that the world is kept in. */
const file = process.env['WORLD'] ?? '.world/world.json';
/** The address to listen at. "0.0.0.0" lets in everybody in the network; without any only this machine comes in. */
const host = process.env['WORLD_HOST'];
const secret = process.env['TOOLS_SECRET'];

async function pages() {
  if (built) {
    const { builtPages } = await import('./pages.ts');
    const [failure] = await built;
    if (failure !== 0) process.exit(1);
    return builtPages('dist/client');
  }
  // The world's file holds the secret that all tokens are made with.
  const deny = ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/.world/**', `${basename(file)}*`];
  const { createServer } = await import('vite');
  const vite = await createServer({
    appType: 'spa',
    // Pages hear of changed sources through `ws`. Its port follows from the game's, so that several games can run side by side.
    server: {
      middlewareMode: true,
      fs: { deny },
      // Guests may reach this machine under host names that are not known here.
      ...(host && { allowedHosts: true }),
      // These folders hold thousands of built files, more than some systems can watch.
      watch: { ignored: (path: string) => /^(\.cache|dist|out)\b/.test(relative('', path)) },
      ws: { host: host || '127.0.0.1', port: (wished + 10_000) % 60_000 },
    },
  });
  return vite.middlewares;
}

function giveUp(cause: unknown): never {
  console.error(cause instanceof Obstacle ? `\n${cause.message}\n` : cause);
  process.exit(1);
}

const world = await startWorld({ port: wished, host, secret, file, pages: await pages() }).catch((cause: NodeJS.ErrnoException) =>
  giveUp(
    // EACCES is what Windows says of a port that it has reserved.
    ['EADDRINUSE', 'EACCES'].includes(cause.code ?? '')
      ? // No other port is taken instead: browsers store the player by the address, so he would begin anew at another one.
        new Obstacle(
          `Port ${wished} is taken or barred: free it, or name another in PORT and keep to it, since a player belongs to one address.`,
        )
      : cause,
  ),
);
const nearby = host
  ? world.nearby.map((address) => `\nFrom other devices: ${address}`).join('')
  : '\nOnly this machine comes in; with WORLD_HOST=0.0.0.0 others do, and the machine around a container.';
console.log(`\n丹墀录 is open: ${world.address}${nearby}\nA player belongs to one address; under another one you begin anew.\n`);
if (isDev) console.log('The page follows every change of the files. The world goes by those with which it has started.\n');

// npm and tsx pass a single Ctrl-C on several times. Only the first one stops the world, which then saves in peace.
let stopping: Promise<never> | undefined;
const stop = (): void => void (stopping ??= world.stop().then(() => process.exit(), giveUp));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
// npm passes a SIGTERM only to the shell that has started this process. So the end of that shell must be noticed here.
if (process.env['npm_lifecycle_event']) setInterval(() => process.ppid === starter || stop(), 500);
