import { physics } from '@/engine/physics';
import { AudioMgr, OVCMSingleBase, PoolMgr } from '@/framework';
import { SubGame } from '../shared/SubGame';
import { emVudUzEvolutionUIID, UIVudUzEvolutionCF, VudUz_AudioCF, VudUz_AudioId } from './VudUzEvolutionConfig';

/** The main world's bodies move in longer steps. */
const STEP = 0.05;

/** The climb's entry object. */
export class VudUzEvolutionApp extends SubGame {
  protected readonly settings = {
    screens: UIVudUzEvolutionCF,
    sounds: VudUz_AudioCF,
    first: emVudUzEvolutionUIID.UIGame,
    others: [emVudUzEvolutionUIID.UISetting, emVudUzEvolutionUIID.UITop],
  };

  static get instance(): VudUzEvolutionApp {
    return OVCMSingleBase.getInstance.call(VudUzEvolutionApp) as VudUzEvolutionApp;
  }

  protected override onExit(): void {
    AudioMgr.getInstance().stopMusic(VudUz_AudioId.bgm);
    PoolMgr.getInstance().clearPool();
    physics.enabled = true;
    physics.fixedStep = STEP;
  }
}
