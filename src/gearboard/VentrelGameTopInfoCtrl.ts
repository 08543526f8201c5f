/*
 * Fits the common info bar to the gear board, whose single instance supplies the level and the
 * event names. A ticket counter joins in only where the world has tickets: onLoad listens for
 * changes of their number and lets a touch open the store, and init as well as each change writes
 * the count anew.
 */
import type { Label, Node, Vec2 } from '@/engine';
import { Utils } from '@/framework';
import { BoardInfoBar } from './BoardInfoBar';
import type { BoardClass } from './BoardPart';

/** The bar above a battle with a gear board; in some worlds it counts ad tickets too. */
export class VentrelGameTopInfoCtrl extends BoardInfoBar {
  Board!: BoardClass;
  // Only where there are ad tickets.
  lblAD: Label | null = null;
  ndADIcon: Node | null = null;
  NDad: Node | null = null;
  private ADPos: Vec2 | null = null;

  private get world() {
    return this.Board.getInstance().world;
  }

  protected get level() {
    return this.Board.getInstance().level;
  }

  protected get events() {
    return this.world.events;
  }

  override onLoad(): void {
    super.onLoad();
    const { tickets } = this.world;
    if (!tickets) return;
    this.addEvent(tickets.changed, this.updateAD);
    this.NDad?.on('touchend', () => this.openUI(tickets.store), this);
  }

  protected override place(): void {
    super.place();
    // The icon may stand elsewhere now, so the remembered position is dropped and read again at
    // the next request.
    this.ADPos = null;
  }

  override init(gameData: { readonly goldNum: number }): void {
    super.init(gameData);
    if (this.NDad) this.NDad.active = !!this.world.tickets?.isShown;
    this.updateAD();
  }

  updateAD(): void {
    const { tickets } = this.world;
    if (this.lblAD && tickets) this.lblAD.text = Utils.numberFomat(tickets.count());
  }

  getADIconWorldPos(): Vec2 | null {
    this.ADPos ??= this.ndADIcon?.worldPosition ?? null;
    return this.ADPos;
  }
}
