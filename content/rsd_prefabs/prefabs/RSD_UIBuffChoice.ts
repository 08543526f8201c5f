import { part, prefab } from '@/engine';
import { buffCtrl } from '@/games/swords/buffCtrl';
import { choicePage } from '../../smallgames/parts/choice';

export default prefab(() => choicePage('RSD_UIBuffChoice', part(buffCtrl)));
