import type { Checks } from '@tools/build/types';
import { checkWorldSet, sideArt } from '../../configs/checks';
import { cardSet } from '../set';

export default { GameJsonCfg: cardSet };

export const checks: Checks = (content) =>
  checkWorldSet(content, 'cardevolutioncfg', sideArt('cardevolutionprefabs', 'backs/'));
