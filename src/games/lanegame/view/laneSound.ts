import { AudioMgr } from '@/framework';

/** A sound that the small games on the lane share. */
export const laneSound = (path: 'alarm' | 'springs' | 'dull' | 'tick', volume = 1): void =>
  AudioMgr.getInstance().playClip({ path, bundle: 'lanegames' }, volume);
