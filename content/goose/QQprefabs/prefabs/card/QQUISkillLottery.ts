import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UISkillLottery from '@content/main/prefabs/prefabs/card/UISkillLottery';
import { prefab } from '@/engine';
import { QQUISkillLottery } from '@/worlds/goose/older/QQUISkillLottery';

export default prefab(() => dress(PICNIC, sister(UISkillLottery, 'QQUISkillLottery', QQUISkillLottery)));
