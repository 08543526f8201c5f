import type { Node } from '@/engine';
import { BaseUI, type SubGameApp, TimeUtils, UIMgr, UINONE, Utils } from '@/framework';
import { EvoluBundelName, EvoluEventName, GameSkillType, PlayerMgr, UIID, VentrelDataMgr } from '@/player';
import { showOnly, slideBanner } from '../../shared/banner';
import type { Reached } from '../../shared/ReachedBar';
import type { LaneGameProfile } from '../LaneGameProfile';
import type { LaneGameCtrl } from './LaneGameCtrl';

const { Freeze, ImpactWave, Back, Star, Sentiment } = GameSkillType;
/** What the banners say, in the order of their pictures. */
const SKILLS = [Freeze, ImpactWave, Back, Star, Sentiment];
const BOSSES = [4, 2, 5, 3];
/** Seconds until the battle begins: by then the main world's hub is gone. */
const QUIET = 0.1;

/** The screen of a small game on the lane. It takes the main world's place and gives it back. */
export abstract class LaneGameScreen extends BaseUI {
  ndMain!: LaneGameCtrl;
  /** Banners that slide in over the lane. */
  ndTips!: Node;
  ndTipsBoss!: Node;

  protected abstract readonly profile: LaneGameProfile;
  protected abstract readonly app: SubGameApp;

  override start(): void {
    const { events } = this.profile;
    this.addEvent(EvoluEventName.GameEnd, this.endGame);
    this.addEvent(events.AniSkill, this.onAniSkill);
    this.addEvent(events.AniBoss, this.onAniBoss);
    this.ndMain.node.active = true;
    this.ndTips.active = this.ndTipsBoss.active = false;
    this.keepLandscape();
    UIMgr.getInstance().closeById(UIID.UIHome);
    this.showTop(false);
    this.scheduleOnce(() => this.sendEvent(EvoluEventName.GameStart), QUIET);
  }

  /** The hub's landscape stays in memory: the way back leads into a finished picture. */
  private keepLandscape(): void {
    const user = PlayerMgr.getInstance().getUserData();
    const age = VentrelDataMgr.getInstance().getLevelCfgById(user.getLevel())?.base;
    const row = user.getLandscapeCfg(age);
    if (row) this.loadSpriteFrame(EvoluBundelName.EvoluMap, row.bg, () => {});
  }

  private showTop(isShown: boolean): void {
    const top = UIMgr.getInstance().getUIById(UIID.UITop);
    if (top) top.node.active = isShown;
  }

  endGame(win = false): void {
    const { UIBuff, UIResult } = this.profile.screens;
    UIMgr.getInstance().closeById(UIBuff);
    // The only way out leads over it.
    const fail = (): void => this.app.exit_App(0);
    this.openUICallBack(UIResult, { fail }, win, win ? this.time() : this.reached());
  }

  private time(): Reached {
    const time = TimeUtils.SecondToMin(Math.floor(this.ndMain.gameData.played));
    return { words: Utils.StringFormat(this.T('用时 {0}'), time), share: 1 };
  }

  /** How near a lost run came to a victory. */
  protected reached(): Reached {
    const share = 1 - this.ndMain.gameData.leastLeft;
    return { words: Utils.StringFormat(this.T('拆掉敌方基地 {0}%'), Math.floor(100 * share)), share };
  }

  onAniSkill(skill: GameSkillType): void {
    showOnly(this.ndTips, SKILLS.indexOf(skill));
    slideBanner(this.ndTips);
  }

  onAniBoss(boss: number): void {
    showOnly(this.ndTipsBoss, BOSSES.indexOf(boss));
    slideBanner(this.ndTipsBoss);
  }

  override onClose(): void {
    UIMgr.getInstance().openUI(UIID.UIHome, UINONE);
    this.showTop(true);
  }
}
