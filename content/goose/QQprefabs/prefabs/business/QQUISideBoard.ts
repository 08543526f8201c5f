import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sideBar } from '@content/main/prefabs/parts/gifts/host';
import { prefab } from '@/engine';
import { QQUISideBoard } from '@/worlds/goose/host/QQUISideBoard';

export default prefab(() => dress(PICNIC, sideBar('QQUISideBoard', QQUISideBoard)));
