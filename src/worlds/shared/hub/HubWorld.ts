import type { UIID } from '@/framework';
import type { EvoluGameStage } from '@/player';
import type { Idler } from '../gifts/idle';
import type { PlayedWorld } from '../PlayedWorld';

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

/** What the tabs are called in the tab bar. */
export enum HubTab {
  Home = 'Toggle3',
  Dungeons = 'Toggle1B',
  Cards = 'Toggle5',
  Soldiers = 'ToggleGear',
  Worlds = 'Toggle6',
}

export interface Landscapes {
  readonly bundle: string;
  /** Their folder, with its slash. */
  readonly still: string;
  /** Folder of those that lie over them while nobody fights. */
  readonly moving?: string;
}

/** What the hub and the top bar of a world find outside of themselves. */
export interface HubWorld extends PlayedWorld {
  readonly screens: PlayedWorld['screens'] & HubScreens;
  /** Pictures of the ages. */
  readonly landscapes: Landscapes;
  /** So many times can the wheel be turned at all; without it every day brings new turns. */
  readonly spins?: number;
  /** Whose idle reward the hub leads to, if it isn't this world's. */
  readonly idler?: Idler;
  /** A speed-up begins. */
  onSpeedUp?(): void;
}

/** What the hub needs of the battle view. */
export interface HubBattle {
  readonly gameData: { readonly gameStage: EvoluGameStage };
  setStage(stage: EvoluGameStage): void;
  /** Shows how much is left of a speed-up. */
  updateTimeSpeed(dt: number): void;
}

/** What a tab's panel may do before it was ever shown. */
export interface HubPanel {
  /** Something waits there for the player. */
  showRed?(): boolean;
  /** Some of it he hasn't seen and left before. Without an answer all of it is news. */
  isNews?(): boolean;
  /** Gets its pictures, so that the first look finds them. */
  prepare?(): void;
}
