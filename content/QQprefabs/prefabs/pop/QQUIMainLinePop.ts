import { pic, prefab } from '@/engine';
import { QQUIMainLinePop } from '@/worlds/goose/story/QQUIMainLinePop';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { mission } from '../../../prefabs/parts/gifts/story';

/** One for each mission. */
const COMICS = [1, 2, 3, 4, 5].map((i) => pic('QQicon', `story/comic${i}`));

export default prefab(() => dress(PICNIC, mission('QQUIMainLinePop', QQUIMainLinePop, COMICS)));
