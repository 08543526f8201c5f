import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { potions } from '@content/main/prefabs/parts/gifts/potions';
import { prefab } from '@/engine';
import { UICardEvolutionMedicine } from '@/worlds/card/screens/UICardEvolutionMedicine';
import { UICardEvolutionMedicineItem } from '@/worlds/card/screens/UICardEvolutionMedicineItem';

export default prefab(() =>
  dress(CARDS, potions('UICardEvolutionMedicine', UICardEvolutionMedicine, UICardEvolutionMedicineItem)),
);
