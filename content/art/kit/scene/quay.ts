import { ramps } from '../palette.ts';
import { box, group, line, linear, move, oval } from '../svg.ts';
import { beam, brackets } from './facade.ts';
import { paving } from './ground.ts';
import { view } from './hall.ts';
import { cloud, mist, mountains } from './land.ts';
import { vignette } from './light.ts';
import { junk } from './masonry.ts';
import { roof } from './roof.ts';
import { column, emptyBoard } from './room.ts';
import { sack, strongBox } from './stores.ts';

const [horizon, kerb] = [930, 1600];

/** The roofed gate through which all goods come ashore; its board hangs with its middle at `board`. */
const gate = (width: number, height: number, board: number) => {
  const top = board - 150;
  return (
    move(0, top + 84, brackets(width, 34)) +
    move(0, top + 116, beam(width, 44)) +
    move(
      width / 2,
      top + 20,
      roof({ width: width * 1.5, depth: 330, ridge: width * 1.2, eaves: 0, top: 180, gable: 0.42 }, ramps.jade, view(0, 27), 27),
    ) +
    [0, width].map((x) => column(x, top + 84, height, 84)).join('') +
    emptyBoard(4, width / 2, board, 72)
  );
};

/** Currents, and here and there a crest as court painters draw them: silver falls before it. */
const calmSea = (width: number) => {
  const currents = [
    [760, 200, 300, 34],
    [330, 340, 330, 44],
    [800, 450, 290, 40],
    [300, 580, 270, 34],
  ] as const;
  const crests = [
    [610, 150, 0.7],
    [820, 230, 0.8],
    [250, 290, 0.8],
    [640, 380, 0.95],
    [390, 460, 1],
    [800, 520, 1.05],
    [240, 610, 1.1],
    [660, 630, 1.1],
  ] as const;
  return (
    box(0, horizon, width, kerb - horizon, 0, linear(['#7fbec0', '#5aa3ad', '#4b93a0'])) +
    currents.map(([x, y, rx, ry], i) => oval(x, horizon + y, rx, ry, i % 2 ? '#7fc0c2' : '#3f8a98', { opacity: 0.22 })).join('') +
    crests
      .map(([x, y, size]) =>
        group(
          `translate(${x} ${horizon + y}) scale(${size})`,
          line(
            'M-62 0A31 22 0 0 1 0 0A31 22 0 0 1 62 0M-50 0A19 13 0 0 1 -12 0M12 0A19 13 0 0 1 50 0M-90 0H-62M62 0H104',
            '#d5efe8',
            3,
            { opacity: 0.5 },
          ),
        ),
      )
      .join('')
  );
};

/** The quay of the customs house in the morning: ships under sail, and room in the middle to weigh silver. */
export const quay = (width: number, height: number) =>
  box(0, 0, width, horizon + 10, 0, linear(['#8fc3d3', '#c9e2da', '#f6ecd0'])) +
  cloud(96, 482, 200, '#fffaf0', 0.85) +
  cloud(776, 470, 230, '#fffaf0', 0.8) +
  move(
    -20,
    horizon,
    mountains({ seed: 'quay far', width: width + 40, height: 270, colour: '#9dc0c6', mist: '#f3ecd0', peaks: 7, texture: 0.2 }),
  ) +
  move(
    -20,
    horizon + 4,
    mountains({ seed: 'quay near', width: width + 40, height: 130, colour: '#6f9f9f', mist: '#e4ecd6', peaks: 9 }),
  ) +
  calmSea(width) +
  box(
    0,
    horizon,
    width,
    260,
    0,
    linear([
      [0, '#f3f1d8', 0.85],
      [1, '#cfe8e0', 0],
    ]),
  ) +
  mist(width / 2, horizon, width * 1.3, 60, '#fff8e4', 0.8) +
  junk(372, 1130, 180) +
  junk(284, 976, 80) +
  paving(0, kerb, width, height - kerb, 'quay', '#d6c8a4', 216) +
  box(0, kerb - 12, width, 26, 0, linear(['#f4ecd4', '#cfc19c']), { stroke: '#8f8263', 'stroke-width': 2.2 }) +
  strongBox(150, 2040, 240, 'silver') +
  sack(330, 2060, 150) +
  strongBox(930, 2040, 240, 'gold') +
  sack(750, 2060, 150) +
  gate(width, kerb + 60, 410) +
  vignette(width, height, 0.4, 0.1);
