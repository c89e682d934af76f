import { writeFileSync } from 'node:fs';
import { render } from '../kit/render.ts';
import { actions, cell, framesPerAction, soldierAtlas, type Arm } from '../kit/sprite/soldier.ts';
import type { RampName } from '../kit/palette.ts';
import { box, move, picture } from '../kit/svg.ts';

const armies: readonly (readonly [Arm, RampName])[] = [
  ['spear', 'cinnabar'],
  ['blade', 'indigo'],
  ['bow', 'jade'],
  ['spear', 'plum'],
];
const [wide, tall] = [cell.width * framesPerAction, cell.height * actions.length];
const sheet = picture(wide * 2, tall * 2, () =>
  armies
    .map(([arm, colour], i) =>
      move(
        (i % 2) * wide,
        Math.floor(i / 2) * tall,
        Array.from({ length: framesPerAction * actions.length }, (_, k) =>
          box(
            (k % framesPerAction) * cell.width,
            Math.floor(k / framesPerAction) * cell.height,
            cell.width,
            cell.height,
            0,
            (k + Math.floor(k / framesPerAction)) % 2 ? '#b1b67d' : '#bec28c',
          ),
        ).join(''),
        soldierAtlas(arm, colour),
      ),
    )
    .join(''),
);
writeFileSync('out/soldiers.png', await render(sheet, { format: 'png', colours: 256 }));
