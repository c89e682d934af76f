/*
 * Paints the pictures for finding and marrying a match: the shrine, the ponds behind the lists,
 * the wedding screen, niches, rows, tags and buttons. Drawings are strings joined from back to
 * front, so their order decides what covers what; in the shrine, the pelmet comes after the
 * curtains to overlap their upper ends. Pieces are shared: the ponds by day and by night use the
 * same hills, blossom and ducks, and the sign of double joy returns in several pictures. Helpers
 * that return rows put off their drawing until the row's function is called.
 */
import { stacked } from '../../kit/buttons.ts';
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { mandarinDucks, redThread } from '../../kit/items/goodsGifts.ts';
import { invitation } from '../../kit/items/goodsOrders.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { sideEntry } from '../../kit/menu.ts';
import { mix, ramps, type RampName } from '../../kit/palette.ts';
import { sheet, slab, titledSlab } from '../../kit/panels.ts';
import { bough, lotus } from '../../kit/scene/garden.ts';
import { planks } from '../../kit/scene/ground.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { mist, mountains, petals } from '../../kit/scene/land.ts';
import { column, curtain, dais, panelling } from '../../kit/scene/room.ts';
import { potted, table } from '../../kit/scene/furniture.ts';
import { gilt, notched } from '../../kit/surfaces.ts';
import { box, clip, dot, fade, group, line, linear, move, oval, path, radial, shadow } from '../../kit/svg.ts';

const { cinnabar, gold, jade, paper, rose } = ramps;

/** Two joys in one sign, on a round of red silk. */
const doubleJoy = (x: number, y: number, size: number) =>
  move(
    x,
    y,
    shadow(6, dot(0, 0, size, linear([cinnabar.mid, cinnabar.dark], 60), { stroke: gold.deep, 'stroke-width': size * 0.09 })),
    dot(0, 0, size, 'none', { stroke: gilt(60), 'stroke-width': size * 0.055 }),
    dot(0, 0, size * 0.86, 'none', { stroke: gold.mid, 'stroke-width': 2.4 }),
    letters('囍', 0, 0, size * 1.18, {
      face: 'heavy',
      fill: linear([gold.light, gold.mid]),
      edge: cinnabar.deep,
      edgeWidth: size * 0.03,
    }),
  );

/**
 * A burning candle whose foot stands at x, y; everything is a fraction of `tall` and reaches
 * upwards, into negative y. At 110 the wax runs from -94.6 to -6.6 and the flame from -118.8 to
 * -95.7. The holder is drawn last and begins at -8.8, so it covers the lower end of the wax. The
 * glow comes first and stays behind them all.
 */
const candle = (x: number, y: number, tall: number) =>
  move(
    x,
    y,
    dot(
      0,
      -tall,
      tall * 0.5,
      radial([
        [0, '#ffe9a8', 0.8],
        [1, '#ffc861', 0],
      ]),
    ),
    box(-tall * 0.08, -tall * 0.86, tall * 0.16, tall * 0.8, 4, linear([cinnabar.light, cinnabar.mid, cinnabar.dark], 0), {
      stroke: cinnabar.deep,
      'stroke-width': 2,
    }),
    path(
      `M0 ${-tall * 1.08}Q${tall * 0.07} ${-tall * 0.94} 0 ${-tall * 0.87}Q${-tall * 0.07} ${-tall * 0.94} 0 ${-tall * 1.08}Z`,
      '#fff3c4',
      {
        stroke: gold.mid,
        'stroke-width': 2,
      },
    ),
    path(`M${-tall * 0.17} ${-tall * 0.08}H${tall * 0.17}L${tall * 0.1} 0H${-tall * 0.1}Z`, linear([gold.light, gold.dark]), {
      stroke: gold.deep,
      'stroke-width': 2,
    }),
  );

/** The shrine of the matchmaker: whoever is of age stands before the altar. */
const shrine = (width: number, height: number, floor: number) =>
  panelling(width, floor) +
  box(width * 0.3, 84, width * 0.4, floor - 84, 0, linear([cinnabar.mid, cinnabar.dark])) +
  line(`M${width * 0.3} 84V${floor}M${width * 0.7} 84V${floor}`, gold.mid, 6) +
  doubleJoy(width / 2, 84 + (floor - 84) * 0.42, floor * 0.19) +
  dais(width / 2, floor + 6, width * 0.72) +
  table(width / 2, floor - 110, width * 0.3, 60, candle(-96, 4, 110), candle(96, 4, 110)) +
  planks(floor, width, height - floor) +
  potted(width * 0.1, floor + 30, floor * 0.34, 'orchid') +
  potted(width * 0.9, floor + 30, floor * 0.34, 'orchid') +
  [0, width].map((x) => column(x, 84, floor + 24, width * 0.06)).join('') +
  curtain(-10, 84, width * 0.24, floor * 0.9, cinnabar) +
  curtain(width + 10, 84, width * 0.24, floor * 0.9, cinnabar, true) +
  // On tall screens the pelmet is all that shows above the curtains.
  box(0, 0, width, 88, 0, linear([cinnabar.dark, cinnabar.mid])) +
  box(0, 86, width, 7, 0, gilt(0)) +
  [0.27, 0.73].map((k) => lantern(width * k, 96, 74)).join('') +
  petals(width, height, 20, 'shrine');

/** Lotus and a pair of ducks, at the foot of a picture. */
const pondLife = (width: number, height: number) =>
  [110, 170, 240]
    .map((r, i) =>
      oval(width * 0.56, height - 62, r, r * 0.16, 'none', { stroke: paper.light, 'stroke-width': 3, opacity: 0.8 - 0.22 * i }),
    )
    .join('') +
  lotus(width * 0.86, height - 50, 170, 'right') +
  lotus(width * 0.32, height - 70, 100, 'left') +
  group(`translate(${width * 0.56 - 86} ${height - 200}) scale(1.35)`, mandarinDucks());

/**
 * A range of hills with `foot` as its base line. The mist is drawn after the hills and in their
 * own haze colour, so that they fade out below instead of ending in a hard edge. The seed is
 * fixed, so both ponds ask for the same range and differ in width and colours.
 */
const hills = (width: number, foot: number, colour: string, haze: string) =>
  move(0, foot, mountains({ seed: 'pond', width, height: 380, colour, mist: haze, peaks: 5 })) +
  mist(width / 2, foot + 30, width * 1.4, 110, haze);

/** A bough in flower that reaches in from the right edge; mirrored for a negative `reach`. */
const blossom = (x: number, y: number, reach: number, seed: string) =>
  bough({
    spine: [
      [x, y],
      [x - 0.38 * reach, y + 40],
      [x - 0.7 * reach, y + 20],
      [x - reach, y + 100],
    ],
    width: 20,
    seed,
  });

/** What the lists lie on: a pond in spring, painted on paper, so that a short list leaves something to look at. */
const pond = (width: number, height: number) =>
  box(0, 0, width, height, 0, linear([paper.light, paper.mid, mix(paper.mid, rose.light, 0.7)])) +
  fade(0.55, hills(width, height - 330, rose.mid, paper.mid), blossom(width + 20, height - 640, 440, 'pond')) +
  box(
    0,
    height - 290,
    width,
    290,
    0,
    linear([
      [0, jade.light, 0],
      [0.4, jade.light, 0.8],
      [1, jade.mid, 0.7],
    ]),
  ) +
  pondLife(width, height) +
  petals(width, height, 22, 'pond');

/** The same pond by night, for a ground of dark silk. */
const nightPond = (width: number, height: number) =>
  dot(
    230,
    230,
    210,
    radial([
      [0.25, gold.light, 0.34],
      [0.55, gold.light, 0.1],
      [1, gold.light, 0],
    ]),
  ) +
  fade(0.45, dot(230, 230, 66, linear([paper.light, gold.light], 60))) +
  fade(0.5, blossom(width + 10, 100, 300, 'night'), hills(width, height - 200, rose.dark, cinnabar.deep)) +
  fade(0.55, pondLife(width, height));

/** What the couple stands before: a full moon between lanterns and blossom. */
function weddingScreen(size: number): string {
  // At a size of 1080 the radius is 491.4. With half of the widest rim, 10, the round ends about
  // 38 from the picture's edge, which leaves room for the shadow.
  const [middle, r] = [size / 2, size * 0.455];
  // The disc, the clip and both rims all come from this one circle, so they can't drift apart when
  // the radius changes.
  const round = (fill: string, more = {}) => dot(middle, middle, r, fill, more);
  return (
    shadow(
      8,
      round(
        radial([
          [0, '#fffaf0', 1],
          [0.55, gold.light, 1],
          [1, '#f0c46a', 1],
        ]),
      ),
    ) +
    clip(round('#000'), fade(0.7, rays(size, 24, '#ffffff')), petals(size, size, 26, 'wedding')) +
    round('none', { stroke: gold.deep, 'stroke-width': 20 }) +
    round('none', { stroke: gilt(60), 'stroke-width': 12 }) +
    dot(middle, middle, r - 26, 'none', { stroke: gold.mid, 'stroke-width': 3 }) +
    blossom(size - 30, 190, 300, 'bride') +
    blossom(30, 190, -300, 'groom') +
    [110, size - 110].map((x) => lantern(x, 220, 96)).join('')
  );
}

/** Where a candidate stands: before a full moon, above the board for the name. */
function niche(width: number, height: number): string {
  // Inset by 4, so that the outer half of the line of 6 still lies within the picture.
  const d = notched(4, 4, width - 8, height - 8, 16);
  // The frame is drawn outside the clip, which would otherwise cut away the outer half of its
  // lines. The board keeps its 62 at any size while the moon grows with the niche. In a height of
  // 330 the board begins at 268, and the gilt strip from 266 to 270 hides the seam.
  return (
    clip(
      path(d, '#000'),
      box(0, 0, width, height, 0, linear([rose.mid, rose.light, rose.mid])),
      dot(width / 2, height * 0.38, width * 0.38, linear([paper.light, paper.mid]), { opacity: 0.9 }),
      petals(width, height, 6, 'niche'),
      box(0, height - 62, width, 62, 0, linear([cinnabar.dark, cinnabar.deep])),
      box(0, height - 64, width, 4, 0, gilt(0)),
    ) +
    line(d, gold.deep, 6) +
    line(d, gilt(80), 3.4)
  );
}

/** The slip on which a candidate's degree is written from top to bottom. */
const slip = (): string => {
  // The foot is forked: its sides reach 112, but the middle ends at 98, so words have to stop
  // above that.
  const d = 'M3 2H55V112L29 98L3 112Z';
  return (
    shadow(2, path(d, linear([cinnabar.mid, cinnabar.dark]), { stroke: cinnabar.deep, 'stroke-width': 3 })) +
    line(d, gold.mid, 1.6)
  );
};

/** The button for one of several choices, with room for its words. */
const option = (isChosen: boolean): string =>
  dot(32, 40, 24, linear([paper.light, paper.dark]), { stroke: gold.dark, 'stroke-width': 4 }) +
  (isChosen ? dot(32, 40, 14, linear([cinnabar.light, cinnabar.dark], 60), { stroke: cinnabar.deep, 'stroke-width': 2 }) : '');

/** The mark of the chosen row: a nine-grid of light. */
const chosen = (): string => {
  // With half of the widest stroke, 7.5, the light reaches from 0.5 to 119.5 across and to 99.5
  // down, and so just fits its picture of 120 by 100.
  const d = notched(8, 8, 104, 84, 12);
  // Three strokes on one outline, each narrower than the last, leave 3 of red and 2.5 of gold on
  // either side of a bright core. The inside stays empty, so the chosen row shows through.
  return line(d, cinnabar.mid, 15) + line(d, gold.mid, 9) + line(d, gold.light, 4);
};

/**
 * A plain sheet of paper, for grounds that differ only in their size.
 */
const card = (width: number, height: number): Row => [width, height, () => sheet(width, height)];

/**
 * The ground of a list row in two states, one below the other, each 105 high; together they make
 * the 210 of the picture.
 */
const row = (tone: RampName): Row => [
  1004,
  210,
  () => {
    const rim = notched(4, 3, 996, 95, 12);
    // The chosen state is the same slab with a darker field and a bright line laid over it, so the
    // shape doesn't jump when the state changes.
    const lit = (on: boolean) =>
      slab(1004, 105, tone, 12) + (on ? path(rim, ramps[tone].deep, { opacity: 0.7 }) + line(rim, gold.light, 5) : '');
    // The plain state goes first, as in the button for choices, which also stacks its unchosen
    // half before the chosen one.
    return stacked(105, lit(false), lit(true));
  },
];

const tag = (words: string, tone: RampName): Row => [
  130,
  44,
  () => {
    const { mid, dark, deep } = ramps[tone];
    // A label with its point on the left. The words are centred on 69, about midway between 12,
    // where the point begins, and the right edge at 127.
    const d = 'M12 3H127V41H12L3 22Z';
    return (
      path(d, linear([mid, dark]), { stroke: deep, 'stroke-width': 3 }) +
      line(d, gold.mid, 1.6) +
      letters(words, 69, 21, 26, { face: 'heavy', fill: '#fff3cf' })
    );
  },
];

/** A way to find a match, as a wide picture that is itself the button. */
const way = (words: string, line2: string, tone: RampName, icon: string): Row => [
  760,
  230,
  () => {
    const { mid, dark, deep, light } = ramps[tone];
    // One outline serves the shadowed body, the clip and both gold lines, so they stay in step.
    const d = notched(5, 4, 750, 214, 26);
    // Rays and petals are clipped because they reach beyond the button: the rays are 480 wide and
    // start at -40, -130, which puts their middle at 200, 110, behind the icon. The lines follow
    // after the clip and keep their full width. The words also serve as the seed of the petals, so
    // each button gets its own scatter.
    return (
      shadow(4, path(d, linear([mid, dark, deep], 20))) +
      clip(path(d, '#000'), fade(0.35, move(-40, -130, rays(480, 18))), petals(760, 220, 14, words)) +
      line(d, gold.deep, 9) +
      line(d, gilt(80), 5.4) +
      line(notched(18, 17, 724, 188, 20), mix(light, gold.mid, 0.5), 1.8) +
      group('translate(64 32) scale(1.24)', icon) +
      gilded(words, 470, 88, 104, { spacing: 24 }) +
      letters(line2, 470, 172, 32, { face: 'book', fill: '#fff3cf' })
    );
  },
];

/**
 * Icons such as `mandarinDucks()` are drawn while this table is built, as they are passed on as
 * finished strings; the pictures around them wait for their function. For a picture with two
 * states, the first argument of `stacked` has to be half the height, as with 80 of 160 for the
 * choices.
 */
export const marriage = folders({
  'def/assets/marriage': {
    'bg_marriage.jpg': [1080, 900, () => shrine(1080, 900, 690)],
    'btn_marriage_blue.png': row('indigo'),
    'btn_marriage_red.png': row('rose'),
    'bg_marriage_item.png': [1004, 272, () => titledSlab(1004, 272, 'ink', 66, 18) + doubleJoy(502, 164, 50)],
    'bg_marriage_selected.png': [120, 100, chosen],
    'bg_marriage_list.jpg': [1030, 1200, () => pond(1030, 1200)],
    'bg_marriage_night.png': [900, 820, () => nightPond(900, 820)],
    'bg_marriage_wedding.png': [1080, 1080, () => weddingScreen(1080)],
    'bg_marriage_present.png': card(900, 204),
    'bg_marriage_side.png': card(446, 700),
    'bg_marriage_proposal.png': card(880, 376),
    'bg_marriage_child.png': card(436, 546),
    'bg_marriage_panel.png': [400, 620, () => fade(0.94, slab(400, 620, 'ink', 18))],
    'bg_marriage_niche.png': [240, 330, () => niche(240, 330)],
    'bg_marriage_niche_big.png': [300, 370, () => niche(300, 370)],
    'bg_marriage_slip.png': [60, 120, slip],
    'btn_marriage_option.png': [260, 160, () => stacked(80, option(false), option(true))],
    'icon_marriage_joy.png': [150, 160, () => doubleJoy(75, 72, 62)],
    'icon_marriage_line.png': [
      8,
      300,
      () =>
        box(
          2,
          0,
          4,
          300,
          2,
          linear([
            [0, gold.mid, 0],
            [0.5, gold.light, 1],
            [1, gold.mid, 0],
          ]),
        ) + dot(4, 150, 4, gold.light),
    ],
  },
  'zhs/assets/marriage': {
    'bg_marriage_success.png': [
      820,
      300,
      () => fade(0.8, move(260, 0, rays(300, 18))) + doubleJoy(410, 92, 74) + gilded('喜结连理', 410, 210, 150, { spacing: 10 }),
    ],
    'btn_propose_order.png': [190, 200, () => sideEntry(190, 200, invitation('喜'), '求亲帖', 'rose')],
    'btn_propose_recode.png': [190, 200, () => sideEntry(190, 200, redThread(), '联姻录', 'cinnabar')],
    'btn_propose_marriage_rec.png': way('招亲', '看看全服有哪些好人家', 'rose', mandarinDucks()),
    'btn_propose_marriage_req.png': way('提亲', '备上厚礼，登门求娶', 'cinnabar', invitation('喜')),
    'ic_tag_proposing_1.png': tag('提亲中', 'jade'),
    'ic_tag_proposing_2.png': tag('被回绝', 'ink'),
    'ic_tag_proposing_3.png': tag('已超时', 'cinnabar'),
  },
});
