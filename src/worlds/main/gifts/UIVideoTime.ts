/*
 * Opens the shared video milestones with the main world's profile.
 */
import { VideoMilestones } from '../../shared/gifts/VideoMilestones';
import { mainProfile } from '../mainProfile';

export class UIVideoTime extends VideoMilestones {
  protected readonly world = mainProfile;
}
