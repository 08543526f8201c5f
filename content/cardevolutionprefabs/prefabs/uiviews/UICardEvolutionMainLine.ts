import { prefab } from '@/engine';
import { UICardEvolutionMainLine } from '@/worlds/card/screens/UICardEvolutionMainLine';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { talk } from '../../../prefabs/parts/gifts/story';

export default prefab(() => dress(CARDS, talk('UICardEvolutionMainLine', UICardEvolutionMainLine)));
