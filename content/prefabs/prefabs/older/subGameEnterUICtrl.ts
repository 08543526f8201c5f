import { prefab } from '@/engine';
import { subGameEnterUICtrl } from '@/games/shared/subGameEnterUICtrl';
import { gameLauncher } from '../../../ventrelprefabs/parts/gameLauncher';

export default prefab(() => gameLauncher('subGameEnterUICtrl', subGameEnterUICtrl, 3));
