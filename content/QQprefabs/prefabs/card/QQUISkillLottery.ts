import { prefab } from '@/engine';
import { QQUISkillLottery } from '@/worlds/goose/older/QQUISkillLottery';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UISkillLottery from '../../../prefabs/prefabs/card/UISkillLottery';

export default prefab(() => dress(PICNIC, sister(UISkillLottery, 'QQUISkillLottery', QQUISkillLottery)));
