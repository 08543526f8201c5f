import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { potions } from '@content/main/prefabs/parts/gifts/potions';
import { prefab } from '@/engine';
import { UIBlockEvolutionMedicine } from '@/worlds/block/screens/UIBlockEvolutionMedicine';
import { UIBlockEvolutionMedicineItem } from '@/worlds/block/screens/UIBlockEvolutionMedicineItem';

export default prefab(() =>
  dress(BLOCKS, potions('UIBlockEvolutionMedicine', UIBlockEvolutionMedicine, UIBlockEvolutionMedicineItem)),
);
