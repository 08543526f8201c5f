import { prefab } from '@/engine';
import { UIVentrelMedicine } from '@/worlds/main/gifts/UIVentrelMedicine';
import { UIVentrelMedicineItem } from '@/worlds/main/gifts/UIVentrelMedicineItem';
import { potions } from '../../../prefabs/parts/gifts/potions';

export default prefab(() => potions('UIVentrelMedicine', UIVentrelMedicine, UIVentrelMedicineItem));
