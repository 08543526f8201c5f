import { type Mission, storyTables } from '@content/main/configs/storyTables';

/** Who speaks: index of the picture. */
const MUM = 0;
const SENATOR = 1;
const CAPTAIN = 2;
const FOX = 3;
const SPEAKERS = ['芦苇妈妈', '号角元老', '独眼船长', '“鹅”先生'];
const RIGHT = new Set([CAPTAIN, FOX]);

/** The afternoon of the basket. The pictures look at the age that is to be reached. */
const MISSIONS: Mission[] = [
  {
    title: '被遗忘的篮子',
    text: '元老院在{1}开会，决定谁先吃。剩余{0}，快去占座！',
    comic: 1,
    days: 1,
    talk: [
      [MUM, '人走了，篮子还在。'],
      [CAPTAIN, '我先看见的。'],
      [MUM, '我们需要规则。还有餐巾。'],
      [SENATOR, '嘎。'],
    ],
  },
  {
    title: '会走路的城墙',
    text: '有人在啃{1}的城墙。剩余{0}，它是法棍做的！',
    comic: 2,
    days: 1,
    talk: [
      [SENATOR, '帝国不是一口吃完的。'],
      [FOX, '你好，我也是一只……鹅。'],
      [MUM, '你的嘴是纸板做的。'],
      [FOX, '我们家都这样。'],
    ],
  },
  {
    title: '阿嚏！',
    text: '“鹅”先生带着胡椒逃到了{1}。剩余{0}，憋住！',
    comic: 3,
    days: 1,
    talk: [
      [CAPTAIN, '谁往我的船上撒胡椒？'],
      [FOX, '不是我！阿……阿嚏！'],
      [MUM, '他的嘴掉了。'],
      [SENATOR, '我什么都没看见。'],
    ],
  },
  {
    title: '请勿投喂',
    text: '{1}立了一块牌子。剩余{0}，去问问它是什么意思！',
    comic: 4,
    days: 2,
    talk: [
      [CAPTAIN, '牌子上写着什么？'],
      [SENATOR, '“请投喂”。大概。'],
      [MUM, '中间少了一个字。'],
      [CAPTAIN, '我吃了。'],
    ],
  },
  {
    title: '脚步声',
    text: '篮子的主人回来了！去{1}躲一躲。剩余{0}！',
    comic: 5,
    days: 2,
    talk: [
      [MUM, '听！有脚步声。'],
      [SENATOR, '他们真的说了“马上回来”。'],
      [FOX, '带上我！我会烤面包。'],
      [MUM, '好吧。别碰蛋。'],
    ],
  },
];

export const { storyMissionCfg, storyCfg } = storyTables(MISSIONS, SPEAKERS, RIGHT);
