import { engine } from '@/engine';
import { resetInstances, services } from '@/framework';
import { HeadlessHost, type HeadlessOptions } from '@/host/HeadlessHost';
import { installStandIns, type StandInOptions } from '@/standins';
import type { SdkManager } from '../adapters/SdkManager';
import { Platform } from '../BasePlatform';
import { PlatformManager } from '../PlatformManager';
import { PlatformSetting } from '../PlatformSetting';
import { platformServices } from '../platformServices';

interface Options extends HeadlessOptions {
  platform?: Platform;
  shell?: Partial<SdkManager>;
  /** A pretend host in place of the shell, and what the test changes of it. */
  standIn?: StandInOptions;
  prepare?(): void;
}

const unused = { ...services };

/** For tests: a new run of the program on a platform, with a shell that the test writes down. */
export function startPlatform({
  platform = Platform.GOOGLE,
  shell = {},
  standIn,
  prepare,
  ...options
}: Options = {}): PlatformManager {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  engine.log.errors = [];
  Object.assign(globalThis, { SdkManager: standIn ? undefined : shell });
  PlatformSetting.currentPlatform = platform;
  Object.assign(services, unused, platformServices());
  engine.start(new HeadlessHost(options));
  if (standIn) installStandIns(standIn);
  prepare?.();
  PlatformManager.getInstance().init();
  return PlatformManager.getInstance();
}

/** Lets the wall clock run. */
export const pass = (seconds: number): void => engine.host.advance?.(seconds);
