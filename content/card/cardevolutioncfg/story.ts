import { SPEAKERS } from '@content/main/configs/story';
import { type Mission, storyTables } from '@content/main/configs/storyTables';

const [UGG, COG, GRANDMA, TICK, GRUMM] = [0, 1, 2, 3, 4];

/** How a house of cards was built. */
const MISSIONS: Mission[] = [
  {
    title: '少了一张牌',
    text: '小丑牌跑进了{1}。剩余{0}，追上它！',
    comic: 2,
    days: 1,
    talk: [
      [COG, '五十三张牌，全都站住了。谁都别打喷嚏。'],
      [UGG, '一副牌不是五十四张吗？'],
      [COG, '……小丑牌呢？'],
      [GRUMM, '现在他是我的大臣！'],
    ],
  },
  {
    title: '同一个笑话',
    text: '小丑牌被关在{1}。剩余{0}，带上钥匙！',
    comic: 4,
    days: 1,
    talk: [
      [GRUMM, '他每天给我讲同一个笑话。'],
      [UGG, '好笑吗？'],
      [GRUMM, '我把他关起来了。'],
    ],
  },
  {
    title: '红桃国王请客',
    text: '红桃国王在{1}请客。剩余{0}，别迟到！',
    comic: 3,
    days: 1,
    talk: [
      [UGG, '这碗汤是平的。'],
      [COG, '酋长，这里的一切都是平的。'],
      [GRANDMA, '国王说他有心。我说，先加盐。'],
    ],
  },
  {
    title: '洗牌机',
    text: '教授把自己洗进了{1}。剩余{0}，把他抽出来！',
    comic: 5,
    days: 2,
    talk: [
      [TICK, '我发明了洗牌机！按这里，牌就……'],
      [COG, '教授，您站在牌里。'],
      [TICK, '哦。'],
    ],
  },
  {
    title: '最后一张',
    text: '牌屋还差一张，它在{1}。剩余{0}，屏住呼吸！',
    comic: 6,
    days: 2,
    talk: [
      [COG, '只差一张。谁都别动。'],
      [GRUMM, '我能……也放一张吗？'],
      [UGG, '轻一点。'],
      [GRANDMA, '阿……阿……'],
      [COG, '奶奶，不！'],
    ],
  },
];

export const { storyMissionCfg, storyCfg } = storyTables(MISSIONS, SPEAKERS, new Set([TICK, GRUMM]));
