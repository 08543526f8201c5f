import type { UIID } from '@/framework';
import type { Platform } from '@/platform';
import type { PlayedWorld } from '../PlayedWorld';

/** What the settings of a world find outside of themselves. */
export interface SettingsWorld extends PlayedWorld {
  readonly settings: {
    /** Hosts whose players may type gift codes. */
    readonly codeHosts: readonly Platform[];
    /** Hosts whose players may choose the language, and the screen for it. */
    readonly language?: { readonly hosts: readonly Platform[]; readonly screen: UIID };
    /** What a tap on the title opens on builds for testers, with its parameters. */
    readonly testers?: readonly [screen: UIID, ...params: unknown[]];
    /** Hosts where the save can be deleted although no copy of it is kept elsewhere. */
    readonly wipeHosts?: readonly Platform[];
    /** Hosts where the version is shown without its name. */
    readonly namelessHosts?: readonly Platform[];
  };
}
