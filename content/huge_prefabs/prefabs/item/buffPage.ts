import { part, prefab } from '@/engine';
import { HUGE_page_buffctrl } from '@/games/boss/HUGE_page_buffctrl';
import { choicePage } from '../../../smallgames/parts/choice';

export default prefab(() => choicePage('buffPage', part(HUGE_page_buffctrl)));
