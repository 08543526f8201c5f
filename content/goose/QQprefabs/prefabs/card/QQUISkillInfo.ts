import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UISkillInfo from '@content/main/prefabs/prefabs/card/UISkillInfo';
import { prefab } from '@/engine';
import { QQUISkillInfo } from '@/worlds/goose/older/QQUISkillInfo';

export default prefab(() => dress(PICNIC, sister(UISkillInfo, 'QQUISkillInfo', QQUISkillInfo)));
