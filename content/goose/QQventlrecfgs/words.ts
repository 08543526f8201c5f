import type { Texts } from '@tools/build/types';

/** Messages that the geese put in their own way. */
export const words: Texts = {
  '战败了，变强再来！': {
    zh: '窝丢了！吃饱再嘎回去！',
    en: 'The nest is lost! Eat up and honk back!',
    jp: '巣を取られた！食べて鳴き返そう！',
  },
  '派出{0}名士兵': { zh: '生产{0}个小兵', en: 'Send {0} geese', jp: 'ガチョウを{0}羽出撃' },
  '战斗中捡到{0}金币': { zh: '掉落{0}个金币', en: 'Loot {0} gold', jp: '戦闘で{0}ゴールド' },
  '打倒{0}个敌人': { zh: '击杀{0}个敌人', en: 'Beat {0} enemies', jp: '敵を{0}体倒す' },
  '攻破{0}座敌方基地': { zh: '摧毁{0}次敌方基地', en: 'Raid {0} enemy nests', jp: '敵の巣を{0}個落とす' },
  攻破1座敌方基地: { zh: '摧毁1次敌方基地', en: 'Raid an enemy nest', jp: '敵の巣を1個落とす' },
  '获得肌肉:': { zh_tw: '獲得麵包:', en: 'Bread for your next battle: ', jp: '次のバトル用のパン：' },
  资源不够: { en: 'Not enough bread yet', jp: 'パンが足りない！' },
  '金币不足！通过【战斗】获取~': {
    en: 'Not enough gold. Go and honk for some!',
    jp: 'ゴールド不足！バトルで鳴いて稼ごう。',
  },
  '通过{0}解锁': { en: 'Honk your way past {0} first', jp: '{0}を鳴いて突破すると解放' },
  '通过{0}关解锁': { en: 'Honk your way past Level {0} first', jp: 'ステージ{0}を鳴いて突破すると解放' },
  '时间线{0}解锁': { en: 'Hatches in Timeline {0}', jp: 'タイムライン{0}で孵化' },
  暂未完成: { en: 'Not hatched yet', jp: 'まだ孵っていません' },
  '功能开发中~': { en: 'Still in the egg!', jp: 'まだ卵の中！' },
  今日没有次数: { en: 'No tries left. Geese nap, too', jp: '今日はおしまい。ガチョウも昼寝' },
  '暂无奖励~': { en: 'Not a crumb yet', jp: 'まだパンくずもない' },
  获得奖励成功: { en: 'Snatched!', jp: 'いただき！' },
  已达最大数量: { en: 'You have the whole flock!', jp: '群れがそろった！' },
  选择一个位置: { zh: '选一个窝', en: 'Choose a nest', jp: '巣を選んでね' },
  '解救成功~': { en: 'Rescued! Honk!', jp: '救出成功！ガー！' },
  '及时赶到了{0}！': { zh: '嘎！赶上了{0}！', en: 'Honk! You made it to the {0}!', jp: 'ガー！{0}に間に合った！' },
  '及时赶到了{0}！{1}后领奖。': {
    zh: '嘎！赶上了{0}！{1}后领奖。',
    en: 'Honk! You made it to the {0}! Your reward comes in {1}.',
    jp: 'ガー！{0}に間に合った！\nごほうびまであと{1}。',
  },
  '时间到了，没能及时赶到{0}。': {
    zh: '来晚了，{0}连面包屑都没剩。',
    en: 'Too late! Not a crumb is left in the {0}.',
    jp: '遅かった！{0}にはパンくずも残っていない。',
  },
  '金币够升级士兵了，\n去【士兵】看看！': {
    zh: '金币够让鹅更凶了，\n去【士兵】看看！',
    en: 'You can afford an angrier goose. Have a look at Soldiers!',
    jp: 'ガチョウをもっと強くできるよ。\n「兵士」を見てみて！',
  },
  '金币够招募新兵了，\n去【士兵】看看！': {
    zh: '金币够招新鹅了，\n去【士兵】看看！',
    en: 'You can afford a new goose. Have a look at Soldiers!',
    jp: '新しいガチョウを雇えるよ。\n「兵士」を見てみて！',
  },
};
