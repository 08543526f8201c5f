import type { Texts } from '../../tools/build/types';

/** The lane: titles, words over the units, pause, revive, results, bosses. */
export default {
  暴击: { en: 'Crit!', jp: '会心！' },
  闪避: { en: 'Dodge', jp: '回避' },
  击败的敌人: { en: 'Enemies beaten', jp: '撃破数' },
  '配置错误2 :': { en: 'This battle has no plan: ', jp: 'バトルデータエラー：' },
  '配置错误2 :0-0': { en: 'This battle has no plan: 0-0', jp: 'バトルデータエラー：0-0' },

  暂停: { en: 'Paused', jp: '一時停止' },
  '是否结束战斗？': { en: 'End this battle?', jp: 'バトルを終了しますか？' },
  退出游戏: { en: 'Give up', jp: 'あきらめる' },
  继续游戏: { en: 'Play on', jp: '続ける' },

  复活: { en: 'Revive', jp: '復活' },
  立即复活: { en: 'Revive now', jp: '今すぐ復活' },
  '不了，谢谢': { en: 'No, thanks', jp: 'やめておく' },

  胜利: { en: 'Victory!', jp: '勝利！' },
  '战败了，变强再来！': { en: 'Defeat! Grow stronger and come back!', jp: '敗北…強くなってまた来よう！' },
  战败: { en: 'Defeat', jp: '敗北…' },
  关卡奖励: { en: 'Level Rewards', jp: 'ステージ報酬' },
  已收集金币: { en: 'Gold collected', jp: '集めたゴールド' },
  视频分享: { en: 'Share video', jp: '動画をシェア' },
  '金币够进化了，\n去【士兵】看看！': {
    en: 'You can afford a new age. Have a look at Soldiers!',
    jp: '新しい時代に進めるよ。\n「兵士」を見てみて！',
  },
  '金币够招募新兵了，\n去【士兵】看看！': {
    en: 'You can afford a new soldier. Have a look at Soldiers!',
    jp: '新しい兵士をやとえるよ。\n「兵士」を見てみて！',
  },
  '金币够升级士兵了，\n去【士兵】看看！': {
    en: 'You can afford an upgrade. Have a look at Soldiers!',
    jp: '兵士を強化できるよ。\n「兵士」を見てみて！',
  },
  '把两个相同的齿轮合在一起，士兵会更强！': {
    en: 'Merge two equal gears for stronger soldiers!',
    jp: '同じギアを合体させると、兵士が強くなるよ！',
  },
  '让强化齿轮挨着士兵齿轮，出兵更快！': {
    en: 'Power gears speed up the soldier gears beside them!',
    jp: 'パワーギアをとなりに置くと、出兵が早くなるよ！',
  },
  '先守住基地，再攒大兵反攻！': {
    zh_tw: '先守住基地，再集結大軍反攻！',
    en: 'Hold your base first, then strike back in force!',
    jp: 'まず基地を守って、力をためて反撃だ！',
  },
  机器升级啦: { en: 'Machine Upgraded!', jp: 'マシン強化！' },

  Boss: { en: 'Boss', jp: 'ボス' },
  boss: { en: 'Boss', jp: 'ボス' },
  科技: { en: 'Technology', jp: '技術' },
  装备: { en: 'Equip', jp: '装備' },
  挑战: { en: 'Fight', jp: '挑戦' },
  今日免费次数: { en: 'Free today', jp: '本日無料' },

  紫毛大王咕噜: { en: 'King Grumm', jp: 'グルム大王' },
  狮身大猫: { en: 'Sphinx Kitty', jp: 'スフィンニャンクス' },
  黑甲蛤蟆: { en: 'Sir Croaks', jp: '黒騎士ゲロ卿' },
  海象船长: { en: 'Captain Walrus', jp: 'セイウチ船長' },
  斗牛犬将军: { en: 'General Bulldog', jp: 'ブルドッグ将軍' },
  缸中大脑: { en: 'Brain in a Jar', jp: '水槽の脳みそ' },
  章鱼大厨: { en: 'Chef Octopus', jp: 'タコ料理長' },
  雷霆大鹅: { en: 'Thunder Goose', jp: 'かみなりガチョウ' },
  老爷钟: { en: 'Grandfather Clock', jp: '大きな古時計' },
  水晶巨龙: { en: 'Crystal Dragon', jp: '水晶竜' },
} satisfies Texts;
