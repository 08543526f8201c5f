import { AudioMgr } from '@/framework';
import { GameResult } from '../shared/GameResult';
import { COMMON_AudioId, commonConfig } from './common_Configs';
import { subGameCtrl } from './subGameCtrl';

/** The ending of a game in the common frame; its button leads out of the game. */
export class COMMON_UIResult extends GameResult {
  protected readonly app = subGameCtrl.instance;

  override start(): void {
    super.start();
    const sounds = AudioMgr.getInstance();
    sounds.stopMusic(commonConfig.bgMusic);
    sounds.playEffect(this.isWin ? COMMON_AudioId.victory : COMMON_AudioId.fail);
  }
}
