import { choicePage } from '@content/games/shared/smallgames/parts/choice';
import { part, prefab } from '@/engine';
import { HUGE_page_buffctrl } from '@/games/boss/HUGE_page_buffctrl';

export default prefab(() => choicePage('buffPage', part(HUGE_page_buffctrl)));
