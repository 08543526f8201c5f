import { prefab } from '@/engine';
import { burst } from '../../parts';

export default prefab(() => burst());
