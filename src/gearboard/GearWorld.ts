import type { AudioId, UIID } from '@/framework';
import type { WorldTables } from '@/player';

export type GearTables = Pick<
  WorldTables,
  | 'getGearCfg'
  | 'getExpLevelCfg'
  | 'getBossExpLevelCfg'
  | 'getAngleSpeed'
  | 'getParamCfgValue'
  | 'getLevelCfgById'
  | 'getGuideCfg'
  | 'getSoldierCfgById'
  | 'getSoldierAgeLevelCfg'
  | 'getTroopTimeResCfg'
>;

export interface GearRole {
  /** Unlocked in this age. */
  readonly isLock: boolean;
  readonly stage: number;
  /** The earlier age in which it was unlocked, or 0. */
  readonly oldAge: number;
}

export interface GearPlayer {
  /** How fast battles run. */
  readonly addSpeed: number;
  isInGuideGameShop(): boolean;
  getRealRoleId(slot: number, age?: number): number;
  getUserData(): {
    getAgeNum(): number;
    getTimeLineNum(fold?: boolean): number;
    getLevelMax(): number;
    getADNum(): number;
    getRoleInfo(slot: number): GearRole | undefined;
  };
  getGearGuideData(): {
    getGameShopGuideID(): number;
    hasGuide(step: number): boolean;
    saveGuide(step: number): void;
    /** An unfinished lesson begins again. */
    resetGuideData(): void;
  };
}

/** Names on the event bus. */
export interface GearEvents {
  readonly PointerRotationFinished: string;
  readonly AddGear: string;
  readonly AddVideoGear: string;
  readonly UpdateStrongValue: string;
  readonly CheckGearFull: string;
  readonly SendSoldierOut: string;
  readonly UseSkill: string;
  readonly SellGear: string;
  readonly ShowSellInfo: string;
  readonly UpdateGearMuscle: string;
  readonly UpdateExp: string;
  readonly GameStateToggle: string;
  readonly GameStateChange: string;
  readonly ShowUITop: string;
  readonly ShowPause: string;
  readonly Guide_Shop: string;
  readonly Guide_Home: string;
}

/** What a rewarded video of the board pays for. */
export type GearVideo = 'bubble' | 'offer' | 'meat';

/** What the gear board of one world finds outside of the board. */
export interface GearWorld {
  readonly tables: GearTables;
  readonly player: GearPlayer;
  readonly events: GearEvents;
  /** Sent when the ad tickets change. */
  readonly refreshAd: string;
  readonly screens: { readonly home: UIID; readonly tips: UIID; readonly store: UIID; readonly guide: UIID };
  readonly bundles: { readonly pictures: string; readonly prefabs: string };
  readonly sounds: { readonly crash: AudioId; readonly merge: AudioId; readonly sell: AudioId };
  /** Each soldier gear lets only so many soldiers live at once. */
  readonly soldierCaps: boolean;
  /** The counter of ad tickets is shown. */
  readonly showsTickets: boolean;
  /** Tapping the meat gives some. */
  readonly isDebug: boolean;
  playVideo(watched: () => void, failed?: () => void): void;
  trackVideo(video: GearVideo, isNormalBattle: boolean): void;
  /** A step of the tutorial has begun. */
  trackGuide(step: number): void;
}
