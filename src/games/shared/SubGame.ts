import {
  type Answer,
  type AudioCnfTable,
  type AudioId,
  AudioMgr,
  OVCMResMgrBase,
  OVCMSingleBase,
  type SubGameApp,
  services,
  type UICnfTable,
  type UIID,
  UIMgr,
  UINONE,
} from '@/framework';

/** Over everything while a game opens: one tap leads into one game. */
const BLOCKER = 'block_touch_event';

export interface SubGameSettings {
  readonly screens: UICnfTable;
  /** The game's own screen. */
  readonly first: UIID;
  /** Others that may be open when the player leaves. */
  readonly others?: readonly UIID[];
  readonly sounds?: AudioCnfTable;
  readonly music?: { readonly id: AudioId; readonly channel: string };
}

/**
 * The entry object of a small game: the launcher knows nothing else of it. A game gives its settings, and overrides what
 * it has to load once, or to set right at every visit.
 */
export abstract class SubGame implements SubGameApp {
  /** One for each run of the program. */
  static readonly getInstance = OVCMSingleBase.getInstance;
  protected abstract readonly settings: SubGameSettings;
  /** It was started by itself, not from the launcher. */
  isStandAlone = false;
  /** Tables and records are there. */
  protected isInited = false;
  private exitCall: ((code: number) => void) | null = null;

  /** Tables and records, before the first visit. */
  protected load(answer: Answer<void>): void {
    if (typeof answer === 'function') answer();
    else answer.done?.();
  }

  protected onEnter(): void {}

  protected onExit(): void {}

  enter_App(onEntered: () => void, onExit: (code: number) => void, standAlone = false, onFail?: () => void): void {
    const { first, music } = this.settings;
    const covers = OVCMResMgrBase.getInstance();
    covers.addBlockTouchEvent(BLOCKER);
    this.isStandAlone = standAlone;
    this.exitCall = onExit;
    const fail = (): void => {
      covers.removeBlockTouchEvent(BLOCKER);
      this.exitCall = null;
      onFail?.();
    };
    // A screen that can't be had tells so itself.
    const tellAndFail = (): void => {
      services.notLoaded();
      fail();
    };
    const opened = (): void => {
      onEntered();
      covers.removeBlockTouchEvent(BLOCKER);
      if (music) AudioMgr.getInstance().playMusic(music.id, music.channel);
    };
    const done = (): void => {
      this.onEnter();
      UIMgr.getInstance().openUIOfCallback(first, UINONE, { done: opened, fail });
    };
    this.prepare({ done, fail: tellAndFail });
  }

  private prepare(answer: { done(): void; fail(): void }): void {
    const { screens, sounds } = this.settings;
    if (sounds) AudioMgr.getInstance().addAdConf(sounds);
    if (this.isInited) {
      answer.done();
      return;
    }
    UIMgr.getInstance().addUICnf(screens);
    const done = (): void => {
      this.isInited = true;
      answer.done();
    };
    this.load({ done, fail: answer.fail });
  }

  /** Its run is over. */
  stopMusic(): void {
    const { music } = this.settings;
    if (music) AudioMgr.getInstance().stopMusic(music.channel);
  }

  exit_App(code: number): void {
    const { first, others = [] } = this.settings;
    this.stopMusic();
    for (const screen of [first, ...others]) UIMgr.getInstance().closeById(screen);
    this.onExit();
    const { exitCall } = this;
    this.exitCall = null;
    exitCall?.(code);
  }
}
