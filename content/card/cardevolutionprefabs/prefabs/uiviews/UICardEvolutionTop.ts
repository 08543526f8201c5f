import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { purse, topBar, WIDE_PURSE } from '@content/main/prefabs/parts/topBar';
import { part, prefab } from '@/engine';
import { UICardEvolutionTop } from '@/worlds/card/screens/UICardEvolutionTop';

export default prefab(() => dress(CARDS, topBar('UICardEvolutionTop', part(UICardEvolutionTop, purse()), WIDE_PURSE)));
