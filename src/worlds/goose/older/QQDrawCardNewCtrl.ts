/*
 * Connects the shared CardSkillPanel with the goose profile and the goose skills.
 */
import { CardSkillPanel } from '../../shared/cards/CardSkillPanel';
import { gooseProfile } from '../gooseProfile';
import { skills } from './skills';

export class QQDrawCardNewCtrl extends CardSkillPanel {
  protected readonly world = gooseProfile;
  protected readonly skills = skills;
}
