/*
 * Opens the climb: it swaps the main camera and the home screen for the mountain, then passes
 * touches on to ndMain. Closing brings back the camera and opens the hub.
 */
import { Camera } from '@/engine';
import { physics } from '@/engine/physics';
import { BaseUI, UIMgr } from '@/framework';
import { UIID } from '@/player';
import { openHub, showMainTop } from './hub';
import { emVudUzEvolutionEvent, emVudUzEvolutionUIID } from './VudUzEvolutionConfig';
import type { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

/**
 * HammerDrive counts in steps, so this length also sets how long a stroke lasts: 15 steps are a
 * quarter of a second. The app's onExit sets another step again.
 */
const STEP = 1 / 60;

/** The window in which one climbs: every finger belongs to the hammer. */
export class VudUzEvolutionUIGame extends BaseUI {
  ndMain!: VudUzQiuShengMountainMain;
  cameraNode: Camera | null = null;

  override start(): void {
    this.openUI(emVudUzEvolutionUIID.UITop);
    physics.fixedStep = STEP;
    const camera = UIMgr.getInstance().getUIRoot().getChildByName('Main Camera');
    this.cameraNode = camera?.getComponent(Camera) ?? null;
    this.showCamera(false);
    UIMgr.getInstance().closeById(UIID.UIHome);
    showMainTop(false);
    const { node, ndMain } = this;
    node.steers = true;
    node.on('touchstart', ndMain.touchStart, ndMain);
    node.on('touchmove', ndMain.touchMove, ndMain);
    node.on('touchcancel', ndMain.touchCancel, ndMain);
    node.on('touchend', ndMain.touchEnd, ndMain);
    ndMain.MountainOnLoad();
    ndMain.MountainStart();
    // The camera comes back with this event already, before onClose; showing it twice does no
    // harm.
    this.addEvent(emVudUzEvolutionEvent.VudUzEndGame, () => this.showCamera(true));
  }

  override onClose(): void {
    this.showCamera(true);
    openHub();
  }

  private showCamera(isShown: boolean): void {
    if (this.cameraNode) this.cameraNode.node.active = isShown;
  }
}
