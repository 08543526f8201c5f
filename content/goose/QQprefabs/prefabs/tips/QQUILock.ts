import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { unlocked } from '@content/main/prefabs/parts/unlocked';
import { prefab } from '@/engine';
import { QQUILock } from '@/worlds/goose/screens/QQUILock';

export default prefab(() => dress(PICNIC, unlocked('QQUILock', QQUILock)));
