import { Sex, type Status } from '../../../content/proto/messages.ts';
import { nameRefusals, say, succeeded, toast } from '../../app/answers.ts';
import { GameSize } from '../../app/constants.ts';
import { scaleImgSkinToFit } from '../../app/resources.ts';
import { qvConcatText } from '../../app/text.ts';
import { busyUntilAnswered, lockUntil } from '../../app/waiting.ts';
import { type Box, stopTweens, tween } from '../../kit/index.ts';
import { CreateRolePageUI } from '../../layouts/net/screens/CreateRolePageUI.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { StandRoleUI } from '../../ui/common/StandRoleUI.ts';
import { CreateRoleCommand } from '../CreateRoleCommand.ts';
import { CreateRoleProxy } from '../CreateRoleProxy.ts';
import { CreateRoleUIMediator } from './CreateRoleUIMediator.ts';
import { GameCommand } from '../GameCommand.ts';

const slideMs = 300;
/** How far above the panel the figure's soles stand, and how far its costume reaches from the top down to the soles. */
const [solesAbove, costumeLength] = [150, 488];
/** How far the field for the name moves up when a phone shows its keyboard, and in how many milliseconds. */
const [keyboardRise, keyboardMs] = [500, 300];
const hasKeyboardOnScreen = matchMedia('(pointer: coarse)').matches;

/** The costume that all figures wear on this page. */
const titleID = 4;

const chance = (count: number): number => Math.floor(Math.random() * count);

/** Where a new player decides who to be. */
export class CreateRoleUI extends CreateRolePageUI {
  readonly #kinds = [
    { sex: Sex.MALE, names: 'maleNames', list: this.boyList, heads: StandRoleUI.MALE_ID, top: 0 },
    { sex: Sex.FEMALE, names: 'femaleNames', list: this.girlList, heads: StandRoleUI.FEMALE_ID, top: 20 },
  ] as const;
  /** The text in the field before the server has sent any names. */
  readonly #noName = this.nameInput.text;
  readonly #nameBottom = this.nameBox.bottom!;
  /** The index of the figure that is shown large. */
  #shown = -1;

  constructor() {
    super();
    for (const { list, heads, top } of this.#kinds) {
      list.renderHandler = ({ btn, roleUI }, index) => {
        roleUI.set({ top });
        roleUI.set({ headID: heads[index]!.id, titleID });
        btn.ariaLabel = `容貌${index + 1}`;
        btn.selected = index === list.selectedIndex;
      };
      list.selectHandler = (index) => {
        list.refresh();
        if (index >= 0) this.#scrollPeople(index);
      };
      list.array = heads;
    }
    this.tab.selectHandler = () => this.#tabSelected();
    this.#tabSelected();

    this.randomBtn.onTap(() => this.drawName());
    this.nameInput.onFocus = () => {
      if (hasKeyboardOnScreen) void tween(this.nameBox, { bottom: this.#nameBottom + keyboardRise }, keyboardMs);
    };
    this.nameInput.onBlur = () => {
      stopTweens(this.nameBox);
      this.nameBox.bottom = this.#nameBottom;
    };
    this.nameInput.onEnter = () => this.nameInput.blur();
    this.createBtn.onTap(() => this.#goCreateRole());
    this.onResize(() => this.#fit());
    new CreateRoleUIMediator(this);
    this.drawName();
  }

  get #kind() {
    return this.#kinds[this.tab.selectedIndex]!;
  }

  /** Shows the men or the women, and chooses one of them at random. */
  #tabSelected(): void {
    const { list, heads } = this.#kind;
    this.listStack.selectedIndex = this.tab.selectedIndex;
    this.tab.items.forEach((btn, i) => (btn.scale = i === this.tab.selectedIndex ? 1.2 : 1));
    this.#shown = -1;
    list.selectedIndex = -1;
    list.selectedIndex = chance(heads.length);
  }

  /** Slides the chosen figure in, from the side on which it is in the list. */
  #scrollPeople(index: number): void {
    const strip = this.peopleStrip;
    const before = strip.children;
    const way = Math.sign(index - this.#shown) * strip.width;
    this.#shown = index;
    const { id: headID, title, titleScale } = this.#kind.heads[index]!;
    const figure = strip.add(StandRoleUI, { anchorX: 0.5, x: strip.width / 2 + way });
    figure.set({ headID, titleID, anchorY: (title[titleID]!.top + costumeLength * titleScale) / figure.height });
    this.#stand(figure);
    const slide = tween(strip, { x: -way }, slideMs).then(() => {
      for (const old of before) old.dispose();
      figure.x = strip.width / 2;
      strip.x = 0;
    });
    lockUntil(this.tab, slide);
    lockUntil(this.listStack, slide);
  }

  /** Places a figure. On a short screen the panel keeps its height and the figure gets smaller. */
  #stand(figure: Box): void {
    const { height } = this.peopleBox;
    const room = (height - solesAbove) / (GameSize.height_design - this.bottomBox.height - solesAbove);
    figure.set({ y: height - solesAbove, scale: 1.6 * Math.min(GameSize.stretch, room) });
  }

  #fit(): void {
    scaleImgSkinToFit(this.bgImg, this, 'bg_create_role_jpg');
    // On a short screen the room in the background is cut off at its ceiling, not at its floor.
    this.bgImg.top = Math.min(0, this.height - GameSize.height_design);
    for (const figure of this.peopleStrip.children) this.#stand(figure);
  }

  /** Writes one of the server's names into the field, if there are any. */
  drawName(): void {
    const names = retrieveProxy(CreateRoleProxy).userNames?.[this.#kind.names] ?? [];
    if (names.length) this.nameInput.text = names[chance(names.length)]!;
  }

  /** Names come with every connection. A name that the player has chosen or typed stays. */
  offerName(): void {
    if ([this.#noName, ''].includes(this.nameInput.text)) this.drawName();
  }

  #goCreateRole(): void {
    const name = this.nameInput.trimmed();
    if (!name) return toast('昵称不能为空', this);
    const { sex, heads } = this.#kind;
    this.#waitFor(CreateRoleUIMediator.CREATE_USER_STATUS);
    sendNotification(CreateRoleCommand.CREATE_ROLE_REQ, { name, sex, avatarID: heads[this.#shown]!.id });
  }

  #waitFor(answer: Notice<Status>): void {
    // If the connection is lost no answer comes, so the player may press again.
    lockUntil(this.createBtn, answer, GameCommand.NET_CONNECT, GameCommand.NET_ERROR);
    busyUntilAnswered(answer);
  }

  createUserStatus(status: Status): void {
    // The role exists, and `CreateRoleProxy` has begun to log in with it.
    if (succeeded(status)) return this.#waitFor(GameCommand.LOGIN_GAME_STATUS);
    say(` ${qvConcatText('创建角色失败')}，${qvConcatText(nameRefusals[status.code ?? 0] ?? '')}`, this);
  }
}
