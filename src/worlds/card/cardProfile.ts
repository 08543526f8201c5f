import { Platform } from '@/platform';
import { EvoluBundelName, emVentrelUIID, GameConfig, TrackId, UIID } from '@/player';
import { mainIdler } from '../shared/gifts/idle';
import type { WorldProfile } from '../shared/WorldProfile';
import { CardEvolutionLevelDataMgr } from './battle/CardEvolutionLevelDataMgr';
import { CardEvolutionPlayerMgr } from './CardEvolutionPlayerMgr';
import { cardWorld } from './cardWorld';
import { UICardEvolultionID } from './config/CardEvolutionConfig';

/** The card world. */
export const cardProfile: WorldProfile = {
  get player() {
    return CardEvolutionPlayerMgr.getInstance();
  },
  get tables() {
    return cardWorld.tables;
  },
  events: cardWorld.events,
  screens: {
    home: UICardEvolultionID.UIHome,
    lock: UICardEvolultionID.UILock,
    ages: UICardEvolultionID.UIAgeInfo,
    travel: UICardEvolultionID.UITipsTimeLine,
    dungeon: UICardEvolultionID.UIDungeonSel,
    bossDungeon: UICardEvolultionID.UIDungeonBossSel,
    settings: UICardEvolultionID.UISet,
    potions: UICardEvolultionID.UIMedicine,
    sign: UICardEvolultionID.UISign,
    wheel: UICardEvolultionID.UITurntable,
    idle: UIID.UIOffLine,
    mission: UICardEvolultionID.UIMainLinePop,
    story: UICardEvolultionID.UIMainLine,
    draw: UICardEvolultionID.UILottery,
    card: UICardEvolultionID.UIDrawCardInfo,
    chances: UICardEvolultionID.UILotteryLevel,
    bonuses: UICardEvolultionID.UICardBuff,
    goldOffer: UICardEvolultionID.UIBusinessGold,
    diamondOffer: UICardEvolultionID.UIBusinessDiam,
  },
  art: {
    homes: EvoluBundelName.EvoluMap,
    postcards: { bundle: 'prefabs', folder: 'ages/' },
    bosses: EvoluBundelName.EvoluTroopBoss,
    cards: EvoluBundelName.EvoluCardIcon,
  },
  landscapes: { bundle: 'cardevolutionprefabs', still: 'backs/' },
  idler: mainIdler,
  dotsForPrices: true,
  videos: {
    speedUp: [TrackId.card_accelerate, TrackId.card_accelerate_X],
    gold: [TrackId.card_supplement_coin, TrackId.card_supplement_coin_X],
    diamonds: [TrackId.card_supplement_diamond, TrackId.card_supplement_diamond_X],
    result: [TrackId.card_settlement_double, TrackId.card_settlement_double_X],
    dungeon: [TrackId.card_copy_increase, TrackId.card_copy_increase_X],
    card: [TrackId.card_card_once, TrackId.card_card_once_X],
    slot: [TrackId.card_card_unlock, TrackId.card_card_unlock_X],
    wheel: [TrackId.card_wheel, TrackId.card_wheel_X],
    potion: [TrackId.card_medicine, TrackId.card_medicine_X],
    sign: [TrackId.card_settlement_double, TrackId.card_settlement_double_X],
  },
  storagePrefix: GameConfig.AppCacheName,
  story: { pause: 1, reports: [TrackId.card_plot_start_X, TrackId.card_plot_receive_X] },
  supplies: {
    meat: { name: '获得肉块:', add: (amount) => CardEvolutionLevelDataMgr.getInstance().addGearMuscle(amount) },
    score: {
      name: '获得积分:',
      add: (amount) => CardEvolutionPlayerMgr.getInstance().getUserData().addScoreNum(amount),
    },
  },
  dungeonOpenings: [1, 7, 15, 2],
  hints: ['让壮汉走在前面，射手躲在后面！', '升级生产速度，士兵来得更快！', '别急着出牌，攒一波再反攻！'],
  settings: { codeHosts: [Platform.BYTEDANCE], testers: [emVentrelUIID.UIGMVentrel, 2] },
};
