import { soldierPuppets } from '@content/figures/soldiers';

// All time lines with more than six ages use the first art cycle.
export default soldierPuppets(19, 36, [1]);
