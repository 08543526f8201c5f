/*
 * Reads the starting count from a comma-separated setting, lowers it by one at each step of a host
 * timer and writes it to the label. At zero the timer ends and the camera's `dragonAction` is set.
 * The label counts steps, not seconds: 35 lasts 3.5 seconds.
 */
import { engine, type Label } from '@/engine';
import { BaseCtrl } from '@/framework';
import { CameraCtrl } from '../CameraCtrl';
import { RSD_DataMgr } from '../RSD_DataMgr';
import { enumBasicParaCfg } from '../RSDGameEnumData';

/** Milliseconds of each step. */
const TICK = 100;

/** Counts down to a wave by the host's clock, which no pause stops. */
export class WavesCtrl extends BaseCtrl {
  waveTimett!: Label;
  waveTimes = 0;
  level = 1;
  waveCfg: string[] = [];
  private timer: number | null = null;

  override onLoad(): void {
    this.waveCfg = String(RSD_DataMgr.getInstance().getParam(enumBasicParaCfg.collectionTime)).split(',');
    // Levels count from 1, the list from 0.
    this.waveTimes = Number(this.waveCfg[this.level - 1]);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.stop();
  }

  startGame(): void {
    // Ends a running timer first; otherwise a second call would leave two of them counting.
    this.stop();
    this.timer = engine.host.setInterval(() => {
      this.waveTimes--;
      this.waveTimett.text = String(this.waveTimes);
      if (this.waveTimes > 0) return;
      this.stop();
      this.dragonAttack();
    }, TICK);
  }

  private stop(): void {
    if (this.timer !== null) engine.host.clearInterval(this.timer);
    this.timer = null;
  }

  dragonAttack(): void {
    CameraCtrl.instance.dragonAction = true;
  }
}
