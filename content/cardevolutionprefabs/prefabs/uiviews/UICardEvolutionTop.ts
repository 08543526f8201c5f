import { part, prefab } from '@/engine';
import { UICardEvolutionTop } from '@/worlds/card/screens/UICardEvolutionTop';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { purse, topBar, WIDE_PURSE } from '../../../prefabs/parts/topBar';

export default prefab(() => dress(CARDS, topBar('UICardEvolutionTop', part(UICardEvolutionTop, purse()), WIDE_PURSE)));
