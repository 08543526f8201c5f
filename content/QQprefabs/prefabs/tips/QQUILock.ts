import { prefab } from '@/engine';
import { QQUILock } from '@/worlds/goose/screens/QQUILock';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { unlocked } from '../../../prefabs/parts/unlocked';

export default prefab(() => dress(PICNIC, unlocked('QQUILock', QQUILock)));
