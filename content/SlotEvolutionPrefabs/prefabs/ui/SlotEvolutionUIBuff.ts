import { prefab } from '@/engine';
import { SlotEvolutionUIBuff } from '@/games/slot/SlotEvolutionUIBuff';
import { giftBoards } from '../../../lanegames/parts/gifts';
import { giftScreen } from '../../../smallgames/parts/gifts';

export default prefab(() => giftScreen('SlotEvolutionUIBuff', SlotEvolutionUIBuff, giftBoards()));
