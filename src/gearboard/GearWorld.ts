import type { AudioId, UIID } from '@/framework';
import type { Prize, TrackId, WorldTables } from '@/player';

export type GearTables = Pick<
  WorldTables,
  | 'getGearCfg'
  | 'getExpLevelCfg'
  | 'getBossExpLevelCfg'
  | 'getAngleSpeed'
  | 'getParam'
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
  /** Reports a rewarded video: that it was seen, and by whom. */
  trackVideo(video: TrackId, pay: TrackId): void;
  getRealRoleId(slot: number, age?: number): number;
  getUserData(): {
    getAgeNum(): number;
    getTimeLineNum(fold?: boolean): number;
    getLevelMax(): number;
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

/** Keeps what is won for battles until it is used. */
export interface PrizeStore {
  getPrize(prize: Prize): number;
  addPrize(prize: Prize, amount: number): void;
  /** False, and nothing changes, when there are fewer. */
  subPrize(prize: Prize, amount: number): boolean;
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

type VideoTrack = readonly [video: TrackId, pay: TrackId];

/** What the gear board of one world finds outside of the board. */
export interface GearWorld {
  readonly tables: GearTables;
  readonly player: GearPlayer;
  /** Where meat can be won between two battles. */
  readonly prizes?: PrizeStore;
  readonly events: GearEvents;
  readonly screens: { readonly home: UIID; readonly tips: UIID; readonly guide: UIID };
  /** Ad tickets are counted in the info bar. */
  readonly tickets?: {
    readonly isShown: boolean;
    /** Sent when their number changes. */
    readonly changed: string;
    /** Where they are sold. */
    readonly store: UIID;
    count(): number;
  };
  /** Reports of its videos: in levels, and in all other battles. */
  readonly videos: Readonly<Record<GearVideo, readonly [level: VideoTrack, other: VideoTrack]>>;
  readonly bundles: { readonly pictures: string; readonly prefabs: string };
  readonly sounds: Readonly<Record<'crash' | 'place' | 'merge' | 'sell', AudioId>>;
  /** Each soldier gear lets only so many soldiers live at once. */
  readonly soldierCaps: boolean;
  playVideo(watched: () => void, failed?: () => void): void;
  /** A step of the tutorial has begun. */
  trackGuide?(step: number): void;
}
