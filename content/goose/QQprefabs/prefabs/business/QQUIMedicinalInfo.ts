import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIMedicinalInfo from '@content/main/prefabs/prefabs/business/UIMedicinalInfo';
import { prefab } from '@/engine';
import { QQUIMedicinalInfo } from '@/worlds/goose/older/QQUIMedicinalInfo';

export default prefab(() => dress(PICNIC, sister(UIMedicinalInfo, 'QQUIMedicinalInfo', QQUIMedicinalInfo)));
