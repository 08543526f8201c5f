import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { mission } from '@content/main/prefabs/parts/gifts/story';
import { pic, prefab } from '@/engine';
import { QQUIMainLinePop } from '@/worlds/goose/story/QQUIMainLinePop';

/** One for each mission. */
const COMICS = [1, 2, 3, 4, 5].map((i) => pic('QQicon', `story/comic${i}`));

export default prefab(() => dress(PICNIC, mission('QQUIMainLinePop', QQUIMainLinePop, COMICS)));
