import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { videoOffer } from '@content/main/prefabs/parts/videoOffer';
import { prefab } from '@/engine';
import { UICardEvolutionBusinessGold } from '@/worlds/card/screens/UICardEvolutionBusinessGold';

export default prefab(() =>
  dress(CARDS, videoOffer('UICardEvolutionBusinessGold', UICardEvolutionBusinessGold, '金币不足', 'coinChest')),
);
