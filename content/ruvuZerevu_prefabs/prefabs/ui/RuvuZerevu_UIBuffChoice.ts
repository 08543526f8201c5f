import { part, prefab } from '@/engine';
import { RuvuZerevu_page_buffctrl } from '@/games/geardragon/RuvuZerevu_page_buffctrl';
import { choicePage } from '../../../smallgames/parts/choice';

export default prefab(() => choicePage('RuvuZerevu_UIBuffChoice', part(RuvuZerevu_page_buffctrl)));
