import { qvConcatText } from '../../app/text.ts';
import { HomeProxy } from '../../home/HomeProxy.ts';
import { OwnRankUI } from '../../layouts/ui/common/OwnRankUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { shrinkTo } from './fitText.ts';

interface Standing {
  readonly myRank?: number | string | null;
  readonly myScore?: number | string | null;
}

const margin = 30;

/** Where the player, or his alliance, stands in a ranking. */
export class OwnRank extends OwnRankUI {
  /** What is shown for no rank. */
  unranked = '10000+';

  set scoreName(key: string) {
    this.scoreTitleLab.qvKey = key;
  }

  show(standing: Standing | null | undefined, name = retrieveProxy(HomeProxy).data?.user?.name): void {
    this.userNameLab.text = name ?? '';
    this.userRankLab.text = standing?.myRank || qvConcatText(this.unranked);
    this.userNumLab.text = standing?.myScore || 0;
    shrinkTo(this.scoreBox, this.width - this.scoreBox.x - margin);
  }
}
