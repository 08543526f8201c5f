/*
 * Ties the game to the shared sub-game frame: `settings` names its screens, sounds and music, and
 * the overrides add what is special here. Loading takes the tables first and the player's data
 * second, and answers when both are done. `isInited` decides whether an entry loads again.
 */
import { engine } from '@/engine';
import { physics } from '@/engine/physics';
import { type Answer, answerDone, answerVia } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { RSD_AudioCF, RSD_AudioId, RSD_UICF, RSD_UIID } from './RSD_Configs';
import { RSD_DataMgr } from './RSD_DataMgr';
import { RSD_PlayerMgr } from './RSD_PlayerMgr';

/** Spinning swords and a dragon. */
export class RSD_App extends SubGame {
  protected readonly settings = {
    screens: RSD_UICF,
    first: RSD_UIID.UIGame,
    others: [RSD_UIID.UIResult, RSD_UIID.UISetting],
    sounds: RSD_AudioCF,
    music: { id: RSD_AudioId.bgm, channel: 'rsd_bgm' },
  };

  static get instance(): RSD_App {
    return RSD_App.getInstance();
  }

  /** Without a launcher it reads tables of its own, each time. */
  override enter_App(onEntered: () => void, onExit: (code: number) => void, standAlone = false, onFail?: () => void) {
    if (standAlone) this.isInited = false;
    super.enter_App(onEntered, onExit, standAlone, onFail);
  }

  protected override load(answer: Answer<void>): void {
    const loaded = (): void => RSD_PlayerMgr.getInstance().preload(() => answerDone(answer, undefined));
    RSD_DataMgr.getInstance().load(answerVia(answer, loaded), this.isStandAlone);
  }

  protected override onEnter(): void {
    // Forgets the stand-alone tables at once, so that a later entry from the launcher does not
    // play with them.
    if (this.isStandAlone) this.isInited = false;
    else RSD_PlayerMgr.getInstance().reset();
  }

  protected override onExit(): void {
    if (!this.isStandAlone) engine.off('keyup');
    // The game's screen switches physics off when it loads; others need it back.
    physics.enabled = true;
  }
}
