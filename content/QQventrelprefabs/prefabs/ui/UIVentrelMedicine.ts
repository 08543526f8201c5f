import { prefab } from '@/engine';
import { QQUIVentrelMedicine } from '@/worlds/goose/gifts/QQUIVentrelMedicine';
import { QQUIVentrelMedicineItem } from '@/worlds/goose/gifts/QQUIVentrelMedicineItem';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { potions } from '../../../prefabs/parts/gifts/potions';

export default prefab(() => dress(PICNIC, potions('UIVentrelMedicine', QQUIVentrelMedicine, QQUIVentrelMedicineItem)));
