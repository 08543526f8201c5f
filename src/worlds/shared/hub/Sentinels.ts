/*
 * Dresses each figure with the art of its role, again at each UpAge. If there is a bubble, a talk
 * that schedules itself steps through the lines, and a change of language writes the present one
 * anew. Talk and dressing share only the first figure, whose art must be there before anything is
 * said.
 */
import { type Label, type Node, type Skeleton, SkeletonData, stopTweens, tween } from '@/engine';
import { BaseCtrl, BaseEventName, Utils } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';

const TALK = { first: 1.5, seconds: 3.5, pause: [9, 16] } as const;

/** Soldiers of the present age in the hub's landscape. One of them may talk to himself. */
export abstract class Sentinels extends BaseCtrl {
  /** One of each slot. */
  figures: Skeleton[] = [];
  bubble: Node | null = null;
  words: Label | null = null;
  /** What is said, one after the other. */
  lines: string[] = [];
  private line = -1;

  protected abstract readonly world: PlayedWorld;
  protected readonly clip: string = 'idle';
  protected readonly pace: number = 1;

  override onLoad(): void {
    this.addEvent(this.world.events.UpAge, this.dress);
    this.dress();
    // Without a bubble neither `write` nor `talk` can run, so `words` is needed only together with
    // it.
    if (!this.bubble) return;
    this.addEvent(BaseEventName.Language, this.write);
    this.bubble.active = false;
    this.scheduleOnce(this.talk, TALK.first);
  }

  private dress(): void {
    const { player, tables } = this.world;
    this.figures.forEach((figure, i) => {
      // Roles count from 1: figure 0 gets role 1.
      const present = () =>
        tables.getTroopTimeResCfg(player.getUserData().getTimeLineNum(true), player.getRealRoleId(i + 1));
      const art = present();
      if (!art) return;
      // Looks the row up again: if the age has changed during loading, it is another one, and the
      // old art isn't wanted. The table must return the same object for the same row.
      const isWanted = () => art === present();
      this.loadLasting(...art.spineRes, SkeletonData, isWanted, (data) => {
        figure.data = data;
        figure.setAnimation(0, this.clip, true);
        figure.timeScale = this.pace;
      });
    });
  }

  private write(): void {
    this.words!.text = this.T(this.lines[this.line % this.lines.length] ?? '');
  }

  private readonly talk = (): void => {
    const bubble = this.bubble!;
    // Comes before the check, so that a figure still without art is asked again later instead of
    // staying silent for good.
    this.scheduleOnce(this.talk, TALK.seconds + Utils.randomRang(...TALK.pause));
    if (!this.figures[0]?.data) return;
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
  };
}
