import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { timeTravel } from '@content/main/prefabs/parts/timeTravel';
import { prefab } from '@/engine';
import { UICardEvolutionTipsTimeLine } from '@/worlds/card/screens/UICardEvolutionTipsTimeLine';

export default prefab(() => dress(CARDS, timeTravel('UICardEvolutionTipsTimeLine', UICardEvolutionTipsTimeLine)));
