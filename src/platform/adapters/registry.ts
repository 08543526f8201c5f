import { Platform } from '../BasePlatform';
import type { PlatformAdapter } from '../PlatformAdapter';
import { AndroidManager } from './AndroidManager';
import { BiliBiliManager } from './BiliBiliManager';
import { BytedanceManager } from './ByteDanceManager';
import { EditorManager } from './EditorManager';
import { ImplodeManager } from './ImplodeManager';
import { IosManager } from './IosManager';
import { iOS233H5Manager } from './iOS233H5Manager';
import { KSManager } from './KSManager';
import { OppoManager } from './OppoManager';
import { PlatformPpxManager } from './PlatformPpxManager';
import { VivoManager } from './VivoManager';
import { WebLinkManager } from './WebLinkManager';
import { WechatManager } from './WechatManager';

/** One line for each host: a build for one platform keeps its own line and leaves the others out. */
const ADAPTERS: Partial<Record<Platform, new () => PlatformAdapter>> = {
  [Platform.EDITOR]: EditorManager,
  [Platform.ANDROID_233]: AndroidManager,
  [Platform.GOOGLE]: AndroidManager,
  [Platform.BYTEDANCE]: BytedanceManager,
  [Platform.OPPO]: OppoManager,
  [Platform.VIVO]: VivoManager,
  [Platform.Ios]: IosManager,
  [Platform.WECHAT]: WechatManager,
  [Platform.KuaiShou]: KSManager,
  [Platform.PPX]: PlatformPpxManager,
  [Platform.Implode]: ImplodeManager,
  [Platform.BiliBili]: BiliBiliManager,
  [Platform.H5d233]: iOS233H5Manager,
  [Platform.WEB_LINK]: WebLinkManager,
};

/** While developing, hosts without an adapter of their own run as the editor; no release is built for them. */
export function adapterOf(platform: Platform): PlatformAdapter {
  const Adapter = ADAPTERS[platform] ?? ADAPTERS[Platform.EDITOR];
  return new Adapter!();
}
