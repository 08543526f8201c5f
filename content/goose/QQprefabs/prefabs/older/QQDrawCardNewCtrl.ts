import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { cardSkillPanel } from '@content/main/prefabs/parts/older/skillScreens';
import { prefab } from '@/engine';
import { QQDrawCardNewCtrl } from '@/worlds/goose/older/QQDrawCardNewCtrl';

export default prefab(() => dress(PICNIC, cardSkillPanel('QQDrawCardNewCtrl', QQDrawCardNewCtrl)));
