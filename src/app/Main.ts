import { Component, DESIGN_HEIGHT, DESIGN_WIDTH, engine, type Node } from '@/engine';
import {
  type Answer,
  BaseEventName,
  BaseUI,
  EventMgr,
  OrderLayer,
  OVCMResMgrBase,
  patience,
  ResourceMgr,
  services,
  UIMgr,
  UINONE,
  UIUtils,
  type WorldApp,
} from '@/framework';
import { FeedCardMgr, PlatformManager } from '@/platform';
import { PlayerMgr, TrackId, UIID, UseInfoKey, VentrelDataMgr } from '@/player';
import { RetryOffer } from './RetryOffer';
import { WorldCover } from './WorldCover';
import { loadWorld, WorldId } from './worlds';

const LOADING = 'UILoading';
const ABOVE_SCREENS = 9999;
/** Over everything while another world comes: what begins now would end with the world that is left. */
const BLOCKER = 'world_on_its_way';
/** Milliseconds after which a world of which nothing comes is given up. */
const LONGEST_SWITCH = 30_000;
/** Frames until it is known what the hub shows, and milliseconds that its last pictures are waited for. */
const FIRST_LOOK = 2;
const LONGEST_COVER = 1500;
/** Minutes of play that are reported. */
const MINUTES = [1, 3, 5, 7, 10, 15, 20, 30] as const;

/** The main scene: opens the main world, keeps the clock of the game and switches between the worlds. */
export class Main extends Component {
  static instance: Main;
  /** The loading view is gone: play time counts. */
  canUp = false;
  isFitHeight = false;
  isFitWidth = false;
  uiTop: BaseUI | null = null;
  private readonly cover = new WorldCover();
  /** The world on the screen; none while it is the main one. */
  private _worldApp: WorldApp | null = null;
  private isSwitching = false;
  private minutes = 0;
  /** Since when, and for how many frames, the hub stands behind the loading screen. */
  private covered?: number;
  private coveredFrames = 0;

  override onLoad(): void {
    preparePhysics().catch((error) => engine.log.warn('no physics:', error));
    Main.instance = this;
    const loading = UIMgr.getInstance().getChildByName(LOADING);
    if (loading) loading.zIndex = ABOVE_SCREENS;
    this.adapt();
    PlayerMgr.getInstance().initUnlocks();
    EventMgr.getInstance().on(BaseEventName.AdShowFrequency, this, this.onVideoFrequency);
  }

  override start(): void {
    UIMgr.getInstance().openSurely(UIID.UITouch, () => true);
    this.openMainWorld();
    // Asked for last, it is the first to open: the hub never shows without its top bar.
    this.openTopBar();
    const track = PlayerMgr.getInstance().getTrackData();
    track.youmengTrack(TrackId.guide1);
    const day = TrackId[`dau_day${track.getCrunetDay()}` as keyof typeof TrackId];
    if (day !== undefined) track.youmengTrack(day);
    UIUtils.schedule(this.updateTime, this, 1);
    UIUtils.schedule(this.countMinute, this, 60);
  }

  // ------------------------------------------------------------------------------------------ start

  private openMainWorld(): void {
    const done = (): void => {
      const player = PlayerMgr.getInstance();
      const isGifted = FeedCardMgr.instance.getLaunchFromFeedcard() && player.getGearGuideData().isAllTaught();
      player.getTrackData().setTimeByKey(UseInfoKey.UIExclusive, isGifted ? 1 : 0);
      if (isGifted) UIMgr.getInstance().openUI(UIID.UIExclusive, UINONE);
      player.trackEvolutionAge();
      this.hideLoading();
      PlatformManager.getInstance().hubReady();
      fetchHeads();
    };
    // There is nothing to go back to yet.
    const fail = (): void => {
      const offer = UIMgr.getInstance().getChildByName(LOADING)?.getComponentInChildren(RetryOffer);
      offer?.show(() => this.openMainWorld());
    };
    this.enterMainWorld({ done, fail });
  }

  /** The hub calls it when it starts. The loading screen stays until all that lies behind it can be seen. */
  hideLoading(): void {
    this.covered ??= performance.now();
    const { isWhole } = engine.renderer ?? {};
    const isShown = isWhole === undefined || (isWhole && this.coveredFrames >= FIRST_LOOK);
    this.coveredFrames++;
    if (!isShown && performance.now() - this.covered < LONGEST_COVER) {
      UIUtils.scheduleOnce(this.hideLoading, this, 0);
      return;
    }
    UIMgr.getInstance().getChildByName(LOADING)?.destroy();
    if (!this.canUp) performance.mark('hub');
    this.canUp = true;
  }

  getFitHeight(): boolean {
    return this.isFitHeight;
  }

  private adapt(): void {
    const { width, height } = engine.view;
    this.isFitWidth = width / height <= Math.min(1, DESIGN_WIDTH / DESIGN_HEIGHT);
    this.isFitHeight = !this.isFitWidth;
  }

  // ------------------------------------------------------------------------------------------ clock

  updateTime(): void {
    const player = PlayerMgr.getInstance();
    if (this.canUp) player.upTime(1);
    player.getMedicineData().updateMedicinesTime(1);
  }

  private countMinute(): void {
    this.minutes++;
    const minute = MINUTES.find((one) => one === this.minutes);
    if (minute) PlayerMgr.getInstance().getTrackData().youmengTrack(TrackId[`time_${minute}`]);
  }

  private onVideoFrequency(count?: number): void {
    if (count) PlayerMgr.getInstance().getUserData().setTodayVideoNum(count);
  }

  // ------------------------------------------------------------------------------------------ worlds

  enterWorld(id: WorldId): void {
    if (this.isSwitching || id === PlayerMgr.getInstance().getWorldID() || !WorldId[id]) return;
    this.isSwitching = true;
    OVCMResMgrBase.getInstance().addBlockTouchEvent(BLOCKER);
    // The goose world has a loading screen of its own.
    if (id !== WorldId.goose) this.showWorldLoading(true);
    if (id === WorldId.main) this.returnToMainWorld();
    else {
      const fail = (): void => {
        services.notLoaded();
        this.stay();
      };
      loadWorld(id, { done: (app) => this.goTo(app, id), fail });
    }
  }

  /** Opens top bar and hub of the main world; `answer` hears of the hub. */
  enterMainWorld(answer?: Answer<Node>): void {
    this.openTopBar();
    UIMgr.getInstance().openUIOfCallback(UIID.UIHome, UINONE, answer ?? null);
  }

  /** Finishes the way into a world whose hub is open. */
  enterOtherWorld(app: WorldApp, id: WorldId): void {
    if (this._worldApp) this._worldApp.exit();
    else this.closeMainWorld();
    this.closeDialogs();
    this._worldApp = app;
    PlayerMgr.getInstance().saveWorldID(id);
    this.showWorldLoading(false);
  }

  showWorldLoading(show: boolean): void {
    if (show) this.cover.show();
    else this.cover.hide();
  }

  private goTo(app: WorldApp, id: WorldId): void {
    this.switchBy(
      (entered, failed) => app.enter(entered, () => {}, failed),
      () => this.enterOtherWorld(app, id),
      () => app.exit(),
    );
  }

  private returnToMainWorld(): void {
    this.switchBy(
      (done, fail) => this.enterMainWorld({ done, fail }),
      () => {
        this._worldApp?.exit();
        this.closeDialogs();
        this._worldApp = null;
        PlayerMgr.getInstance().saveWorldID(WorldId.main);
        this.showWorldLoading(false);
      },
      () => this.closeMainWorld(),
    );
  }

  /**
   * A way into a world ends once: by arriving, by a failure (whoever failed has told the player why), or because nothing
   * was heard for too long. The world before stays until then; a hub that opens too late is closed by `leave`.
   */
  private switchBy(enter: (entered: () => void, failed: () => void) => void, arrive: () => void, leave: () => void) {
    let isOver = false;
    const end = (then: () => void): void => {
      if (isOver) return;
      isOver = true;
      callOff();
      then();
    };
    const callOff = patience(LONGEST_SWITCH, () => {
      services.notLoaded();
      end(() => this.stay());
    });
    const entered = (): void => {
      if (isOver) leave();
      else {
        end(() => {
          this.endSwitch();
          arrive();
        });
      }
    };
    // Also when it was given up before: it may have put in its own words and sounds.
    enter(entered, () => {
      leave();
      end(() => this.stay());
    });
  }

  private stay(): void {
    this.endSwitch();
    this.cover.drop();
  }

  private endSwitch(): void {
    this.isSwitching = false;
    OVCMResMgrBase.getInstance().removeBlockTouchEvent(BLOCKER);
  }

  private openTopBar(): void {
    const isHere = () => this.isSwitching || PlayerMgr.getInstance().getWorldID() === WorldId.main;
    UIMgr.getInstance().openSurely(UIID.UITop, isHere, (node) => {
      this.uiTop = node.getComponent(BaseUI);
    });
  }

  /** What is still open of the world before would keep that of the next one waiting. */
  private closeDialogs(): void {
    for (const layer of [OrderLayer.pop, OrderLayer.pop2]) UIMgr.getInstance().closeLayer(layer);
  }

  private closeMainWorld(): void {
    for (const screen of [UIID.UITop, UIID.UIHome]) UIMgr.getInstance().closeById(screen);
  }
}

/** A new player looks at the shop's gears at once. The soldiers' heads of an age are one picture. */
function fetchHeads(): void {
  const player = PlayerMgr.getInstance();
  const line = player.getUserData().getTimeLineNum(true);
  const art = VentrelDataMgr.getInstance().getTroopTimeResCfg(line, player.getRealRoleId(1));
  if (art) ResourceMgr.getInstance().preload(art.gearIconInfo[0], [art.gearIconInfo[1] + art.gearIconName]);
}

/** Bodies are few and late; nobody should wait for their solver at the start. */
async function preparePhysics(): Promise<void> {
  const { physics } = await import('@/engine/physics');
  Object.assign(physics, { enabled: true, fixedStep: 0.05, velocityIterations: 7, positionIterations: 7 });
}
