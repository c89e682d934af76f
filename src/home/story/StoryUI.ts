import type { StoryPage, StorySection } from '../../../content/story/page.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type, type Sound } from '../../app/sound.ts';
import { StateTween } from '../../app/StateTween.ts';
import { leadOn, type StoryRequest, StoryType } from '../../app/story.ts';
import { qvConcatText, verticalText } from '../../app/text.ts';
import { busyUntilSeen } from '../../app/waiting.ts';
import { TypedLabel } from '../../app/widgets/TypedLabel.ts';
import { expectPictures, pause, tween, TweenLoopUtil } from '../../kit/index.ts';
import { HeroCardUI } from '../../layouts/home/story/HeroCardUI.ts';
import { StoryPageUI } from '../../layouts/home/story/StoryPageUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { cardOf, figureOf, heroName, picturesOf, spoken } from './figures.ts';
import { pagesOf } from './pagesOf.ts';
import { Speakers } from './Speakers.ts';
import { StoryUIMediator } from './StoryUIMediator.ts';

/** Milliseconds that one half of a fade through black takes, a typed character, and the time between two hero cards. */
const [fadeMs, beatMs, cardMs] = [500, 70, 600];

interface Look {
  /** How dark it is behind the speakers. */
  readonly backdrop: number;
  readonly hasPicture?: true;
  /** A story that is told slowly: the text is typed, pictures change through black, and the player may skip all of it. */
  readonly isTale?: true;
}
const looks: Readonly<Record<StoryType, Look>> = {
  [StoryType.Story]: { backdrop: 1, hasPicture: true, isTale: true },
  [StoryType.Level]: { backdrop: 0 },
  [StoryType.Guide]: { backdrop: 1, hasPicture: true },
  [StoryType.UnlockGuest]: { backdrop: 0.6 },
  [StoryType.UnlockGirl]: { backdrop: 0.6 },
};

/** The colours of lines that are written without a box: ink on paper, or light letters on a night sky. */
const inks = {
  paper: { line: {}, hint: '#861f1c' },
  night: { line: { color: '#fff6df', stroke: 8, strokeColor: '#0a1430' }, hint: '#ffe9a8' },
} as const;

function createGuestItem(hero: number): HeroCardUI {
  const card = new HeroCardUI();
  card.skin = cardOf(hero);
  card.nameLab.text = verticalText(heroName(hero));
  return card;
}

/** Plays the game's stories. Each tap leads on. After the end come the notices that the request has named. */
export class StoryUI extends StoryPageUI implements PageHooks {
  readonly #speakers = new Speakers(this);

  #look: Look = looks[StoryType.Story];
  /** The story that is played, and those that wait for its end. */
  #request!: StoryRequest;
  readonly #waiting: StoryRequest[] = [];
  /** What is still to come: of the story, of the page that shows, and of the section that is being read. */
  #pages: StoryPage[] = [];
  #sections: StorySection[] = [];
  #pieces: string[] = [];
  #section: StorySection | undefined;
  #isTyping = false;
  #voice: Sound | undefined;

  constructor() {
    super();
    for (const hint of [this.tipsBox, this.specialTipsBox]) new TweenLoopUtil(hint, { scale: 0.8 }, { scale: 1 }, 500).start();
    this.contentBox.onTap(() => this.#goNext());
    this.jumpBtn.onTap(() => void this.#jump());
    this.onResize(() => this.#fit());
    this.#clear();
  }

  /** The pictures cover the stage. */
  #fit(): void {
    const width = Math.max(this.width, (this.height * 9) / 16);
    for (const picture of [this.bg, this.endBg]) picture.set({ width, height: (width * 16) / 9 });
  }

  /** A request that comes while a story is played is ignored. Only a story of the tutorial waits and is played after it. */
  onUpdate(request: BodyOf<'STORY'>): void {
    if (this.parent && request.type === StoryType.Guide) this.#waiting.push(request);
  }

  onShow(request: BodyOf<'STORY'>): void {
    this.#look = looks[request.type];
    this.#request = request;
    this.#pages = [...pagesOf(request)];
    expectPictures(picturesOf(this.#pages));
    this.#section = undefined;
    this.containBox.set({ alpha: 1, locked: false });
    this.contentBox.set({ alpha: 1, locked: false });
    this.bgBox.alpha = this.#look.backdrop;
    void this.#checkToShow(true);
  }

  onDismiss(): void {
    this.stopAll();
    this.#stopTyping();
    this.#clear();
    this.bg.skin = this.endBg.skin = '';
  }

  /** Removes the speakers and the text. */
  #clear(): void {
    this.#speakers.clear();
    this.#clearSection();
    this.bottomBox.visible = false;
  }
  #clearSection(): void {
    for (const box of [this.cardBox, this.fontBox]) for (const child of box.children) child.dispose();
    this.cardBox.visible = this.specialTipsBox.visible = false;
  }

  async #checkToShow(isFirst = false): Promise<void> {
    const page = this.#pages.shift();
    if (!page) return this.#jump();
    const { isTale = false, hasPicture } = this.#look;
    const hasFade = isTale && !isFirst && !page.noBlack;
    this.contentBox.locked = hasFade;
    if (hasFade) await tween(this.contentBox, { alpha: 0 }, fadeMs);
    this.jumpBox.visible = isTale;
    this.bg.skin = hasPicture ? page.bg : '';
    if (isTale) void busyUntilSeen(...picturesOf([{ ...page, sections: page.sections.slice(0, 1) }]));
    if (hasFade) {
      this.#clear();
      await tween(this.contentBox, { alpha: 1 }, fadeMs);
    }
    this.#showContent(page);
  }

  #showContent({ sections }: StoryPage): void {
    this.contentBox.locked = false;
    this.#sections = [...sections];
    this.#showSection();
  }

  #showSection(): void {
    const section = this.#sections.shift();
    if (!section) return void this.#checkToShow();
    this.#section = section;
    const isTyped = section.type === 'font';
    this.#pieces = isTyped ? [] : [...(section.pieces ?? [])];
    this.#clearSection();
    this.bottomBox.visible = !isTyped && this.#pieces.length > 0;
    this.topLab.text = section.type === 'role' ? qvConcatText('我') : (figureOf(section)?.name ?? '');
    this.topLab.visible = this.topLab.text !== '';
    // Without a speaker's name the text begins lower, clear of the ornament on the box's edge.
    this.textBox.top = this.topLab.visible ? 34 : 70;
    this.bottomLab.text = '';
    this.#speakers.show(section);
    if (isTyped) return void this.#showFont(section);
    if (section.type === 'heros') void this.#showCards(section.id as readonly number[]);
    if (section.type === 'hero' && section.sound) this.#speak(section.id as number);
    this.#showPiece();
  }

  #speak(hero: number): void {
    if (this.#voice) sendNotification(GameCommand.STOP_EFFECT_MUSIC, this.#voice);
    this.#voice = PlayMp3Type.Guest(hero);
    sendNotification(GameCommand.PLAY_MUSIC, this.#voice);
  }

  #showPiece(): void {
    const piece = this.#pieces.shift();
    if (!piece || !this.#section) return;
    const text = spoken(this.#section, piece);
    if (this.#look.isTale && !this.#section.directShow) void this.#type([[this.bottomLab, text]]);
    else this.bottomLab.text = text;
  }

  /** Types the lines of a section one below the other, without a box. */
  async #showFont({ pieces = [], sound, alpha, endBg }: StorySection): Promise<void> {
    this.jumpBox.visible = false;
    if (sound) {
      sendNotification(GameCommand.STOP_BGM);
      sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Keyboard);
    }
    if (alpha) {
      this.contentBox.set({ alpha: 0, locked: true });
      this.bgBox.alpha = 0;
      void tween(this.bgBox, { alpha: 1 }, fadeMs);
      await tween(this.contentBox, { alpha: 1 }, fadeMs);
      this.contentBox.locked = false;
      this.endBg.skin = endBg ?? '';
    }
    const ink = inks[alpha ? 'night' : 'paper'];
    const style = { left: 0, right: 0, wordWrap: true, font: 'pre_story', fontSize: 56, ...ink.line };
    this.specialTipsLab.color = ink.hint;
    await this.#type(pieces.map((line) => [this.fontBox.add(TypedLabel, style), qvConcatText(line)]));
    this.specialTipsBox.visible = true;
  }

  async #type(lines: readonly (readonly [label: TypedLabel, text: string])[]): Promise<void> {
    this.#isTyping = true;
    for (const [label, text] of lines) {
      if (this.#isTyping) await label.type(text, beatMs);
      else label.text = text;
    }
    this.#stopTyping();
  }
  #stopTyping(): void {
    this.#isTyping = false;
    sendNotification(GameCommand.STOP_EFFECT_MUSIC, PlayMp3Type.Keyboard);
  }

  /** The cards of heroes are stamped onto the darkened scene, the two in the middle lower than the others. */
  async #showCards(ids: readonly number[]): Promise<void> {
    this.contentBox.locked = this.cardBox.visible = true;
    const gap = (this.width - 260 * ids.length) / (ids.length + 1);
    const cards = ids.map((id, i) =>
      this.cardBox.add(createGuestItem(id), { x: gap * (i + 1) + 260 * i, bottom: i === 1 || i === 2 ? 390 : 540, alpha: 0 }),
    );
    for (const card of cards) {
      void StateTween(card);
      await pause(this.cardBox, cardMs);
    }
    this.contentBox.locked = false;
  }

  /** Leads on. A tap while a text is being typed completes that text instead, and skips the rest of its section. */
  #goNext(): void {
    if (this.#isTyping) {
      this.#isTyping = false;
      this.#pieces = [];
      for (const label of [this.bottomLab, ...this.fontBox.children]) (label as TypedLabel).finish();
    } else if (this.#pieces.length) this.#showPiece();
    else this.#showSection();
  }

  async #jump(): Promise<void> {
    this.containBox.locked = true;
    this.contentBox.stopAll();
    this.#stopTyping();
    if (this.#section?.alpha) void tween(this.bgBox, { alpha: 0 }, fadeMs);
    await tween(this.containBox, { alpha: 0 }, fadeMs);
    sendNotification(StoryUIMediator.STORY_JUMP_BTN_CLICK);
    sendNotification(SceneCommand.CLOSE_STORY);
    leadOn(this.#request);
    for (const request of this.#waiting.splice(0)) sendNotification(SceneCommand.SHOW_STORY, request);
  }
}
