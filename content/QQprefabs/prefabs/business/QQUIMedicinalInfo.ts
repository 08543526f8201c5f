import { prefab } from '@/engine';
import { QQUIMedicinalInfo } from '@/worlds/goose/older/QQUIMedicinalInfo';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIMedicinalInfo from '../../../prefabs/prefabs/business/UIMedicinalInfo';

export default prefab(() => dress(PICNIC, sister(UIMedicinalInfo, 'QQUIMedicinalInfo', QQUIMedicinalInfo)));
