/*
 * Runs the shared SkillInfo on the main world's profile, with the upSkillView event as its skill
 * event.
 */
import { SkillInfo } from '../../shared/cards/SkillInfo';
import { mainProfile } from '../mainProfile';
import { skills } from './skills';

export class UISkillInfo extends SkillInfo {
  protected readonly world = mainProfile;
  protected readonly skillEvent = skills.changed;
}
