import { type Asset, type AssetClass, Component, type Node, onFreed, Prefab, SpriteFrame } from '@/engine';
import { type Answer, answerDone, answerFail } from '../Answer';
import { type EventHandler, EventMgr } from '../manager/EventMgr';
import { LanguageMgr } from '../manager/LanguageMgr';
import { LogMgr } from '../manager/LogMgr';
import { ResCacheKey } from '../manager/ResCacheKey';
import { ResCacheMgr } from '../manager/ResCacheMgr';
import { ResourceMgr } from '../manager/ResourceMgr';
import { UIMgr } from '../manager/UIMgr';
import { services } from '../services';
import { type UIID, UINONE } from '../UICnf';
import { askSurely } from '../utils/askSurely';

export interface SpriteFrameOptions {
  /** Seconds for which the picture stays after it was handed back. */
  cacheTime?: number;
  saveKey?: string;
}

/** Base of the components of a scene: events, texts and assets that end with the component. */
export class BaseCtrl extends Component {
  /** What this component has loaded stays in memory when it is gone. */
  cache = false;
  private readonly loadedRes: ResCacheKey[] = [];

  /** The end, also of a component that was never active and so has no `onDestroy`. */
  onFreed(): void {
    EventMgr.getInstance().offTarget(this);
    for (const key of this.loadedRes.splice(0)) this.handBack(key);
  }

  T(text: string): string {
    return LanguageMgr.getInstance().T(text);
  }

  /** `handler` runs as a method of this component, for as long as it lives. */
  addEvent(name: string, handler: EventHandler): void {
    EventMgr.getInstance().on(name, this, handler);
  }

  sendEvent(name: string, ...values: unknown[]): void {
    EventMgr.getInstance().emit(name, ...values);
  }

  openUI(uid: UIID, ...params: unknown[]): void {
    UIMgr.getInstance().openUI(uid, this.screenId, ...params);
  }

  openUICallBack(uid: UIID, opened: Answer<Node> | null, ...params: unknown[]): void {
    UIMgr.getInstance().openUIOfCallback(uid, this.screenId, opened, ...params);
  }

  loadPrefab(bundle: string, path: string, answer: Answer<Prefab>): void {
    ResourceMgr.getInstance().loadRes(bundle, path, Prefab, this.whileHere(answer));
  }

  /** An address that begins with "http" is a remote picture; the bundle doesn't matter then. */
  loadSpriteFrame(bundle: string, path: string, answer: Answer<SpriteFrame>, options: SpriteFrameOptions = {}): void {
    if (path.startsWith('http')) {
      this.loadRemote(path, answer);
      return;
    }
    this.loadOwn(bundle, path, SpriteFrame, answer, options);
  }

  loadResFromBundle<T extends Asset>(bundle: string, path: string, type: AssetClass<T>, answer: Answer<T>): void {
    this.loadOwn(bundle, path, type, answer);
  }

  /** For what stands on the screen until something else takes its place: a lost connection only delays it. */
  loadLasting<T extends Asset>(
    bundle: string,
    path: string,
    type: AssetClass<T>,
    isWanted: () => boolean,
    use: (asset: T) => void,
  ): void {
    const ask = (answer: Answer<T>): void => this.loadResFromBundle(bundle, path, type, answer);
    askSurely(ask, () => this.isValid && isWanted(), use);
  }

  /** Records an asset that was loaded for this component; it is handed back when the component is destroyed. */
  addRes(bundle: string, path: string, type: AssetClass): void {
    const key = new ResCacheKey(bundle, path, type);
    if (this.isValid) this.loadedRes.push(key);
    else this.handBack(key);
  }

  /** The screen that asks when this component opens another. */
  protected get screenId(): UIID {
    return UINONE;
  }

  /** A question that is answered with yes for as long as this component wants the answers of loads it starts now. */
  protected presence(): () => boolean {
    return () => this.isValid;
  }

  private loadOwn<T extends Asset>(
    bundle: string,
    path: string,
    type: AssetClass<T>,
    answer: Answer<T>,
    { cacheTime, saveKey }: SpriteFrameOptions = {},
  ): void {
    const wanted = this.whileHere(answer);
    const done = (asset: T): void => {
      this.addRes(bundle, path, type);
      answerDone(wanted, asset);
    };
    const fail = (error: string): void => answerFail(wanted, error);
    ResourceMgr.getInstance().loadRes(bundle, path, type, { done, fail }, true, cacheTime, saveKey);
  }

  private loadRemote(url: string, answer: Answer<SpriteFrame>): void {
    const log = (text: string): void => {
      if (services.platform.isByteDance) LogMgr.getInstance().info(text, url);
    };
    const wanted = this.whileHere(answer);
    log('进来了头像：');
    services.platform.remoteImage(url, {
      done: (frame) => {
        log('头像下载成功：');
        answerDone(wanted, frame);
      },
      fail: (error) => answerFail(wanted, error),
    });
  }

  private whileHere<T>(answer: Answer<T>): Answer<T> {
    const isHere = this.presence();
    return {
      done: (value) => isHere() && answerDone(answer, value),
      fail: (error) => isHere() && answerFail(answer, error),
    };
  }

  private handBack(key: ResCacheKey): void {
    if (!this.cache) ResCacheMgr.getInstance().refreshTime([{ key, count: 1 }]);
  }
}

onFreed((owner) => owner instanceof BaseCtrl && owner.onFreed());
