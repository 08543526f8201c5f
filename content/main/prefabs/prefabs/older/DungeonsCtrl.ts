import { prefab } from '@/engine';
import { DungeonsCtrl } from '@/worlds/main/older/DungeonsCtrl';
import { storyDungeons } from '../../parts/older/lists';

export default prefab(() => storyDungeons('DungeonsCtrl', DungeonsCtrl));
