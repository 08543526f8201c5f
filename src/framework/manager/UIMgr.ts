import { Component, engine, instantiate, Node, Prefab } from '@/engine';
import { type Answer, answerDone, answerFail, answerVia } from '../Answer';
import { BaseEventName, OrderLayer } from '../Appcfg';
import type { BaseUI } from '../base/BaseUI';
import { RightsLine } from '../components/RightsLine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { type UICnf, type UICnfTable, type UIID, UINONE } from '../UICnf';
import { askSurely } from '../utils/askSurely';
import { patience } from '../utils/patience';
import { EventMgr } from './EventMgr';
import { LogMgr } from './LogMgr';
import { ResourceMgr } from './ResourceMgr';
import { ScreenLayers } from './ScreenLayers';

/** Milliseconds that the others wait for a screen of which nothing comes. */
const PATIENCE = 10_000;
const RIGHTS_NODE = 'rightsLine';
const ABOVE_ALL = 99_999;
/** The layer of the worlds' top bars, in front of every pop-up. */
const TOP_BARS = OrderLayer.pop2 + 10;

/** One wish to open a screen. */
interface UIOpenRequest {
  uid: UIID;
  fromId: UIID;
  /** None: the UI root. */
  parent: Node | null;
  callback: Answer<Node> | null;
  params: unknown[];
}

/** Screens import this manager, so it knows them by a method of theirs instead of their class. */
const isScreen = (component: Component): component is BaseUI => 'openAni' in component;

/**
 * Opens and closes screens by id. One opening runs at a time; what is asked for meanwhile waits on a stack, and each
 * opening that comes to its end, whatever the end, lets the next one go.
 */
export class UIMgr extends OVCMSingleBase {
  private uiRoot!: Node;
  private UIConf: UICnfTable | null = null;
  private readonly otherUIConf: UICnfTable[] = [];
  private isopening = false;
  private watingOpen: UIOpenRequest[] = [];
  /** The last one that had to be loaded. */
  private coming: { uid: UIID; callOff(): void } | undefined;
  private readonly uistatck = new Map<UIID, BaseUI>();
  private readonly uichace = new Map<UIID, BaseUI>();
  private readonly closing = new Set<BaseUI>();
  /** Requests for screens that are closing. */
  private held: UIOpenRequest[] = [];
  private readonly layers = new ScreenLayers();
  /** Requests that wait until the layer is free. */
  private readonly popStatck: UIOpenRequest[] = [];
  private readonly logStatck: UIOpenRequest[] = [];

  Init(uiRoot: Node): void {
    this.uiRoot = uiRoot;
  }

  getUIRoot(): Node {
    return this.uiRoot;
  }

  getChildByName(name: string): Node | null {
    return this.uiRoot.getChildByName(name);
  }

  /** Installs the hidden display of the rights holder. */
  addTipsNode(): void {
    this.getChildByName(RIGHTS_NODE)?.destroy();
    this.uiRoot.addChild(new Node(RIGHTS_NODE), ABOVE_ALL).addComponent(RightsLine);
  }

  // ------------------------------------------------------------------------------------------ registry

  addUICnf(table: UICnfTable): void {
    if (!this.otherUIConf.includes(table)) this.otherUIConf.push(table);
  }

  setConf(table: UICnfTable): void {
    this.UIConf = table;
  }

  getUICnf(uid: UIID): UICnf | null {
    const table = [this.UIConf, ...this.otherUIConf].find((one) => one && Object.hasOwn(one, uid));
    return table?.[uid] ?? null;
  }

  /** In this layer one screen is open at a time; requests for `pop` and `Log` wait for their turn. */
  addLayerShowOne(layer: number): void {
    this.layers.limit(layer, false);
  }

  /** As `addLayerShowOne`, but a screen that is hidden doesn't count. */
  addLayerActivityOne(layer: number): void {
    this.layers.limit(layer, true);
  }

  // ------------------------------------------------------------------------------------------ opening

  openUI(uid: UIID, fromId: UIID, ...params: unknown[]): void {
    this.open({ uid, fromId, parent: null, callback: null, params });
  }

  /** `callback` gets the screen's node when it is set up, before it shows; not when the screen was open already. */
  openUIOfCallback(uid: UIID, fromId: UIID, callback: Answer<Node> | null, ...params: unknown[]): void {
    this.open({ uid, fromId, parent: null, callback, params });
  }

  openUIOfParent(uid: UIID, fromId: UIID, parent: Node, callback: Answer<Node> | null, ...params: unknown[]): void {
    this.open({ uid, fromId, parent, callback, params });
  }

  openUIOfParentAndCallback(
    uid: UIID,
    fromId: UIID,
    parent: Node,
    callback: Answer<Node> | null,
    ...params: unknown[]
  ): void {
    this.open({ uid, fromId, parent, callback, params });
  }

  /** For what is always there: if the network keeps it back, it opens later, as long as it is wanted. */
  openSurely(uid: UIID, isWanted: () => boolean, opened?: (node: Node) => void): void {
    const fail = (): void => askSurely<void>((answer) => this.preLoadUI(uid, answer), isWanted, open);
    const open = (): void => this.openUIOfCallback(uid, UINONE, { done: opened, fail });
    open();
  }

  /** Loads the prefab ahead of the first opening. */
  preLoadUI(uid: UIID, callback?: Answer<void>): void {
    const record = this.getUICnf(uid);
    const ready = answerVia(callback, () => answerDone(callback, undefined));
    if (record) this.loadPrefab(record, ready);
    else answerFail(callback, `no screen ${uid}`);
  }

  /** Whoever has gone on doesn't want these any more, if they are still on their way. */
  callOff(uids: ReadonlySet<UIID>): void {
    this.watingOpen = this.watingOpen.filter(({ uid }) => !uids.has(uid));
    if (this.coming && uids.has(this.coming.uid)) this.coming.callOff();
  }

  private open(request: UIOpenRequest): void {
    if (this.isopening) {
      this.watingOpen.push(request);
      return;
    }
    const { uid } = request;
    const record = this.getUICnf(uid);
    const shown = this.getUIById(uid);
    if (!record) {
      LogMgr.getInstance().debug(uid, '不存在');
      answerFail(request.callback, `no screen ${uid}`);
    } else if (shown && !record.showMult) {
      if (this.closing.has(shown)) this.held.push(request);
      else this.refresh(shown, request);
    } else if (this.popCanShow(uid, record, request)) this.begin(record, request);
  }

  private refresh(screen: BaseUI, { uid, fromId, callback, params }: UIOpenRequest): void {
    LogMgr.getInstance().debug(uid, '已经存在');
    attempt(screen, () => screen.refreshUI(uid, fromId, callback, ...params));
  }

  private begin(record: UICnf, request: UIOpenRequest): void {
    this.isopening = true;
    this.blockTouch(false);
    const cached = this.uichace.get(request.uid);
    this.uichace.delete(request.uid);
    if (cached?.isValid) this.setUp(cached, record, request);
    else {
      let isOver = false;
      EventMgr.getInstance().emit(BaseEventName.Waiting, true);
      const once = (end: () => void): void => {
        if (isOver) return;
        isOver = true;
        callOff();
        EventMgr.getInstance().emit(BaseEventName.Waiting, false);
        end();
      };
      const fail = (error: string): void => once(() => this.fail(record, request, error));
      const callOff = patience(PATIENCE, () => fail('it takes too long'));
      this.coming = { uid: request.uid, callOff: () => once(() => this.end()) };
      this.loadPrefab(record, { fail, done: (prefab) => once(() => this.create(prefab, record, request)) });
    }
    this.blockTouch(true);
  }

  private create(prefab: Prefab, record: UICnf, request: UIOpenRequest): void {
    const node = instantiate(prefab);
    node.active = false;
    const screen = node.getComponents(Component).find(isScreen);
    if (screen) this.setUp(screen, record, request);
    else this.fail(record, request, `${record.prefab} is no screen`);
  }

  private setUp(screen: BaseUI, record: UICnf, request: UIOpenRequest): void {
    if (this.register(screen, record, request)) {
      if (!screen.isclose) {
        this.show(screen, record, request);
        return;
      }
      answerFail(request.callback, `${record.name} closed itself at once`);
      this.end();
    } else {
      this.forget(screen, request.uid);
      screen.node.destroy();
      this.fail(record, request, `${record.name} could not be set up`);
    }
  }

  /** Puts the screen in its place, still hidden, and gives it its parameters. */
  private register(screen: BaseUI, record: UICnf, { uid, fromId, parent, params }: UIOpenRequest): boolean {
    const { node } = screen;
    const place = parent ?? this.uiRoot;
    if (!place.isValid) return false;
    node.active = false;
    node.name = record.name;
    node.resumeTouches();
    place.addChild(node);
    this.uistatck.set(uid, screen);
    screen.setUid(uid);
    screen.fromId = fromId;
    screen.layer = record.zIndex;
    screen.isclose = false;
    return attempt(screen, () => screen.init(...params));
  }

  private show(screen: BaseUI, record: UICnf, { uid, callback }: UIOpenRequest): void {
    const { node } = screen;
    node.setPosition(0, 0);
    this.layers.add(node, record.zIndex);
    attempt(screen, () => screen.openAni(() => this.blockTouch(true)));
    attempt(screen, () => answerDone(callback, node));
    EventMgr.getInstance().emit(BaseEventName.OpenUI, uid, node);
    this.end();
    if (node.parent) node.active = true;
  }

  /** The opening is over, without a screen. */
  private fail(record: UICnf, { uid, callback }: UIOpenRequest, error: string): void {
    LogMgr.getInstance().error(`screen ${uid}:`, error);
    if (record.zIndex !== OrderLayer.tip) services.notLoaded();
    answerFail(callback, error);
    this.end();
    this.openHeldBack(record.zIndex);
  }

  /** Lets waiting requests go until one of them begins an opening; what that one leaves waits for its end. */
  private end(): void {
    this.isopening = false;
    while (!this.isopening) {
      const request = this.watingOpen.pop();
      if (!request) return;
      this.open(request);
    }
  }

  private popCanShow(uid: UIID, { zIndex }: UICnf, request: UIOpenRequest): boolean {
    const waiting = this.waitingFor(zIndex);
    if (!waiting || !this.layers.isFull(zIndex)) return true;
    LogMgr.getInstance().debug(uid, 'waits for its layer');
    waiting.push(request);
    return false;
  }

  private openHeldBack(layer: number): void {
    const next = this.waitingFor(layer)?.pop();
    if (next) this.open(next);
  }

  private waitingFor(layer: number): UIOpenRequest[] | null {
    if (layer === OrderLayer.pop) return this.popStatck;
    return layer === OrderLayer.Log ? this.logStatck : null;
  }

  private loadPrefab(record: UICnf, answer: Answer<Prefab>): void {
    ResourceMgr.getInstance().loadRes(record.bundleName, record.prefab, Prefab, answer);
  }

  private blockTouch(isAllowed: boolean): void {
    EventMgr.getInstance().emit(BaseEventName.blocktouch, isAllowed);
  }

  // ------------------------------------------------------------------------------------------ closing

  closeUI(node: Node | null, ...params: unknown[]): void {
    const screen = node?.isValid ? node.getComponents(Component).find(isScreen) : undefined;
    if (!screen) {
      LogMgr.getInstance().debug('关闭失败');
      return;
    }
    if (this.closing.has(screen) || this.uichace.get(screen.getUid()) === screen) return;
    this.closing.add(screen);
    screen.isclose = true;
    screen.node.pauseTouches();
    const done = (): void => {
      if (this.closing.delete(screen)) this.finishClosing(screen, params);
    };
    if (!attempt(screen, () => screen.closeAni(done))) done();
  }

  closeById(uid: UIID): void {
    const screen = this.getUIById(uid);
    if (screen) this.closeUI(screen.node);
  }

  /** Closes what is open in a layer, and forgets what waits for it. */
  closeLayer(layer: number): void {
    for (const { uid, callback } of this.waitingFor(layer)?.splice(0) ?? [])
      answerFail(callback, `screen ${uid} isn't wanted any more`);
    for (const screen of [...this.uistatck.values()]) if (screen.layer === layer) this.closeUI(screen.node);
  }

  /** The open screen with this id. */
  getUIById<T extends BaseUI = BaseUI>(uid: UIID): T | null {
    const screen = this.uistatck.get(uid);
    if (screen && !screen.isValid) this.forget(screen, uid);
    return (this.uistatck.get(uid) as T | undefined) ?? null;
  }

  getUIShowNum(uid: UIID): number {
    return this.getUIById(uid) ? 1 : 0;
  }

  /**
   * A pop-up is open, or a screen on its way: what would come by itself has to wait. Some hubs lie among the pop-ups'
   * layers themselves.
   */
  isBusy(hub: BaseUI): boolean {
    const isPopUp = ({ isValid, layer }: BaseUI) => isValid && layer >= OrderLayer.pop && layer < TOP_BARS;
    return this.isopening || [...this.uistatck.values()].some((screen) => screen !== hub && isPopUp(screen));
  }

  /** Ids of the open screens, in order of opening. */
  getOpenIds(): UIID[] {
    return [...this.uistatck.keys()].filter((uid) => this.getUIById(uid));
  }

  private finishClosing(screen: BaseUI, params: unknown[]): void {
    const uid = screen.getUid();
    const { node, layer } = screen;
    attempt(screen, () => screen.onClose());
    if (screen.cache && node.isValid) {
      node.removeFromParent();
      this.uichace.set(uid, screen);
    } else node.destroy();
    this.forget(screen, uid);
    // Some screens are put up by hand.
    if (uid !== UINONE) EventMgr.getInstance().emit(BaseEventName.CloseUI, uid, ...params);
    this.goOn(uid, layer);
  }

  /** Takes the screen out of the open ones and of its layer. */
  private forget(screen: BaseUI, uid: UIID): void {
    this.uistatck.delete(uid);
    this.closing.delete(screen);
    this.layers.remove(screen.node, screen.layer);
  }

  /** What the closed screen made room for. */
  private goOn(uid: UIID, layer: number): void {
    const below = layer === OrderLayer.main ? this.layers.top(layer) : undefined;
    if (below) below.active = true;
    this.openHeldBack(layer);
    const due = this.held.filter((request) => request.uid === uid);
    this.held = this.held.filter((request) => request.uid !== uid);
    for (const request of due) this.open(request);
  }
}

/** Runs a screen's own code: if it fails, that is logged, and the manager goes on. */
function attempt(screen: BaseUI, run: () => void): boolean {
  try {
    run();
    return true;
  } catch (error) {
    engine.log.error(`screen '${screen.node.path()}' failed:`, error);
    return false;
  }
}
