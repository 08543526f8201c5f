import { prefab } from '@/engine';
import { UICardEvolutionMainLinePop } from '@/worlds/card/screens/UICardEvolutionMainLinePop';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { mission } from '../../../prefabs/parts/gifts/story';

export default prefab(() => dress(CARDS, mission('UICardEvolutionMainLinePop', UICardEvolutionMainLinePop)));
