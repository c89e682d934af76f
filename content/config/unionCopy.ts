import { numbered } from './numbered.ts';

/** A boss in the alliance's dungeon: in the story, a sleeper of the old tombs whom the alliance wakes. */
interface AllianceBoss {
  name: string;
}

export const unionCopy: Record<number, AllianceBoss> = numbered(
  ['一级乞尸', '二级阴尸', '三级干尸', '四级行尸', '五级冤尸', '六级血尸', '七级斗尸', '八级飞尸', '旱魃', '将臣'].map(
    (name) => ({
      name,
    }),
  ),
);
