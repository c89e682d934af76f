import type { TitleOwner } from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { scaleImgSkinToFit } from '../../app/resources.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { rankTitle, tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { finishTweens, TweenLoopUtil, tween } from '../../kit/index.ts';
import { PalacePageUI } from '../../layouts/home/palace/PalacePageUI.ts';
import { PalaceTabBtnItemUI } from '../../layouts/home/palace/PalaceTabBtnItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { PalaceCommand } from '../PalaceCommand.ts';
import { PalaceProxy } from '../PalaceProxy.ts';
import { Holder } from './Holder.ts';
import { PalaceUIUIMediator } from './PalaceUIUIMediator.ts';

/** A place in the palace: a title, and which of its holders stands there. A title that nobody holds has one place too. */
interface Place {
  readonly titleID: number | null;
  readonly index: number;
  readonly holder?: string | null | undefined;
}

const [sPeopleScrollTime, sArrowTweenTime] = [300, 1500];
/** Until a holder has been chosen this tab counts as the last one. It decides from which side the first holder enters. */
const middleTab = 5;

/** The palace, where the player sees who has come furthest, and gets his salary for a greeting. */
export class PalaceUI extends PalacePageUI implements PageHooks {
  readonly #palace = retrieveProxy(PalaceProxy);
  #peopleView = this.containerBox.add(Holder);
  #shown = middleTab;
  #place: Place = { titleID: null, index: 0 };
  /**
   * The direction of the arrow that is being tapped, else 0. It counts when an arrow leads from the last holder to the first one.
   */
  #turn = 0;

  constructor() {
    super();
    new PalaceUIUIMediator(this);
    this.userNameLab.text = qvConcatText('虚位以待');
    this.tab.selectedIndex = -1;
    this.tab.selectHandler = (index) => this.#selectBtnItem(index);
    for (const arrow of [this.leftArrowImg, this.rightArrowImg])
      new TweenLoopUtil(arrow, { scale: 1.2 }, { scale: 1 }, sArrowTweenTime).start();
    this.leftArrowBox.onTap(() => this.#turnBy(-1));
    this.rightArrowBox.onTap(() => this.#turnBy(1));
    this.sayHelloBtn.onTap(() => void this.#greet());
    this.bgBox.onResize(() => scaleImgSkinToFit(this.bgImg, this.bgBox, 'bg_world_palace_jpg'));
  }

  /** Shows the holders that are known, and asks the server for newer ones. */
  onShow(): void {
    this.updateData();
    sendNotification(PalaceCommand.GET_DATA_REQ);
  }

  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.HuangGong);
  }

  onDismiss(): void {
    this.#peopleView.hush();
    this.tab.selectedIndex = -1;
  }

  get #places(): readonly Place[] {
    return (this.#palace.data?.titles ?? []).flatMap(({ id, owners }) =>
      Array.from({ length: owners.length || 1 }, (_, index) => ({ titleID: id, index, holder: owners[index]?.id })),
    );
  }

  /** The index of a holder's place, which may have changed. If he has lost the title it is the title's first place. */
  #indexOf({ titleID, holder }: Place): number {
    const ofTitle = (place: Place): boolean => place.titleID === titleID;
    const index = this.#places.findIndex((place) => ofTitle(place) && place.holder === holder);
    return index < 0 ? this.#places.findIndex(ofTitle) : index;
  }
  /** Who stands at the chosen place; nobody while the title is vacant. */
  get #owner(): TitleOwner | undefined {
    return this.#palace.getCurrentTitle(this.#place.titleID, this.#place.index);
  }

  get #salary(): number {
    return retrieveProxy(HomeProxy).data?.career?.currentLevel?.dailySalary ?? 0;
  }

  updateData(): void {
    const hasGreeted = !!this.#palace.data?.hasGreeted;
    this.sayHelloBtn.visible = !hasGreeted;
    this.stateImg.visible = hasGreeted;
    const rank = rankTitle(retrieveProxy(HomeProxy).level);
    this.myLevel.text = caption('我的官品', rank);
    this.salaryLabel.text = caption('俸禄', `${this.#salary}${qvConcatText('元宝')}`);
    this.#setTabBtn();
    if (!this.parent) return;
    // The chosen holder stays in view, even if others have got places before his.
    if (this.tab.selectedIndex >= 0) {
      this.tab.selectedIndex = this.#shown = this.#indexOf(this.#place);
      this.#place = this.#places[this.#shown] ?? this.#place;
    }
    if (this.tab.selectedIndex < 0) {
      const first = this.#indexOf({ titleID: this.#palace.getHasTilte() ?? null, index: 0 });
      this.tab.selectedIndex = first < 0 ? Math.floor(Math.random() * this.tab.items.length) : first;
    }
    // The place may have another holder than before, or the same one with a new slogan.
    if (this.tab.items.length) this.#present();
  }

  #setTabBtn(): void {
    const places = this.#places;
    if (places.length !== this.tab.items.length) {
      for (const button of this.tab.items) button.dispose();
      for (const _ of places) this.tab.add(PalaceTabBtnItemUI);
    }
    places.forEach(({ titleID }, k) => {
      const button = this.tab.items[k] as PalaceTabBtnItemUI;
      button.normalImg.skin = `icon_title_btn_${titleID}_png`;
      button.selectedImg.skin = `icon_title_btn_select_${titleID}_png`;
      button.ariaLabel = tables.titleConfig[titleID ?? 0]?.name ?? '';
    });
  }

  #turnBy(step: number): void {
    const count = this.tab.items.length;
    if (!count) return;
    this.#turn = step;
    this.tab.selectedIndex = (this.#shown + step + count) % count;
    this.#turn = 0;
  }

  #selectBtnItem(index: number): void {
    if (!this.tab.items[index]) return;
    const way = this.#turn || Math.sign(index - this.#shown);
    this.#shown = index;
    this.#place = this.#places[index]!;
    this.#peopleView.hush();
    this.#scrollStripTo(index);
    if (way) void this.#scrollPeople(way);
    else {
      this.#present();
      void this.#peopleView.speak();
    }
  }

  #scrollStripTo(index: number): void {
    const { topPanel, tab } = this;
    const { axes, width } = tab.items[index]!;
    const scroll = Math.max(0, Math.min(topPanel.maxScroll, axes.x.start + (width - topPanel.width) / 2));
    void tween(topPanel, { scroll }, sPeopleScrollTime);
  }

  #present(): void {
    const owner = this.#owner;
    this.#peopleView.show(this.#place.titleID, owner);
    this.userNameLab.text = owner?.info?.name ?? qvConcatText('虚位以待');
  }

  /** The next holder comes in from one side, and the one before leaves on the other. */
  async #scrollPeople(way: number): Promise<void> {
    const { containerBox, width } = this;
    finishTweens(containerBox);
    this.#removeOthers();
    const next = (this.#peopleView = new Holder());
    containerBox.addChildAt(next, way < 0 ? 0 : Infinity);
    containerBox.x = way < 0 ? -width : 0;
    this.#present();
    const end = tween(containerBox, { x: way < 0 ? 0 : -width }, sPeopleScrollTime);
    for (const part of [this.topPanel, this.leftArrowBox, this.rightArrowBox]) lockUntil(part, end);
    await end;
    if (next !== this.#peopleView) return;
    this.#removeOthers();
    containerBox.x = 0;
    void next.speak();
  }

  #removeOthers(): void {
    for (const child of this.containerBox.children) if (child !== this.#peopleView) child.dispose();
  }

  async #greet(): Promise<void> {
    const status = await ask(this.sayHelloBtn, PalaceCommand.GREET_REQ);
    if (!succeeded(status)) return toast('请安失败', this);
    const from = { x: this.sayHelloBtn.x + 50, y: this.sayHelloBtn.y, root: this.bottomBox };
    await stampClaim(this.sayHelloBtn, this.stateImg, [{ id: PropId.gold, count: this.#salary }], from);
  }
}
