import { prefab } from '@/engine';
import { UICardEvolutionLock } from '@/worlds/card/screens/UICardEvolutionLock';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { unlocked } from '../../../prefabs/parts/unlocked';

export default prefab(() => dress(CARDS, unlocked('UICardEvolutionLock', UICardEvolutionLock)));
