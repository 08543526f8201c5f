/*
 * Shows the reward of a won dungeon level and credits it on a click. init() stores dungeon and
 * level, start() fills the view through upView() and starts the celebration, and take() pays the
 * amount that upView() put into luck, so what is shown and what is paid agree.
 */
import type { Label, Node } from '@/engine';
import { BaseUI } from '@/framework';
import { DailyDungeonsID } from '@/player';
import type { ResultScene } from '../result/ResultScene';
import { showAmount } from '../result/showAmount';
import { dungeonTitle } from './DungeonSel';
import { type DungeonWorld, levelsOf } from './DungeonWorld';

/** Pays the diamonds of a won dungeon. */
export abstract class DungeonResult extends BaseUI {
  labTitle!: Label;
  /** The level that was won. */
  labName!: Label;
  ndItemDiamond!: Node;
  btnGet!: Node;
  scene!: ResultScene;

  dungeonID = DailyDungeonsID.None;
  /** Of its row. */
  levelID = 0;
  private luck = 0;
  private isPaid = false;

  protected abstract readonly world: DungeonWorld;

  override init(dungeon: DailyDungeonsID, level: number): void {
    super.init();
    this.dungeonID = dungeon;
    this.levelID = level;
    this.isPaid = false;
  }

  override start(): void {
    const { dungeonID } = this;
    const title = dungeonTitle(dungeonID);
    if (title) this.labTitle.text = this.T(title);
    this.upView();
    this.scene.celebrate(this.world, [this.ndItemDiamond]);
    this.btnGet.on('click', this.take, this);
  }

  upView(): void {
    // Levels count from 1 and the list from 0: level 3 reads index 2. A missing row gives no name
    // and a reward of 0.
    const row = levelsOf(this.world, this.dungeonID)[this.levelID - 1];
    this.luck = row?.luck ?? 0;
    this.labName.text = row?.name ?? '';
    showAmount(this.ndItemDiamond, this.luck);
  }

  private take(): void {
    if (this.isPaid) return;
    // Set before the payment, so a second click during closing pays nothing.
    this.isPaid = true;
    const from = { diamonds: this.ndItemDiamond.worldPosition };
    this.world.player.getUserData().takeOwed({ gold: 0, diamonds: this.luck }, 1, from);
    this.closeUI();
  }
}
