import { choicePage } from '@content/games/shared/smallgames/parts/choice';
import { part, prefab } from '@/engine';
import { RuvuZerevu_page_buffctrl } from '@/games/geardragon/RuvuZerevu_page_buffctrl';

export default prefab(() => choicePage('RuvuZerevu_UIBuffChoice', part(RuvuZerevu_page_buffctrl)));
