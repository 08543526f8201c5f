import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIGMBoss from '@content/main/prefabs/prefabs/pop/UIGMBoss';
import { prefab } from '@/engine';
import { QQUIGMBoss } from '@/worlds/goose/debug/QQUIGMBoss';

export default prefab(() => dress(PICNIC, sister(UIGMBoss, 'QQUIGMBoss', QQUIGMBoss)));
