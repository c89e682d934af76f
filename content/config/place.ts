import { wives } from './girl.ts';

/** Someone whom the player meets on visits. */
export interface Person {
  name: string;
  /** Rank or trade. */
  title: string;
  /** A wife's story is also told when she joins the house. */
  desc: string;
  /** Said when met, whether the visit brings or costs something. */
  dialog: string;
  /** The wife who this person is, or 0. */
  girl_id: number;
}

/** A place of the capital that visits lead to. */
export interface Place {
  name: string;
  /** By a number of their own, unique over all places. */
  npcs: Readonly<Record<number, Person>>;
}

const wife = (girl_id: number, title: string, desc: string, dialog: string): Person => ({
  name: wives[girl_id]!.name,
  title,
  desc,
  dialog,
  girl_id,
});

const townsman = (name: string, title: string, desc: string, dialog: string): Person => ({
  name,
  title,
  desc,
  dialog,
  girl_id: 0,
});

export const places: Readonly<Record<number, Place>> = {
  1: {
    name: '醒木茶楼',
    npcs: {
      1: townsman(
        '汤满盏',
        '茶博士',
        '提着三尺长嘴壶，隔两张桌子也能把茶续满。自称从没洒过一滴，袖子却总是湿的。',
        '大人来得巧，头桌刚空。至于谁结账……看缘分。',
      ),
      2: wife(
        2017,
        '茶楼说书人',
        '父亲说了一辈子书，只教她一句：嘴在自己身上，话在天下人心里。她的醒木一拍，御史也得等下回。',
        '这位大人面善。坐前排吧，今日说一段清官，您听听像不像自己。',
      ),
    },
  },
  2: {
    name: '西市',
    npcs: {
      3: wife(
        2002,
        '酥饼铺掌柜',
        '逃荒进京时，怀里只剩半块酥饼，靠记住它的味道开了铺子。谁难过，她就替谁多撒一把芝麻。',
        '刚出炉的！头一口小心烫，第二口小心停不下来。',
      ),
      4: townsman(
        '单双喜',
        '街边庄家',
        '在西市摆摊猜单双，一辈子没赢过大钱，也没走过好运，只有一张笑脸从不输。',
        '大人，单还是双？猜中归您，猜不中……也算热闹。',
      ),
      5: wife(
        2005,
        '风筝匠',
        '幼时追着风筝走丢，被风筝铺收养。如今她扎的每只风筝，背面都写着回家的路。',
        '帮我拽一下线！……好了，它认得你了，下回自己会落到你家。',
      ),
    },
  },
  3: {
    name: '青灯书院',
    npcs: {
      6: wife(
        2003,
        '刻书匠',
        '书院的书版有一半出自她手。有人嫌她识字太多，她便把整部律法刻了一遍，一个错字也没有。',
        '别挡着光……不，就站那儿吧，字影正好。',
      ),
      7: townsman(
        '何时中',
        '老童生',
        '考了十九回，回回差一名。放榜时第一个到，最后一个走，还替落榜的人买酒。',
        '大人！学生今年又差一名。倒是拾了样东西，也不知该算您的还是算我的。',
      ),
      8: wife(
        2021,
        '舆图师',
        '独自走过七个州，地图上连驿站的猫都标了出来。每回进京，却要靠卖糖葫芦的老伯领她回家。',
        '请问，这里是书院还是城门？……哦，是大人。那我没走错。',
      ),
    },
  },
  4: {
    name: '柳烟渡',
    npcs: {
      9: wife(
        2006,
        '渡船东家',
        '一场大水冲走了桥，也冲走了她的家。她用剩下的门板造了条船，从此两岸都是邻居。',
        '上船吧。去哪儿不急，让水先替你想想。',
      ),
      10: townsman(
        '柯过关',
        '渡口税吏',
        '船要查，箱要查，连鱼也要问一句从哪里来。写罚单飞快，退钱时手就抽筋。',
        '例行查验。该补的补，该退的退，大人也不例外。',
      ),
      11: wife(
        2011,
        '海商东家',
        '二十岁接过父亲欠下的一船债。十年后，当年的债主都在替她掌舵。',
        '晕船吗？不晕。会算账吗？不会。……不要紧，我会。',
      ),
      12: townsman(
        '万空篓',
        '钓叟',
        '在渡口钓了三十年鱼，篓子从没满过。有人说他在等人，他说他在等鱼先开口。',
        '嘘，咬钩了！大人搭把手，钓上什么来，都算您的。',
      ),
    },
  },
  5: {
    name: '浣花坊',
    npcs: {
      13: wife(
        2008,
        '染坊东家',
        '祖传的蓝方子被人骗走，她便自己试出了四十九种蓝。第五十种，取名叫“你看着办”。',
        '站住，你这官服褪色了。改日送来，我替你添一笔朝霞。',
      ),
      14: townsman(
        '庄合身',
        '裁缝',
        '量体从不用尺，全凭一双眼，所以穿他衣裳的人走路都憋着气。手艺平常，嘴极甜。',
        '大人这身段，穿什么都合身！就是这料钱……咱们今日怎么算？',
      ),
      15: wife(
        2009,
        '织锦娘子',
        '三年织成一匹《万里江山》，也说完了三年的街坊故事。锦献给了朝廷，故事还在往下续。',
        '你可来了！我方才说到哪了？不要紧，咱们从头说。',
      ),
    },
  },
  6: {
    name: '御苑',
    npcs: {
      16: wife(
        2000,
        '长公主',
        '先帝问儿女想要哪块封地，她要了御苑里一亩水田。荒年时，京城第一碗赈粥，便是她的米。',
        '会插秧吗？不会也无妨，本宫头一年插的，全漂走了。',
      ),
      17: wife(
        2001,
        '太医院女医官',
        '扮作药童混进太医院抄方，被识破时，已治好了三位太医。院判叹了口气，给她添了张桌子。',
        '别动，手伸出来。……没病，只是许久没人问过你累不累。',
      ),
      18: wife(
        2027,
        '宫廷画师',
        '奉旨画百官像，交上去的全没点眼睛。皇上问缘由，她说还没看清。皇上大笑，准她慢慢看。',
        '请坐，别摆官样。你方才愣神那一下，倒值得一画。',
      ),
      19: townsman(
        '吉公公',
        '御苑内侍',
        '宫里资历最浅、腿脚最快的内侍，专跑没人肯跑的差事。口信从不传错，赏钱从不数错。',
        '哎哟大人，可巧！这里有道口信，是赏是罚，咱家也没敢先听。',
      ),
    },
  },
  7: {
    name: '梨园',
    npcs: {
      20: wife(
        2007,
        '琵琶教习',
        '师父留给她一把断了弦的琵琶。三根弦她自己续上，第四根，等一个肯听完一曲的人。',
        '门没关，是留给知音的。你既站着听完了，就坐下吧。',
      ),
      21: wife(
        2004,
        '皮影班主',
        '白日里不爱说话，灯一亮，便是将军、书生和老虎。她说影子最守信，灯不灭，它不走。',
        '别出声，下一场正缺一个好官。你到幕布后面来。',
      ),
      22: wife(
        2022,
        '舞坊教习',
        '当年一支舞，叫三军停了酒。伤了脚踝后不再登台，只教人走路。她说路走好了，胜过许多舞。',
        '停，重新走进来一遍。……嗯，这一回，像是来见我的。',
      ),
      23: townsman(
        '郎叫好',
        '捧场客',
        '靠替人喝彩吃饭，一声好值三钱银子。有回台上没人，他也喊了，说是替风喊的。',
        '好！大人这一步迈得好！赏钱是您给我，还是我给您？',
      ),
    },
  },
  8: {
    name: '百工坊',
    npcs: {
      24: wife(
        2012,
        '铸剑师',
        '三代铸剑，传到她手里，头一炉打的却是锄头。她说世道好了，剑才有福气挂着不用。',
        '看够了没有？看够了就来拉风箱。拉得好，管饭。',
      ),
      25: wife(
        2013,
        '瓷窑主人',
        '烧坏一千只碗，才烧出一抹天青。旁人来道喜，她却把那一千只的碎片铺成了门前小路。',
        '轻些走，脚下都是我的旧心事。……你看，你就没踩疼它们。',
      ),
      26: wife(
        2016,
        '造桥匠师',
        '工部不收女匠，她便自己在城外造了座桥。工部来验，走了三遍，悄悄把图样抄了回去。',
        '你方才上桥，先让了挑担的。好，这座桥往后归你先走。',
      ),
      27: townsman(
        '毛求疵',
        '工坊监造',
        '见着圆的嫌不方，见着方的嫌不圆。工匠们怕他，却都把最得意的一件留给他挑。',
        '大人留步！您这里有一处不对，容下官替您添上……或是减去。',
      ),
    },
  },
  9: {
    name: '灯市街',
    npcs: {
      28: wife(
        2018,
        '灯铺掌柜',
        '爹的眼睛不好，灯铺便由她撑着。最拿手的不是走马灯，是一盏能亮到人回家的门灯。',
        '怎么逛到我铺子里来了？正好，替我提着这盏，别叫风看见。',
      ),
      29: wife(
        2026,
        '烟花匠',
        '平生只放过一回哑炮，偏赶上先帝寿辰。她当场唱了支歌补上，先帝说，比烟花好看。',
        '什么？你说好看？大声点！……听见了，就是想多听一遍。',
      ),
      30: townsman(
        '卜睡',
        '更夫',
        '打更二十年，自称从没合过眼。可墙根下总有人听见他打呼噜，节拍一点不差。',
        '三更……哟，大白天的。大人，方才梦见您了，梦里有来有往。',
      ),
      31: townsman(
        '杨万礼',
        '礼部司务',
        '掌管百官贺礼，谁家生辰、谁家忌口，全在心里。送礼从不空手，回礼也从不手软。',
        '大人！礼尚往来。今日这份是往，还是来？容我翻翻簿子。',
      ),
    },
  },
  10: {
    name: '观星台',
    npcs: {
      32: wife(
        2014,
        '司天女官',
        '因为怕黑，便去数星星，一数数成了钦天监的女官。白日打盹的毛病，皇上特准不治。',
        '你也睡不着？来，那颗亮的给你，旁边不亮的是我。',
      ),
      33: wife(
        2019,
        '棋馆先生',
        '扮作男子赢遍京城棋馆，摘下帽子，便没人肯认输了。她自己开了一间，匾上写着：输得起的进。',
        '坐。输了替我扫地。赢了……还没人赢过，你不妨先想想要什么。',
      ),
      34: townsman(
        '黄道吉',
        '历书贩子',
        '卖的黄历天天大吉，哪日不吉便临时涂掉。信他的人不多，可人人爱听他清早那一嗓子。',
        '大人今日宜出门，忌……咳，墨糊了，咱们走着瞧！',
      ),
      35: townsman(
        '苏一子',
        '闲棋客',
        '下棋必输一子，不多不少。有人疑心他是绝顶高手，他只说，赢了要请客，输了有人陪。',
        '再来一局！谁输谁添彩头，落子可不许反悔。',
      ),
    },
  },
  11: {
    name: '城西驿',
    npcs: {
      36: wife(
        2015,
        '马医',
        '军马场说没救的马，都往她那里送。她不信命，只信草料和耐心，如今满厩都是“没救”的良驹。',
        '它肯让你摸，可见你今日没撒谎。过来，搭把手。',
      ),
      37: wife(
        2025,
        '驿站主人',
        '早年替人送一封家书，走了三个月，收信的人等白了头。从那以后，她的驿站夜夜不熄灯。',
        '歇歇脚吧。你的信还没到，热水倒是到了。',
      ),
      38: wife(
        2010,
        '养蜂人',
        '赶着一车蜂箱追花走，春在江南，夏在塞北。蜂儿从不蜇她，搬家前她总先同它们商量。',
        '站着别动，它们在闻你。……好了，它们说你是好人。',
      ),
      39: townsman(
        '费口舌',
        '马贩子',
        '一匹马能从早讲到晚，等价钱讲拢，马也老了一岁。最恨一口价，最怕客人赶时间。',
        '大人别走！价钱好商量，您让一步，我让一步，谁也别亏太多！',
      ),
    },
  },
  12: {
    name: '万通街',
    npcs: {
      40: wife(
        2024,
        '票号大东家',
        '父亲被假银票害得倾家荡产，她用十五年还清每一文。如今她的票子不盖印，只写一个“诺”字。',
        '借钱的往左，还钱的往右。你……站中间，陪我喝盏茶。',
      ),
      41: townsman(
        '钟还钱',
        '讨债人',
        '讨债从不动手，只坐在门口叹气，叹到人家把钱送出来。自己也欠着三家酒钱，天天绕路。',
        '大人，咱们之间有笔账……我翻翻，是我欠您，还是您欠我？',
      ),
      42: wife(
        2023,
        '琉璃商',
        '走了三年沙漠，只为来卖一只琉璃盏。盏没卖成，人留下了，说这里的人砍价，比沙暴有趣。',
        '朋友！进来看看，不买也笑一个。你笑起来，我就算便宜些。',
      ),
      43: wife(
        2020,
        '调香师',
        '鼻子太灵，闻得出谎话，也闻得出伤心。她调的香不求名贵，只求叫人想起最好的那一天。',
        '你身上有雨味，可今日没下雨。……是忍住了什么吧？坐。',
      ),
    },
  },
};

/** For whoever paints the townspeople: age, build, temper; clothes and colours; what is held. */
export const personLooks: Readonly<Record<number, string>> = {
  1: 'tea waiter, 28, nimble, grinning; moss jacket with wet sleeves, towel on his shoulder; copper pot with a very long spout',
  4: 'street banker of odds and evens, 40, round, beaming, gap-toothed; gold-brown patched coat; upturned bowl and beans',
  7: 'eternal candidate, 60, thin, hopeful, white wisps of beard; faded indigo scholar robe, book bag; brush behind his ear',
  10: 'customs clerk, 45, pinched, suspicious; indigo official coat, small black hat; stamp and a stack of fines',
  12: 'old angler, 74, brown, patient; straw cape and wide hat; rod and an empty creel',
  14: 'tailor, 38, slender, honey-sweet smile; plum robe two sizes too tight; shears and a bolt of silk',
  19: 'young palace servant, 24, quick, rosy, always out of breath; jade palace coat, tall black cap; sealed yellow letter',
  23: 'hired applauder, 35, barrel-chested, mouth wide open; cinnabar coat; both hands raised to clap',
  27: 'inspector of works, 52, long neck, one eye screwed up; ink robe; set square and magnifying crystal',
  30: 'night watchman, 50, heavy-lidded, yawning; indigo padded coat; gong and lantern',
  31: 'master of gifts, 46, plump, polite, never empty-handed; official in plum; tower of wrapped presents up to his chin',
  34: 'almanac seller, 33, cheerful, loud; gold vest hung with red almanacs; brush dripping with ink',
  35: 'idle player, 58, serene, half a smile; paper robe; a single black stone held up',
  39: 'horse dealer, 43, wiry, talking with both hands; sandal riding coat; halter without a horse',
  41: 'debt collector, 55, mournful, drooping moustache; ink coat, worn shoes; long account roll and folding stool',
};
