import { BLOCKS } from '@content/interface/themes/blocks';
import { paint } from '@content/interface/themes/paint';

export default paint(BLOCKS);
