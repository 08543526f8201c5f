import type { Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import { Platform, PlatformSetting, SdkMgr, SwitchID } from '@/platform';
import { mainProfile } from '../mainProfile';

/** The button that leads to the report of a problem. Reviewers of a host don't see it. */
export class VentrelReportItem extends BaseCtrl {
  btn_Report!: Node;

  override start(): void {
    const { report } = mainProfile.screens;
    const { EDITOR, WEB_LINK, WECHAT } = Platform;
    const { currentPlatform } = PlatformSetting;
    const isReviewed = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe);
    const isOffered = currentPlatform === EDITOR || !(isReviewed || [WEB_LINK, WECHAT].includes(currentPlatform));
    this.btn_Report.active = report !== undefined && isOffered;
    if (report !== undefined) this.btn_Report.on('touchend', () => this.openUI(report), this);
  }
}
