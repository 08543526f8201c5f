import { prefab } from '@/engine';
import { clawPicture } from '../../parts/prizes';

export default prefab(() => clawPicture('prize/box'));
