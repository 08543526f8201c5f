import { prefab } from '@/engine';
import { QQUIGMBoss } from '@/worlds/goose/debug/QQUIGMBoss';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIGMBoss from '../../../prefabs/prefabs/pop/UIGMBoss';

export default prefab(() => dress(PICNIC, sister(UIGMBoss, 'QQUIGMBoss', QQUIGMBoss)));
