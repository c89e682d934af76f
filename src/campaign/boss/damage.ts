import { DigitRow } from '../../app/widgets/DigitRow.ts';
import { type Box, tween } from '../../kit/index.ts';

const [top, riseMs] = [200, 1000];

/** The number of what a blow has cost rises from whom it has hit; settles when it has gone. */
export async function formatDamage(root: Box, damage: number): Promise<void> {
  const row = root.add(DigitRow, { centerX: 0, top, mouseEnabled: false, sign: '-', digitWidth: 75, value: damage });
  await tween(row, { top: 0, alpha: 0.5 }, riseMs);
  row.dispose();
}
