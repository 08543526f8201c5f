import { checkWorldSet, sideArt } from '@content/main/configs/checks';
import type { Checks } from '@tools/build/types';
import { cardSet } from '../set';

export default { GameJsonCfg: cardSet };

export const checks: Checks = (content) =>
  checkWorldSet(content, 'cardevolutioncfg', sideArt('cardevolutionprefabs', 'backs/'));
