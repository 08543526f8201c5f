/*
 * Runs the game's own start on a headless host whose bundles are built in memory. startApp resets
 * the shared state, composes the content from empty pictures and skeletons, the config sets and
 * bare screens, then starts engine and game without waiting for the loading scene. A test
 * therefore goes on with waitFor, which plays frames until a check such as isPlayable holds.
 */
import { gearSet, mainSet } from '@content/main/configs/sets';
import Loading from '@content/main/scenes/prefabs/Loading';
import MainScene from '@content/main/scenes/prefabs/Main';
import type { BuiltSkeleton } from '@tools/build/types';
import { engine, type Node, node, type PrefabDesc, part, prefab } from '@/engine';
import { BaseUI, resetInstances, services, UIMgr } from '@/framework';
import { HeadlessHost, type HeadlessOptions, type MemoryBundle, runHeadless } from '@/host/HeadlessHost';
import { Platform, PlatformSetting } from '@/platform';
import { UICF, UIID } from '@/player';
import { installStandIns } from '@/standins';
import { startGame } from '../startGame';

interface Options extends HeadlessOptions {
  /** Bundles that can't be had; the test may take them out again. */
  broken?: Set<string>;
  country?: string;
}

const NOBODY: BuiltSkeleton = {
  fps: 30,
  pictures: [],
  slots: [],
  skins: {},
  clips: {},
  foot: { x: 0, y: 0 },
  height: 0,
};
const LOGOS = ['', '_fz', '_en', '_jp'].map((language) => `qx_jz_logo1${language}`);
/**
 * A copy taken while this module loads, before startApp fills the services; each start writes
 * these values back.
 */
const unused = { ...services };

/** Everything that a prefab names, as empty assets. */
function assetsOf(desc: PrefabDesc): Record<string, MemoryBundle> {
  const bundles: Record<string, { frames: Record<string, object>; skeletons: Record<string, BuiltSkeleton> }> = {};
  for (const { kind, bundle, path } of desc.refs()) {
    // A prefab may name several assets of one bundle, so the entry is made once and then added to.
    bundles[bundle] ??= { frames: {}, skeletons: {} };
    if (kind === 'skeletons') bundles[bundle].skeletons[path] = NOBODY;
    else bundles[bundle].frames[path] = {};
  }
  return bundles;
}

/** The main world's screens are empty here: the app only opens and closes them. */
function screens(): MemoryBundle {
  const ids = [UIID.UIHome, UIID.UITop, UIID.UITips, UIID.UITouch, UIID.UIDungeonResult, UIID.UIGameResult];
  const paths = ids.map((id) => UICF[id]!.prefab);
  const screen = () => prefab(() => node('screen', { w: 750, h: 1334 }, part(BaseUI)));
  const prefabs = Object.fromEntries(paths.map((path) => [path, screen()]));
  return { prefabs: { ...prefabs, 'ui/UIWorldLoading': prefab(() => node('UIWorldLoading')) } };
}

/** For tests: starts the program from the beginning, without a picture. */
export function startApp({ broken = new Set(), country, ...options }: Options = {}): void {
  engine.reset();
  resetInstances();
  Object.assign(services, unused);
  engine.log.level = 'off';
  PlatformSetting.currentPlatform = (options.query?.platform as Platform | undefined) ?? Platform.GOOGLE;
  const { load, ...kit } = assetsOf(Loading);
  // editionLogo composes these names at run time, so all four are added to what the prefab itself
  // names.
  const frames = { ...load?.frames, ...Object.fromEntries(LOGOS.map((logo) => [logo, {}])) };
  const content = {
    ...kit,
    load: { ...load, frames },
    scenes: { prefabs: { Loading, Main: MainScene } },
    ventlrecfgs: { tables: { GameJsonCfg: gearSet(false) } },
    ventlrecfgsGoogle: { tables: { GameJsonCfg: gearSet(true) } },
    configs: { tables: { GameJsonCfg: mainSet() } },
    ...{ foult: {}, TroopAni: {}, TroopAni1: {}, map: {} },
    prefabs: screens(),
  };
  const host = new HeadlessHost({ content, ...options });
  const index = host.content.index;
  // The set is consulted at each request, so a bundle that the test takes out of it can be had at
  // the next try.
  host.content.index = (bundle) => (broken.has(bundle) ? Promise.reject(new Error('no connection')) : index(bundle));
  // startGame reads engine.host for the language, so the engine must have its host first.
  engine.start(host);
  installStandIns({ country });
  void startGame({ useLanguage: async () => {} });
}

const VIEW = 'uiRoot/UILoading';
export const inView = (path: string): Node | null => engine.scene.getChildByPath(`${VIEW}/${path}`);

/** Whether the hub is open and nothing covers it. */
export const isPlayable = (): boolean =>
  UIMgr.getInstance().getUIShowNum(UIID.UIHome) === 1 && !engine.scene.getChildByPath(VIEW);

/**
 * Running out of time is no error: after 5 seconds, about 300 steps of 1/60, it resolves just the
 * same, so the caller has to test the condition itself.
 */
export async function waitFor(check: () => boolean, seconds = 5): Promise<void> {
  for (let left = seconds; left > 0 && !check(); left -= 1 / 60) await runHeadless(1 / 60);
}
