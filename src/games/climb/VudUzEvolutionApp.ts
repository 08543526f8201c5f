import { physics } from '@/engine/physics';
import { type Answer, AudioMgr, answerDone, answerFail, OVCMSingleBase, PoolMgr, ResourceMgr } from '@/framework';
import { SubGame } from '../shared/SubGame';
import {
  emVudUzBundles,
  emVudUzEvolutionUIID,
  UIVudUzEvolutionCF,
  VudUz_AudioCF,
  VudUz_AudioId,
} from './VudUzEvolutionConfig';

/** The main world's bodies move in longer steps. */
const STEP = 0.05;

/** The climb's entry object. */
export class VudUzEvolutionApp extends SubGame {
  protected readonly settings = {
    screens: UIVudUzEvolutionCF,
    sounds: VudUz_AudioCF,
    first: emVudUzEvolutionUIID.UIGame,
    others: [emVudUzEvolutionUIID.UIResult, emVudUzEvolutionUIID.UISetting, emVudUzEvolutionUIID.UITop],
  };

  static get instance(): VudUzEvolutionApp {
    return OVCMSingleBase.getInstance.call(VudUzEvolutionApp) as VudUzEvolutionApp;
  }

  /**
   * Mountain and screens come while the launcher still waits: nobody stands before an empty sky or without a way out, and
   * a failure is told there.
   */
  protected override load(answer: Answer<void>): void {
    const { map, views, rocks, player, skins, prefabs } = emVudUzBundles;
    const waiting = new Set([map, views, rocks, player, skins, prefabs]);
    const fail = (error: string): void => {
      if (waiting.size) answerFail(answer, error);
      waiting.clear();
    };
    for (const bundle of [...waiting]) {
      const done = (): void => {
        if (waiting.delete(bundle) && !waiting.size) answerDone(answer, undefined);
      };
      ResourceMgr.getInstance().preload(bundle, null, { done, fail });
    }
  }

  protected override onExit(): void {
    AudioMgr.getInstance().stopMusic(VudUz_AudioId.bgm);
    PoolMgr.getInstance().clearPool();
    physics.enabled = true;
    physics.fixedStep = STEP;
  }
}
