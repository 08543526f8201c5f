import { CYCLES } from '@content/figures/look';
import { soldierPuppets } from '@content/figures/soldiers';

export default soldierPuppets(1, 18, CYCLES);
