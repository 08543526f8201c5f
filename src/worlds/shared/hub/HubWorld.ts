import type { UIID } from '@/framework';
import type { EvoluGameStage, VentrelGuideData, WorldPlayerMgr, WorldTables } from '@/player';

/** Names on the event bus. */
export interface HubEvents {
  readonly GameStart: string;
  readonly GameEnd: string;
  readonly DungeonsStart: string;
  readonly DungeonsEnd: string;
  readonly DailyDungeonsStart: string;
  readonly DailyDungeonsEnd: string;
  readonly BossStart: string;
  readonly BossEnd: string;
  readonly UpAge: string;
  readonly UpLevelView: string;
  readonly UpOtherView: string;
  readonly UpRedPoint: string;
  readonly CleanData: string;
  /** The tutorial of the home screen goes on. */
  readonly Guide_Home: string;
  readonly ShowUITop: string;
  readonly RefreshGold: string;
  readonly RefreshDiamond: string;
}

/** The screens that the hub leads to. One that is missing here isn't there: its button stays hidden. */
export interface HubScreens {
  /** Shows a feature that has just opened. */
  readonly lock?: UIID;
  readonly settings?: UIID;
  readonly potions?: UIID;
  readonly sign?: UIID;
  readonly wheel?: UIID;
  readonly idle?: UIID;
  /** The running mission, and its dialogues. */
  readonly mission?: UIID;
  readonly story?: UIID;
  readonly goldOffer: UIID;
  readonly diamondOffer: UIID;
}

export type HubPlayer = WorldPlayerMgr & { getGearGuideData(): VentrelGuideData };

/** What the tabs are called in the tab bar. */
export enum HubTab {
  Home = 'Toggle3',
  Dungeons = 'Toggle1B',
  Cards = 'Toggle5',
  Soldiers = 'ToggleGear',
  Worlds = 'Toggle6',
}

/** What the hub and the top bar of a world find outside of themselves. */
export interface HubWorld {
  readonly player: HubPlayer;
  readonly tables: WorldTables;
  readonly events: HubEvents;
  readonly screens: HubScreens;
  /** Pictures of the ages; `moving` is the folder of those that lie over them while nobody fights. */
  readonly landscapes: { readonly bundle: string; readonly still: string; readonly moving?: string };
  isOpen(tab: HubTab): boolean;
  playSpeedUpVideo(watched: () => void, failed: () => void): void;
  /** A speed-up begins: for the reports, and for tasks that ask for it. */
  onSpeedUp(): void;
}

/** What the hub needs of the battle view. */
export interface HubBattle {
  readonly gameData: { readonly gameStage: EvoluGameStage };
  setStage(stage: EvoluGameStage): void;
  /** Shows how much is left of a speed-up. */
  updateTimeSpeed(dt: number): void;
}

/** A tab's panel that has something to tell. It may be asked before it was ever shown. */
export interface HubPanel {
  /** Something waits there for the player. */
  showRed(): boolean;
}
