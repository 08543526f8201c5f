import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { sign } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { UICardEvolutionSign } from '@/worlds/card/screens/UICardEvolutionSign';

export default prefab(() => dress(CARDS, sign('UICardEvolutionSign', UICardEvolutionSign)));
