/*
 * Opens the world's report screen on a click, and closes itself when guideEnd is sent.
 */
import type { Node } from '@/engine';
import { BaseUI } from '@/framework';
import { Platform, runsOn, SdkMgr, SwitchID } from '@/platform';
import { EventName } from '@/player';
import type { ReportWorld } from './ReportWorld';

/** A button for reports over the whole screen, until the tutorial has ended. */
export abstract class ReportLayer extends BaseUI {
  btn_Report!: Node;

  protected abstract readonly world: ReportWorld;

  override start(): void {
    const isReviewed = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe);
    // Nothing here switches the button off: for a reviewed version, a web link or WeChat it keeps
    // the state it had before.
    if (!isReviewed && !runsOn(Platform.WEB_LINK, Platform.WECHAT)) {
      this.btn_Report.active = true;
    }
    this.addEvent(EventName.guideEnd, this.closeUI);
    this.btn_Report.on('click', () => this.openUI(this.world.screens.report!), this);
  }
}
