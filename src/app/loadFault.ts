import { engine } from '@/engine';
import { FrameworkText } from '@/framework';
import { buildSettings } from '@/platform';

/** What players read when something doesn't load. Who develops the game reads the fault itself. */
export const loadFault = (): string =>
  (buildSettings.isDevelopment && engine.errors.at(-1)) || FrameworkText.loadFailed;
