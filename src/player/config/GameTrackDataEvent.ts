/** One analytics event. */
export interface TrackEvent {
  /**
   * The group of the event: 'dau', 'guide', 'lv', 'video', 'pay', 'time', 'version' or 'purchase',
   * as given to `add` and `addAll` below.
   */
  eventKey: string;
  /** The value sent; where the sender adds a number, its beginning. */
  eventValue: string;
  /** Sent once for each value, then marked as sent. */
  onlyOne: boolean;
  /**
   * A description for people, in Chinese; neither the id nor the value sent is derived from it.
   */
  info: string;
  /** Short key of the sent-mark. */
  alias?: string;
  /** Held back while the record has a true value under this key … */
  condition?: string;
  /** … or as long as it has none under this one. */
  preEvent?: string;
  /** The sent-mark counts for all values together. */
  saveKey?: string;
  /** How often it is sent at most. */
  maxNum?: number;
}

/**
 * Each entry holds the alias and the description. The alias isn't the event's id: `guide1` has
 * alias 2 but id 1, since ids are positions in `rows`.
 */
const guide = {
  guide1: [2, '进入主界面'],
  guide2: [3, '购买并放置士兵齿轮'],
  guide3: [4, '购买1倍率齿轮'],
  guide4: [5, '继续战斗'],
  guide5: [6, '再次购买士兵齿轮'],
  guide6: [7, '再次继续战斗'],
  guide7: [8, '合成2倍率齿轮'],
  guide8: [9, '打开士兵页'],
  guide9: [10, '升级第一个士兵'],
  guide10: [11, '打开战斗页'],
  guide11: [12, '开始战斗'],
} as const;

/** Levels, missions, ages and worlds. */
const lv = {
  start_lv_X: [13, '开始关卡'],
  cuccess_lv_X: [14, '通过关卡'],
  fail_lv_X: [15, '关卡失败'],
  plot_start_X: [16, '剧情任务开始'],
  plot_receive_X: [17, '剧情任务领奖'],
  age_evolution_X: [76, '进化时代'],
  block_enter: [105, '首次进入方块世界'],
  block_plot_start_X: [106, '方块世界剧情任务开始'],
  block_plot_receive_X: [107, '方块世界剧情任务领奖'],
  block_start_lv_X: [108, '方块世界开始关卡'],
  block_cuccess_lv_X: [109, '方块世界通过关卡'],
  block_fail_lv_X: [110, '方块世界关卡失败'],
  block_age_evolution_X: [111, '方块世界进化时代'],
  feed_start: [112, '从推荐流启动'],
  card_enter: [113, '首次进入卡牌世界'],
  card_plot_start_X: [114, '卡牌世界剧情任务开始'],
  card_plot_receive_X: [115, '卡牌世界剧情任务领奖'],
  card_start_lv_X: [116, '卡牌世界开始关卡'],
  card_cuccess_lv_X: [117, '卡牌世界通过关卡'],
  card_fail_lv_X: [118, '卡牌世界关卡失败'],
  card_age_evolution_X: [119, '卡牌世界进化时代'],
  sceneId: [146, '触发订阅'],
  content_id: [147, '订阅成功'],
  ee_enter: [148, '首次进入大鹅世界'],
  ee_start_lv_X: [149, '大鹅世界开始关卡'],
  ee_cuccess_lv_X: [150, '大鹅世界通过关卡'],
  ee_fail_lv_X: [151, '大鹅世界关卡失败'],
  ee_age_evolution_X: [152, '大鹅世界进化时代'],
} as const;
/**
 * Exceptions among the `lv` events: these may be sent again with the same value, and the others in
 * that group are sent once. The names must match the keys of `lv` exactly, with their `_X`. A
 * misspelt one still compiles, as the list is plain strings, and its event would then be sent only
 * once.
 */
const REPEATED = ['fail_lv_X', 'block_fail_lv_X', 'card_fail_lv_X', 'ee_fail_lv_X', 'feed_start'];

/** Offers of rewarded videos: alias of the video event, alias of its partner with the player's level. */
const video = {
  offline_double: [18, 37, '双倍离线奖励'],
  offline_ceiling: [19, 38, '提高离线上限'],
  daily_double: [20, 39, '双倍签到奖励'],
  additional_refresh: [21, 40, '清除小游戏冷却'],
  medicine: [22, 41, '药水'],
  wheel: [23, 42, '转盘'],
  copy_increase: [24, 43, '增加副本次数'],
  card_once: [25, 44, '抽卡一次'],
  gear_bubble: [26, 45, '战斗气泡齿轮'],
  supplement_coin: [27, 46, '补充金币'],
  supplement_diamond: [28, 47, '补充钻石'],
  gear_store: [29, 48, '商店视频齿轮'],
  supplement_meat: [30, 49, '补充肉'],
  main_revive: [31, 50, '复活'],
  accelerate: [32, 51, '战斗加速'],
  settlement_double: [33, 52, '双倍结算'],
  gear_store_copy: [34, 53, '副本商店视频齿轮'],
  supplement_meat_copy: [35, 54, '副本补充肉'],
  main_revive_copy: [36, 55, '副本复活'],
  card_unlock: [74, 75, '解锁卡槽'],
  block_medicine: [77, 91, '方块世界药水'],
  block_wheel: [78, 92, '方块世界转盘'],
  block_card_once: [79, 93, '方块世界抽卡一次'],
  block_supplement_coin: [80, 94, '方块世界补充金币'],
  block_supplement_diamond: [81, 95, '方块世界补充钻石'],
  block_card_unlock: [82, 96, '方块世界解锁卡槽'],
  block_accelerate: [83, 97, '方块世界战斗加速'],
  block_copy_increase: [84, 98, '方块世界增加副本次数'],
  block_main_revive_copy: [85, 99, '方块世界副本复活'],
  block_buff_refresh: [86, 100, '方块世界刷新增益'],
  block_buff_obtain: [87, 101, '方块世界获得增益'],
  block_buff_all: [88, 102, '方块世界获得全部增益'],
  block_settlement_double: [89, 103, '方块世界双倍结算'],
  block_main_revive: [90, 104, '方块世界复活'],
  card_medicine: [120, 131, '卡牌世界药水'],
  card_wheel: [121, 132, '卡牌世界转盘'],
  card_card_once: [122, 133, '卡牌世界抽卡一次'],
  card_supplement_coin: [123, 134, '卡牌世界补充金币'],
  card_supplement_diamond: [124, 135, '卡牌世界补充钻石'],
  card_card_unlock: [125, 136, '卡牌世界解锁卡槽'],
  card_accelerate: [126, 137, '卡牌世界战斗加速'],
  card_copy_increase: [127, 138, '卡牌世界增加副本次数'],
  card_main_revive_copy: [128, 139, '卡牌世界副本复活'],
  card_settlement_double: [129, 140, '卡牌世界双倍结算'],
  card_main_revive: [130, 141, '卡牌世界复活'],
  card_supplement_meat: [142, 144, '卡牌世界补充肉'],
  card_supplement_meat_copy: [143, 145, '卡牌世界副本补充肉'],
  ee_wheel: [153, 169, '大鹅世界转盘'],
  ee_copy_increase: [154, 170, '大鹅世界增加副本次数'],
  ee_card_once: [155, 171, '大鹅世界抽卡一次'],
  ee_gear_bubble: [156, 172, '大鹅世界战斗气泡齿轮'],
  ee_supplement_coin: [157, 173, '大鹅世界补充金币'],
  ee_supplement_diamond: [158, 174, '大鹅世界补充钻石'],
  ee_gear_store: [159, 175, '大鹅世界商店视频齿轮'],
  ee_supplement_meat: [160, 176, '大鹅世界补充肉'],
  ee_main_revive: [161, 177, '大鹅世界复活'],
  ee_accelerate: [162, 178, '大鹅世界战斗加速'],
  ee_settlement_double: [163, 179, '大鹅世界双倍结算'],
  ee_gear_store_copy: [164, 180, '大鹅世界副本商店视频齿轮'],
  ee_supplement_meat_copy: [165, 181, '大鹅世界副本补充肉'],
  ee_main_revive_copy: [166, 182, '大鹅世界副本复活'],
  ee_card_unlock: [167, 183, '大鹅世界解锁卡槽'],
  ee_medicine: [184, 168, '大鹅世界药水'],
} as const;

/**
 * Minutes online and days of activity share one group. From day 8 on a key covers a range, so day
 * 9 belongs to `dau_day8_10`.
 */
const time = {
  time_1: [56, '在线1分钟'],
  time_3: [57, '在线3分钟'],
  time_5: [58, '在线5分钟'],
  time_7: [59, '在线7分钟'],
  time_10: [60, '在线10分钟'],
  time_15: [61, '在线15分钟'],
  time_20: [62, '在线20分钟'],
  time_30: [63, '在线30分钟'],
  dau_day1: [64, '第1天活跃'],
  dau_day2: [65, '第2天活跃'],
  dau_day3: [66, '第3天活跃'],
  dau_day4: [67, '第4天活跃'],
  dau_day5: [68, '第5天活跃'],
  dau_day6: [69, '第6天活跃'],
  dau_day7: [70, '第7天活跃'],
  dau_day8_10: [71, '第8至10天活跃'],
  dau_day11_15: [72, '第11至15天活跃'],
  dau_day16_30: [73, '第16至30天活跃'],
} as const;

/** How many rewarded videos a player watches a day. */
const version = {
  day_video_1: [185, '每日视频0次'],
  day_video_2: [186, '每日视频1至3次'],
  day_video_3: [187, '每日视频4至6次'],
  day_video_4: [188, '每日视频7至10次'],
  day_video_5: [189, '每日视频11至20次'],
  day_video_6: [190, '每日视频21至30次'],
  day_video_7: [191, '每日视频31至40次'],
  day_video_8: [192, '每日视频41至50次'],
  day_video_9: [193, '每日视频51次以上'],
} as const;

/**
 * The order matters: `deliverGoods` adds a product's position in the shop table to
 * `TrackId.purchase_2`. The first product is therefore reported as `purchase_2` and the second as
 * `purchase_3`. Moving an entry, or putting another between them, would report purchases under the
 * wrong event. `purchase_1` stands apart, for the speed-up, which comes from a table of its own.
 */
const purchase = {
  purchase_1: [74, '购买战斗加速'],
  purchase_2: [75, '购买10张广告券'],
  purchase_3: [76, '购买35张广告券'],
  purchase_4: [77, '购买150张广告券'],
  purchase_5: [78, '购买永久免广告'],
} as const;

type VideoName = keyof typeof video;
/**
 * `additional_refresh` is taken out of the general pattern because its partner carries two
 * numbers, hence `_X_Y`.
 */
type PayName = `${Exclude<VideoName, 'additional_refresh'>}_X` | 'additional_refresh_X_Y';
/**
 * Must be kept in step with the calls of `add` and `addAll` by hand. `TrackId` is cast to this
 * union, so the compiler doesn't notice a name that is listed here but was never added.
 */
type TrackName =
  | 'dau'
  | keyof typeof guide
  | keyof typeof lv
  | VideoName
  | PayName
  | keyof typeof time
  | keyof typeof version
  | keyof typeof purchase;

/** Values that don't follow from the event's name. */
const OWN_VALUES: Record<string, string> = {
  ee_enter: 'ee_card_enter',
  card_supplement_meat_X: 'card_supplement_meat',
};

/**
 * An event's id is its index here, so the order of the calls below sets the ids: `dau` is 0,
 * `guide1` is 1 and `start_lv_X` is 12. Names must differ across all groups, since for a repeated
 * name `TrackId` would keep only the last index.
 */
const rows: [name: string, event: TrackEvent][] = [];
function add(eventKey: string, name: string, alias: number, info: string, onlyOne = false): void {
  // Only the placeholder at the end is cut and its underscore stays, ready for the number:
  // 'start_lv_X' becomes 'start_lv_' and 'additional_refresh_X_Y' becomes 'additional_refresh_'.
  // Names without a placeholder, such as 'guide1', pass unchanged. An entry in `OWN_VALUES` wins
  // over this rule.
  const eventValue = OWN_VALUES[name] ?? name.replace(/X(_Y)?$/, '');
  // The optional fields `condition`, `preEvent`, `saveKey` and `maxNum` stay unset for the whole
  // catalogue.
  rows.push([name, { eventKey, eventValue, onlyOne, info, alias: String(alias) }]);
}
/**
 * A boolean `isOnce` holds for the whole group. A list names the exceptions instead: with
 * `REPEATED`, `fail_lv_X` gets `onlyOne: false` and `start_lv_X` gets true.
 */
function addAll(eventKey: string, events: Record<string, readonly [number, string]>, isOnce: boolean | string[]): void {
  for (const [name, [alias, info]] of Object.entries(events)) {
    add(eventKey, name, alias, info, typeof isOnce === 'boolean' ? isOnce : !isOnce.includes(name));
  }
}

add('dau', 'dau', 1, '每日活跃', true);
addAll('guide', guide, true);
addAll('lv', lv, REPEATED);
for (const [name, [alias, , info]] of Object.entries(video)) add('video', name, alias, info);
// A second loop, so that the partners follow after all the video events and not between them.
// `offline_double` has id 40 and alias '18'; its partner `offline_double_X` has id 103 and alias
// '37'.
for (const [name, [, alias, info]] of Object.entries(video)) {
  add('pay', name === 'additional_refresh' ? `${name}_X_Y` : `${name}_X`, alias, info);
}
addAll('time', time, true);
addAll('version', version, false);
addAll('purchase', purchase, false);

/** Ids of the analytics events, by name. */
export const TrackId = Object.fromEntries(rows.map(([name], id) => [name, id])) as Readonly<Record<TrackName, number>>;
/**
 * Shares its name with the constant, which TypeScript allows for a type and a value. Being a plain
 * number, it also accepts computed ids such as `purchase_2 + position`.
 */
export type TrackId = number;

/** The catalogue: every analytics event by its id. */
export const EventCF: readonly TrackEvent[] = rows.map(([, event]) => event);
