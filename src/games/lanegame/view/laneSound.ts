import { AudioMgr } from '@/framework';

/** A sound that the small games on the lane share. */
export const laneSound = (path: 'alarm' | 'springs' | 'stir' | 'dull' | 'tick'): void =>
  AudioMgr.getInstance().playClip({ path, bundle: 'lanegames' });
