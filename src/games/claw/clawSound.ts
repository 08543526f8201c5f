/*
 * Plays one of the named clips from this game's own bundle.
 */
import { AudioMgr } from '@/framework';

export const clawSound = (path: 'motor' | 'clack' | 'creak' | 'thud' | 'pop' | 'surprise' | 'ready'): void =>
  AudioMgr.getInstance().playClip({ path, bundle: 'ClawMachinePrefabs' });
