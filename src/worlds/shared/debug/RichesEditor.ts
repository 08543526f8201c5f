/*
 * Adds gold and diamonds to the player's own and sets the time line. The boxes wait for btnAdd,
 * which also closes the screen, while the toggle and btnBase take effect at once.
 */
import type { EditBox, Node, Toggle } from '@/engine';
import { BaseUI } from '@/framework';
import type { TestedWorld } from './TestedWorld';

/**
 * Reads leading digits, so "12abc" is 12; an empty box gives NaN, which the callers test for.
 */
const number = (box: EditBox): number => Number.parseInt(box.text, 10);

/** Gold, diamonds and the time line, as a tester wants them. */
export abstract class RichesEditor extends BaseUI {
  btnClose!: Node;
  btnAdd!: Node;
  editBoxGold!: EditBox;
  editBoxDiam!: EditBox;
  editBoxTime!: EditBox;
  /** The badge of the digging game. */
  togMusic!: Toggle;
  btnBase!: Node;

  protected abstract readonly world: TestedWorld;

  override start(): void {
    const { player } = this.world;
    const badge = player.getGMData();
    this.editBoxTime.text = String(player.getUserData().getTimeLineNum());
    // Set before the listener is added, so that showing the badge doesn't write it back.
    this.togMusic.isChecked = badge.getBadge();
    this.togMusic.node.on('toggle', () => badge.setBadge(this.togMusic.isChecked), this);
    this.btnClose.on('click', this.closeUI, this);
    this.btnAdd.on('click', this.apply, this);
    this.btnBase.on('click', this.raiseFood, this);
    for (const change of ['text-changed', 'editing-return', 'editing-ended'])
      this.editBoxTime.node.on(change, this.keepLine, this);
  }

  private keepLine(): void {
    const line = number(this.editBoxTime);
    const last = this.world.tables.getTimeLineMax();
    // With 30 as the last line, "0" turns into 1 and "99" into 30. An empty box is left alone, so
    // that a new number can be typed.
    if (Number.isFinite(line)) this.editBoxTime.text = String(Math.min(Math.max(line, 1), last));
  }

  private raiseFood(): void {
    const { player, tables, events } = this.world;
    const user = player.getUserData();
    // Goes straight to the highest food level of the player's present age.
    user.setFoodLevel(tables.getFoodByAgeMax(user.getAgeNum()));
    this.sendEvent(events.RefreshGold);
  }

  private apply(): void {
    const user = this.world.player.getUserData();
    // map also passes an index, which `number` ignores; a bare parseInt would take it as the
    // radix.
    const [gold, diamonds, line] = [this.editBoxGold, this.editBoxDiam, this.editBoxTime].map(number);
    if (Number.isFinite(gold)) user.addGoldNum(gold);
    if (Number.isFinite(diamonds)) user.addDiamondNum(diamonds);
    // A box without a number leaves the player where he is.
    if (Number.isFinite(line) && user.setTimeLineNum(line)) this.sendEvent(this.world.events.CleanData);
    this.closeUI();
  }
}
