/*
 * Sells timed bonuses for videos and shows how long each still runs. The table boosts pairs each
 * panel with its kind; start() binds the buttons from it, drink() adds the bonus after the video,
 * and upView() repaints everything once a second from the player's remaining seconds.
 */
import { Button, type Node } from '@/engine';
import { BaseUI, labelOf, TimeUtils } from '@/framework';
import { AttributeDrugType, EvoluParamsType } from '@/player';
import { type PlayedWorld, watchVideo } from '../PlayedWorld';

/** Four bonuses for a while, and one more while all of them run. They end with the run of the program. */
export abstract class BoostList extends BaseUI {
  btnClose!: Node;
  ndBuffDamage!: Node;
  ndBuffLife!: Node;
  ndBuffGold!: Node;
  ndBuffBaseLife!: Node;
  ndBuffAll!: Node;
  /** Seconds of each. */
  BuffTime: readonly number[] = [];

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    // Read before the buttons are bound; its entries match the rows of boosts by position.
    this.BuffTime = this.world.tables.getParamsNumbers(EvoluParamsType.AddDrugTime);
    this.btnClose.on('click', this.closeUI, this);
    for (const [i, [panel, kind]] of this.boosts.entries())
      panel.getChildByName('btnVideo')!.on('click', () => this.drink(kind, this.BuffTime[i]), this);
    this.upView();
    this.schedule(this.upView, 1);
  }

  /**
   * The order matters: row i takes its duration from BuffTime[i].
   */
  private get boosts(): [Node, AttributeDrugType][] {
    return [
      [this.ndBuffDamage, AttributeDrugType.buffType01],
      [this.ndBuffLife, AttributeDrugType.buffType02],
      [this.ndBuffGold, AttributeDrugType.buffType03],
      [this.ndBuffBaseLife, AttributeDrugType.buffType04],
    ];
  }

  private drink(kind: AttributeDrugType, seconds: number): void {
    const { player } = this.world;
    // A running bonus can't be bought again, so its time is never stacked from here.
    if (player.getBuff(kind) > 0) return;
    watchVideo(this.world, 'boost', () => {
      player.addBuff(kind, seconds);
      // The video may outlast this screen; the bonus is still given, but only a living view is
      // redrawn.
      if (this.isValid) this.upView();
    });
  }

  upView(): void {
    const { player } = this.world;
    const left = this.boosts.map(([, kind]) => player.getBuff(kind));
    for (const [i, [panel]] of this.boosts.entries()) {
      const isRunning = left[i] > 0;
      panel.getChildByName('btnVideo')!.getComponent(Button)!.interactable = !isRunning;
      labelOf(panel, 'labTime').text = isRunning ? TimeUtils.SecondToMin(left[i]) : '';
    }
    // One idle bonus is enough to lock the fifth: 30, 0, 12 and 5 seconds left show the lock, 30,
    // 8, 12 and 5 hide it.
    this.ndBuffAll.getChildByName('lock')!.active = left.some((seconds) => seconds <= 0);
  }
}
