import type { Texts } from '../../tools/build/types';

/** The card world: hints, and its story. */
export default {
  '让壮汉走在前面，射手躲在后面！': {
    en: 'Big ones go first, shooters hide behind them!',
    jp: '大きい兵を前に、射手はその後ろに！',
  },
  '升级生产速度，士兵来得更快！': {
    en: 'Raise your food speed, and soldiers come sooner!',
    jp: '生産速度を上げると、兵士が早く来るよ！',
  },
  '别急着出牌，攒一波再反攻！': {
    en: 'Don’t rush! Save up, then strike back together!',
    jp: 'あわてずにためて、一気に反撃しよう！',
  },
  少了一张牌: { en: 'One Card Short', jp: 'カードが一枚足りない' },
  '小丑牌跑进了{1}。剩余{0}，追上它！': {
    en: 'The Joker ran off to the {1}. {0} left to catch him!',
    jp: 'ジョーカーが{1}へ逃げた。\n残り{0}、追いかけろ！',
  },
  '五十三张牌，全都站住了。谁都别打喷嚏。': {
    en: 'Fifty-three cards, all standing. Nobody sneeze.',
    jp: '53枚、全部立った。くしゃみ禁止だよ。',
  },
  '一副牌不是五十四张吗？': { en: 'Aren’t there fifty-four?', jp: '54枚じゃなかったか？' },
  '……小丑牌呢？': { en: '…Where’s the Joker?', jp: '……ジョーカーは？' },
  '现在他是我的大臣！': { en: 'He’s my minister now!', jp: '今は俺の大臣だ！' },
  同一个笑话: { en: 'The Same Joke', jp: '同じ冗談' },
  '小丑牌被关在{1}。剩余{0}，带上钥匙！': {
    en: 'The Joker is locked up in the {1}. {0} left. Bring a key!',
    jp: 'ジョーカーは{1}の牢屋の中。\n残り{0}、鍵を忘れずに！',
  },
  '他每天给我讲同一个笑话。': { en: 'He tells me the same joke every day.', jp: 'あいつは毎日同じ冗談を言う。' },
  '好笑吗？': { en: 'Is it funny?', jp: '面白いのか？' },
  '我把他关起来了。': { en: 'I had him locked up.', jp: '牢屋に入れた。' },
  红桃国王请客: { en: 'Dinner with Hearts', jp: 'ハートの晩餐' },
  '红桃国王在{1}请客。剩余{0}，别迟到！': {
    en: 'The King of Hearts gives a dinner in the {1}. {0} left. Don’t be late!',
    jp: 'ハートの王が{1}で晩餐会。\n残り{0}、遅れるな！',
  },
  '这碗汤是平的。': { en: 'This soup is flat.', jp: 'このスープ、平らだぞ。' },
  '酋长，这里的一切都是平的。': { en: 'Chief, everything here is flat.', jp: '族長、ここは何でも平らだよ。' },
  '国王说他有心。我说，先加盐。': {
    en: 'The King says he has heart. I say: salt first.',
    jp: '王様は心があると言う。まず塩だね。',
  },
  洗牌机: { en: 'The Shuffler', jp: 'シャッフル機' },
  '教授把自己洗进了{1}。剩余{0}，把他抽出来！': {
    en: 'The professor shuffled himself into the {1}. {0} left to draw him out!',
    jp: '教授が自分を{1}に混ぜてしまった。\n残り{0}、引き当てろ！',
  },
  '我发明了洗牌机！按这里，牌就……': {
    en: 'I built a card shuffler! Press here, and the cards…',
    jp: 'シャッフル機を発明した！ここを押すと……',
  },
  '教授，您站在牌里。': { en: 'Professor, you’re standing in the deck.', jp: '教授、カードの中に立ってるよ。' },
  '哦。': { en: 'Oh.', jp: 'おや。' },
  最后一张: { en: 'The Last Card', jp: '最後の一枚' },
  '牌屋还差一张，它在{1}。剩余{0}，屏住呼吸！': {
    en: 'The house needs one more card, from the {1}. {0} left. Hold your breath!',
    jp: 'あと一枚、それは{1}にある。\n残り{0}、息を止めて！',
  },
  '只差一张。谁都别动。': { en: 'One card to go. Nobody move.', jp: 'あと一枚。誰も動かないで。' },
  '我能……也放一张吗？': { en: 'May I… place one, too?', jp: '俺も……一枚置いていいか？' },
  '轻一点。': { en: 'Gently.', jp: 'そっとな。' },
  '阿……阿……': { en: 'Ah… ah…', jp: 'は……は……' },
  '奶奶，不！': { en: 'Grandma, no!', jp: 'おばあちゃん、だめ！' },
} satisfies Texts;
