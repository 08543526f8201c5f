import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { prefab } from '@/engine';
import { RuvuZerevu_UISetting } from '@/games/geardragon/RuvuZerevu_UISetting';

export default prefab(() => pauseScreen('RuvuZerevu_UISetting', RuvuZerevu_UISetting));
