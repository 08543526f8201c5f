/*
 * Runs the shared SkillDraw on the main world's profile, with the upSkillView event as its skill
 * event.
 */
import { SkillDraw } from '../../shared/cards/SkillDraw';
import { mainProfile } from '../mainProfile';
import { skills } from './skills';

export class UISkillLottery extends SkillDraw {
  protected readonly world = mainProfile;
  protected readonly skillEvent = skills.changed;
}
