import { pic, prefab } from '@/engine';
import { QQUIMainLinePop } from '@/worlds/goose/story/QQUIMainLinePop';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { mission } from '../../../prefabs/parts/gifts/story';

/** The age that each mission leads to. */
const GOALS = [2, 3, 4, 5, 6].map((age) => pic('QQmap', `ages/BG${age}`));

export default prefab(() => dress(PICNIC, mission('QQUIMainLinePop', QQUIMainLinePop, GOALS)));
