import { builtinEnvironments } from 'vitest/runtime';

/**
 * Gives tests a browser's window for the client. Modules are still loaded as in Node, so that tests can import the world as well.
 */
export default { ...builtinEnvironments['happy-dom'], viteEnvironment: 'ssr' };
