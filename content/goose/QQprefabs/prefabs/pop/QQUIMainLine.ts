import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { talk } from '@content/main/prefabs/parts/gifts/story';
import { pic, prefab } from '@/engine';
import { QQUIMainLine } from '@/worlds/goose/story/QQUIMainLine';

const SPEAKERS = [0, 1, 2, 3].map((i) => pic('QQicon', `story/speaker${i}`));

export default prefab(() => dress(PICNIC, talk('QQUIMainLine', QQUIMainLine, SPEAKERS)));
