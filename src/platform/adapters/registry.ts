import { Platform } from '../BasePlatform';
import type { PlatformAdapter } from '../PlatformAdapter';
import { AndroidManager } from './AndroidManager';
import { EditorManager } from './EditorManager';
import { ImplodeManager } from './ImplodeManager';
import { iOS233H5Manager } from './iOS233H5Manager';
import { WebLinkManager } from './WebLinkManager';

/** One line for each host: a build for one platform keeps its own line and leaves the others out. */
const ADAPTERS: Partial<Record<Platform, new () => PlatformAdapter>> = {
  [Platform.EDITOR]: EditorManager,
  [Platform.ANDROID_233]: AndroidManager,
  [Platform.GOOGLE]: AndroidManager,
  [Platform.Implode]: ImplodeManager,
  [Platform.H5d233]: iOS233H5Manager,
  [Platform.WEB_LINK]: WebLinkManager,
};

/** While developing, hosts that are not written yet run as the editor. */
export function adapterOf(platform: Platform): PlatformAdapter {
  const Adapter = ADAPTERS[platform] ?? ADAPTERS[Platform.EDITOR];
  return new Adapter!();
}
