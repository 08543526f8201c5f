import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { timeTravel } from '@content/main/prefabs/parts/timeTravel';
import { prefab } from '@/engine';
import { QQUITipsTimeLine } from '@/worlds/goose/screens/QQUITipsTimeLine';

export default prefab(() => dress(PICNIC, timeTravel('QQUITipsTimeLine', QQUITipsTimeLine)));
