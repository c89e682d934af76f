/*
 * Supplies the pictures around the player's items: beds and an empty socket for the icons, panels,
 * the mark of a selected item, a full backdrop and two pieces of lettering. Most panels come
 * straight from the shared kit, while the functions here build what needs several layers. Beds,
 * socket and selection mark share one method: a notched outline is filled or lit first and then
 * edged with strokes, wide and dark below, narrow and bright above. The info board clips its
 * landscape to the inside of the slab so that the border stays visible.
 */
import { rays } from '../../kit/effects.ts';
import { folders, type Row } from '../../kit/folder.ts';
import { gilded, letters } from '../../kit/lettering.ts';
import { lighten, mix, qualities, ramps, type RampName } from '../../kit/palette.ts';
import { cornerRibbon, inlay, slab, speechBand, titledSlab } from '../../kit/panels.ts';
import { lantern } from '../../kit/scene/hall.ts';
import { cloud, mountains } from '../../kit/scene/land.ts';
import { potted } from '../../kit/scene/furniture.ts';
import { vignette } from '../../kit/scene/light.ts';
import { floor } from '../../kit/scene/ground.ts';
import { carpet, column, curtain, screen } from '../../kit/scene/room.ts';
import { brocade } from '../../kit/scene/walls.ts';
import { blur, clip, dot, fade, group, line, move, path, radial } from '../../kit/svg.ts';
import { gilt, notched } from '../../kit/surfaces.ts';

const { gold, sandal } = ramps;
/**
 * Size of the backdrop alone; the other pictures state their own.
 */
const [width, height] = [1080, 1920];

/** Before the tall screen of the robing room, in golden light. */
const robing = () =>
  brocade(width, 1180, 'indigo') +
  screen(540, 250, 760, 860, 'robing') +
  floor(1160, width, 760) +
  carpet(540, 1180, 520, 740) +
  column(70, 84, 1290, 84) +
  column(1010, 84, 1290, 84) +
  curtain(-10, 84, 260, 980, ramps.cinnabar) +
  curtain(1090, 84, 260, 980, ramps.cinnabar, true) +
  lantern(250, 140, 90) +
  lantern(830, 140, 90) +
  potted(170, 1400, 240) +
  potted(910, 1400, 240, 'orchid') +
  move(-160, 0, rays(1400, 20, '#ffe9a8')) +
  vignette(width, height, 0.62, 0.3, '#ffe9b0');

/** Lies over the frame of the item that the player has selected, and shines inwards. */
const chosen = (size: number) => {
  // The glow is a blurred stroke 34 wide, centred on the rim. The clip removes its outer half, so
  // about 17 remains and fades inwards. At size 165 the rim runs from 6 to 159, and the dark
  // stroke of 11 just fits, starting at 0.5.
  const rim = notched(6, 6, size - 12, size - 12, 15);
  return clip(path(rim, '#000'), blur(6, line(rim, '#ffc94a', 34))) + line(rim, gold.deep, 11) + line(rim, gilt(60), 8);
};

/** Lies in the frame of an icon, in the colour of the item's worth. From the fourth on the frame turns to gold, with four beads. */
const bed = (tone: RampName, quality: number) => {
  const { light, mid, dark } = ramps[tone];
  // Both outlines are centred in an icon of 158: the field spans 10 to 148 and the rim 6 to 152.
  // The wide rim stroke therefore reaches 1 and 157 and is not cut off.
  const [field, rim] = [notched(10, 10, 138, 138, 11), notched(6, 6, 146, 146, 13)];
  // One bead near each corner, at the same distance from opposite sides, since 13 + 145 = 158.
  // They are built for any quality but used only from 4 on.
  const beads = [13, 145].flatMap((x) =>
    [13, 145].map((y) => dot(x, y, 7, gilt(45), { stroke: gold.deep, 'stroke-width': 1.6 })),
  );
  // The colour runs from nearly white in the middle to the dark tone outside. Quality 3 still gets
  // the thin line around the field; quality 4 gets the rim and the beads instead.
  return (
    path(
      field,
      radial(
        [lighten(light, 0.8), [0.36, lighten(light, 0.35)], [0.62, mix(light, mid, 0.7)], [0.84, mid], [1, dark]],
        0.5,
        0.48,
        0.72,
      ),
    ) + (quality >= 4 ? line(rim, gold.deep, 10) + line(rim, gilt(60), 6.6) + beads.join('') : line(field, gold.deep, 1.8))
  );
};

/** A place that holds nothing: let into whatever dark ground it lies on. */
const socket = () => {
  // Takes the same box as the rim of a bed, so a filled and an empty place line up. The low
  // opacity lets the ground show through.
  const rim = notched(6, 6, 146, 146, 14);
  // One petal pointing up from the centre, from 8 to 40 away. It is turned by quarter circles
  // around (79, 79), the middle of the icon, to make a flower of four.
  const petal = 'M0 -8C-16 -20 -12 -36 0 -40C12 -36 16 -20 0 -8';
  return (
    path(rim, ramps.ink.deep, { opacity: 0.3 }) +
    line(rim, gold.dark, 2, { opacity: 0.55 }) +
    move(79, 79, ...[0, 90, 180, 270].map((turn) => group(`rotate(${turn})`, line(petal, gold.mid, 2.4, { opacity: 0.22 }))))
  );
};

/** Lacquer with a landscape in gold at its foot, which stays free when an item has no button. */
const infoBoard = () =>
  slab(1030, 570, 'sandal', 18) +
  clip(
    path(notched(12, 11, 1006, 544, 14), '#000'),
    fade(
      0.4,
      move(0, 540, mountains({ seed: 'bag far', width: 1030, height: 200, colour: gold.dark, mist: sandal.dark, peaks: 9 })),
      move(0, 580, mountains({ seed: 'bag', width: 1030, height: 160, colour: gold.mid, mist: sandal.deep, peaks: 7 })),
      cloud(90, 470, 200, gold.mid),
      cloud(760, 430, 200, gold.mid),
    ),
  );

/**
 * The order of the qualities sets both the file number and the look: the first tone becomes
 * item_bed_1 with quality 1. Reordering that list would change which beds get the gold rim.
 */
export const bag = folders({
  'def/assets/item_icon': {
    'item_socket.png': [158, 158, socket],
    ...Object.fromEntries(
      qualities.map((tone, i) => [`item_bed_${i + 1}.png`, [158, 158, () => bed(tone, i + 1)] satisfies Row]),
    ),
  },
  'def/assets/prop': {
    'bg_prop_merge_item.png': [298, 376, () => titledSlab(298, 376, 'sandal', 62)],
    'bg_prop_chosen.png': [165, 165, () => chosen(165)],
    'bg_prop_info.png': [1030, 570, infoBoard],
    'bg_prop_guest_item.png': [800, 200, () => slab(800, 200, 'sandal', 16)],
    'bg_prop_slogon.png': [780, 200, () => inlay(780, 200, 'sandal', 20)],
    'bg_prop_fashion_success.jpg': [width, height, robing],
    'bg_prop_fashion_name.png': [1080, 260, () => speechBand(1080, 260, 'cinnabar')],
  },
  'zhs/assets/prop': {
    'merge_tip.png': [
      104,
      104,
      () =>
        cornerRibbon(104, 'cinnabar') +
        group('translate(38 38) rotate(-45)', letters('限时', 0, 0, 25, { face: 'heavy', fill: '#fff3cf' })),
    ],
    'tip125.png': [640, 190, () => gilded('锦衣加身', 320, 92, 138, { spacing: 10 })],
  },
});
