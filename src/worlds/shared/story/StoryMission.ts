import { Button, engine, type Label, type Node, type RichText } from '@/engine';
import { BaseUI, CacheUtils, labelOf, services, TimeUtils, Utils } from '@/framework';
import { type MissionInfo, type MissionRow, TextConfig } from '@/player';
import { MissionStage, missionState } from './missions';
import type { StoryWorld } from './StoryWorld';

const CAPTIONS = {
  [MissionStage.Waiting]: TextConfig.Tips44,
  [MissionStage.Failed]: TextConfig.Tips45,
  [MissionStage.Ready]: TextConfig.Tips46,
};
/** What is said when the goal is reached, or can't be reached any more. */
const ENDS = {
  [MissionStage.Waiting]: '及时赶到了{0}！{1}后领奖。',
  [MissionStage.Failed]: '时间到了，没能及时赶到{0}。',
  [MissionStage.Ready]: '及时赶到了{0}！',
};
/** Seconds in which a tap is still meant for what was there before. */
const LATE_TAPS = 1;

const strong = (text: string): string => `</c><b><color=#1f6fd0>${text}</c></b><color=#3a2618>`;

/** The running mission: where to be, and how long it may take. */
export abstract class StoryMission extends BaseUI {
  /** The title. */
  labLevel!: Label;
  /** Its children are the pictures. */
  ndIcon!: Node;
  labInfo!: RichText;
  /** The diamonds for it. */
  labReward!: Label;
  /** Closes the screen, takes the reward, or goes on after a failure. */
  btnColse!: Node;
  /** Says that a tap beside the panel closes it, too: while the mission runs. */
  hint!: Node;
  info!: MissionInfo;
  cfg!: MissionRow;
  time = 0;
  btnType = MissionStage.Waiting;
  private isLeaving = false;
  private openedAt = 0;

  protected abstract readonly world: StoryWorld;

  override start(): void {
    const { player, tables, story } = this.world;
    const info = player.getUserData().UpgradeMainLineInfo();
    const cfg = info && tables.getStoryMissionCfgById(info.id);
    if (!cfg) {
      this.closeUI();
      return;
    }
    this.info = info;
    this.cfg = cfg;
    this.openedAt = engine.time;
    player.getUserData().tellChapter();
    // Also when it looks disabled.
    this.btnColse.on('touchend', this.answer, this);
    this.node.getChildByName('bg')!.on('touchend', () => this.hint.active && this.answer(), this);
    this.labReward.text = `x${cfg.nextTask}`;
    if (story.reports) player.getTrackData().youmengTrack(story.reports[0], info.id);
    for (const picture of this.ndIcon.children) picture.active = picture.name === cfg.ComicImg;
    this.refresh();
    this.schedule(this.refresh, 1);
  }

  private refresh(): void {
    this.initData();
    this.initView();
  }

  initData(): void {
    const { stage, left } = missionState(this.info, this.cfg);
    this.btnType = stage;
    this.time = left;
  }

  initView(): void {
    const { cfg, btnType, btnColse } = this;
    this.labLevel.text = this.T(cfg.StoryTitle);
    this.labInfo.text = `<color=#3a2618>${this.tell()}</c>`;
    this.hint.active = btnType === MissionStage.Waiting;
    btnColse.getComponent(Button)!.interactable = btnType !== MissionStage.Waiting;
    labelOf(btnColse, 'text').text = this.T(CAPTIONS[btnType]);
  }

  private tell(): string {
    const { cfg, info, btnType } = this;
    const age = this.world.player.getUserData().getTimeLineAgeCfg(...cfg.typeNum);
    const [goal, left] = [strong(this.T(age?.name ?? '')), strong(TimeUtils.SecondToHours(this.time))];
    if (btnType === MissionStage.Waiting && !info.endTime) return Utils.StringFormat(this.T(cfg.Story), left, goal);
    return Utils.StringFormat(this.T(ENDS[btnType]), goal, left);
  }

  private answer(): void {
    // Whoever taps through the dialogue is still tapping when this screen comes.
    const isMeant = this.btnType !== MissionStage.Waiting || engine.time - this.openedAt > LATE_TAPS;
    if (this.isLeaving || !isMeant) return;
    this.isLeaving = true;
    if (this.btnType === MissionStage.Ready) this.pay();
    if (this.btnType !== MissionStage.Waiting) this.goOn();
    this.closeUI();
  }

  private pay(): void {
    const { player, story } = this.world;
    player.getUserData().addDiamondNum(this.cfg.nextTask, this.btnColse.worldPosition);
    if (story.reports) player.getTrackData().youmengTrack(story.reports[1], this.info.id);
    services.tip(TextConfig.Tips48);
  }

  /** The next mission begins at once. After the last one, the number points behind the table. */
  private goOn(): void {
    const { player, tables, screens, events } = this.world;
    const next = this.info.id + 1;
    player.getUserData().setMainLineInfo(next);
    CacheUtils.flush();
    if (tables.getStoryMissionCfgById(next) && screens.story !== undefined) this.openUI(screens.story, next);
    this.sendEvent(events.UpOtherView);
  }
}
