import { type Mission, storyTables } from './storyTables';

/** Who speaks: index of the picture, and name. */
const UGG = 0;
const COG = 1;
const GRANDMA = 2;
const TICK = 3;
const GRUMM = 4;
export const SPEAKERS = ['乌嘎酋长', '小齿', '燧石奶奶', '滴答教授', '咕噜大王'];
/** The villain and the time traveller stand on the right. */
const RIGHT = new Set([TICK, GRUMM]);

/** comic1 lunch stolen, comic2 chase through time, comic3 feast, comic4 prison, comic5 machine, comic6 party. */
const MISSIONS: Mission[] = [
  {
    title: '谁吃了我的午饭？',
    text: '燧石奶奶被带到了{1}。剩余{0}，快去救她！',
    comic: 1,
    days: 1,
    talk: [
      [UGG, '谁吃了我的午饭？！'],
      [COG, '脚印是紫色的，而且……通向未来。'],
      [TICK, '咕噜大王抢了我的时间机器，还带走了燧石奶奶！'],
      [UGG, '奶奶会照顾自己。可她手里拿着甜点！'],
      [COG, '那就转起齿轮，追！'],
    ],
  },
  {
    title: '最后的面包',
    text: '军团的厨师被关在{1}的城堡里。剩余{0}，出发！',
    comic: 3,
    days: 1,
    talk: [
      [GRANDMA, '你们来啦！我刚教会军团包饺子。'],
      [UGG, '奶奶！甜点呢？'],
      [GRANDMA, '咕噜拿走了。他还抓走了军团的厨师。'],
      [COG, '没有厨师，军团只会煮石头汤。'],
    ],
  },
  {
    title: '骑士与咸鱼',
    text: '厨师又被送去了{1}！剩余{0}，别让他上船！',
    comic: 4,
    days: 1,
    talk: [
      [GRUMM, '哈哈！城堡里只有一条咸鱼，送你们了！'],
      [UGG, '……味道还不错。'],
      [COG, '酋长！他往火药味那边跑了！'],
    ],
  },
  {
    title: '砰！',
    text: '滴答教授困在{1}。剩余{0}，他很怕打雷！',
    comic: 2,
    days: 2,
    talk: [
      [TICK, '我修好了机器！只要按下这个红色按……'],
      [COG, '教授？教授！他又不见了。'],
      [GRANDMA, '年轻人，从来不看说明书。'],
      [UGG, '他带着我的勺子走了！追！'],
    ],
  },
  {
    title: '罐头危机',
    text: '教授被当成罐头送进了{1}。剩余{0}，接住他！',
    comic: 5,
    days: 2,
    talk: [
      [TICK, '别担心，我躲在一个罐头里，非常安全！'],
      [COG, '那个罐头要装上火箭了。'],
      [TICK, '……请快一点。'],
    ],
  },
  {
    title: '太空没有服务员',
    text: '小齿的宠物恐龙漂到了{1}。剩余{0}，它不会游泳！',
    comic: 2,
    days: 2,
    talk: [
      [UGG, '我点了午饭，三百年后送到。'],
      [COG, '我的恐龙不见了！它只是闻了闻时间机器……'],
      [GRUMM, '可爱的小家伙！现在它归我啦！'],
      [COG, '他死定了。'],
    ],
  },
  {
    title: '湿漉漉的线索',
    text: '恐龙被装上气球，飞向{1}。剩余{0}，抬头看！',
    comic: 4,
    days: 2,
    talk: [
      [GRANDMA, '海底真好，碗都不用洗。'],
      [UGG, '午饭在游泳，我抓不住它。'],
      [COG, '看上面！那是我的恐龙……在气球上？'],
    ],
  },
  {
    title: '云上的外卖',
    text: '外卖小鹅撞进了{1}的大钟。剩余{0}，它还拿着午饭！',
    comic: 3,
    days: 3,
    talk: [
      [COG, '接住了！乖，以后不许闻时间机器。'],
      [UGG, '有只鹅！它拿着一份写着我名字的午饭！'],
      [TICK, '它往大钟里面飞了！'],
    ],
  },
  {
    title: '午饭时间到',
    text: '燧石奶奶去{1}找勺子了。剩余{0}，别让她一个人！',
    comic: 5,
    days: 3,
    talk: [
      [TICK, '这里的钟永远停在十一点五十九分。'],
      [UGG, '那午饭时间永远不会到？！'],
      [GRANDMA, '我去拿把硬一点的勺子，把指针敲过去。'],
    ],
  },
  {
    title: '闪闪发光的饿',
    text: '咕噜大王躲进了{1}。剩余{0}，把他叫醒！',
    comic: 1,
    days: 3,
    talk: [
      [UGG, '水晶三明治。我的牙在抗议。'],
      [GRUMM, '我投降！我也饿！我根本没吃过你的午饭！'],
      [COG, '那……是谁吃的？'],
      [GRUMM, '你们去梦里问吧。呼……'],
    ],
  },
  {
    title: '真相',
    text: '答案就在{1}。剩余{0}，最后一程！',
    comic: 6,
    days: 3,
    talk: [
      [TICK, '各位，这是那天中午的梦境录像。'],
      [COG, '酋长……在梦游？'],
      [GRANDMA, '……还吃得很香。'],
      [UGG, '原来是我吃了我的午饭。'],
      [GRUMM, '那我的道歉午饭呢？'],
      [UGG, '去传说时代，我请客！'],
    ],
  },
];

export const { storyMissionCfg, storyCfg } = storyTables(MISSIONS, SPEAKERS, RIGHT);
