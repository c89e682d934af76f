import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { basename, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

/** `npm start` plays the built game; `npm run dev` serves the sources, and the page follows every change. */
const isDev = process.argv.includes('--dev');
const starter = process.ppid;
// Whoever reads the log may be gone first, as a terminal that is closed: no line that is lost may end the world.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});

/** The client is built in a process of its own, while this one loads all that follows. */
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
/** Another world than the usual one, to try things out in. */
const file = process.env['WORLD'] ?? '.world/world.json';
/** Where it listens for others: "0.0.0.0" lets in the phone on the desk, and everybody else in the network. */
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
    // Pages hear of changes at a port that goes with the game's own: several games may run beside each other.
    server: {
      middlewareMode: true,
      fs: { deny },
      // Whoever has let others in is reached under names that aren't known here.
      ...(host && { allowedHosts: true }),
      // What was made from the sources: thousands of files, more than some systems watch.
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
    // Windows refuses the ports that it keeps for itself.
    ['EADDRINUSE', 'EACCES'].includes(cause.code ?? '')
      ? // Not just any free port: a browser keeps its player for one address, and would begin anew at every other.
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

// One Ctrl-C comes several times, through npm and tsx: the later ones must not cut the saving short.
let stopping: Promise<never> | undefined;
const stop = (): void => void (stopping ??= world.stop().then(() => process.exit(), giveUp));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
// npm hands a SIGTERM to its shell, which ends by it and tells nobody.
if (process.env['npm_lifecycle_event']) setInterval(() => process.ppid === starter || stop(), 500);
