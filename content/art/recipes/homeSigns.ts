import { runningLight } from '../kit/effects.ts';
import { folders } from '../kit/folder.ts';
import { gilded } from '../kit/lettering.ts';
import { ramps } from '../kit/palette.ts';
import { medallion } from '../kit/surfaces.ts';
import { group, move } from '../kit/svg.ts';
import { animation } from '../kit/workshop.ts';

/** The sign before the player's task, swinging a little. */
const taskSign = (mark: string, tone: keyof typeof ramps) => {
  const turns = [-9, -3, 6, 9, 3, -6];
  return animation(90, 90, turns.length, (frame) =>
    group(
      `translate(45 45) rotate(${turns[frame]})`,
      medallion(0, 0, 35, ramps[tone]),
      gilded(mark, 0, 2, 54, { edgeWidth: 3.4 }),
    ),
  );
};

/** What moves on the buttons and beside the task of the home screen. */
export const homeSigns = folders({
  'def/assets/home': {
    // The medallion of a side button lies above its middle.
    'home_icon.png': animation(176, 178, 12, (frame) => move(1, -13, runningLight(174, frame, 12))),
    'main_task_question.png': taskSign('？', 'indigo'),
    'main_task_exclamation.png': taskSign('！', 'cinnabar'),
  },
});
