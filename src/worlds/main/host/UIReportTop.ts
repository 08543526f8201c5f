import type { Node } from '@/engine';
import { BaseUI } from '@/framework';
import { Platform, PlatformManager, SdkMgr, SwitchID } from '@/platform';
import { EventName, UIID } from '@/player';

/** A button for reports over the whole screen, until the tutorial has ended. */
export class UIReportTop extends BaseUI {
  btn_Report!: Node;

  override start(): void {
    const isReviewed = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe);
    if (!isReviewed && ![Platform.WEB_LINK, Platform.WECHAT].includes(PlatformManager.currentPlatform)) {
      this.btn_Report.active = true;
    }
    this.addEvent(EventName.guideEnd, this.closeUI);
    this.btn_Report.on('click', () => this.openUI(UIID.UIReport), this);
  }
}
