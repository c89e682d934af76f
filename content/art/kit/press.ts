import { render } from './render.ts';

// A process that turns drawings into pictures, one at a time, for `presses.ts`.
process.on('message', (svg: string) => void render({ svg }).then((bytes) => process.send!(bytes)));
