import { prefab } from '@/engine';
import { QQUIAgeInfo } from '@/worlds/goose/screens/QQUIAgeInfo';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { ageList } from '../../../prefabs/parts/ageList';

export default prefab(() => dress(PICNIC, ageList('QQUIAgeInfo', QQUIAgeInfo)));
