import { prefab } from '@/engine';
import { RuvuZerevu_UISetting } from '@/games/geardragon/RuvuZerevu_UISetting';
import { pauseScreen } from '../../../smallgames/parts/pause';

export default prefab(() => pauseScreen('RuvuZerevu_UISetting', RuvuZerevu_UISetting));
