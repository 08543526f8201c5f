import { prefab } from '@/engine';
import { QQDungeonsCtrl } from '@/worlds/goose/older/QQDungeonsCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { storyDungeons } from '../../../prefabs/parts/older/lists';

export default prefab(() => dress(PICNIC, storyDungeons('QQDungeonsCtrl', QQDungeonsCtrl)));
