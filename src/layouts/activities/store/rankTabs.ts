import type { Tab } from '../../../kit/index.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';

/** The tabs of the players' ranking and of the alliances'. */
export const addRankTabs = (tabbar: Tab): readonly TabButtonUI[] =>
  ['个人排名', '联盟排名'].map((qvKey) => {
    const tab = tabbar.add(TabButtonUI, { width: 290, height: 96 });
    tab.lab.set({ qvKey, fontSize: 50 });
    return tab;
  });
