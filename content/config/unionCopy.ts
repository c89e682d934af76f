import { numbered } from './numbered.ts';

/** A sleeper of the old tombs that an alliance wakes and fights. */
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
