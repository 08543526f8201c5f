import type { PlayedWorld } from '../PlayedWorld';

/** What the presents for entering by a certain way find outside of themselves. */
export interface HostWorld extends PlayedWorld {
  /** Of the world's keys in the storage. */
  readonly storagePrefix: string;
}
