import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { idleReward } from '@content/main/prefabs/parts/gifts/idle';
import { prefab } from '@/engine';
import { UICardEvolutionOffLine } from '@/worlds/card/screens/UICardEvolutionOffLine';

export default prefab(() => dress(CARDS, idleReward('UICardEvolutionOffLine', UICardEvolutionOffLine)));
