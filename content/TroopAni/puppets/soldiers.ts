import { CYCLES } from '../../figures/look';
import { soldierPuppets } from '../../figures/soldiers';

export default soldierPuppets(1, 18, CYCLES);
