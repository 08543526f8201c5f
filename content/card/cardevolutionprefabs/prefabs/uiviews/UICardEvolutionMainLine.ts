import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { talk } from '@content/main/prefabs/parts/gifts/story';
import { prefab } from '@/engine';
import { UICardEvolutionMainLine } from '@/worlds/card/screens/UICardEvolutionMainLine';

export default prefab(() => dress(CARDS, talk('UICardEvolutionMainLine', UICardEvolutionMainLine)));
