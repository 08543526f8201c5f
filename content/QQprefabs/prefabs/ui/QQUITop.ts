import { part, prefab } from '@/engine';
import { QQUITop } from '@/worlds/goose/screens/QQUITop';
import { purse, topBar, WIDE_PURSE } from '../../../prefabs/parts/topBar';

export default prefab(() => topBar('QQUITop', part(QQUITop, purse()), WIDE_PURSE));
