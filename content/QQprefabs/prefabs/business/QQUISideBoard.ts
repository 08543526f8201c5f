import { prefab } from '@/engine';
import { QQUISideBoard } from '@/worlds/goose/host/QQUISideBoard';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sideBar } from '../../../prefabs/parts/gifts/host';

export default prefab(() => dress(PICNIC, sideBar('QQUISideBoard', QQUISideBoard)));
