import { builtinEnvironments } from 'vitest/runtime';

/** A browser's window for the client, while files of the project keep their place on the disk, so that tests may bring the world in. */
export default { ...builtinEnvironments['happy-dom'], viteEnvironment: 'ssr' };
