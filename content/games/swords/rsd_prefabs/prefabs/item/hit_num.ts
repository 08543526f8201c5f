import { prefab } from '@/engine';
import { hitNumber } from '../../parts';

export default prefab(() => hitNumber());
