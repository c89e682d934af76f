import { mkdirSync, writeFileSync } from 'node:fs';
import { figure, type Traits } from '../content/art/kit/figure/figure.ts';
import { allGarments, cutForWomen } from '../content/art/kit/figure/garments.ts';
import { allHats } from '../content/art/kit/figure/hats.ts';
import { allProps } from '../content/art/kit/figure/props.ts';
import { letters } from '../content/art/kit/lettering.ts';
import { ramps } from '../content/art/kit/palette.ts';
import { render } from '../content/art/kit/render.ts';
import { box, clip, linear, move, picture } from '../content/art/kit/svg.ts';

/** `npm run wardrobe` draws sheets of every hat, garment and thing to hold, each with the name that recipes use for it. */

mkdirSync('out/sheets', { recursive: true });

const label = (text: string, x: number, y: number) => letters(text, x, y, 24, { face: 'book', fill: ramps.sandal.dark });

async function sheet(
  file: string,
  names: readonly string[],
  wide: number,
  tall: number,
  draw: (name: string, i: number) => string,
) {
  const columns = Math.floor(2000 / wide);
  const [width, height] = [columns * wide, Math.ceil(names.length / columns) * tall];
  const drawn = picture(width, height, () =>
    [
      box(0, 0, width, height, 0, linear(['#f9efd6', '#ecd9ae'])),
      ...names.map((name, i) =>
        move((i % columns) * wide, Math.floor(i / columns) * tall, draw(name, i), label(name, wide / 2, tall - 18)),
      ),
    ].join(''),
  );
  const path = `out/sheets/${file}.png`;
  writeFileSync(path, await render(drawn, { format: 'png', colours: 256 }));
  console.log(path);
}

const head = (who: Traits) => clip(box(0, 0, 250, 300, 0, '#000'), figure(who, 125, 720, 0.86));

await sheet('hats', allHats, 250, 340, (name, i) =>
  head({ role: 'scholar', seed: i, age: 0.3, holds: 'none', hat: name as Traits['hat'] }),
);
await sheet('garments', allGarments, 280, 540, (name, i) =>
  figure(
    {
      role: cutForWomen(name as NonNullable<Traits['wears']>) ? 'wife' : 'scholar',
      seed: i,
      holds: 'none',
      wears: name as Traits['wears'],
    },
    140,
    490,
    0.6,
  ),
);
await sheet('props', allProps, 330, 540, (name, i) =>
  figure({ role: i % 2 ? 'scholar' : 'wife', seed: i, holds: name as Traits['holds'] }, 165, 490, 0.56),
);
