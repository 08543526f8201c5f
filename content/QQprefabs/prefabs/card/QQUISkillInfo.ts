import { prefab } from '@/engine';
import { QQUISkillInfo } from '@/worlds/goose/older/QQUISkillInfo';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UISkillInfo from '../../../prefabs/prefabs/card/UISkillInfo';

export default prefab(() => dress(PICNIC, sister(UISkillInfo, 'QQUISkillInfo', QQUISkillInfo)));
