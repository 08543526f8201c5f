import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { settings } from '@content/main/prefabs/parts/settings';
import { prefab } from '@/engine';
import { QQUIVentrelSet } from '@/worlds/goose/screens/QQUIVentrelSet';

export default prefab(() => dress(PICNIC, settings('QQUIVentrelSet', QQUIVentrelSet)));
