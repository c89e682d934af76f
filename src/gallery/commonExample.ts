import { Box, type HBox, Label, type VBox } from '../kit/index.ts';
import { sample } from './sample.ts';

const sources = Object.values(
  import.meta.glob<string>(['./common*.ts', './messages.ts'], { query: '?raw', import: 'default', eager: true }),
).join('');

/** The lines of an example as they stand in the source. */
function linesOf(name: string): string {
  const [, ...lines] = sources.slice(sources.indexOf('=> {\n', sources.indexOf(`'${name}'`))).split('\n');
  const indent = lines[0]!.search(/\S/);
  const end = lines.findIndex((line) => line.search(/\S/) < indent);
  return lines
    .slice(0, end)
    .map((line) => line.slice(indent))
    .join('\n');
}

/** Adds an example to a chapter: what `run` puts into its row, and below it the source lines to copy. */
export function example(chapter: VBox, name: string, use: string, run: (row: HBox) => void): void {
  run(sample(chapter, name, use));
  const sheet = chapter.children.at(-1)!.add(Box, { width: 1000, color: '#152a43', corners: 12 });
  const style = { width: 960, wordWrap: true, fontSize: 22, color: '#ffe9a8' };
  const code = sheet.add(Label, { x: 20, y: 16, ...style, text: linesOf(name) });
  Object.assign(code.el.style, { userSelect: 'text', webkitUserSelect: 'text', pointerEvents: 'auto' });
  sheet.height = code.height + 32;
}
