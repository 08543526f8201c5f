import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { mission } from '@content/main/prefabs/parts/gifts/story';
import { prefab } from '@/engine';
import { UICardEvolutionMainLinePop } from '@/worlds/card/screens/UICardEvolutionMainLinePop';

export default prefab(() => dress(CARDS, mission('UICardEvolutionMainLinePop', UICardEvolutionMainLinePop)));
