import { giftBoards } from '@content/games/shared/lanegames/parts/gifts';
import { giftScreen } from '@content/games/shared/smallgames/parts/gifts';
import { prefab } from '@/engine';
import { DigEvolutionUIBuff } from '@/games/dig/DigEvolutionUIBuff';

export default prefab(() => giftScreen('DigEvolutionUIBuff', DigEvolutionUIBuff, giftBoards()));
