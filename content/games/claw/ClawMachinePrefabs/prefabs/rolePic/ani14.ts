import { prefab } from '@/engine';
import { toyPicture } from '../../parts/prizes';

export default prefab(() => toyPicture(5, 2));
