/*
 * Gathers what the shared screens need to know of the goose world, and is the one object that most
 * of its thin subclasses hand to their parents. Player, tables and dungeon openings are getters,
 * so they follow the managers; the rest is fixed when the module loads. Task reports end in the
 * player's addTask, and meat goes to the gear board's level as muscle. Copying this object with a
 * spread would freeze the getters at their values of that moment.
 */
import { Platform } from '@/platform';
import { EvoluParamsType, TrackId } from '@/player';
import type { TestedWorld } from '../shared/debug/TestedWorld';
import { taskReports } from '../shared/taskReports';
import type { WorldProfile } from '../shared/WorldProfile';
import { GOOSE_CACHE, QQUIID } from './config/QQConfig';
import { QQEvoluBundelName } from './config/QQEvoluEnum';
import { emQQVentrelUIID } from './config/QQVentrelConfig';
import { GooseBoard } from './gears/GooseBoard';
import { gooseWorld } from './gooseWorld';
import { QQDataMgr } from './QQDataMgr';
import { QQPlayerMgr } from './QQPlayerMgr';

/**
 * Screens whose ids are typed here in addition to those of the shared profile, so that goose code
 * can name them without a check for undefined.
 */
interface GooseScreens {
  readonly milestones: QQUIID;
  readonly shortcut: QQUIID;
  readonly sideBar: QQUIID;
  readonly feedGift: QQUIID;
  readonly report: QQUIID;
  readonly cardGift: QQUIID;
}

/** The goose world: the main world's older sister, with a people of its own. */
export const gooseProfile: WorldProfile &
  TestedWorld & { readonly player: QQPlayerMgr; readonly screens: GooseScreens } = {
  // Typed as QQPlayerMgr by the intersection above, so goose code reaches its own methods without
  // a cast.
  get player() {
    return QQPlayerMgr.getInstance();
  },
  // Looked up at each access, which keeps the tables from being asked for while modules are still
  // loading.
  get tables() {
    return QQDataMgr.getInstance();
  },
  events: gooseWorld.events,
  screens: {
    home: QQUIID.UIHome,
    lock: QQUIID.UILock,
    ages: QQUIID.UIAgeInfo,
    travel: QQUIID.UITipsTimeLine,
    dungeon: QQUIID.UIDungeonSel,
    bossDungeon: QQUIID.UIDungeonBossSel,
    settings: QQUIID.UIVentrelSet,
    potions: emQQVentrelUIID.UIVentrelMedicine,
    sign: emQQVentrelUIID.UISign,
    wheel: QQUIID.UIVentrelTurntable,
    idle: QQUIID.UIOffLine,
    mission: QQUIID.UIMainLinePop,
    story: QQUIID.UIMainLine,
    milestones: QQUIID.UIVideoTime,
    shortcut: QQUIID.UIDesktop,
    sideBar: QQUIID.UISideBoard,
    feedGift: QQUIID.UIExclusive,
    report: QQUIID.UIReport,
    cardGift: QQUIID.UILotteryReward,
    draw: QQUIID.UILottery,
    card: QQUIID.UIDrawCardInfo,
    chances: QQUIID.UILotteryLevel,
    bonuses: QQUIID.UICardBuff,
    goldOffer: QQUIID.UIBusinessGold,
    diamondOffer: QQUIID.UIBusinessDiam,
  },
  art: {
    homes: QQEvoluBundelName.EvoluMap,
    postcards: { bundle: QQEvoluBundelName.EvoluMap, folder: 'ages/' },
    bosses: QQEvoluBundelName.EvoluTroopBoss,
    cards: QQEvoluBundelName.EvoluCardIcon,
    heads: QQEvoluBundelName.EvoluIcon,
  },
  landscapes: { bundle: QQEvoluBundelName.EvoluMap, still: '' },
  videos: {
    speedUp: [TrackId.ee_accelerate, TrackId.ee_accelerate_X],
    gold: [TrackId.ee_supplement_coin, TrackId.ee_supplement_coin_X],
    diamonds: [TrackId.ee_supplement_diamond, TrackId.ee_supplement_diamond_X],
    result: [TrackId.ee_settlement_double, TrackId.ee_settlement_double_X],
    dungeon: [TrackId.ee_copy_increase, TrackId.ee_copy_increase_X],
    card: [TrackId.ee_card_once, TrackId.ee_card_once_X],
    slot: [TrackId.ee_card_unlock, TrackId.ee_card_unlock_X],
    wheel: [TrackId.ee_wheel, TrackId.ee_wheel_X],
    potion: [TrackId.ee_medicine, TrackId.ee_medicine_X],
  },
  storagePrefix: GOOSE_CACHE,
  story: { pause: 1 },
  supplies: { meat: { name: '获得肌肉:', add: (amount) => GooseBoard.getInstance().level.addGearMuscle(amount) } },
  ...taskReports((task) => QQPlayerMgr.getInstance().addTask(task)),
  // Read from the tables each time. The dungeon tab takes the first number as the time line from
  // which its dungeon opens, and 0 if the list is empty.
  get dungeonOpenings() {
    return QQDataMgr.getInstance().getParamsNumbers(EvoluParamsType.UnlockDungeonTimeline);
  },
  hints: ['两个一样的齿轮合起来，鹅更强，也更吵！', '让强化齿轮挨着士兵齿轮，鹅来得更快！', '先守住窝，再一起嘎过去！'],
  settings: {
    codeHosts: [Platform.BYTEDANCE],
    testers: [emQQVentrelUIID.UIGMVentrel],
  },
};
