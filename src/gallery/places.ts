import { Box, HBox, Label, type Props, VBox, stage } from '../kit/index.ts';
import { sample, space } from './sample.ts';

/** A coloured box with a text that names its properties. */
function tile(parent: Box, text: string, props: Props<Box>): Box {
  const box = parent.add(Box, { width: 170, height: 70, color: '#bf3a2b', corners: 6, ...props });
  box.add(Label, { centerX: 0, centerY: 0, text, fontSize: 24, align: 'center' });
  return box;
}

export function places(chapter: VBox): void {
  const edges = space(
    chapter,
    'Box: left, right, top, bottom, centerX, centerY',
    'The node of the tree. Margins and middles are measured from the parent; both margins together give the size.',
    260,
  );
  tile(edges, 'left 0\ntop 0', { left: 0, top: 0 });
  tile(edges, 'right 0', { right: 0, top: 0 });
  tile(edges, 'centerX 0', { centerX: 0, top: 0 });
  tile(edges, 'left 200, right 200, centerY 0', { left: 200, right: 200, centerY: 0, width: undefined, color: '#3c7a68' });
  tile(edges, 'bottom 0', { left: 0, bottom: 0 });
  tile(edges, 'centerX 100\nbottom 0', { centerX: 100, bottom: 0 });

  const turns = space(
    chapter,
    'scale, rotation, skewY 180',
    'Turn about the anchor, or else about the edge or middle that the node is placed by. The layout size stays as it is.',
    200,
  );
  tile(turns, 'scale 0.7', { x: 0, y: 50, scale: 0.7 });
  tile(turns, 'centerX -190\nscale 1.2', { centerX: -190, y: 50, scale: 1.2 });
  tile(turns, 'rotation 30\nanchor 0.5', { x: 560, y: 85, anchorX: 0.5, anchorY: 0.5, rotation: 30 });
  tile(turns, 'skewY 180', { right: 0, y: 50, skewY: 180, anchorX: 0.5 });

  const rows = sample(
    chapter,
    'HBox, VBox',
    'Place what they show side by side or one below another. Hidden children take no room.',
  );
  for (const align of ['top', 'middle', 'bottom'] as const) {
    const row = rows.add(HBox, { space: 10, align });
    for (const height of [60, 100, 30]) row.add(Box, { width: 40, height, color: '#e2b04a' });
    row.add(Label, { text: align, fontSize: 24 });
  }
  const column = rows.add(VBox, { space: 10, align: 'right' });
  for (const width of [60, 120, 30]) column.add(Box, { width, height: 24, color: '#7fb598' });

  const clipped = sample(
    chapter,
    'clip, corners, alpha, visible',
    'Cut the children off, round the corners, let things shine through.',
  );
  for (const props of [{}, { clip: true }, { clip: true, corners: '0,0,40,40' }, { clip: true, alpha: 0.5 }]) {
    const frame = clipped.add(Box, { width: 180, height: 120, color: '#152a43', ...props });
    frame.add(Box, { centerX: 60, centerY: 30, width: 160, height: 110, color: '#e8735a' });
  }

  const where = sample(
    chapter,
    'toStage, toLocal, stageArea',
    'Say where a node lies on the stage, through every scale, turn and scroll position.',
  );
  const place = where.add(Label, { fontSize: 28 });
  chapter.onResize(() => {
    const { x, y } = turns.toStage();
    place.text = `The board above begins at ${Math.round(x)}, ${Math.round(y)} of ${stage.width} x ${stage.height}.`;
  });
}
