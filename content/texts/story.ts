import type { Texts } from '../../tools/build/types';

/** The main line: who ate the lunch. */
export default {
  乌嘎酋长: { en: 'Chief Ugg', jp: 'ウガ族長' },
  小齿: { en: 'Cog', jp: 'コグ' },
  燧石奶奶: { en: 'Grandma Flint', jp: 'フリントばあちゃん' },
  滴答教授: { en: 'Professor Tick', jp: 'チクタク教授' },
  咕噜大王: { en: 'King Grumm', jp: 'グルム大王' },
  /** The way on from a mission that came too late. */
  失败: { en: 'Go on', jp: 'つぎへ' },
  时间未到: { en: 'Not yet', jp: 'まだです' },
  '解救成功~': { en: 'Rescued!', jp: '救出成功！' },
  '时间到了，没能及时赶到{0}。': {
    en: 'Time’s up! You didn’t reach the {0} in time.',
    jp: '時間切れ！\n{0}には間に合わなかった。',
  },
  '及时赶到了{0}！{1}后领奖。': {
    en: 'You reached the {0} in time! Your reward comes in {1}.',
    jp: '{0}に間に合った！\nごほうびまであと{1}。',
  },
  '及时赶到了{0}！': { en: 'You reached the {0} in time!', jp: '{0}に間に合った！' },

  '谁吃了我的午饭？': { en: 'Who ate my lunch?', jp: '昼メシを食べたのは誰？' },
  '燧石奶奶被带到了{1}。剩余{0}，快去救她！': {
    en: 'Grandma Flint is in the {1}. {0} left to get there!',
    jp: 'フリントばあちゃんは{1}にいる。\n残り{0}、助けに行こう！',
  },
  '谁吃了我的午饭？！': { en: 'WHO ATE MY LUNCH?!', jp: '俺の昼メシを食ったのは誰だ！？' },
  '脚印是紫色的，而且……通向未来。': {
    en: 'The footprints are purple. And they lead… into the future.',
    jp: '足あとは紫色。それに……未来へ続いてる。',
  },
  '咕噜大王抢了我的时间机器，还带走了燧石奶奶！': {
    en: 'King Grumm took my time machine. And Grandma Flint!',
    jp: 'グルム大王にタイムマシンを取られた！フリントばあちゃんもだ！',
  },
  '奶奶会照顾自己。可她手里拿着甜点！': {
    en: 'Grandma can look after herself. But she had the dessert!',
    jp: 'ばあちゃんなら平気だ。だがデザートを持ってたんだ！',
  },
  '那就转起齿轮，追！': { en: 'Then turn the gears. After them!', jp: 'じゃあギアを回して、追いかけよう！' },

  最后的面包: { en: 'The Last Loaf', jp: '最後のパン' },
  '军团的厨师被关在{1}的城堡里。剩余{0}，出发！': {
    en: 'The legion’s cook sits in a castle in the {1}. {0} left!',
    jp: '軍団の料理人は{1}の城に囚われている。\n残り{0}、出発！',
  },
  '你们来啦！我刚教会军团包饺子。': {
    en: 'There you are! I’ve just taught the legion to make dumplings.',
    jp: '来たね！軍団に餃子の包み方を教えたところだよ。',
  },
  '奶奶！甜点呢？': { en: 'Grandma! The dessert?', jp: 'ばあちゃん！デザートは？' },
  '咕噜拿走了。他还抓走了军团的厨师。': {
    en: 'Grumm has it. He took the legion’s cook as well.',
    jp: 'グルムが持ってったよ。軍団の料理人も連れてかれた。',
  },
  '没有厨师，军团只会煮石头汤。': {
    en: 'Without him they can only make stone soup.',
    jp: '料理人がいないと、軍団は石のスープしか作れない。',
  },

  骑士与咸鱼: { en: 'Knights and Herrings', jp: '騎士と塩漬けニシン' },
  '厨师又被送去了{1}！剩余{0}，别让他上船！': {
    en: 'The cook is off to the {1}! {0} left before he sails!',
    jp: '料理人は{1}へ送られた！\n残り{0}、船に乗せるな！',
  },
  '哈哈！城堡里只有一条咸鱼，送你们了！': {
    en: 'Ha! All you’ll find here is one salted herring. Enjoy!',
    jp: 'ガハハ！城に残ってるのは塩漬けニシン一匹だけだ！',
  },
  '……味道还不错。': { en: '…Not bad, actually.', jp: '……けっこういける。' },
  '酋长！他往火药味那边跑了！': {
    en: 'Chief! He ran towards the smell of gunpowder!',
    jp: '族長！火薬のにおいのほうへ逃げたよ！',
  },

  '砰！': { en: 'Boom!', jp: 'ドーン！' },
  '滴答教授困在{1}。剩余{0}，他很怕打雷！': {
    en: 'Professor Tick is stuck in the {1}. {0} left, and he hates thunder!',
    jp: 'チクタク教授は{1}で立ち往生。\n残り{0}、雷が大の苦手だ！',
  },
  '我修好了机器！只要按下这个红色按……': {
    en: 'I’ve fixed the machine! You only press this red butt—',
    jp: 'マシンが直ったぞ！あとはこの赤いボタ——',
  },
  '教授？教授！他又不见了。': { en: 'Professor? Professor! Gone again.', jp: '教授？教授！また消えちゃった。' },
  '年轻人，从来不看说明书。': {
    en: 'Young people. Never read the manual.',
    jp: '若い者は説明書を読まないねえ。',
  },
  '他带着我的勺子走了！追！': { en: 'He took my spoon! After him!', jp: '俺のスプーンごと行ったぞ！追え！' },

  罐头危机: { en: 'Canned', jp: '缶詰の危機' },
  '教授被当成罐头送进了{1}。剩余{0}，接住他！': {
    en: 'The professor was shipped to the {1} as canned food. {0} left to catch him!',
    jp: '教授は缶詰として{1}へ出荷された。\n残り{0}、受け止めろ！',
  },
  '别担心，我躲在一个罐头里，非常安全！': {
    en: 'Don’t worry! I’m hiding in a can. Perfectly safe!',
    jp: '心配ない、缶詰の中に隠れた。とても安全だ！',
  },
  '那个罐头要装上火箭了。': { en: 'They’re loading that can onto a rocket.', jp: 'その缶詰、ロケットに積まれてるよ。' },
  '……请快一点。': { en: '…Please hurry.', jp: '……急いでくれ。' },

  太空没有服务员: { en: 'No Waiters in Space', jp: '宇宙に店員なし' },
  '小齿的宠物恐龙漂到了{1}。剩余{0}，它不会游泳！': {
    en: 'Cog’s pet dino drifted to the {1}. {0} left, and it can’t swim!',
    jp: 'コグの恐竜が{1}へ流された。\n残り{0}、泳げないのに！',
  },
  '我点了午饭，三百年后送到。': {
    en: 'I ordered lunch. It arrives in three hundred years.',
    jp: '昼メシを頼んだ。届くのは三百年後だと。',
  },
  '我的恐龙不见了！它只是闻了闻时间机器……': {
    en: 'My dino is gone! It only sniffed the time machine…',
    jp: 'わたしの恐竜がいない！タイムマシンをかいだだけなのに……',
  },
  '可爱的小家伙！现在它归我啦！': { en: 'Cute little thing! Mine now!', jp: 'かわいいやつめ！今日から俺のものだ！' },
  '他死定了。': { en: 'He is SO in trouble.', jp: 'ただじゃおかない。' },

  湿漉漉的线索: { en: 'A Soggy Clue', jp: 'びしょぬれの手がかり' },
  '恐龙被装上气球，飞向{1}。剩余{0}，抬头看！': {
    en: 'The dino floats to the {1} on a balloon. {0} left. Look up!',
    jp: '恐竜が風船で{1}へ飛んでいく。\n残り{0}、上を見て！',
  },
  '海底真好，碗都不用洗。': {
    en: 'I like it down here. The dishes wash themselves.',
    jp: '海の底はいいねえ。お皿を洗わなくていい。',
  },
  '午饭在游泳，我抓不住它。': { en: 'Lunch is swimming. I can’t catch it.', jp: '昼メシが泳いでて捕まらん。' },
  '看上面！那是我的恐龙……在气球上？': {
    en: 'Up there! Is that my dino… on a balloon?',
    jp: '上！あれ、わたしの恐竜……風船に乗ってる？',
  },

  云上的外卖: { en: 'Delivery in the Clouds', jp: '雲の上の出前' },
  '外卖小鹅撞进了{1}的大钟。剩余{0}，它还拿着午饭！': {
    en: 'The delivery goose hit a big clock in the {1}. {0} left, and it has lunch!',
    jp: '出前ガチョウが{1}の大時計に突っこんだ。\n残り{0}、昼メシつきだ！',
  },
  '接住了！乖，以后不许闻时间机器。': {
    en: 'Got you! No more sniffing time machines.',
    jp: 'つかまえた！もうタイムマシンをかいじゃダメ。',
  },
  '有只鹅！它拿着一份写着我名字的午饭！': {
    en: 'A goose! With a lunch that has my name on it!',
    jp: 'ガチョウだ！俺の名前つきの昼メシを持ってるぞ！',
  },
  '它往大钟里面飞了！': { en: 'It’s flying straight into that clock!', jp: '大時計の中へ飛んでいく！' },

  午饭时间到: { en: 'Lunchtime', jp: '昼メシの時間' },
  '燧石奶奶去{1}找勺子了。剩余{0}，别让她一个人！': {
    en: 'Grandma Flint went to the {1} for a spoon. {0} left. Don’t let her go alone!',
    jp: 'フリントばあちゃんが{1}へスプーンを探しに行った。\n残り{0}、一人にするな！',
  },
  '这里的钟永远停在十一点五十九分。': {
    en: 'Every clock here stopped at 11:59.',
    jp: 'ここの時計は全部11時59分で止まっている。',
  },
  '那午饭时间永远不会到？！': { en: 'So it’s NEVER lunchtime?!', jp: 'じゃあ昼メシの時間は永遠に来ない！？' },
  '我去拿把硬一点的勺子，把指针敲过去。': {
    en: 'I’ll fetch a harder spoon and knock that hand along.',
    jp: '硬いスプーンを取ってきて、針を叩いて進めてやるよ。',
  },

  闪闪发光的饿: { en: 'Hungry and Sparkling', jp: 'キラキラ腹ペコ' },
  '咕噜大王躲进了{1}。剩余{0}，把他叫醒！': {
    en: 'King Grumm fell asleep in the {1}. {0} left to wake him!',
    jp: 'グルム大王は{1}で寝てしまった。\n残り{0}、起こそう！',
  },
  '水晶三明治。我的牙在抗议。': { en: 'Crystal sandwich. My teeth object.', jp: '水晶サンドイッチ。歯が抗議してる。' },
  '我投降！我也饿！我根本没吃过你的午饭！': {
    en: 'I give up! I’m hungry too! I never ate your lunch!',
    jp: '降参だ！俺も腹ペコだ！お前の昼メシなんか食ってない！',
  },
  '那……是谁吃的？': { en: 'Then… who did?', jp: 'じゃあ……誰が食べたの？' },
  '你们去梦里问吧。呼……': { en: 'Ask in your dreams. Zzz…', jp: '夢の中で聞いてくれ。グゥ……' },

  真相: { en: 'The Truth', jp: '真相' },
  '答案就在{1}。剩余{0}，最后一程！': {
    en: 'The answer waits in the {1}. {0} left. Last stop!',
    jp: '答えは{1}にある。\n残り{0}、最後の旅だ！',
  },
  '各位，这是那天中午的梦境录像。': {
    en: 'Friends, here is the dream recording of that noon.',
    jp: '諸君、これがあの日の昼の夢の録画だ。',
  },
  '酋长……在梦游？': { en: 'Chief… are you sleepwalking?', jp: '族長……寝ながら歩いてる？' },
  '……还吃得很香。': { en: '…And enjoying it.', jp: '……おいしそうに食べてるねえ。' },
  '原来是我吃了我的午饭。': { en: 'I ate my lunch.', jp: '俺の昼メシを食ったのは、俺だった。' },
  '那我的道歉午饭呢？': { en: 'Don’t I get a sorry lunch?', jp: 'おわびの昼メシは？' },
  '去传说时代，我请客！': { en: 'Age of Legends! Lunch is on me!', jp: '伝説の時代へ行くぞ！昼メシは俺のおごりだ！' },
} satisfies Texts;
