import * as parts from '@content/figures/grumm/parts';
import { allPivoted } from '@content/figures/pivoted';

export default allPivoted('grumm', parts, { page: 'grumm', scale: 1.5 });
