import type { DungeonWorld } from './dungeons/DungeonWorld';
import type { HubWorld } from './hub/HubWorld';
import type { ResultWorld } from './result/ResultWorld';
import type { SettingsWorld } from './settings/SettingsWorld';
import type { AgeWorld } from './soldiers/AgeWorld';

/** All by which one world differs from another outside of its battles. Each world has one such record. */
export type WorldProfile = HubWorld & AgeWorld & DungeonWorld & ResultWorld & SettingsWorld;
