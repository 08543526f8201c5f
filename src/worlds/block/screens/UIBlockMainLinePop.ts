import { StoryMission } from '../../shared/story/StoryMission';
import { blockProfile } from '../blockProfile';

export class UIBlockMainLinePop extends StoryMission {
  protected readonly world = blockProfile;
}
