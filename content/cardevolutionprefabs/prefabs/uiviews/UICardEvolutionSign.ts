import { prefab } from '@/engine';
import { UICardEvolutionSign } from '@/worlds/card/screens/UICardEvolutionSign';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { sign } from '../../../prefabs/parts/gifts/daily';

export default prefab(() => dress(CARDS, sign('UICardEvolutionSign', UICardEvolutionSign)));
