import { prefab } from '@/engine';
import { UICardEvolutionBusinessGold } from '@/worlds/card/screens/UICardEvolutionBusinessGold';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { videoOffer } from '../../../prefabs/parts/videoOffer';

export default prefab(() =>
  dress(CARDS, videoOffer('UICardEvolutionBusinessGold', UICardEvolutionBusinessGold, '金币不足', 'coinChest')),
);
