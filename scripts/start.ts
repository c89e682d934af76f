import { build, createServer } from 'vite';
import { startWorld } from '../world/start.ts';
import { builtPages } from './pages.ts';

/** `npm start` plays the built game; `npm run dev` serves the sources, and the page follows every change. */
const isDev = process.argv.includes('--dev');

async function pages() {
  if (!isDev) {
    await build({ logLevel: 'warn' });
    return builtPages('dist/client');
  }
  const vite = await createServer({ appType: 'spa', server: { middlewareMode: true } });
  return vite.middlewares;
}

const wished = Number(process.env['PORT'] ?? 8080);
/** Another world than the usual one, to try things out in. */
const file = process.env['WORLD'];
/** Where it listens: "0.0.0.0" lets in the phone on the desk, and everybody else in the network. */
const host = process.env['WORLD_HOST'];
const open = async (port: number) => startWorld({ port, pages: await shown, ...(file && { file }), ...(host && { host }) });
const shown = pages();
const world = await open(wished).catch((cause: NodeJS.ErrnoException) => {
  if (cause.code !== 'EADDRINUSE') throw cause;
  return open(0);
});
console.log(`\n丹墀录 is open: ${world.address}\n`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void world.stop().then(() => process.exit()));
