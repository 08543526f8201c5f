import { AudioMgr, OVCMResMgrBase, OVCMSingleBase, type SubGameApp, UIMgr } from '@/framework';
import { COMMON_AudioCF, COMMON_AudioId, Common_UICF, commonConfig, commonGameState } from './common_Configs';

const BLOCKER = 'block_touch_event';

/**
 * A frame for a small game that brings no pause, ending and music of its own: `enterSubModel` while it loads,
 * `doEnterDown` when it can be seen, `exitSubModel` when it is over.
 */
export class subGameCtrl extends OVCMSingleBase implements SubGameApp {
  private gameState = commonGameState.playing;
  private enterCall: (() => void) | null = null;
  private exitCall: (() => void) | null = null;

  static get instance(): subGameCtrl {
    return subGameCtrl.getInstance();
  }

  enterSubModel(entered: () => void, left: () => void): void {
    this.gameState = commonGameState.playing;
    this.enterCall = entered;
    this.exitCall = left;
    OVCMResMgrBase.getInstance().addBlockTouchEvent(BLOCKER);
    this.initCommonCF();
  }

  initCommonCF(): void {
    UIMgr.getInstance().addUICnf(Common_UICF);
    AudioMgr.getInstance().addAdConf(COMMON_AudioCF);
  }

  doEnterDown(): void {
    AudioMgr.getInstance().playMusic(COMMON_AudioId.bgm, commonConfig.bgMusic);
    const { enterCall } = this;
    this.enterCall = null;
    enterCall?.();
    OVCMResMgrBase.getInstance().removeBlockTouchEvent(BLOCKER);
  }

  exitSubModel(): void {
    AudioMgr.getInstance().stopMusic(commonConfig.bgMusic);
    const { exitCall } = this;
    this.exitCall = null;
    exitCall?.();
  }

  setGameState(state: commonGameState): void {
    this.gameState = state;
  }

  getGameState(): commonGameState {
    return this.gameState;
  }

  enter_App(entered: () => void, left: (code: number) => void): void {
    this.enterSubModel(entered, () => left(0));
  }

  exit_App(): void {
    this.exitSubModel();
  }
}
