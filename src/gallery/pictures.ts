import { Box, Image, Label, type VBox, colorMatrix } from '../kit/index.ts';
import { sample } from './sample.ts';

export function pictures(chapter: VBox): void {
  const sizes = sample(
    chapter,
    'Image: skin, sizeGrid',
    'As large as its file, stretched to a size, or stretched between edges that keep theirs. Every Box can have a picture.',
  );
  sizes.add(Image, { skin: 'btn_blue_png' });
  sizes.add(Image, { skin: 'btn_blue_png', width: 120, height: 150 });
  sizes.add(Image, { skin: 'bg_dialog_blue_png', sizeGrid: '80,80,80,80', width: 400, height: 220 });

  const filters = sample(
    chapter,
    'gray, filter, alpha',
    'Work on a node and everything in it. `colorMatrix` makes a filter of 4 x 5 numbers.',
  );
  const third = 80 / 255;
  const red = colorMatrix([third, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0]);
  for (const props of [{}, { gray: true }, { filter: 'brightness(0.4)' }, { filter: red }, { alpha: 0.4 }]) {
    filters.add(Image, { skin: 'btn_close_png', ...props });
  }

  const masks = sample(chapter, 'mask', 'Shows a node only where a picture is opaque; a nine-grid fits the picture to the node.');
  for (const [skin, grid] of [
    ['', ''],
    ['icon_avatar_mask_png', '0,0,80,0'],
    ['btn_blue_png', '30,30,30,30'],
  ] as const) {
    const figure = masks.add(Box, { width: 200, height: 260, color: '#e8735a' });
    figure.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_dialog_blue_png', sizeGrid: '80,80,80,80' });
    figure.add(Label, { centerX: 0, centerY: 0, text: skin ? 'masked' : 'plain' });
    figure.mask(skin, grid || undefined);
  }
}
