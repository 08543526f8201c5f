import { potions } from '@content/main/prefabs/parts/gifts/potions';
import { prefab } from '@/engine';
import { UIVentrelMedicine } from '@/worlds/main/gifts/UIVentrelMedicine';
import { UIVentrelMedicineItem } from '@/worlds/main/gifts/UIVentrelMedicineItem';

export default prefab(() => potions('UIVentrelMedicine', UIVentrelMedicine, UIVentrelMedicineItem));
