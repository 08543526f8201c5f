import { boardScreen } from '@content/main/prefabs/parts/boardScreen';
import { MAIN_BOARD } from '@content/main/prefabs/parts/gearBoard';
import { prefab } from '@/engine';
import { VentrelGame } from '@/worlds/main/gears/VentrelGame';

export default prefab(() => boardScreen('VentrelGame', VentrelGame, MAIN_BOARD));
