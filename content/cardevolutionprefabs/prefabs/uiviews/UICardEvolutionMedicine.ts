import { prefab } from '@/engine';
import { UICardEvolutionMedicine } from '@/worlds/card/screens/UICardEvolutionMedicine';
import { UICardEvolutionMedicineItem } from '@/worlds/card/screens/UICardEvolutionMedicineItem';
import { CARDS } from '../../../interface/themes/cards';
import { dress } from '../../../interface/themes/dress';
import { potions } from '../../../prefabs/parts/gifts/potions';

export default prefab(() =>
  dress(CARDS, potions('UICardEvolutionMedicine', UICardEvolutionMedicine, UICardEvolutionMedicineItem)),
);
