import { prefab } from '@/engine';
import { QQUIGMVentrel } from '@/worlds/goose/debug/QQUIGMVentrel';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGMVentrel from '../../../ventrelprefabs/prefabs/ui/UIGMVentrel';

export default prefab(() => dress(PICNIC, sister(UIGMVentrel, 'QQUIGMVentrel', QQUIGMVentrel)));
