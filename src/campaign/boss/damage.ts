import { HBox, Image } from '../../kit/index.ts';
import type { Box } from '../../kit/index.ts';
import { tween } from '../../kit/index.ts';

const digit = 75;
const [top, riseMs] = [200, 1000];

/** The pictures of a loss: its sign and its digits. */
export const formatDamage = (damage: number): string[] =>
  Array.from(`-${Math.round(Math.abs(damage)) || 0}`, (sign) => `num_boss_${sign}_png`);

/** The number of what a blow has cost rises from whom it has hit; settles when it has gone. */
export async function showDamage(root: Box, damage: number): Promise<void> {
  const row = root.add(HBox, { centerX: 0, top, height: digit, mouseEnabled: false });
  for (const skin of formatDamage(damage)) row.add(Image, { width: digit, height: digit, skin });
  await tween(row, { top: 0, alpha: 0.5 }, riseMs);
  row.dispose();
}
