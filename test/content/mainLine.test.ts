import { expect, test } from 'vitest';
import { fightsPerSection } from '../../content/config/pace.ts';
import { heroArrivals } from '../../content/config/hero.ts';
import { mainDuties, mainTask } from '../../content/config/mainTask.ts';

test('the main line never asks for what its followers cannot have yet', () => {
  const heroes = new Set([heroArrivals.start]);
  const reached: Record<string, number> = { careerLevel: 1, stageWin: 0 };
  const secondChapterWon = 2 * 5 * fightsPerSection + 1;

  const opens: Record<string, () => boolean> = {
    visit: () => reached.careerLevel! >= 3,
    allianceMember: () => reached.careerLevel! >= 6,
    allianceBuild: () => reached.allianceMember === 1,
    allianceExchange: () => reached.allianceMember === 1,
    allianceLevel: () => reached.allianceMember === 1,
    punish: () => reached.stageWin! >= secondChapterWon,
    yamenBattle: () => heroes.size >= 15 && reached.bestHeroLevel! >= 60,
    challengeLetter: () => heroes.size >= 15,
    wifeGift: () => reached.careerLevel! >= 2,
    summons: () => reached.careerLevel! >= 2,
    favour: () => reached.careerLevel! >= 2,
    childTraining: () => reached.children! >= 1,
    marriage: () => reached.childTraining! >= 50,
  };

  const early: string[] = [];
  for (const [id, { kind, params, target, unlockHeroID }] of Object.entries(mainDuties)) {
    const asked = [kind, ...params].join(' ');
    const known = kind !== 'heroLevel' || heroes.has(params[0]!);
    if (!known || opens[kind]?.() === false || target <= (reached[asked] ?? 0)) early.push(`${id} ${mainTask[Number(id)]!.desc}`);
    reached[asked] = target;
    if (kind === 'careerLevel') heroes.add(heroArrivals.ranks[target]!);
    if (unlockHeroID) heroes.add(unlockHeroID);
  }
  expect(early).toEqual([]);
});
