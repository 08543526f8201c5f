import { prefab } from '@/engine';
import { UICardEvolutionOffLine } from '@/worlds/card/screens/UICardEvolutionOffLine';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { idleReward } from '../../../prefabs/parts/gifts/idle';

export default prefab(() => dress(CARDS, idleReward('UICardEvolutionOffLine', UICardEvolutionOffLine)));
