/*
 * Ties a lane game's profile to the life of a small game: the profile names the screens and loads
 * the tables, while entering and leaving switch the battle class's `isPlaying`. A subclass
 * supplies profile, screen table and battle class.
 */
import { type Answer, AudioMgr, type UICnfTable } from '@/framework';
import { EvoluParameter } from '@/player';
import { SubGame, type SubGameSettings } from '../shared/SubGame';
import type { LaneGameProfile } from './LaneGameProfile';
import type { LaneGameStatics } from './view/LaneGameCtrl';

/** The entry object of a small game on the lane. */
export abstract class LaneGameApp extends SubGame {
  protected abstract readonly profile: LaneGameProfile;
  protected abstract readonly screens: UICnfTable;
  /** Its battle's class. */
  protected abstract readonly Ctrl: LaneGameStatics;

  protected get settings(): SubGameSettings {
    const { UIGame, UIBuff, UIResult, UISetting } = this.profile.screens;
    return { screens: this.screens, first: UIGame, others: [UIBuff, UIResult, UISetting] };
  }

  protected override load(answer: Answer<void>): void {
    this.profile.tables.loadCfg(answer);
  }

  protected override onEnter(): void {
    // Set on the class itself, not on a battle, so it holds whichever battle is running.
    this.Ctrl.isPlaying = true;
  }

  protected override onExit(): void {
    AudioMgr.getInstance().stopMusic(EvoluParameter.BGMusic);
    this.Ctrl.isPlaying = false;
  }
}
