import { prefab } from '@/engine';
import { DigEvolutionUIBuff } from '@/games/dig/DigEvolutionUIBuff';
import { giftBoards } from '../../../lanegames/parts/gifts';
import { giftScreen } from '../../../smallgames/parts/gifts';

export default prefab(() => giftScreen('DigEvolutionUIBuff', DigEvolutionUIBuff, giftBoards()));
