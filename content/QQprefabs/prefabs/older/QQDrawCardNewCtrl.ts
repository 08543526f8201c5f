import { prefab } from '@/engine';
import { QQDrawCardNewCtrl } from '@/worlds/goose/older/QQDrawCardNewCtrl';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { cardSkillPanel } from '../../../prefabs/parts/older/skillScreens';

export default prefab(() => dress(PICNIC, cardSkillPanel('QQDrawCardNewCtrl', QQDrawCardNewCtrl)));
