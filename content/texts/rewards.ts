import type { Texts } from '../../tools/build/types';

/** Sign-in, wheel, potions, idle reward, video milestones, tasks, gift codes. */
export default {
  双倍获取: { en: 'Double', jp: '2倍もらう' },
  多签一天: { en: 'One more day', jp: 'もう1日分' },
  已签到: { en: 'Signed in', jp: '受取済み' },
  七日签到: { en: '7-Day Sign-in', jp: '7日間ログインボーナス' },
  获取奖励: { en: 'Claim', jp: '報酬を受け取る' },
  钻石x100: { en: '100 diamonds', jp: 'ダイヤ100個' },
  '时间上限：{0}小时': { en: 'Limit: {0} h', jp: '上限：{0}時間' },
  获得奖励成功: { en: 'Reward collected!', jp: '報酬を受け取りました' },
  幸运转盘: { en: 'Lucky Wheel', jp: 'ラッキールーレット' },
  抽奖: { en: 'Spin', jp: '回す' },
  '每次抽奖会增加奖励！抽奖次数每天重置': {
    en: 'Every spin raises the prizes! New spins every day.',
    jp: '回すたびに賞品アップ！回数は毎日リセット',
  },
  增幅药水: { en: 'Boost Potions', jp: 'パワーポーション' },
  '喝！': { en: 'Drink!', jp: '飲む！' },
  '士兵攻击+{0}': { en: 'Soldier attack +{0}', jp: '兵士の攻撃+{0}' },
  '士兵生命+{0}': { en: 'Soldier health +{0}', jp: '兵士のHP+{0}' },
  '战斗金币+{0}': { en: 'Battle gold +{0}', jp: 'バトルのゴールド+{0}' },
  '喝四瓶药水后解锁增幅：': { en: 'Drink all four for a bonus:', jp: '4本飲むとボーナス：' },
  伤害: { en: 'Damage', jp: 'ダメージ' },
  剩余: { en: 'Left', jp: '残り' },
  限定福利: { en: 'Special Offer', jp: '限定プレゼント' },

  根据挂机时长获得相应奖励: {
    en: 'The longer you’re away, the more you get',
    jp: '放置した時間に応じて報酬がもらえます',
  },
  宝石效率: { en: 'Diamonds per hour', jp: 'ダイヤ効率' },
  额外获得奖励: { en: 'Extra rewards', jp: '追加報酬' },
  暂无额外奖励: { en: 'No extras yet', jp: '追加報酬なし' },
  '当前等级:': { en: 'Level:', jp: '現在のレベル：' },
  '暂无奖励~': { en: 'Nothing to collect yet', jp: '受け取れる報酬がありません' },
  '{0}/h': { en: '{0}/h', jp: '{0}/時' },
  每日0点重置: { en: 'Resets at midnight', jp: '毎日0時にリセット' },
  '(看视频永久+0.5小时)': { en: '(+0.5 h forever per video)', jp: '（動画で永久に+0.5時間）' },
  '时间上限：1小时': { en: 'Limit: 1 h', jp: '上限：1時間' },

  '派出{0}名士兵': { en: 'Send out {0} soldiers', jp: '兵士を{0}人出撃させる' },
  '战斗中捡到{0}金币': { en: 'Pick up {0} gold in battle', jp: 'バトルで{0}ゴールド拾う' },
  '打倒{0}个敌人': { en: 'Beat {0} enemies', jp: '敵を{0}体倒す' },
  '进化{0}次时代': { en: 'Evolve {0} times', jp: '{0}回進化する' },
  进化1次时代: { en: 'Evolve once', jp: '1回進化する' },
  攻破1座敌方基地: { en: 'Break 1 enemy base', jp: '敵の基地を1つ落とす' },
  '攻破{0}座敌方基地': { en: 'Break {0} enemy bases', jp: '敵の基地を{0}つ落とす' },

  '欢迎来到齿轮时代！': { en: 'Welcome to the gears!', jp: 'ギアの時代へようこそ！' },
  '齿轮转起来，好运滚滚来！': { en: 'Gears turn, luck rolls in!', jp: 'ギアが回れば運も回る！' },
  '不是我吃的！给你赔礼': { en: 'It wasn’t me! Take this.', jp: '食べたのは私じゃない！お詫びです' },
} satisfies Texts;
