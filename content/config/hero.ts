import type { BookName } from './book.ts';

/** A guest of the house: a hero whom the player wins, trains and sends into fights and debates. */
export interface Hero {
  name: string;
  /** The hero's offer and the player's answer, played when the hero joins; empty for whom the player has from the start. */
  dialogs: readonly [] | readonly [offer: string, answer: string];
  /** Said when the hero strikes in a debate at the yamen. */
  yamen_dialogs: readonly string[];
}

/** Said by whoever is struck in a debate; the file holds them as hero 0. */
export const retorts: readonly string[] = [
  '哎哟，说得竟有几分道理！',
  '你、你、你血口喷人！',
  '且慢，容我喝口水！',
  '这句不算，重来！',
  '好厉害的一张嘴！',
  '我不是输了，是累了。',
  '师爷！师爷救我！',
  '笑话！……咳，笑不出来。',
];

export const heroes: Readonly<Record<number, Hero>> = {
  1000: {
    name: '康来',
    dialogs: [],
    yamen_dialogs: [
      '这笔账，小的替您算算！',
      '一文是一文，半文也别想赖！',
      '您这道理，亏本！',
      '算盘一响，您可坐稳了！',
      '府里还等米下锅，速战速决！',
    ],
  },
  1001: {
    name: '樊铁衣',
    dialogs: [
      '末将樊铁衣，守边二十年，甲上补了一百三十个洞。大人若不嫌旧，这身甲还能再挡几箭。',
      '往后补甲的线，府里出。至于箭，咱们尽量一起躲。',
    ],
    yamen_dialogs: ['末将话少，看招！', '这一句，北风教我的。', '甲破了能补，脸破了呢？', '退？末将没学过。', '说完了？该我了。'],
  },
  1002: {
    name: '祁观棋',
    dialogs: [
      '都说观棋不语真君子。在下祁观棋，忍了十年，今日不忍了：大人方才那步棋，走得真臭。',
      '那你坐下，替我下。赢了算你的，输了算我没拦住你。',
    ],
    yamen_dialogs: [
      '这步棋，我三天前就替你想好了。',
      '悔棋可以，悔话不行。',
      '你每退一步，都在我算中。',
      '观棋不语？今日破例！',
      '将军！……哦，这里不下棋。',
    ],
  },
  1003: {
    name: '鲍一衡',
    dialogs: [
      '下官鲍一衡，判案随身带一杆秤。前任上司嫌它吵，把我和秤一起打发来了。',
      '来得正好。我这里别的不缺，就缺一个叫人睡不踏实的声音。',
    ],
    yamen_dialogs: [
      '你这话，缺斤少两！',
      '秤砣虽小，压得住你。',
      '上秤！轻了三钱良心。',
      '证词不足数，退回！',
      '公道自在……我手里这杆秤。',
    ],
  },
  1004: {
    name: '沐迟迟',
    dialogs: ['在下沐迟迟。三年前便该来投大人，路上花开得好，多看了几眼。', '无妨，三年前我还没当官呢。你来得正是时候。'],
    yamen_dialogs: [
      '抱歉来迟，这就送你早退。',
      '别急，输赢也要慢慢来。',
      '笛声未落，你已经败了。',
      '你皱眉的样子，不好看。',
      '我会迟到，道理不会。',
    ],
  },
  1005: {
    name: '顾砚之',
    dialogs: [
      '在下顾砚之，家中只剩一方祖传的砚台。愿为大人磨墨写字，管饭便可。',
      '照晚灯上的谜，原来是你写的。饭管够，砚台收好，别再送当铺了。',
    ],
    yamen_dialogs: ['墨还没干，你的话已站不住。', '此句不通，重写！', '一笔下去，便没有回头路。', '先生教过我，骂人要押韵。'],
  },
  1006: {
    name: '熊绣花',
    dialogs: [
      '俺叫熊绣花。力气大，拔过城门；手也巧，绣过牡丹。俺娘说，两样都别丢。',
      '城门记得装回去。牡丹嘛……给我也绣一方帕子。',
    ],
    yamen_dialogs: ['俺的针，比你的嘴尖！', '别动，俺给你绣朵花。', '俺娘说，欺负人要挨打。', '这一拳，俺收着线呢。'],
  },
  1007: {
    name: '田惜谷',
    dialogs: [
      '小吏田惜谷，管仓十二年，没丢过一粒米。上月丢了一粒，正愁没脸见人。',
      '那粒米昨日粘在我袖子上了。米和人，都留下吧。',
    ],
    yamen_dialogs: [
      '浪费口舌，也是浪费！',
      '你吃了几碗饭，心里没数？',
      '颗粒归仓，歪理归你。',
      '仓里的老鼠都比你讲理。',
      '一粒米，也有七斤的道理！',
    ],
  },
  1008: {
    name: '傅粉墨',
    dialogs: [
      '小生傅粉墨，生旦净丑都唱得。昨日扮作大人上街走了一圈，收了三封状纸，特来归还。',
      '状纸留下，人也留下。往后我想偷懒，便请先生代我升堂。',
    ],
    yamen_dialogs: [
      '这张脸，专治你的嘴。',
      '锣鼓一响，你该下场了。',
      '忘词了？我给你提一句。',
      '要哭？我能教你七种哭法。',
      '粉墨登场，先声夺人！',
    ],
  },
  1009: {
    name: '甘南斗',
    dialogs: [
      '下官甘南斗，算日食分毫不差，报天气从没准过。钦天监让我出来散散心。',
      '无妨，你说晴，我便带伞。这也是十拿九稳的本事。',
    ],
    yamen_dialogs: [
      '星象说，你今日必败。',
      '今日有雨，只淋你一个。',
      '别看天了，天也帮不了你。',
      '日食未到，你的脸先黑了。',
      '我算错过天，没算错过你。',
    ],
  },
  1010: {
    name: '佟万钧',
    dialogs: [
      '镖局佟万钧，走镖三十年只丢过一回货，丢的是我自己的聘礼。',
      '聘礼我派人去寻。寻不着，府里还有几坛酒，先将就着高兴。',
    ],
    yamen_dialogs: ['人在镖在，话在理在！', '这趟镖，送的是你的败局。', '三十年的嗓子，听好了！', '你这点分量，我单手押。'],
  },
  1011: {
    name: '卢清淡',
    dialogs: [
      '下官卢清淡，管盐二十年，家里炒菜从不放盐。旁人夸我清廉，其实是怕说不清。',
      '往后在我府上吃饭，盐罐摆你面前。说不清的，我替你说。',
    ],
    yamen_dialogs: [
      '阁下的话，咸得发苦。',
      '淡一淡，火气太重。',
      '私盐与歪理，一并查封！',
      '无味之言，不听也罢。',
      '我吃的淡饭，比你吹的牛多。',
    ],
  },
  1012: {
    name: '时更漏',
    dialogs: [
      '在下时更漏，造水钟的。约的是辰时三刻，我早到了一息，在门外等足了才敲门。',
      '我也正数着更漏等你。看来往后点卯，全府都得怕你了。',
    ],
    yamen_dialogs: ['你还剩三句话的工夫。', '滴答，滴答，该认输了。', '迟一息，满盘皆输。', '时辰到，闭嘴。'],
  },
  1013: {
    name: '饶百味',
    dialogs: [
      '草民饶百味。御膳房的火太旺，宫里的人太凉，想换个有人添饭的地方。',
      '本官别的不敢夸口，添饭这一项，从没输过。先生请入厨。',
    ],
    yamen_dialogs: [
      '火候到了，趁热输吧。',
      '你这道理，夹生。',
      '加点醋，让你酸个明白。',
      '一口吃不成胖子，我除外。',
      '先吃饭，吃饱了再哭。',
    ],
  },
  1014: {
    name: '贺老八',
    dialogs: [
      '俺贺老八。七个哥哥都中了举，就俺上了山。前日大哥判俺，二哥押俺，三哥叫俺来投大人。',
      '剩下四位哥哥没说话？那就这么定了。留下，先把山路画给我。',
    ],
    yamen_dialogs: [
      '俺七个哥都没说过俺！',
      '此路是我开……唉，改不了口。',
      '打劫！交出你的道理！',
      '俺识字不多，够骂你了。',
      '手是洗过了，嘴还没洗。',
    ],
  },
  1015: {
    name: '滕枕河',
    dialogs: [
      '下官滕枕河，守堤二十年，听着水声才睡得着。如今水治好了，夜里反倒醒着。',
      '后院有口井，床给你摆在井边。再睡不着，就起来陪我看公文。',
    ],
    yamen_dialogs: ['堵不如疏，先通通你的耳朵。', '水来了，让让。', '你这道理，到处漏水。', '千里长堤，毁于一嘴。'],
  },
  1016: {
    name: '温不疑',
    dialogs: [
      '在下温不疑，做仵作的。死人从不骗我，活人十句骗我九句，大人是那第十句。',
      '这话夸得我后背发凉。先生请进，喝口热的再验。',
    ],
    yamen_dialogs: [
      '你的心跳，快了两下。',
      '证据比你诚实。',
      '别慌，我对活人很温柔。',
      '此话已死，死因是心虚。',
      '让我看看，你还剩几口气。',
    ],
  },
  1017: {
    name: '祝未干',
    dialogs: [
      '在下祝未干，画得快，画还没干人就走了。方才替大人画了一幅，手别碰。',
      '……碰了。也好，满手是墨，像个办公的人。先生留下吧。',
    ],
    yamen_dialogs: [
      '别动！这张败相我要画下来。',
      '三笔，够画你了。',
      '留白，是给你认错用的。',
      '墨还湿着，胜负已定。',
      '你这脸色，我正好缺一块。',
    ],
  },
  1018: {
    name: '屠半斤',
    dialogs: [
      '小人屠半斤，一刀下去不多不少，正好半斤。衙门若缺个下手有数的，算我一个。',
      '下手有数最难得。往后分粮、分肉、分赏银，都请你来切。',
    ],
    yamen_dialogs: ['这一刀，半斤，不多给。', '要肥的，还是要瘦的？', '骨头硬？我最会剔骨头。', '肉不新鲜，话也一样。'],
  },
  1019: {
    name: '司空见',
    dialogs: ['在下司空见。皇上发怒见过，宰相哭穷见过，大人这般肯听人说话的，倒是头一回见。', '那便多住些日子，等你见惯了再走。'],
    yamen_dialogs: [
      '见惯了，坐下吧。',
      '这招，我见过三百回。',
      '惊不着我，换一句。',
      '哦。还有呢？',
      '你不是头一个，也不是最后一个。',
    ],
  },
  1020: {
    name: '甄会说',
    dialogs: [
      '小人甄会说。大人这门槛，高得有气度；大人这台阶，矮得有胸襟。',
      '我人还没出来，你就夸完一座宅子了。进来，说句难听的我听听。',
    ],
    yamen_dialogs: [
      '您输得真好看，真的！',
      '这一败，败出了风骨！',
      '我夸您一句，您可站稳了。',
      '好话说尽，该您认输了。',
      '糊涂？不，您是大智若愚。',
    ],
  },
  1021: {
    name: '贾清廉',
    dialogs: [
      '老夫贾清廉，官袍上打着九个补丁。大人莫翻里子，里子是金线织的。',
      '补丁留着，金线拆下来充公。会藏的人，正好帮我找别人藏的。',
    ],
    yamen_dialogs: [
      '老夫两袖清风，都吹向你。',
      '一文不取！整锭的另说。',
      '老夫穷得只剩道理。',
      '这补丁，比你的脸干净。',
      '账本？什么账本？',
    ],
  },
  1022: {
    name: '吴寸功',
    dialogs: [
      '本将吴寸功，大小四十战，一回都没上过阵，功劳簿倒写满了三本。',
      '能把仗躲得这样干净，也是将才。往后敌人躲在哪儿，由你来猜。',
    ],
    yamen_dialogs: [
      '本将撤退，从未失手！',
      '先记功，再动手。',
      '冲啊！……你们先冲。',
      '本将一咳嗽，敌军便退。',
      '打赢了，算我的！',
    ],
  },
  1023: {
    name: '梅良心',
    dialogs: [
      '在下梅良心。满朝都说我没有良心，其实是寄在当铺里，利钱太高，赎不起。',
      '当票给我，我去赎。赎回来之前，你先拿我的将就着用。',
    ],
    yamen_dialogs: [
      '良心？改日带来给你看。',
      '你踩的坑，是我昨夜挖的。',
      '别怪我，怪你太好骗。',
      '这一计，连我自己都怕。',
      '笑一笑，刀在后面。',
    ],
  },
  1024: {
    name: '桓出塞',
    dialogs: [
      '桓出塞，三年没进过城门。城里的路太平，马走不惯，可大人的号令，我听得惯。',
      '那城外的路归你，城里的麻烦归我。渴了，就回来喝酒。',
    ],
    yamen_dialogs: [
      '风沙里我都不眨眼。',
      '枪在前，话在后！',
      '关外的狼，比你会叫。',
      '回头看看，你已无路。',
      '上马！这一句，我骑着说。',
    ],
  },
  1025: {
    name: '雷阿鼓',
    dialogs: [
      '雷阿鼓！擂鼓的！我说话就这么大声！大人要是嫌吵，我可以……再大声一点！',
      '不必！我听见了！对门也听见了！明日升堂，就归你擂鼓！',
    ],
    yamen_dialogs: ['咚！听见没有！', '大声点！没吃饭吗！', '三通鼓罢，你还站着？', '我小声说：你输了！！', '鼓槌，也能敲脑袋！'],
  },
  1026: {
    name: '尹穿杨',
    dialogs: ['尹穿杨。百步外的柳叶数得清，眼前的人常常认错。请问，哪位是大人？', '是我。方才受你一礼的那位，是门口的石狮子。'],
    yamen_dialogs: [
      '别躲，百步之内都算近。',
      '箭已出口，收不回了。',
      '你是哪位？算了，先射再说。',
      '正中你心虚处。',
      '一箭一句，不多说。',
    ],
  },
  1027: {
    name: '孟斜雨',
    dialogs: [
      '孟斜雨，出门只带一把伞。晴天遮阳，雨天遮雨，遇见恶人，也能遮一遮他的脸。',
      '府里漏雨的屋子不少，上门的恶人也有几个。这把伞来得正好。',
    ],
    yamen_dialogs: [
      '要下雨了，阁下没带伞吧？',
      '伞骨二十四，根根讲理。',
      '急什么，雨总会停的。',
      '收伞。下一位。',
      '这阵风，是你自己招的。',
    ],
  },
  1028: {
    name: '庞大娘',
    dialogs: [
      '老身庞大娘，军中掌勺四十年。谁敢动我的兵，先问过这把勺；谁敢剩饭，也一样。',
      '大娘放心，我府上没人敢剩饭。来人，把勺子供到正堂去。',
    ],
    yamen_dialogs: [
      '一勺下去，管饱！',
      '孩子，饿昏头了才说这话。',
      '老身骂人时，你爹还在换牙。',
      '剩饭可耻，剩话更可耻！',
      '趁热，把这句咽下去！',
    ],
  },
  1029: {
    name: '毕恭',
    dialogs: [
      '下官毕恭，拜见大人，拜见大人的门，拜见大人的狗。礼数不可缺。',
      '狗已经回过礼了。先生快起，再拜下去，今日的公文就批不完了。',
    ],
    yamen_dialogs: ['失礼了，先容我赢一句。', '礼数不周，罚你重说。', '三揖三让，一字不让。', '请，请，请……请输。'],
  },
  1030: {
    name: '闻八方',
    dialogs: [
      '小人闻八方。大人昨夜说梦话，连喊三声“升官”，小人一个字都没往外传。',
      '……录用了。往后听见什么，先告诉我；听见我的，先忘了。',
    ],
    yamen_dialogs: [
      '你昨夜说的，我都记着呢。',
      '墙有耳，耳是我的。',
      '要不要说说你的私房钱？',
      '东街西街，都说你输了。',
      '嘘，听，你在心虚。',
    ],
  },
  1031: {
    name: '苗回春',
    dialogs: [
      '老夫苗回春。大人眼下发青，定是熬夜看公文。再熬三年，老夫只好天天来了。',
      '先生骂得对。药我喝，觉我补，公文……只剩两本，看完就睡。',
    ],
    yamen_dialogs: [
      '舌头伸出来，果然有毒。',
      '气大伤肝，你省着些。',
      '这病好治：闭嘴，多喝水。',
      '忌口！尤其忌胡说。',
      '三副苦药，专治嘴硬。',
    ],
  },
  1032: {
    name: '浦横舟',
    dialogs: [
      '浦横舟，掌舵的。江上没有我过不去的滩，岸上……大人这门槛，绊了我两回。',
      '岸上的滩我熟，你跟着我走。遇见水，换我跟着你。',
    ],
    yamen_dialogs: ['逆风能走，逆理走不了。', '看浪！这一句没过头顶！', '抛锚！不许跑题！', '你这船，漏得厉害。'],
  },
  1033: {
    name: '叶三泡',
    dialogs: [
      '在下叶三泡。头泡看茶，二泡看人，三泡才说真话。大人，您等到了第三泡。',
      '我是等着添水。既然喝到了真话，先生就别走了。',
    ],
    yamen_dialogs: ['头泡苦的，是你。', '茶凉人输，请。', '慢慢来，道理要泡开。', '这一口，烫不烫？', '火气太大，喝盏茶再输。'],
  },
  1034: {
    name: '米九言',
    dialogs: [
      '在下米九言，会说九国的话，做梦用第十种。醒来总不知自己答应了谁什么。',
      '往后梦里若答应借钱，醒来先同我说一声。九国的文书，有劳了。',
    ],
    yamen_dialogs: ['我用九种话说：你输了。', '这句骂人话，没法译。', '你说的是人话？我译译看。', '听不懂？那正好。'],
  },
  1035: {
    name: '卞乞休',
    dialogs: [
      '老臣卞乞休，辞官四回，回回走到城门又被追回来。想通了，不走了，省鞋。',
      '老大人放心。我这里许您每日辞一次，第二日照旧来便好。',
    ],
    yamen_dialogs: [
      '老臣告退，退之前先说完。',
      '这话，老夫三朝前就听过。',
      '莫急，老夫等你想明白。',
      '归隐之前，再赢一回。',
      '说完这句，我就告老。',
    ],
  },
  1036: {
    name: '鹿衔草',
    dialogs: ['……鹿衔草。打猎的。话，少。', '……好。饭，有。'],
    yamen_dialogs: ['……嘘。', '……跑不掉。', '……说完了？', '草，苦。你，更苦。'],
  },
  1037: {
    name: '骆千里',
    dialogs: ['骆千里，走沙漠的。骆驼认得路，我认得骆驼，大人只需认得我。', '认得了。骆驼拴在后院，别让它再吃我的公文。'],
    yamen_dialogs: ['前面没水了，省点口水。', '这话走不了三里。', '别急，骆驼都没急。', '一路顺风，恕不远送！'],
  },
  1038: {
    name: '辛有理',
    dialogs: [
      '民女辛有理，替人写状纸的。从没输过理，只赔过一把椅子，是对方气得砸的。',
      '椅子算我的。请坐，坐稳了，再来同我讲理。',
    ],
    yamen_dialogs: [
      '其一，你错了；其二，见其一。',
      '有理不在声高，在我。',
      '驳回！再驳回！',
      '方才那句，我替你记下了。',
      '此处漏洞，彼处也漏洞。',
    ],
  },
  1039: {
    name: '尚六六',
    dialogs: [
      '小人尚六六，戒赌三年，只剩一个毛病：谁的账里有鬼，我瞟一眼就知道。',
      '好本事。这里九本账，猜猜哪本是干净的？……我也不知道。',
    ],
    yamen_dialogs: ['你的底牌，写在脸上。', '六六大顺，顺手赢你。', '这一把，我押你输。', '收手吧，庄家是我。'],
  },
  1040: {
    name: '刁方寸',
    dialogs: [
      '小人刁方寸，刻过七十二方假印。最后一方刻得太真，把自己吓得去投了案。',
      '有你在，天下假印都睡不着了。来，先瞧瞧我这方……是真的吧？',
    ],
    yamen_dialogs: ['假的！一眼假！', '方寸之间，你已乱了。', '盖个章：此人已输。', '我造过假，所以认得你。'],
  },
  1041: {
    name: '太史无讳',
    dialogs: [
      '老朽太史无讳，《丹墀录》写了四十年。头一回，想跟着被写的人走走。',
      '那便有劳先生一路写。只是我摔跤的那几页，可否写得潦草些？',
    ],
    yamen_dialogs: [
      '这一句，记入史册。',
      '千年之后，人人知你输过。',
      '老朽落笔，从不涂改。',
      '想好再说，我都写着呢。',
      '青史无情，老朽有墨。',
    ],
  },
  1042: {
    name: '邢宽',
    dialogs: [
      '小人邢宽，守了三十年牢门。都说我心软，可从没逃过一个犯人，他们舍不得走。',
      '心软又锁得住人，难得。往后我这府门，也请你守着。',
    ],
    yamen_dialogs: [
      '进来坐坐？管饭。',
      '里头安静，适合你反省。',
      '门锁好了，慢慢说。',
      '念你初犯，只输一半。',
      '我不打人，我讲故事。',
    ],
  },
  1043: {
    name: '铎烈',
    dialogs: [
      '本王铎烈。草原上没有我追不上的马，战场上没有我服过的人。输你三回，服了。',
      '大王请坐。我这里没有草原，倒有一张够大的地图，你我慢慢看。',
    ],
    yamen_dialogs: [
      '草原规矩，弱者少说话！',
      '本王的马，比你的嘴快！',
      '狼不回头，除非咬你。',
      '举刀！……哦，这里只动嘴。',
      '天大地大，本王嗓门大！',
    ],
  },
  1044: {
    name: '仇空坛',
    dialogs: [
      '仇空坛，喝空过一条街的酒，从没醉过。人人当我是酒徒，其实我只是渴。',
      '渴了有井，闲了有酒。只一条，别找我的马对饮，它酒品不好。',
    ],
    yamen_dialogs: ['干了！敬你的败局。', '剑在坛底，等我喝完。', '没醉，看得清你在抖。', '再来一坛！再赢一场！'],
  },
  1045: {
    name: '瞿后知',
    dialogs: [
      '贫道瞿后知，算命极准，只是算的都是昨天。贫道算出，大人昨日会收我入府。',
      '昨日没收，今日收。先生这一卦，总算赶上了一回明天。',
    ],
    yamen_dialogs: ['我早就知道……方才知道。', '掐指一算，你已经输了。', '果然！果然什么？果然！', '昨日那一卦，说你今日输过。'],
  },
  1046: {
    name: '栾问花',
    dialogs: [
      '老汉栾问花，同花说了四十年话，花没答过。今早牡丹忽然点头，叫我来大人府上。',
      '多半是蜜蜂落上去了。不过老人家，园子早给您留着呢。',
    ],
    yamen_dialogs: ['花都听得脸红了。', '杂草，拔了。', '该剪的，是你的话头。', '浇水，施肥，送客。'],
  },
  1047: {
    name: '程立雪',
    dialogs: [
      '老夫程立雪，教书三十年，学生见我都站得笔直。大人，您也把背挺起来。',
      '……挺好了。先生，我府上的人都爱坐歪，劳您从我教起。',
    ],
    yamen_dialogs: ['手伸出来！', '这句话，抄一百遍。', '朽木！老夫偏要雕一雕。', '站直了再同老夫说话！', '功课没做，就敢来辩？'],
  },
  1048: {
    name: '元逍',
    dialogs: [
      '在下元逍，家里排行……不提也罢。只想找份差事，最好是没人向我下跪的那种。',
      '巧了，我这里人人都忙，没空跪。殿……这位公子，先去领把扫帚。',
    ],
    yamen_dialogs: [
      '本王……不，在下有一言。',
      '家兄说过，你这样的要罚俸。',
      '别跪，认输就好。',
      '让我一步？不必，真不必。',
      '上元灯会我看多了，你不够亮。',
    ],
  },
};

/** How heroes come to the player, besides gifts, the redeem code for 1019 and the activities of the hero groups. */
export const heroArrivals = {
  start: 1000,
  /** By the official rank that brings the hero. 1005 must follow close on wife 2018: his arrival starts the lesson about wives. */
  ranks: {
    2: 1005,
    3: 1003,
    4: 1029,
    5: 1001,
    6: 1016,
    7: 1004,
    8: 1031,
    9: 1002,
    10: 1034,
    11: 1040,
    12: 1042,
    13: 1047,
    14: 1037,
    15: 1035,
    16: 1038,
    17: 1048,
    18: 1041,
  } as Readonly<Record<number, number>>,
  /** Won by the main line, in this order. */
  mainLine: [1018, 1033, 1014, 1013, 1012, 1036, 1017, 1030, 1015, 1039, 1032, 1045, 1046, 1044, 1043] as readonly number[],
};

/** What each hero has read on joining: the aptitudes come from the books. Everyone knows a little of each attribute. */
export const heroBooks: Readonly<Record<number, readonly BookName[]>> = {
  1000: ['短棍九式', '度量考', '赋役考', '市井谣'],
  1001: ['守城记', '补甲法', '孤城守', '识字谱', '安边疏', '酒令集'],
  1002: ['绊马索', '棋枰拾零', '纵横说', '推演术', '先手篇', '驿传例', '折扇经'],
  1003: ['夜巡录', '断案录', '丈田法', '刑名要', '谏草集', '清吏典', '拜客帖'],
  1004: ['赶路经', '猜谜集', '驿传例', '踏青词', '琴心谱', '烟雨图', '春风帖', '明月调'],
  1005: ['追鸡步', '尔雅', '识字谱', '草木状', '山川志', '公文式', '灯谜册'],
  1006: ['石锁功', '双锏诀', '破阵枪', '识字谱', '乡约', '百花笺'],
  1007: ['扁担诀', '九九歌', '仓廪账', '赈济方', '平粜策', '屯田书', '茶话集'],
  1008: ['梅桩步', '猜谜集', '公文式', '新妆录', '画眉帖', '云裳曲', '倾城曲'],
  1009: ['赶路经', '星图册', '观天仪', '万象历', '驿传例', '踏青词'],
  1010: ['铁掌谱', '百斤弓', '斩浪刀', '断岳剑', '锁钥图', '漕运志', '酒令集'],
  1011: ['扑跌法', '度量考', '盐课录', '清吏典', '经国录', '无讼篇', '拜客帖'],
  1012: ['夜巡录', '度量考', '水利算', '机巧图', '考成法', '新妆录'],
  1013: ['石锁功', '九九歌', '赈济方', '笑颜谱', '小食单', '百花笺'],
  1014: ['强身术', '柴刀谱', '夜袭篇', '识字谱', '乡约', '酒令集', '市井谣'],
  1015: ['水战图', '水利算', '山川志', '河工图', '漕运志', '均输议', '踏青词'],
  1016: ['夜巡录', '草木状', '辨伪录', '断案录', '推演术', '刑名要', '香事记'],
  1017: ['扑跌法', '识字谱', '公文式', '画眉帖', '烟雨图', '雅集图'],
  1018: ['柴刀谱', '双锏诀', '斩浪刀', '度量考', '户籍册', '小食单'],
  1019: ['长风戟', '九州图', '清吏典', '雅集图'],
  1020: ['扑跌法', '密札法', '考成法', '笑颜谱', '劝和书', '解语篇', '千金诺', '归心赋'],
  1021: ['铁掌谱', '辨伪录', '无字书', '仓廪账', '盐课录', '均输议', '经国录', '天下计', '茶话集'],
  1022: ['赶路经', '守城记', '虎帐令', '万骑图', '龙骧阵', '推演术', '考成法', '笑颜谱'],
  1023: ['夜袭篇', '密札法', '机巧图', '璇玑谱', '无字书', '先手篇', '刑名要', '折扇经'],
  1024: ['破阵枪', '骑射志', '长风戟', '镇关诀', '九州图', '安边疏', '明月调'],
  1025: ['连环腿', '惊雷斧', '虎帐令', '龙骧阵', '识字谱', '乡约', '倾城曲', '明月调'],
  1026: ['弹弓谱', '百斤弓', '骑射志', '裂云弓', '定海枪', '观天仪', '驿传例', '踏青词'],
  1027: ['断岳剑', '孤城守', '璇玑谱', '天工卷', '驿传例', '烟雨图'],
  1028: ['石锁功', '虎帐令', '孤城守', '雪夜行军图', '草木状', '赈济方', '开仓令', '万民伞', '小食单'],
  1029: ['马步桩', '尔雅', '公文式', '考成法', '治郡十年', '拜客帖', '折扇经', '名士录'],
  1030: ['赶路经', '猜谜集', '密札法', '断案录', '推演术', '驿传例', '市井谣', '茶话集'],
  1031: ['强身术', '草木状', '万象历', '赈济方', '劝和书', '小食单'],
  1032: ['水战图', '斩浪刀', '横江槊', '定海枪', '星图册', '市舶例', '游船记'],
  1033: ['追鸡步', '草木状', '乡约', '茶话集', '花信风', '烟雨图'],
  1034: ['赶路经', '识字谱', '密札法', '纵横说', '九州图', '市舶例', '市井谣', '游船记', '临江赋'],
  1035: ['赶路经', '先手篇', '谏草集', '经国录', '社稷书', '故人书'],
  1036: ['弹弓谱', '飞石谱', '百斤弓', '草木状', '户籍册', '踏青词'],
  1037: ['万骑图', '九州图', '漕运志', '市舶例', '春风帖'],
  1038: ['铁掌谱', '断案录', '辨伪录', '纵横说', '无字书', '刑名要', '无讼篇', '解语篇'],
  1039: ['摔跤要略', '九九歌', '棋枰拾零', '辨伪录', '连弩式', '盐课录', '酒令集', '千金诺'],
  1040: ['柴刀谱', '锁钥图', '辨伪录', '机巧图', '无字书', '清吏典', '画眉帖'],
  1041: ['不战书', '无字书', '万象历', '先手篇', '丹墀对策', '社稷书', '故人书'],
  1042: ['夜巡录', '镇关诀', '断案录', '刑名要', '清吏典', '万家灯'],
  1043: ['万骑图', '裂云弓', '龙骧阵', '不战书', '九州图', '安边疏', '酒令集'],
  1044: ['断岳剑', '太平剑', '猜谜集', '乡约', '酒令集', '明月调'],
  1045: ['追鸡步', '猜谜集', '星图册', '璇玑谱', '乡约', '市井谣', '临江赋'],
  1046: ['扁担诀', '草木状', '屯田书', '花信风', '百花笺', '春风帖', '知音操'],
  1047: ['马步桩', '尔雅', '纵横说', '公文式', '谏草集', '治郡十年', '丹墀对策', '名士录'],
  1048: ['太平剑', '先手篇', '社稷书', '一笑录'],
};

/**
 * For whoever paints them: age, build, temper; clothes and colours; what is held. 0 stands where no hero is left to fight; 10001 to
 * 10003 speak without being heroes.
 */
export const heroLooks: Readonly<Record<number, string>> = {
  0: 'nobody: an empty robe on a wooden stand, its hat hanging askew, a cup of tea still steaming beside it',
  1000: 'steward, 45, round and brisk, shrewd smile, thin moustache; sandal coat with moss trim, small black cap; abacus',
  1001: 'border general, 45, broad, silent, full beard, scar; dull silver armour with many patches over indigo; halberd',
  1002: 'strategist, 30, slim, amused, raised eyebrow; paper robe with black and white roundels; a white game piece between two fingers',
  1003: 'judge, 50, upright, stern, grey goatee; official in indigo with a crane badge; brass steelyard',
  1004: 'flute player, 26, tall, handsome, sleepy smile; jade robe with rose trim, loose hair under a ribbon; bamboo flute',
  1005: 'poor scholar, 24, thin, gentle, ink on his cheek; washed-out indigo robe, neat mending at the elbow; inkstone and brush',
  1006: 'giant, 32, bull-necked, shy, round face; ink-coloured vest with embroidered peonies; embroidery frame, tiny in his hands',
  1007: 'granary clerk, 48, lean, anxious; moss robe, straw hat on his back; small grain measure',
  1008: 'opera actor, 28, supple, vain, painted eyes; plum stage robe with long white sleeves; a mask in his hand',
  1009: 'astronomer, 40, dreamy, looks upwards, untidy moustache; night-blue robe with gold stars; armillary sphere',
  1010: 'escort master, 52, thick-set, hearty, full grey beard; sandal leather coat, cinnabar sash; escort pennant on a spear',
  1011: 'salt commissioner, 47, gaunt, dry humour; official in paper white, plain; empty salt jar',
  1012: 'clock maker, woman, 40, exact, straight-backed, hair pinned tight; silver-grey robe with indigo trim; small water clock',
  1013: 'palace cook, 44, very fat, beaming, red cheeks; paper apron over cinnabar; ladle and steaming bowl',
  1014: 'former bandit, 30, wiry, sheepish grin, stubble; moss coat too large for him, tiger-skin belt; wooden cudgel',
  1015: 'river engineer, 50, sunburnt, tired eyes, grey stubble; jade robe tucked up, bare shins; measuring pole',
  1016: 'coroner, 36, pale, soft-spoken, kind eyes; ink robe with white gloves; silver needle case',
  1017: 'painter, 27, quick, tousled, laughing; paper robe spattered with every colour; dripping brush',
  1018: 'butcher, 38, square, calm, thick forearms; cinnabar vest, leather apron; broad cleaver',
  1019: 'old courtier, 60, unshakeable, half-closed eyes, long white beard; plum robe with gold clouds; closed folding fan',
  1020: 'flatterer, 42, plump, bowing, honeyed smile; rose official robe with gold trim; oversized bouquet',
  1021: 'false miser, 58, bony, pious face, white goatee; patched sandal robe with gold thread showing at the hem; beggar bowl full of coins',
  1022: 'parade general, 50, chest out, waxed moustache; spotless golden armour hung with medals; scroll of merits, sword never drawn',
  1023: 'schemer, 35, narrow face, charming, cold eyes; ink robe with plum lining; pawn ticket and feather fan',
  1024: 'border rider, woman, 27, weather-tanned, direct gaze, braid; cinnabar armour with wolf-fur collar; long lance',
  1025: 'army drummer, woman, 24, sturdy, shouting with laughter; gold-trimmed cinnabar coat, bare arms; two big drumsticks, drum on her back',
  1026: 'archer, woman, 30, slender, squinting; moss armour with feather; great bow',
  1027: 'wanderer, woman, 33, cool, faint smile; indigo robe with silver rain pattern; oiled-paper umbrella',
  1028: 'army cook, woman, 62, huge, grey bun, commanding; sandal coat, iron breastplate as apron; iron ladle as long as a mace',
  1029: 'master of rites, 55, bent in a bow, solemn; official in plum, hat wings trembling; ivory tablet held high',
  1030: 'rumour broker, 34, small, large ears, quick eyes; ink coat with many pockets; paper fan covered with notes',
  1031: 'physician, 70, rosy, scolding, white eyebrows; moss robe; medicine gourd',
  1032: 'river pilot, 41, bow-legged, tanned, black beard; indigo jacket, straw cape; steering oar',
  1033: 'tea master, 39, serene, neat beard; sandal robe with jade trim; small clay teapot',
  1034: 'interpreter from the west, 37, curly beard, merry; gold-brimmed felt cap, cinnabar caftan; bundle of scrolls in many scripts',
  1035: 'retired minister, 76, tiny, twinkling eyes, very long white beard; plum court robe, travelling bundle on his back; walking stick',
  1036: 'hunter, 23, lean, watchful, a blade of grass between his lips; moss and sandal hides; short bow',
  1037: 'caravan leader, 46, dried by sun, patient; sandal cloak, scarf over head; camel bell',
  1038: 'writer of lawsuits, woman, 35, sharp chin, lifted finger; ink and cinnabar robe; rolled petition',
  1039: 'former gambler, now auditor, 33, roguish, one eyebrow up; gold-brown coat; account book, dice at his belt',
  1040: 'seal carver, 49, stooped, clever fingers, eyeglass on a cord; sandal robe dusted with stone; carving knife and stone seal',
  1041: 'court historian, 68, severe and kind, silver beard; paper robe with black borders, tall hat; brush as long as a staff',
  1042: 'head gaoler, 54, enormous, mild, double chin; indigo uniform; ring of keys and a story book',
  1043: 'king of the steppe, 40, towering, proud, braided beard; fur-trimmed gold armour over cinnabar, eagle-feather helmet; curved sabre',
  1044: 'swordsman, 36, ragged, clear-eyed, stubble; open jade coat; wine jar in one hand, sword in the other',
  1045: 'fortune-teller, 57, certain of everything, wispy beard; faded gold Taoist robe; signboard for yesterday',
  1046: 'gardener, 72, brown and bent, smiling; moss jacket, straw hat with a peony; watering gourd',
  1047: 'schoolmaster, 65, ramrod straight, white brows; silver-grey robe; ruler',
  1048: 'prince in disguise, 22, bright, barely hidden elegance; plain paper robe, gold inner collar; broom held like a sceptre',
  10001: "the player's mother, 55, warm, greying bun; sandal jacket, apron; a bowl of noodles",
  10002: 'secretary of the yamen, 50, thin, sly and loyal, small round spectacles, goatee; indigo scholar robe; folding fan',
  10003: 'matchmaker, 48, stout, laughing, a mole and a big red flower in her hair; cinnabar and gold jacket; silk handkerchief',
};
