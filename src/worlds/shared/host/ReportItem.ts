import type { Node } from '@/engine';
import { BaseCtrl } from '@/framework';
import { Platform, runsOn, SdkMgr, SwitchID } from '@/platform';
import type { ReportWorld } from './ReportWorld';

/** The button that leads to the report of a problem. Reviewers of a host don't see it. */
export abstract class ReportItem extends BaseCtrl {
  btn_Report!: Node;

  protected abstract readonly world: ReportWorld;

  override start(): void {
    const { report } = this.world.screens;
    const { EDITOR, WEB_LINK, WECHAT } = Platform;
    const isReviewed = SdkMgr.getInstance().getCheckVersion(SwitchID.ShenHe);
    const isOffered = runsOn(EDITOR) || !(isReviewed || runsOn(WEB_LINK, WECHAT));
    this.btn_Report.active = report !== undefined && isOffered;
    if (report !== undefined) this.btn_Report.on('touchend', () => this.openUI(report), this);
  }
}
