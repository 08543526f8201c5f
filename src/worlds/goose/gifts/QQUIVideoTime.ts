/*
 * Runs the shared video milestones on the goose world's profile.
 */
import { VideoMilestones } from '../../shared/gifts/VideoMilestones';
import { gooseProfile } from '../gooseProfile';

export class QQUIVideoTime extends VideoMilestones {
  protected readonly world = gooseProfile;
}
