import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { unlocked } from '@content/main/prefabs/parts/unlocked';
import { prefab } from '@/engine';
import { UICardEvolutionLock } from '@/worlds/card/screens/UICardEvolutionLock';

export default prefab(() => dress(CARDS, unlocked('UICardEvolutionLock', UICardEvolutionLock)));
