import { prefab } from '@/engine';
import { VivaRarazevezUIBuff } from '@/games/dice/VivaRarazevezUIBuff';
import { giftBoards } from '../../../lanegames/parts/gifts';
import { giftScreen } from '../../../smallgames/parts/gifts';

export default prefab(() => giftScreen('VivaRarazevezUIBuff', VivaRarazevezUIBuff, giftBoards()));
