import { prefab } from '@/engine';
import { UICardEvolutionBusinessDiam } from '@/worlds/card/screens/UICardEvolutionBusinessDiam';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() =>
  dress(CARDS, videoOffer('UICardEvolutionBusinessDiam', UICardEvolutionBusinessDiam, '宝石不足', 'gemChest')),
);
