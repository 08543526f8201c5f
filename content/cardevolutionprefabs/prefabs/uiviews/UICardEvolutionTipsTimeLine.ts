import { prefab } from '@/engine';
import { UICardEvolutionTipsTimeLine } from '@/worlds/card/screens/UICardEvolutionTipsTimeLine';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { timeTravel } from '../../../prefabs/parts/timeTravel';

export default prefab(() => dress(CARDS, timeTravel('UICardEvolutionTipsTimeLine', UICardEvolutionTipsTimeLine)));
