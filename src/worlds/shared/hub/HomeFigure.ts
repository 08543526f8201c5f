/*
 * Dresses one figure with the art of role 1 for the player's time line, again at each UpAge, and
 * lets its bubble step through the lines. The talk begins after the first art has arrived, and
 * then schedules itself. A change of language writes the same line anew.
 */
import { type Label, type Node, type Skeleton, SkeletonData, stopTweens, tween } from '@/engine';
import { BaseCtrl, BaseEventName, Utils } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';

const TALK = { first: 1.5, seconds: 3.5, pause: [9, 16] } as const;

/** Somebody of the present age in the home screen's landscape, who talks to himself. */
export abstract class HomeFigure extends BaseCtrl {
  walker!: Skeleton;
  bubble!: Node;
  words!: Label;
  /** What he says, one after the other. */
  lines: string[] = [];
  private line = -1;

  protected abstract readonly world: PlayedWorld;
  protected readonly clip: string = 'idle';

  override onLoad(): void {
    this.addEvent(this.world.events.UpAge, this.dress);
    this.addEvent(BaseEventName.Language, this.write);
    this.dress();
    this.bubble.active = false;
  }

  private dress(): void {
    const { player, tables } = this.world;
    const row = tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), player.getRealRoleId(1));
    if (!row) return;
    this.loadResFromBundle(...row.spineRes, SkeletonData, (data) => {
      // Asked before `data` is set, so that only the first art starts the talk; a later UpAge
      // would otherwise begin a second chain beside it.
      if (!this.walker.data) this.scheduleOnce(this.talk, TALK.first);
      this.walker.data = data;
      this.walker.setAnimation(0, this.clip, true);
      this.walker.timeScale = 0.7;
    });
  }

  private write(): void {
    // The count wraps here: with 3 lines, 4 gives index 1. Before the first talk -1 % 3 is -1,
    // which finds no line.
    this.words.text = this.T(this.lines[this.line % this.lines.length] ?? '');
  }

  private readonly talk = (): void => {
    const { bubble } = this;
    this.line++;
    this.write();
    stopTweens(bubble);
    tween(bubble)
      .set({ active: true, scale: 0 })
      .to(0.2, { scale: 1 }, { easing: 'backOut' })
      .delay(TALK.seconds)
      .to(0.2, { scale: 0 }, { easing: 'backIn' })
      .set({ active: false })
      .start();
    this.scheduleOnce(this.talk, TALK.seconds + Utils.randomRang(...TALK.pause));
  };
}
