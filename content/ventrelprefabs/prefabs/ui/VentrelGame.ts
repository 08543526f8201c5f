import { prefab } from '@/engine';
import { VentrelGame } from '@/worlds/main/gears/VentrelGame';
import { boardScreen } from '../../../prefabs/parts/boardScreen';
import { MAIN_BOARD } from '../../../prefabs/parts/gearBoard';

export default prefab(() => boardScreen('VentrelGame', VentrelGame, MAIN_BOARD));
