/*
 * Shows how far the day's videos have come towards each milestone and pays the diamonds that are
 * due. upView draws everything from the count of videos and from getNum, the number of milestones
 * already paid; it runs at the start, on UpOtherView and after collect. The milestones themselves
 * are read once, in start.
 */
import { Button, type Label, type Node, type Sprite, tween } from '@/engine';
import { BaseUI, labelOf, Utils } from '@/framework';
import { TextConfig } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';
import { dueMilestones, type Milestone, milestones, payMilestones } from './milestones';

/** The bar between the first milestone and the last one, video by video. */
const proList = [0.2, 0.35, 0.45, 0.55, 0.65, 0.82];

/** Diamonds for who watches videos, at four milestones a day. */
export abstract class VideoMilestones extends BaseUI {
  /** One for each milestone, with "ndNormal", "ndFinish" and "ndGet". */
  ndItem: Node[] = [];
  sprPro!: Sprite;
  labTime!: Label;
  btnGet!: Node;
  btnClose!: Node;
  cfgList: Milestone[] = [];

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    this.cfgList = milestones(this.world);
    this.btnClose.on('click', this.closeUI, this);
    this.btnGet.on('click', this.collect, this);
    this.addEvent(this.world.events.UpOtherView, this.upView);
    this.upView();
  }

  upView(): void {
    const { cfgList, world } = this;
    const { videoTime, getNum } = world.player.getDailyData().getVideoTime();
    for (const [i, item] of this.ndItem.entries()) {
      const milestone = cfgList[i];
      // Items beyond the milestones of the table are hidden.
      item.active = !!milestone;
      if (!milestone) continue;
      const isReached = videoTime >= milestone.time;
      // Payment goes in order, so the first getNum milestones are done. With two of three reached
      // and getNum at 1, the items show ndGet, ndFinish and ndNormal.
      const state = !isReached ? 'ndNormal' : i < getNum ? 'ndGet' : 'ndFinish';
      labelOf(item, 'count/labTime').text = String(milestone.time);
      for (const name of ['ndNormal', 'ndFinish', 'ndGet']) {
        const view = item.getChildByName(name)!;
        view.active = name === state;
        if (name !== 'ndGet') labelOf(view, 'Layout/labNum').text = `x${Utils.numberFomat(milestone.reward)}`;
        if (name === 'ndFinish' && view.active) strain(view.children[0]);
      }
    }
    this.btnGet.getComponent(Button)!.interactable = dueMilestones(world).length > 0;
    this.labTime.text = Utils.StringFormat(this.T(TextConfig.Name11), videoTime);
    this.sprPro.fillRange = this.progress(videoTime);
  }

  private progress(videos: number): number {
    const first = this.cfgList[0]?.time ?? 0;
    const last = this.cfgList.at(-1)?.time ?? 0;
    if (videos <= first) return 0;
    // With milestones from 3 to 10, the 4th video takes proList[0], 0.2, and the 9th takes
    // proList[5], 0.82. Past the end of the list the bar is full.
    return videos >= last ? 1 : (proList[videos - first - 1] ?? 1);
  }

  private collect(): void {
    payMilestones(this.world, (i) => this.ndItem[i]?.worldPosition);
    this.sendEvent(this.world.events.UpRedPoint);
    this.upView();
  }
}

/** It would like to get rid of something. */
function strain(chest: Node): void {
  // upView comes here again while the chest is due, and without this mark each call would add
  // another endless tween to it.
  if (chest.data.strains) return;
  chest.data.strains = true;
  tween(chest).to(0.06, { angle: 3 }).to(0.12, { angle: -3 }).to(0.06, { angle: 0 }).repeatForever().start();
}
