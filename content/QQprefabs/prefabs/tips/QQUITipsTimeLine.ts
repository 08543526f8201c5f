import { prefab } from '@/engine';
import { QQUITipsTimeLine } from '@/worlds/goose/screens/QQUITipsTimeLine';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { timeTravel } from '../../../prefabs/parts/timeTravel';

export default prefab(() => dress(PICNIC, timeTravel('QQUITipsTimeLine', QQUITipsTimeLine)));
