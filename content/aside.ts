import { execFile } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';

/** What a maker writes to its output. It computes for seconds, so it has a process of its own and the host goes on answering. */
export async function aside(maker: URL, ...words: string[]): Promise<Uint8Array> {
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', fileURLToPath(maker), ...words], {
    cwd: new URL('..', import.meta.url),
    encoding: 'buffer',
    maxBuffer: 2 ** 26,
  });
  return stdout;
}
