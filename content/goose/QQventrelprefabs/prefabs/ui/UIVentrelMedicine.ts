import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { potions } from '@content/main/prefabs/parts/gifts/potions';
import { prefab } from '@/engine';
import { QQUIVentrelMedicine } from '@/worlds/goose/gifts/QQUIVentrelMedicine';
import { QQUIVentrelMedicineItem } from '@/worlds/goose/gifts/QQUIVentrelMedicineItem';

export default prefab(() => dress(PICNIC, potions('UIVentrelMedicine', QQUIVentrelMedicine, QQUIVentrelMedicineItem)));
