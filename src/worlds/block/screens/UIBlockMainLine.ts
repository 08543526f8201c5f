import { StoryTalk } from '../../shared/story/StoryTalk';
import { blockProfile } from '../blockProfile';

export class UIBlockMainLine extends StoryTalk {
  protected readonly world = blockProfile;
}
