import { prefab } from '@/engine';
import { spark } from '../../parts';

export default prefab(() => spark());
