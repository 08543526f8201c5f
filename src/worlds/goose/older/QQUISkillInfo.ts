/*
 * Shows the shared SkillInfo for the geese, with upSkillView as its skill event.
 */
import { SkillInfo } from '../../shared/cards/SkillInfo';
import { gooseProfile } from '../gooseProfile';
import { skills } from './skills';

export class QQUISkillInfo extends SkillInfo {
  protected readonly world = gooseProfile;
  protected readonly skillEvent = skills.changed;
}
