import { gameLauncher } from '@content/main/ventrelprefabs/parts/gameLauncher';
import { prefab } from '@/engine';
import { subGameEnterUICtrl } from '@/games/shared/subGameEnterUICtrl';

export default prefab(() => gameLauncher('subGameEnterUICtrl', subGameEnterUICtrl, 3));
