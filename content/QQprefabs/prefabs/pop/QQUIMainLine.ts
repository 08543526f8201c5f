import { pic, prefab } from '@/engine';
import { QQUIMainLine } from '@/worlds/goose/story/QQUIMainLine';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { talk } from '../../../prefabs/parts/gifts/story';

const SPEAKERS = [0, 1, 2, 3].map((i) => pic('QQicon', `story/speaker${i}`));

export default prefab(() => dress(PICNIC, talk('QQUIMainLine', QQUIMainLine, SPEAKERS)));
