import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { ageList } from '@content/main/prefabs/parts/ageList';
import { prefab } from '@/engine';
import { QQUIAgeInfo } from '@/worlds/goose/screens/QQUIAgeInfo';

export default prefab(() => dress(PICNIC, ageList('QQUIAgeInfo', QQUIAgeInfo)));
