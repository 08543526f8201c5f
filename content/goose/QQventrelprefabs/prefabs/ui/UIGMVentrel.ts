import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGMVentrel from '@content/main/ventrelprefabs/prefabs/ui/UIGMVentrel';
import { prefab } from '@/engine';
import { QQUIGMVentrel } from '@/worlds/goose/debug/QQUIGMVentrel';

export default prefab(() => dress(PICNIC, sister(UIGMVentrel, 'QQUIGMVentrel', QQUIGMVentrel)));
