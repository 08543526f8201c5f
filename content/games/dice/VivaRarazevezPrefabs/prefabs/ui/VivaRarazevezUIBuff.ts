import { giftBoards } from '@content/games/shared/lanegames/parts/gifts';
import { giftScreen } from '@content/games/shared/smallgames/parts/gifts';
import { prefab } from '@/engine';
import { VivaRarazevezUIBuff } from '@/games/dice/VivaRarazevezUIBuff';

export default prefab(() => giftScreen('VivaRarazevezUIBuff', VivaRarazevezUIBuff, giftBoards()));
