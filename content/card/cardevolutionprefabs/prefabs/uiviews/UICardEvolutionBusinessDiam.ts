import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { UICardEvolutionBusinessDiam } from '@/worlds/card/screens/UICardEvolutionBusinessDiam';

export default prefab(() =>
  dress(CARDS, videoOffer('UICardEvolutionBusinessDiam', UICardEvolutionBusinessDiam, '宝石不足', 'gemChest')),
);
