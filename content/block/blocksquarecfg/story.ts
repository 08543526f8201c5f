import { SPEAKERS } from '@content/main/configs/story';
import { type Mission, storyTables } from '@content/main/configs/storyTables';

const [UGG, COG, GRANDMA, TICK, GRUMM] = [0, 1, 2, 3, 4];

/** What happens when nobody tidies up. */
const MISSIONS: Mission[] = [
  {
    title: '谁踩到了积木？',
    text: '咕噜大王踩到积木，一路跳到了{1}。剩余{0}，把鞋还给他！',
    comic: 2,
    days: 1,
    talk: [
      [UGG, '是谁把积木扔在地上的？'],
      [COG, '别动，酋长。它在看您。'],
      [GRUMM, '嗷！嗷！嗷！'],
      [COG, '他踩到了。跳得真远。'],
    ],
  },
  {
    title: '打瞌睡的小鸡',
    text: '小鸡积木的伙伴丢在了{1}。剩余{0}，别让它一个人睡！',
    comic: 5,
    days: 1,
    talk: [
      [TICK, '我发明了会走路的积木！'],
      [COG, '它们睡着了，教授。'],
      [TICK, '那我发明了床！'],
      [GRANDMA, '孤单才会打瞌睡。把它们挨着放。'],
    ],
  },
  {
    title: '一加一等于毛毛虫',
    text: '毛毛虫溜去了{1}。剩余{0}，跟着叶子上的洞走！',
    comic: 3,
    days: 1,
    talk: [
      [UGG, '我把两只小鸡叠在一起了。'],
      [COG, '然后呢？'],
      [UGG, '现在它是毛毛虫。'],
      [GRANDMA, '难怪你做的饭没人敢吃。'],
    ],
  },
  {
    title: '玩具箱里的大王',
    text: '咕噜大王的城堡搬到了{1}。剩余{0}，帮他找到门！',
    comic: 4,
    days: 2,
    talk: [
      [GRUMM, '欢迎来到我的新城堡！'],
      [COG, '大王，这是玩具箱。'],
      [GRUMM, '门在哪儿？'],
      [COG, '所以说，是玩具箱。'],
    ],
  },
  {
    title: '收拾房间',
    text: '还差一块积木，它在{1}。剩余{0}，有人要来检查了！',
    comic: 6,
    days: 2,
    talk: [
      [GRANDMA, '谁来收拾房间？'],
      [TICK, '我想起来了，我在别的时代有个约会。'],
      [UGG, '我是酋长。酋长不会弯腰。'],
      [GRUMM, '我来！……可以带走一块吗？'],
    ],
  },
];

export const { storyMissionCfg, storyCfg } = storyTables(MISSIONS, SPEAKERS, new Set([TICK, GRUMM]));
