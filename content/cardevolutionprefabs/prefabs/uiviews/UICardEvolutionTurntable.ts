import { prefab } from '@/engine';
import { UICardEvolutionTurntable } from '@/worlds/card/screens/UICardEvolutionTurntable';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { wheel } from '../../../prefabs/parts/gifts/daily';

export default prefab(() => dress(CARDS, wheel('UICardEvolutionTurntable', UICardEvolutionTurntable)));
