import { assets, instantiate, type Node, Prefab, tween } from '@/engine';
import { AudioMgr, type BaseUI, ResourceMgr, type UIID, UIMgr } from '@/framework';
import { AudioId } from '@/player';
import type { HubTabs } from './HubTabs';
import { LatePicture } from './LatePicture';

/** Seconds after which the hub stands, and its hidden panels get their pictures. */
const STANDS = 1;
/** Seconds after which the start is over, and there is time for other things. */
const QUIET = 3;
/** Seconds in which the sign of a panel that is still on its way turns round. */
const TURN = 2;

/** What the first battle of a visit sounds like. */
const SOUNDS = [AudioId.click, AudioId.zhandou, AudioId.fightBGM, AudioId.Place, AudioId.GearCrash, AudioId.gold];

/** What a hub can do without in its first seconds, and gets as soon as there is time. */
export class HubSupplies {
  private hasWorlds = false;

  constructor(
    private readonly home: BaseUI & { readonly ndWorld: Node | null },
    tabs: HubTabs,
    screens: readonly (UIID | undefined)[],
  ) {
    home.scheduleOnce(() => {
      for (const picture of home.node.getComponentsInChildren(LatePicture)) picture.fetch();
      AudioMgr.getInstance().prepare(SOUNDS);
    }, STANDS);
    home.scheduleOnce(() => {
      this.getWorlds();
      tabs.prepare();
      this.getScreens(screens);
    }, QUIET);
  }

  /** The list of worlds, whose pictures are large; at once when it is looked at. */
  getWorlds(): void {
    if (this.hasWorlds) return;
    this.hasWorlds = true;
    const { ndWorld } = this.home;
    const wait = ndWorld?.getChildByName('wait');
    if (wait) tween(wait).by(TURN, { angle: -360 }).repeatForever().start();
    const isWanted = () => true;
    this.home.loadLasting('prefabs', 'ui/UIEvolutionWorld', Prefab, isWanted, (prefab) => {
      wait?.destroy();
      ndWorld?.addChild(instantiate(prefab));
    });
  }

  /** One after the other, so that the first opening of each is as quick as any other. */
  private getScreens([screen, ...rest]: readonly (UIID | undefined)[]): void {
    const row = screen !== undefined && UIMgr.getInstance().getUICnf(screen);
    const next = (): void => this.getScreens(rest);
    const fail = (): void => assets.whenBack(next);
    if (row && this.home.isValid) ResourceMgr.getInstance().preload(row.bundleName, [row.prefab], { done: next, fail });
  }
}
