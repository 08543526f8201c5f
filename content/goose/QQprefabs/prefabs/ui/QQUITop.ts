import { purse, topBar, WIDE_PURSE } from '@content/main/prefabs/parts/topBar';
import { part, prefab } from '@/engine';
import { QQUITop } from '@/worlds/goose/screens/QQUITop';

export default prefab(() => topBar('QQUITop', part(QQUITop, purse()), WIDE_PURSE));
