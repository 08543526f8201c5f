import type { Texts } from '../../tools/build/types';

/** The block world around its board: hints, and its story. */
export default {
  '每次抽奖，奖励都会变多！': { en: 'Every spin raises all prizes!', jp: '回すたびに賞品が増える！' },
  '获得肉块:': { en: 'Meat for your next battle: ', jp: '次のバトル用のお肉：' },
  '获得积分:': { en: 'Points for your next battle: ', jp: '次のバトル用のポイント：' },
  '让积木连到窗口，它就会醒来帮忙！': {
    en: 'Lead your blocks to a window, and they wake up to help!',
    jp: '積み木を窓までつなぐと、目を覚まして手伝うよ！',
  },
  '两块一样的积木叠在一起，会变得更大！': {
    en: 'Put two equal blocks together, and they grow!',
    jp: '同じ積み木を重ねると、大きくなるよ！',
  },
  '让一串积木碰到两个窗口，一份力气用两次！': {
    en: 'A chain that touches two windows works for both!',
    jp: '二つの窓に届く列は、両方のために働くよ！',
  },
  '谁踩到了积木？': { en: 'Who Stepped on a Block?', jp: '積み木を踏んだのは？' },
  '咕噜大王踩到积木，一路跳到了{1}。剩余{0}，把鞋还给他！': {
    en: 'King Grumm stepped on a block and hopped all the way to the {1}. {0} left to return his shoe!',
    jp: 'グルム大王が積み木を踏み、{1}まで跳ねていった。\n残り{0}、靴を届けろ！',
  },
  '是谁把积木扔在地上的？': { en: 'Who leaves blocks on the floor?', jp: '床に積み木を置いたのは誰だ？' },
  '别动，酋长。它在看您。': { en: 'Don’t move, Chief. It’s looking at you.', jp: '動かないで、族長。こっちを見てる。' },
  '嗷！嗷！嗷！': { en: 'Ow! Ow! Ow!', jp: '痛い！痛い！痛い！' },
  '他踩到了。跳得真远。': { en: 'He found one. What a jump.', jp: '踏んだね。よく跳ぶなあ。' },
  打瞌睡的小鸡: { en: 'The Sleepy Chick', jp: '居眠りヒヨコ' },
  '小鸡积木的伙伴丢在了{1}。剩余{0}，别让它一个人睡！': {
    en: 'The chick’s friend was left behind in the {1}. {0} left. Don’t let it doze alone!',
    jp: 'ヒヨコの仲間が{1}に置き去り。\n残り{0}、ひとりで寝かせないで！',
  },
  '我发明了会走路的积木！': { en: 'I invented blocks that walk!', jp: '歩く積み木を発明した！' },
  '它们睡着了，教授。': { en: 'They’re asleep, professor.', jp: '寝てるよ、教授。' },
  '那我发明了床！': { en: 'Then I invented beds!', jp: 'ならばベッドを発明した！' },
  '孤单才会打瞌睡。把它们挨着放。': {
    en: 'Only lonely ones doze off. Put them side by side.',
    jp: '寂しいと眠くなるのさ。並べておやり。',
  },
  一加一等于毛毛虫: { en: 'One and One Make a Caterpillar', jp: '1足す1はイモムシ' },
  '毛毛虫溜去了{1}。剩余{0}，跟着叶子上的洞走！': {
    en: 'The caterpillar sneaked off to the {1}. {0} left. Follow the holes in the leaves!',
    jp: 'イモムシが{1}へ逃げた。\n残り{0}、葉っぱの穴をたどれ！',
  },
  '我把两只小鸡叠在一起了。': { en: 'I put two chicks together.', jp: 'ヒヨコを2羽重ねてみた。' },
  '然后呢？': { en: 'And then?', jp: 'それで？' },
  '现在它是毛毛虫。': { en: 'Now it’s a caterpillar.', jp: 'イモムシになった。' },
  '难怪你做的饭没人敢吃。': { en: 'No wonder nobody eats your cooking.', jp: 'あんたの料理を誰も食べないわけだ。' },
  玩具箱里的大王: { en: 'The King in the Box', jp: 'おもちゃ箱の王様' },
  '咕噜大王的城堡搬到了{1}。剩余{0}，帮他找到门！': {
    en: 'King Grumm’s castle has moved to the {1}. {0} left to help him find the door!',
    jp: 'グルム大王の城が{1}に引っ越した。\n残り{0}、扉を探してやれ！',
  },
  '欢迎来到我的新城堡！': { en: 'Welcome to my new castle!', jp: '俺の新しい城へようこそ！' },
  '大王，这是玩具箱。': { en: 'Your Majesty, this is a toy box.', jp: '大王、これ、おもちゃ箱だよ。' },
  '门在哪儿？': { en: 'Where is the door?', jp: '扉はどこだ？' },
  '所以说，是玩具箱。': { en: 'As I said: a toy box.', jp: 'だから、おもちゃ箱だってば。' },
  收拾房间: { en: 'Tidy-Up Time', jp: 'お片づけ' },
  '还差一块积木，它在{1}。剩余{0}，有人要来检查了！': {
    en: 'One block is missing. It’s in the {1}. {0} left until somebody comes to check!',
    jp: '積み木が一つ足りない。{1}にある。\n残り{0}、点検が来るぞ！',
  },
  '谁来收拾房间？': { en: 'Who tidies up?', jp: '誰が片づけるんだい？' },
  '我想起来了，我在别的时代有个约会。': {
    en: 'I just remembered an appointment in another age.',
    jp: '別の時代に約束があったのを思い出した。',
  },
  '我是酋长。酋长不会弯腰。': { en: 'I’m a chief. Chiefs don’t bend down.', jp: '俺は族長だ。族長はかがまん。' },
  '我来！……可以带走一块吗？': { en: 'I will!… May I keep one?', jp: '俺がやる！……一つもらっていいか？' },
} satisfies Texts;
