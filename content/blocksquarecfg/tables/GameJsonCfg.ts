import type { Checks } from '@tools/build/types';
import { checkWorldSet, sideArt } from '../../configs/checks';
import { blockSet } from '../set';

export default { GameJsonCfg: blockSet };

export const checks: Checks = (content) =>
  checkWorldSet(content, 'blocksquarecfg', sideArt('blocksquaregrids', 'mainbg/'));
