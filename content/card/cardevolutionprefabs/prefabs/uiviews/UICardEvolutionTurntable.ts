import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { wheel } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { UICardEvolutionTurntable } from '@/worlds/card/screens/UICardEvolutionTurntable';

export default prefab(() => dress(CARDS, wheel('UICardEvolutionTurntable', UICardEvolutionTurntable)));
