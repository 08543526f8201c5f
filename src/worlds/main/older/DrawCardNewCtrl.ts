/*
 * Runs the shared CardSkillPanel on the main world's profile and its skill event and screens.
 */
import { CardSkillPanel } from '../../shared/cards/CardSkillPanel';
import { mainProfile } from '../mainProfile';
import { skills } from './skills';

export class DrawCardNewCtrl extends CardSkillPanel {
  protected readonly world = mainProfile;
  protected readonly skills = skills;
}
