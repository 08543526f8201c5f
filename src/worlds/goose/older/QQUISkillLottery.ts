/*
 * The shared SkillDraw for the geese; its skill event is skills.changed, as in QQUISkillInfo.
 */
import { SkillDraw } from '../../shared/cards/SkillDraw';
import { gooseProfile } from '../gooseProfile';
import { skills } from './skills';

export class QQUISkillLottery extends SkillDraw {
  protected readonly world = gooseProfile;
  protected readonly skillEvent = skills.changed;
}
