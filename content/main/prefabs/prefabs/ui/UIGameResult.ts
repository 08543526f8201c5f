import { prefab } from '@/engine';
import { UIGameResult } from '@/worlds/main/screens/UIGameResult';
import { gameResult } from '../../parts/gameResult';

export default prefab(() => gameResult('UIGameResult', UIGameResult));
