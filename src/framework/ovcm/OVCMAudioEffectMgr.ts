import { engine } from '@/engine';
import { AudioMgr } from '../manager/AudioMgr';
import { OVCMSingleBase } from './OVCMSingleBase';

/** Seconds before the same voice may sound again: about as long as it sounds. */
const PAUSE = 0.35;
/** Of the five sources that effects share: coins and gears must be heard too. */
const VOICES = 3;

/** The voices of the units. A crowd that strikes at once sounds like a few, not like one that is very loud. */
export class OVCMAudioEffectMgr extends OVCMSingleBase {
  private readonly last = new Map<string, number>();

  play(path: string, bundle = 'audio', volume = 1): void {
    const { time } = engine;
    const last = this.last.get(path);
    if (last !== undefined && time >= last && time - last < PAUSE) return;
    this.last.set(path, time);
    AudioMgr.getInstance().playClip({ bundle, path, varies: true }, volume, VOICES);
  }
}
