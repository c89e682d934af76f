import type { Action } from './messages.ts';

/**
 * What the answers to these requests tell as JSON, in the `desc` of their status; all others tell nothing, a word, or `Gain`s. The
 * world writes and the client reads them by these types. Other servers may leave out what is optional.
 */
export interface Answers {
  [Action.HANDLE_ASSET]: AssetHandleResult;
  [Action.ONE_KEY_HANDLE_ASSET]: readonly AssetHandleResult[];
  [Action.UPGRADE_HERO]: HeroUpgradeResult;
  [Action.FINISH_STUDY]: StudyResult;
  [Action.ONE_KEY_FINISH_STUDY]: StudyResult;
  [Action.PLAY_GIRL]: PlayGirlResult;
  [Action.RANDOM_PLAY_GIRL]: RandomPlayGirlResult;
  [Action.TRAIN_CHILD]: TrainChildResult;
  [Action.NURSERY_ONE_KEY_TRAIN]: readonly TrainChildResult[];
  [Action.WORSHIP]: WorshipResult;
  [Action.UPGRADE_ACADEMY_BOOK]: AcademyBookResult;
  [Action.USE_ITEM]: readonly ItemUseResult[];
}

/** An amount of an item, or of a value that has an id like an item. */
export interface Gain {
  readonly id: number;
  readonly c: number;
}

/** What runs of business, farming or recruiting have brought. */
export interface AssetHandleResult {
  readonly Resource: 'coin' | 'grain' | 'soldier';
  /** The average gain of one run. */
  readonly Count: number;
  readonly Times: number;
  /** How many of these runs brought tenfold. */
  readonly MiracleTimes?: number;
}

export interface HeroUpgradeResult {
  /** The miracle's id, if one has raised the hero by several levels at once. */
  readonly Miracle?: number;
}

export interface StudyResult {
  readonly Miracle?: boolean;
  /** The seats that the miracle has struck. */
  readonly Seats?: readonly number[];
}

/** What an evening with a wife has brought. */
export interface PlayGirlResult {
  readonly GirlID: number;
  readonly AddedIntimacy?: number;
  readonly AddedExp?: number;
  readonly MiracleTimes?: number;
}

/** What a summons has brought. With `OneKey` all energy was spent at once. */
export interface RandomPlayGirlResult {
  readonly OneKey?: boolean;
  readonly Girls?: readonly PlayGirlResult[] | Readonly<Record<string, PlayGirlResult>>;
  readonly MiracleTimes?: number;
}

export interface TrainChildResult {
  readonly ChildID: number;
  /** The child has gained a level. */
  readonly Upgrade?: boolean;
  readonly Miracle?: boolean;
}

export interface WorshipResult {
  readonly Rewards?: readonly Gain[];
  readonly Miracle?: boolean;
}

export interface AcademyBookResult {
  /** The heroes who read the book. */
  readonly HeroIDs?: readonly number[];
  readonly BookID?: number;
}

/** What an item has given to a hero whom chance has chosen. */
export interface HeroGain {
  readonly HeroID: number;
  readonly Exp: number;
  readonly ExpType?: 'skill' | 'book';
}

/** What an item has given to a wife whom chance has chosen: intimacy or charm. */
export interface WifeGain {
  readonly GirlID: number;
  readonly Intimacy?: number;
  readonly Charm?: number;
}

/** What the two plain packs of experience have given. */
export interface PlainExperience {
  readonly Exp: number;
}

export type ItemUseResult = Gain | PlainExperience | HeroGain | WifeGain;
