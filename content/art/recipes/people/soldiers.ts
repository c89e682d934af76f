import { folders, type Row } from '../../kit/folder.ts';
import type { RampName } from '../../kit/palette.ts';
import { soldier, type Action, type Arm, type Headgear } from '../../kit/sprite/soldier.ts';
import { group, move } from '../../kit/svg.ts';
import { animation } from '../../kit/workshop.ts';

/**
 * Battles play pictures by name: the player's three kinds of soldiers, and the enemies' troops. The first kind faces right;
 * the battle turns the others, so they are painted facing left.
 */
const troops: Readonly<Record<string, readonly [Arm, RampName, Headgear?]>> = {
  hero_1: ['spear', 'cinnabar'],
  hero_2: ['blade', 'plum'],
  hero_3: ['bow', 'gold'],
  npc_1: ['blade', 'moss', 'scarf'],
  npc_2: ['blade', 'silver', 'scarf'],
  npc_3: ['spear', 'indigo', 'straw'],
  npc_4: ['spear', 'ink'],
  npc_5: ['blade', 'sandal', 'fur'],
  npc_6: ['spear', 'jade', 'straw'],
  npc_7: ['blade', 'indigo'],
  npc_8: ['spear', 'paper', 'scarf'],
  npc_9: ['spear', 'silver', 'fur'],
  npc_10: ['bow', 'indigo', 'fur'],
  npc_11: ['spear', 'moss'],
  npc_12: ['blade', 'ink', 'scarf'],
  npc_13: ['spear', 'silver'],
};

/** Moments of each action, as frames of the full animation. */
const moments: Readonly<Record<string, readonly [Action, readonly number[]]>> = {
  standby: ['stand', [0]],
  move: ['move', [0, 1, 2, 3, 4, 5, 6].map((step) => (step * 6) / 7)],
  attack: ['attack', [1, 3, 4]],
  death: ['death', [2, 4]],
};

const [width, height] = [136, 110];

function pictures([name, [arm, colour, wears]]: readonly [string, readonly [Arm, RampName, Headgear?]]) {
  const draw = (action: Action, frame: number) => () => {
    const man = move(action === 'attack' ? 12 : 21, 17, soldier(arm, colour, action, frame, wears));
    return name === 'hero_1' ? man : group(`translate(${width} 0) scale(-1 1)`, man);
  };
  const single = Object.entries(moments).flatMap(([word, [action, frames]]) =>
    frames.map((frame, i): [string, Row] => [`${name}_${word}_${i + 1}.png`, [width, height, draw(action, frame)]]),
  );
  return [[`${name}.png`, animation(width, height, 1, draw('stand', 0))] as const, ...single];
}

export const soldiers = folders({ 'def/assets/people/soldier': Object.fromEntries(Object.entries(troops).flatMap(pictures)) });
