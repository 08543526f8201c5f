import type { CardWorld } from './cards/CardWorld';
import type { DungeonWorld } from './dungeons/DungeonWorld';
import type { GiftWorld } from './gifts/GiftWorld';
import type { HostWorld } from './host/HostWorld';
import type { HubWorld } from './hub/HubWorld';
import type { ResultWorld } from './result/ResultWorld';
import type { SettingsWorld } from './settings/SettingsWorld';
import type { AgeWorld } from './soldiers/AgeWorld';
import type { StoryWorld } from './story/StoryWorld';

/** All by which one world differs from another outside of its battles. Each world has one such record. */
export type WorldProfile = HubWorld &
  CardWorld &
  GiftWorld &
  HostWorld &
  StoryWorld &
  AgeWorld &
  DungeonWorld &
  ResultWorld &
  SettingsWorld;
