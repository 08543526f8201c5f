import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { storyDungeons } from '@content/main/prefabs/parts/older/lists';
import { prefab } from '@/engine';
import { QQDungeonsCtrl } from '@/worlds/goose/older/QQDungeonsCtrl';

export default prefab(() => dress(PICNIC, storyDungeons('QQDungeonsCtrl', QQDungeonsCtrl)));
