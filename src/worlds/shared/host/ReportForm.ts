/*
 * Sends a complaint as a tracking event, made of a chosen kind, a typed text or both. Choosing and
 * typing both lead to refresh, which draws the marks and the cover of the send button from the
 * present state. send then tracks the report with the player's group, shows a node on the root and
 * closes the screen a little later.
 */
import type { EditBox, Label, Node } from '@/engine';
import { BaseUI, services } from '@/framework';
import type { PlayedWorld } from '../PlayedWorld';

/** Buttons of the complaints, and what is reported of them. */
const KINDS = ['btnPublicity', 'btnDataloss', 'btnGameStuck', 'btnunableAD'] as const;

/** Tells the makers what is wrong. */
export abstract class ReportForm extends BaseUI {
  root!: Node;
  btnClose!: Node;
  btnPublicity!: Node;
  btnDataloss!: Node;
  btnGameStuck!: Node;
  btnunableAD!: Node;
  editBox!: EditBox;
  /** Sends it; "noRender" covers it until there is something to send. */
  btnRender!: Node;
  tips!: Label;
  /** Shows what support asks for. */
  btnGetData!: Node;
  private kind: (typeof KINDS)[number] | null = null;

  protected abstract readonly world: PlayedWorld;

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    this.btnRender.on('click', this.send, this);
    this.btnGetData.on('click', this.showData, this);
    this.editBox.node.on('text-changed', this.refresh, this);
    // The entries of KINDS are also the names of the fields, so a renamed button has to change in
    // both.
    for (const kind of KINDS) this[kind].on('click', () => this.choose(kind), this);
    this.refresh();
  }

  private choose(kind: (typeof KINDS)[number]): void {
    // A second tap on the same kind takes the choice back.
    this.kind = this.kind === kind ? null : kind;
    this.refresh();
  }

  private get canSend(): boolean {
    // One of the two is enough, but spaces alone don't count as text.
    return this.kind !== null || this.editBox.text.trim() !== '';
  }

  private refresh(): void {
    for (const kind of KINDS) this[kind].getChildByName('sp_select')!.active = kind === this.kind;
    this.btnRender.getChildByName('noRender')!.active = !this.canSend;
  }

  private send(): void {
    if (!this.canSend) return;
    const group = this.world.player.getTrackData().getAbType();
    // A text without a chosen kind goes out as 'other'.
    services.platform.track('report', group, this.kind ?? 'other', this.editBox.text.trim());
    this.root.getChildByName('shenggong')!.active = true;
    this.scheduleOnce(() => this.closeUI(), 1.2);
  }

  /** Version, group and progress. */
  private showData(): void {
    const { player } = this.world;
    const user = player.getUserData();
    const track = player.getTrackData();
    const progress = [user.getTimeLineNum(), user.getAgeNum(), user.getLevelMax(), user.getDiamondNum()].join('-');
    this.tips.text = `${track.getVersionName()} ${track.getAbType()} ${progress}`;
  }
}
