import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join, resolve } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { type Browser, chromium, type LaunchOptions } from 'playwright-core';

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The path of the first of these programs that is on the PATH. */
export function findProgram(...names: string[]): string | undefined {
  const folders = (process.env['PATH'] ?? '').split(delimiter).filter(Boolean);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isProgram);
}

/**
 * Opens a browser for the tests: $CHROMIUM, one on the PATH, Chrome or Edge where their installers put them, or the one inside the npm
 * package @sparticuz/chromium, which runs on Linux with x64 alone.
 */
export async function openBrowser(): Promise<Browser> {
  const installed = findProgram('chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome');
  const executablePath = process.env['CHROMIUM'] ?? installed;
  if (executablePath) return chromium.launch({ executablePath });
  for (const channel of ['chrome', 'msedge'])
    try {
      return await chromium.launch({ channel });
    } catch (cause) {
      if (!/distribution .* is not/.test(String(cause))) throw cause;
    }
  if (process.platform === 'linux' && process.arch === 'x64') return chromium.launch(await unpackBrowser());
  throw new Error('The tests need a browser: install Chrome, Edge or Chromium, or name one in $CHROMIUM.');
}

async function unpackBrowser(): Promise<LaunchOptions> {
  let root = dirname(createRequire(import.meta.url).resolve('@sparticuz/chromium'));
  while (!existsSync(join(root, 'bin'))) root = dirname(root);
  const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')) as { version: string };
  // The package unpacks the browser into the folder for temporary files, or runs what already lies there. A folder of our own for each
  // version makes sure that this is the right one.
  const folder = resolve('node_modules/.cache/chromium', version);
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  const temporary = process.env['TMPDIR'];
  process.env['TMPDIR'] = folder;
  const { default: packed } = await import('@sparticuz/chromium');
  const executablePath = await packed.executablePath().finally(() => {
    if (temporary === undefined) delete process.env['TMPDIR'];
    else process.env['TMPDIR'] = temporary;
  });
  // The libraries that a bare system lacks come in the package too.
  if (!existsSync(join(folder, 'lib'))) {
    execFileSync('tar', ['-x', '-C', folder], { input: brotliDecompressSync(readFileSync(join(root, 'bin/al2023.tar.br'))) });
  }
  // A font comes in the package too, but the package's settings look for it in other folders. Without any installed font the browser
  // doesn't show web fonts either.
  const fonts = join(folder, 'fonts');
  writeFileSync(
    join(fonts, 'fonts.conf'),
    `<fontconfig><dir>${fonts}</dir><cachedir>${join(folder, 'font-cache')}</cachedir></fontconfig>`.replaceAll('&', '&amp;'),
  );
  const env = { ...process.env, LD_LIBRARY_PATH: join(folder, 'lib'), FONTCONFIG_PATH: fonts };
  // Without this argument the browser rounds every letter's width to whole pixels, as no player's browser does.
  return { executablePath, env, args: ['--font-render-hinting=none'] };
}
