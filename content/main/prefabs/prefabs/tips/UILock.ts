import { prefab } from '@/engine';
import { UILock } from '@/worlds/main/screens/UILock';
import { unlocked } from '../../parts/unlocked';

export default prefab(() => unlocked('UILock', UILock));
