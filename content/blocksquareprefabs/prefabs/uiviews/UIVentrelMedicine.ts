import { prefab } from '@/engine';
import { UIBlockEvolutionMedicine } from '@/worlds/block/screens/UIBlockEvolutionMedicine';
import { UIBlockEvolutionMedicineItem } from '@/worlds/block/screens/UIBlockEvolutionMedicineItem';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { potions } from '../../../prefabs/parts/gifts/potions';

export default prefab(() =>
  dress(BLOCKS, potions('UIBlockEvolutionMedicine', UIBlockEvolutionMedicine, UIBlockEvolutionMedicineItem)),
);
