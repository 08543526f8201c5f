import { choicePage } from '@content/games/shared/smallgames/parts/choice';
import { part, prefab } from '@/engine';
import { buffCtrl } from '@/games/swords/buffCtrl';

export default prefab(() => choicePage('RSD_UIBuffChoice', part(buffCtrl)));
