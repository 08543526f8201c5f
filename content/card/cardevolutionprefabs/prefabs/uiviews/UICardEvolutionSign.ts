import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { sign } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { UICardEvolutionSign } from '@/worlds/card/screens/UICardEvolutionSign';

/** The colour of the wells in these materials. */
const GROUND = 0xf9dfbb;

export default prefab(() => dress(CARDS, sign('UICardEvolutionSign', UICardEvolutionSign, GROUND)));
