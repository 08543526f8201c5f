import type { Label, Sprite } from '@/engine';
import { BaseUI, LoadingProcess, ResourceMgr } from '@/framework';
import { SdkMgr } from '@/platform';
import { TextConfig } from '@/player';
import { QQEvoluBundelName } from '../config/QQEvoluEnum';

const { EvoluMap, EvoluTroopAni } = QQEvoluBundelName;
const { StartLoading, PlayerCfg, EndLoading } = LoadingProcess;

/** What is fetched at each step, and the words beside the bar. */
const STEPS = [
  { step: StartLoading, words: TextConfig.Guide0, bundle: EvoluTroopAni },
  { step: PlayerCfg, words: TextConfig.Guide3, bundle: EvoluMap },
  { step: EndLoading, words: TextConfig.Guide4 },
];

/** Covers the way into the goose world. The way doesn't wait for it. */
export class QQLoad extends BaseUI {
  progressBar!: Sprite;
  labPro!: Label;
  tips!: Label;

  override start(): void {
    // A long stay in another world may have outlived what the switch server said.
    SdkMgr.getInstance().requestCheckVersion(() => {});
    this.setProcessLoad(0);
  }

  private setProcessLoad(index: number): void {
    const entry = STEPS[index];
    if (!entry || !this.isValid) return;
    this.progressBar.fillRange = entry.step / 100;
    this.labPro.text = `${entry.step}%`;
    this.tips.text = this.T(entry.words);
    const next = (): void => this.setProcessLoad(index + 1);
    if (entry.bundle) ResourceMgr.getInstance().loadBundle(entry.bundle, { done: next, fail: next });
  }
}
