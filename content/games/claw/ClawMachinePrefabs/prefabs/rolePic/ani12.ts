import { prefab } from '@/engine';
import { toyPicture } from '../../parts/prizes';

export default prefab(() => toyPicture(4, 3));
