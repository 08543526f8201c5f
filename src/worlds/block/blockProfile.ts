/*
 * Describes the block world to the code that the worlds share: managers, screens, art, videos,
 * supplies and settings in one object. What can change while the game runs is looked up late:
 * player, tables and hints are getters, and the supplies ask for the level data when they are paid
 * out. The rest is fixed when the module loads. The lane's resource manager, the app and gift
 * codes all work from this same object.
 */
import { Platform } from '@/platform';
import { EvoluBundelName, emVentrelUIID, GameConfig, TrackId, UIID } from '@/player';
import { mainIdler } from '../shared/gifts/idle';
import type { WorldProfile } from '../shared/WorldProfile';
import { BlockSquaresPlayerMgr } from './BlockSquaresPlayerMgr';
import { BlockSquareLevelDataMgr } from './battle/BlockSquareLevelDataMgr';
import { blockWorld } from './blockWorld';
import { BlockBoard } from './board/rules/BlockBoard';
import { UIBlockSquaresID } from './config/BlockSquaresConfig';

/**
 * A function, so that the level manager is asked for when a supply is added, not at load. addScore
 * itself decides whether points join the battle's score or are kept apart.
 */
const level = () => BlockSquareLevelDataMgr.getInstance();

/**
 * Stands apart from HINTS because it is offered in both cases.
 */
const WAKE_THEM = '让积木连到窗口，它就会醒来帮忙！';
const HINTS = ['两块一样的积木叠在一起，会变得更大！', '让一串积木碰到两个窗口，一份力气用两次！'];

/** The block world. Nobody signs in here. */
export const blockProfile: WorldProfile = {
  get player() {
    return BlockSquaresPlayerMgr.getInstance();
  },
  get tables() {
    // The lane and the level data read blockWorld.tables too, so data put there reaches them as
    // well.
    return blockWorld.tables;
  },
  events: blockWorld.events,
  screens: {
    home: UIBlockSquaresID.UIHome,
    lock: UIBlockSquaresID.UILock,
    ages: UIBlockSquaresID.UIAgeInfo,
    travel: UIBlockSquaresID.UITipsTimeLine,
    dungeon: UIBlockSquaresID.UIDungeonSel,
    bossDungeon: UIBlockSquaresID.UIDungeonBossSel,
    settings: UIBlockSquaresID.UISet,
    potions: UIBlockSquaresID.UIMedicine,
    wheel: UIBlockSquaresID.UITurntable,
    idle: UIID.UIOffLine,
    mission: UIBlockSquaresID.UIMainLinePop,
    story: UIBlockSquaresID.UIMainLine,
    draw: UIBlockSquaresID.UILottery,
    card: UIBlockSquaresID.UIDrawCardInfo,
    chances: UIBlockSquaresID.UILotteryLevel,
    bonuses: UIBlockSquaresID.UICardBuff,
    goldOffer: UIBlockSquaresID.UIBusinessGold,
    diamondOffer: UIBlockSquaresID.UIBusinessDiam,
  },
  art: {
    homes: EvoluBundelName.EvoluMap,
    postcards: { bundle: 'prefabs', folder: 'ages/' },
    bosses: EvoluBundelName.EvoluTroopBoss,
    cards: EvoluBundelName.EvoluCardIcon,
  },
  landscapes: { bundle: 'blocksquaregrids', still: 'mainbg/' },
  spins: 5,
  idler: mainIdler,
  dotsForPrices: true,
  videos: {
    speedUp: [TrackId.block_accelerate, TrackId.block_accelerate_X],
    gold: [TrackId.block_supplement_coin, TrackId.block_supplement_coin_X],
    diamonds: [TrackId.block_supplement_diamond, TrackId.block_supplement_diamond_X],
    result: [TrackId.block_settlement_double, TrackId.block_settlement_double_X],
    dungeon: [TrackId.block_copy_increase, TrackId.block_copy_increase_X],
    card: [TrackId.block_card_once, TrackId.block_card_once_X],
    slot: [TrackId.block_card_unlock, TrackId.block_card_unlock_X],
    wheel: [TrackId.block_wheel, TrackId.block_wheel_X],
    potion: [TrackId.block_medicine, TrackId.block_medicine_X],
  },
  storagePrefix: GameConfig.AppCacheName,
  story: { pause: 1, reports: [TrackId.block_plot_start_X, TrackId.block_plot_receive_X] },
  supplies: {
    meat: { name: '获得肉块:', add: (amount) => level().addGearMuscle(amount) },
    score: { name: '获得积分:', add: (amount) => level().addScore(amount) },
  },
  dungeonOpenings: [1, 7, 15, 2],
  /** Whoever has left toys asleep hears of that. */
  get hints() {
    // With sleepers the list holds one hint, so no other can take its place; without them it holds
    // three. An array stored at load would not follow the board.
    return BlockBoard.getInstance().hasSleepers ? [WAKE_THEM] : [WAKE_THEM, ...HINTS];
  },
  settings: { codeHosts: [Platform.BYTEDANCE], testers: [emVentrelUIID.UIGMVentrel, 1] },
};
