import { describe, expect, test, vi } from 'vitest';
import { Action, type BattleResult, Code, type Draft, Response, Yamen } from '../../../content/proto/messages.ts';
import { PropId } from '../../../src/app/constants.ts';
import { SceneCommand } from '../../../src/app/SceneCommand.ts';
import { PlayMp3Type } from '../../../src/app/sound.ts';
import { YamunAwardItem } from '../../../src/contests/yamun/battle/YamunAwardItem.ts';
import { YamunFightOneKeyResultUI } from '../../../src/contests/yamun/battle/YamunFightOneKeyResultUI.ts';
import { YamunFightResultUI } from '../../../src/contests/yamun/battle/YamunFightResultUI.ts';
import { YamunFightStartUI } from '../../../src/contests/yamun/battle/YamunFightStartUI.ts';
import { YamunFightUI } from '../../../src/contests/yamun/battle/YamunFightUI.ts';
import { YamunLotteryAwardUI } from '../../../src/contests/yamun/battle/YamunLotteryAwardUI.ts';
import { YamunStoreDialog } from '../../../src/contests/yamun/battle/YamunStoreDialog.ts';
import { YamunMoreInfoUI } from '../../../src/contests/yamun/hall/YamunMoreInfoUI.ts';
import { YamunUI } from '../../../src/contests/yamun/hall/YamunUI.ts';
import { YamunInfoDialog } from '../../../src/contests/yamun/records/YamunInfoDialog.ts';
import { YamunRankDialog } from '../../../src/contests/yamun/records/YamunRankDialog.ts';
import { listen, sendNotification } from '../../../src/mvc/index.ts';
import { GameCommand } from '../../../src/net/GameCommand.ts';
import { DAY, HOUR } from '../../../world/calendar.ts';
import { approve, dispatchIfDue, fight } from '../../../world/features/contests/yamen/battles.ts';
import { settle } from '../../../world/features/contests/yamen/aftermath.ts';
import { changeScore, office, today } from '../../../world/features/contests/yamen/facts.ts';
import { count } from '../../../world/features/items/purse.ts';
import { paid } from '../../../world/features/items/recharge.ts';
import type { Player } from '../../../world/Player.ts';
import { pushLate, sendStatus } from '../../net/court.ts';
import { line, sent } from '../../net/Line.ts';
import { type Played, played } from '../../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../../screen.ts';
import { newcomer } from '../../world/newcomer.ts';
import { fillHouse, makeNews, rival, UNBEATABLE, untilMorning } from './house.ts';

let game: Played;

async function inHall(prepare?: (player: Player) => unknown, level = UNBEATABLE): Promise<void> {
  game = await played((player) => {
    fillHouse(player, level);
    dispatchIfDue(player);
    prepare?.(player);
  });
  await enter(SceneCommand.SHOW_YAMUN);
}

/** Opens the page on which the player chooses the next enemy, after so many won debates. */
async function inBattle(wins = 0): Promise<void> {
  await inHall((player) => {
    approve(player);
    for (let won = 0; won < wins; won++) fight(player, 0);
  });
  press('出使门客');
}

const reads = (part: string): boolean => texts().some((text) => text.includes(part));
const isOn = (type: Parameters<typeof views>[0]): boolean => views(type).length > 0;
async function confirm(): Promise<void> {
  await later();
  tap('确定', -1);
  await later();
}
async function chooseFoe(): Promise<void> {
  view(YamunFightStartUI).iconG.children[0]!.touch();
  if (reads('未购买临时属性加成')) await confirm();
  await later(0);
}
async function skipAndGoOn(): Promise<void> {
  press('跳过');
  await later(400);
  view(YamunFightResultUI).shape.touch();
  await later(400);
}

describe('the hall', () => {
  test('tells why nobody waits, and offers an order only when it would help', async () => {
    await inHall(undefined, 59);
    game.wait(untilMorning(game.world));
    expect(shows('无60级的门客可出使！')).toBe(true);
    game.happen((player) => {
      fillHouse(player, 60);
      office(player).restsUntil = player.now + HOUR;
      Object.assign(today(player), { free: 4, ordered: 3 });
    });
    await later(2000);
    tap('冷却: 00:59:58');
    await later();
    expect(reads('恢复出使次数')).toBe(false);

    game.wait(HOUR);
    game.give(PropId.csl);
    tap('（2/5）');
    await confirm();
    expect(isOn(YamunFightStartUI)).toBe(true);
    press('退出');
    const dots = [];
    for (let i = 0; i < 4; i++) {
      await later(500);
      dots.push(view(YamunUI).textLab.text.length - '门客缉捕中'.length);
    }
    expect(dots.join('')).toMatch(/1231|2312|3123/);
  });

  test('a battle by order waits on its page until it has come into the record', async () => {
    await inHall(undefined, 59);
    await enter(SceneCommand.SHOW_YAMUN_FIGHT_START);
    line().push(Response.ITEM_DATA, 'ItemData', {});
    await later();
    expect(isOn(YamunFightStartUI)).toBe(true);
  });

  test('an approval whose answer gets lost leads on all the same', async () => {
    await inHall();
    press('出使门客');
    game.way.isSlow = true;
    tap('准奏');
    await game.lose();
    expect([isOn(YamunFightStartUI), shows('准奏'), today(game.player).free]).toEqual([true, false, 1]);
  });

  test.each(['living', 'dead'])(
    'offers the lottery of an earlier login once, also on a %s line, and nothing follows it',
    async (state) => {
      await inHall((player) => [approve(player), fight(player, 0), fight(player, 0), fight(player, 0)]);
      if (state === 'dead') game.world.cut(game.player);
      views(YamunAwardItem)[0]!.touch();
      if (state === 'dead') await game.lose();
      await later(4100);
      expect([isOn(YamunLotteryAwardUI), isOn(YamunUI), office(game.player).lottery]).toEqual([false, true, undefined]);
      press('退出');
      await enter(SceneCommand.SHOW_YAMUN);
      expect(isOn(YamunLotteryAwardUI)).toBe(false);
    },
  );
});

describe('a debate', () => {
  const turns = [{ damage: 1234 }, { damage: 30, critical: true }, { damage: 1000 }, { damage: 99_999 }];

  /** Plays a debate in which the opponent speaks first. The server pushes the changed record before the result. */
  async function replay(result: Draft<BattleResult> = { progresses: turns }) {
    await inBattle();
    line().push(Response.YAMEN, 'Yamen', {
      hero: { hp: 5000, hpMax: 6000 },
      opponent: { currentHeroes: [{ id: 0, heroID: 1001, hp: 100, hpMax: 100 }] },
    });
    game.way.isSlow = true;
    await chooseFoe();
    line().push(Response.YAMEN, 'Yamen', {
      hero: { hp: 2766 },
      opponent: { currentHeroes: [{ id: 0, heroID: 1002, hp: 7, hpMax: 7 }] },
    });
    line().push(Response.BATTLE_RESULT, 'BattleResult', { win: true, lotteryRemainNum: 2, ...result });
    sendStatus(Action.BATTLE);
    await later(0);
    return view(YamunFightUI);
  }
  const bars = ({ topPb, bottomPb }: YamunFightUI): string => `${topPb.lab.text} ${bottomPb.lab.text}`;

  test('goes turn by turn, three seconds each', async () => {
    const page = await replay();
    const speaking = () => page.chatBox.children.flatMap((bubble, index) => (bubble.visible ? [index] : [])).join();
    const seen = [];
    for (const ms of [1000, 800, 2200, 800, 3000, 3000]) {
      await later(ms);
      seen.push(`${speaking()} ${bars(page)}`);
    }
    expect(seen).toEqual([
      '0 100/100 5000/6000',
      '2 100/100 3766/6000',
      '3 100/100 3766/6000',
      '0 70/100 3766/6000',
      '2 70/100 2766/6000',
      '0 0/100 2766/6000',
    ]);
    await later(1150);
    expect(isOn(YamunFightResultUI)).toBe(false);
    await later(100);
    expect(isOn(YamunFightResultUI)).toBe(true);
  });

  test.each([0, 1300, 1400, 2500, 7000])('skipped after %i ms ends as it would have, and nothing of it runs on', async (ms) => {
    const page = await replay();
    await later(ms);
    press('跳过');
    const heard: unknown[] = [];
    const stops = [
      listen(GameCommand.PLAY_MUSIC, (sound) => heard.push(sound)),
      listen(SceneCommand.SHOW_YAMUN_FIGHT_RESULT, () => heard.push('result')),
    ];
    await later(20_000);
    for (const stop of stops) stop();
    expect([bars(page), heard, isOn(YamunFightResultUI)]).toEqual(['0/100 2766/6000', [], true]);
    const leftovers = [page.topIconBox.children.length, page.enemyImg.filter, page.guestImg.filter, page.bottomIconBox.scale];
    expect([...leftovers, page.chatBox.children.some(({ visible }) => visible)]).toEqual([1, '', '', 1, false]);
  });

  test('ends with its page', async () => {
    await replay();
    await later(1000);
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT);
    await later(20_000);
    expect(isOn(YamunFightResultUI)).toBe(false);
  });

  test('that is lost without a word ends in the verdict over the hall', async () => {
    await replay({ win: false, winNum: 0 });
    expect([shows('请官老爷再接再厉哦'), shows('+0')]).toEqual([true, false]);
    await later(400);
    view(YamunFightResultUI).shape.touch();
    expect([shows('要你何用！'), isOn(YamunUI), isOn(YamunFightUI)]).toEqual([true, true, false]);
  });
});

describe('a battle', () => {
  test('goes from win to win without the music of the hall, and with the store until it is hidden', async () => {
    await inBattle();
    const music: unknown[] = [];
    const stop = listen(GameCommand.PLAY_MUSIC, (sound) => music.push(sound));
    await chooseFoe();
    await skipAndGoOn();
    press('隐藏临时属性加成');
    tap('购买', -1);
    if (reads('血量超出上限')) await confirm();
    expect([shows('购买'), shows('80')]).toEqual([false, true]);
    press('关闭');
    await later();

    await chooseFoe();
    await skipAndGoOn();
    expect(shows('临时属性')).toBe(false);
    await chooseFoe();
    await skipAndGoOn();
    const [first, second] = views(YamunAwardItem);
    game.way.isSlow = true;
    for (const card of [first!, second!]) card.touch();
    await game.lose();
    await later(0);
    expect([sent(Action.GET_BATTLE_LOTTERY), office(game.player).lottery, isOn(YamunLotteryAwardUI)]).toEqual([
      1,
      undefined,
      false,
    ]);
    expect([isOn(YamunFightStartUI), music.includes(PlayMp3Type.YamenHome)]).toEqual([true, false]);

    game.happen((player) => paid(player, 2));
    press('一键缉捕');
    await confirm();
    expect(reads('战胜敌方')).toBe(true);
    await later(400);
    view(YamunFightOneKeyResultUI).shape.touch();
    stop();
    expect([shows('退堂休息中...'), music.at(-1)]).toEqual([true, PlayMp3Type.YamenHome]);
  });

  test('takes one choice at a time; when the result gets lost it goes on from the record, with the lottery', async () => {
    await inBattle(2);
    game.way.isSlow = true;
    await chooseFoe();
    await chooseFoe();
    await game.lose();
    expect([sent(Action.BATTLE), isOn(YamunLotteryAwardUI)]).toEqual([1, true]);
    views(YamunAwardItem)[0]!.touch();
    await later(4100);

    game.happen((player) => office(player).battle!.foes.splice(1));
    game.way.isSlow = true;
    await chooseFoe();
    await game.lose();
    expect([isOn(YamunFightStartUI), shows('退堂休息中...')]).toEqual([false, true]);
  });

  test('a one-key battle whose answer gets lost leads to the hall, and one that was never heard of can be had again', async () => {
    await inBattle();
    game.happen((player) => paid(player, 2));
    const ask = async (): Promise<void> => {
      press('一键缉捕');
      await confirm();
    };
    vi.spyOn(line(), 'send').mockImplementationOnce(() => {});
    await ask();
    await game.lose();
    expect([isOn(YamunFightStartUI), !!office(game.player).battle]).toEqual([true, true]);
    game.way.isSlow = true;
    await ask();
    // The player opens the store meanwhile. It must close together with the battle.
    sendNotification(SceneCommand.SHOW_YAMUN_STORE_DIALOG);
    await game.lose();
    expect([isOn(YamunStoreDialog), isOn(YamunFightStartUI)]).toEqual([false, false]);
    expect([shows('退堂休息中...'), office(game.player).battle]).toEqual([true, undefined]);
  });

  test('shows its results also where they come behind the answer', async () => {
    await inBattle();
    game.happen((player) => paid(player, 2));
    pushLate();
    await chooseFoe();
    await later(50);
    expect([isOn(YamunFightUI), reads('开始战斗失败')]).toEqual([true, false]);
    await skipAndGoOn();
    press('关闭');
    await later();
    press('一键缉捕');
    await confirm();
    expect(reads('战胜敌方')).toBe(true);
  });

  test('says what keeps the one-key battle from the player', async () => {
    await inBattle();
    press('一键缉捕');
    expect(shows('VIP3解锁一键缉捕')).toBe(true);
    game.happen((player) => paid(player, 2));
    press('一键缉捕');
    await later();
    tap('取消');
    await later();
    expect(sent(Action.YAMEN_ONE_KEY_BATTLE)).toBe(0);
    game.way.isSlow = true;
    press('一键缉捕');
    await confirm();
    sendStatus(Action.YAMEN_ONE_KEY_BATTLE, Code.ONE_KEY_BATTLE_FORBIDDEN);
    await later(0);
    expect(shows('冲榜活动结束前2小时无法使用一键功能')).toBe(true);
  });
});

describe('going after somebody', () => {
  async function inRecords(tab: string): Promise<void> {
    press('来访');
    await later();
    tap(tab);
  }
  async function send(): Promise<void> {
    await later();
    tap('派遣');
    await confirm();
  }

  test('the number at the messages is that of the defences which the player hasn’t seen', async () => {
    await inHall();
    const unread = (): string => (view(YamunUI).msgNumBox.visible ? view(YamunUI).msgNumLab.text : '');
    const comeAgainst = (defender: Player): void =>
      settle({
        attacker: rival(defender),
        defender,
        type: Yamen.BattleType.NORMAL,
        heroID: 1,
        winNum: 0,
        killAll: false,
        time: 1,
      });
    game.happen(comeAgainst);
    expect(unread()).toBe('1');
    press('来访');
    await later();
    // What comes while the list is open counts as read.
    game.happen(comeAgainst);
    await later();
    expect(unread()).toBe('');
    // The last defence comes when the player has closed the list, but before the world hears that he has read the others.
    game.happen(comeAgainst);
    game.way.isSlow = true;
    await later();
    game.happen(comeAgainst);
    sendNotification(SceneCommand.CLOSE_YAMUN_INFO_DIALOG);
    await later();
    game.way.isSlow = false;
    game.way.arrive();
    await later();
    expect(unread()).toBe('1');
  });

  test('a revenge that is refused keeps letter and enemy; one whose answer gets lost begins', async () => {
    await inHall(undefined, 60);
    for (const seconds of [0, 5 * DAY]) game.wait(seconds);
    game.give(PropId.tzs);
    expect(view(YamunUI).msgNumLab.text).toBe('4');
    await inRecords('仇人');
    const enemies = () => view(YamunInfoDialog).revengeList.array.length;
    const before = enemies();
    game.happen(approve);
    tap('复仇');
    await send();
    expect([shows('已有门客在战斗中'), isOn(YamunFightStartUI), count(game.player, PropId.tzs)]).toEqual([true, false, 1]);
    sendNotification(SceneCommand.SHOW_YAMUN_INFO_DIALOG);
    expect([enemies(), view(YamunUI).msgNumBox.visible]).toEqual([before, false]);

    game.happen((player) => (office(player).battle = undefined));
    game.way.isSlow = true;
    await send();
    await game.lose();
    await later();
    press('退出');
    await inRecords('仇人');
    expect([enemies(), shows('门客选择')]).toEqual([before - 1, false]);
  });

  test('a hunt goes against the one who is on show, and an unknown number leaves nobody there', async () => {
    await inHall();
    game.give(PropId.zbl);
    await inRecords('追捕');
    const dialog = view(YamunInfoDialog);
    const search = async (number: string): Promise<void> => {
      dialog.idInput.text = number;
      tap('查询');
      await later(400);
    };
    const { num, name } = rival(game.player);
    for (const number of ['', '1e9']) await search(number);
    expect([shows('请输入玩家编号'), shows('玩家编号不正确'), sent(Action.YAMEN_SEARCH)]).toEqual([true, true, 0]);
    // This player has too few heroes for the yamen.
    await search(newcomer('故人', game.world).player.num);
    expect([shows('对方的衙门尚未开启'), dialog.chaseBtn.visible]).toEqual([true, false]);
    await search(game.player.num);
    tap('追捕', -1);
    await search('42');
    expect([shows('不能挑战自己'), shows('无效的玩家编号'), dialog.chaseBtn.visible]).toEqual([true, true, false]);

    // Some servers answer before they push the result.
    pushLate(Response.YAMEN_SEARCH_RESULT);
    await search(num);
    expect(shows('查询失败')).toBe(false);
    tap('追捕', -1);
    await send();
    expect([reads(`${name}（分数`), shows('来访消息')]).toEqual([true, false]);
    await chooseFoe();
    press('跳过');
    expect(shows('追捕加成：敌方扣分翻倍')).toBe(true);
  });

  test('a challenge from the board closes it, and the board offers it again', async () => {
    await inHall();
    game.happen(makeNews);
    game.give(PropId.tzs);
    press('更多');
    press('更多');
    await later(500);
    expect([shows('上榜条件: 击败≥20名门客'), reads(game.player.server), reads('上次挑战')]).toEqual([true, false, false]);
    tap('挑战');
    await send();
    await later(500);
    press('退出');
    expect([isOn(YamunMoreInfoUI), view(YamunUI).infoBox.visible]).toEqual([false, true]);
    press('更多');
    expect(view(YamunMoreInfoUI).lastNameLab.text).toBe(office(game.player).battle!.opponent.name);
  });

  test('news that come leave everybody on the board where the finger is', async () => {
    await inHall();
    game.happen(makeNews);
    press('更多');
    await later(500);
    const first = (): unknown => view(YamunMoreInfoUI).list.array[0];
    const before = first();
    game.happen(makeNews);
    await later();
    expect([first(), view(YamunMoreInfoUI).list.array.length]).toEqual([before, 2]);
    press('更多');
    await later(500);
    press('更多');
    await later(500);
    expect(first()).not.toEqual(before);
  });

  test('the board opens again after it was sent away with two taps', async () => {
    await inHall();
    press('更多');
    await later(500);
    for (const ms of [300, 150]) {
      press('更多');
      await later(ms);
    }
    press('更多');
    await later(500);
    expect(isOn(YamunMoreInfoUI)).toBe(true);
  });

  test('the ranking never shows without its rows, and comes anew after a lost connection', async () => {
    await inHall((player) => (office(player).score = 5000));
    game.way.isSlow = true;
    press('排行榜');
    await later();
    expect(shows('未上榜')).toBe(false);
    game.way.isSlow = false;
    game.way.arrive();
    await later();
    expect(texts().filter((text) => text === '5000')).toHaveLength(2);
    // A server may push the ranking twice. The page must not ask again because of that.
    line().push(Response.YAMEN, 'Yamen', { scoreRankingList: { myScore: 5000 } });
    await later(1000);
    expect(sent(Action.GET_YAMEN_RANKING_LIST)).toBe(1);
    await game.lose();
    expect(sent(Action.GET_YAMEN_RANKING_LIST)).toBe(2);
  });

  test('whoever falls out of the ranking leaves nobody in it twice', async () => {
    await inHall((player) => {
      office(player).score = 5000;
      changeScore(rival(player), 100);
    });
    const ranked = async () => {
      press('排行榜');
      await later(500);
      const names = view(YamunRankDialog).list.cells.map(({ userNameLab }) => userNameLab.text);
      await enter(SceneCommand.CLOSE_YAMUN_RANK_DIALOG);
      return names;
    };
    const [own, ...others] = await ranked();
    game.happen((player) => (office(player).score = 0));
    expect([own, await ranked()]).toEqual(['新来', others]);
  });

  test('the ranking opens also when the server says nothing but the ranking, and not for other news of the yamen', async () => {
    await inHall();
    game.way.isDeaf = true;
    press('排行榜');
    line().push(Response.YAMEN, 'Yamen', { score: 5 });
    await later();
    expect(isOn(YamunRankDialog)).toBe(false);
    line().push(Response.YAMEN, 'Yamen', { scoreRankingList: { myRank: 7 } });
    await later();
    expect([isOn(YamunRankDialog), shows('7')]).toEqual([true, true]);
  });
});
