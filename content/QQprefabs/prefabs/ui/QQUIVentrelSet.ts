import { prefab } from '@/engine';
import { QQUIVentrelSet } from '@/worlds/goose/screens/QQUIVentrelSet';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { settings } from '../../../prefabs/parts/settings';

export default prefab(() => dress(PICNIC, settings('QQUIVentrelSet', QQUIVentrelSet)));
