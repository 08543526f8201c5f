import { giftBoards } from '@content/games/shared/lanegames/parts/gifts';
import { giftScreen } from '@content/games/shared/smallgames/parts/gifts';
import { prefab } from '@/engine';
import { SlotEvolutionUIBuff } from '@/games/slot/SlotEvolutionUIBuff';

export default prefab(() => giftScreen('SlotEvolutionUIBuff', SlotEvolutionUIBuff, giftBoards()));
