/*
 * Edits the waves of the player's level and the hit points of its base. initData fills a working
 * copy from the saved record or else from the table, and upView draws it with one cell per wave
 * and a plus at the end. Boxes and buttons change only this copy until save writes it to the GM
 * data; clean deletes the record and starts again from the table.
 */
import { EditBox, type Node, ScrollView, Sprite } from '@/engine';
import { BaseUI, labelOf, services } from '@/framework';
import { EvoluParameter } from '@/player';
import { numberBox } from './numberBox';
import type { TestedWorld } from './TestedWorld';

interface Wave {
  time: number;
  /**
   * May hold several groups; the screen shows and changes the first, and the others are saved as
   * they were.
   */
  list: { id: number; num: number }[];
}
const ROW = 150;

/** The enemies of the level that the player stands in, as a tester wants them. */
export abstract class WaveEditor extends BaseUI {
  btnClose!: Node;
  btnSave!: Node;
  btnClean!: Node;
  ndList!: Node;
  /** A wave, "ndMain", or the plus behind the last one, "ndAdd". */
  ndItem!: Node;
  ediBase!: EditBox;
  level = 1;
  troopList: Wave[] = [];
  private base = 1;

  protected abstract readonly world: TestedWorld;

  override start(): void {
    this.initEvent();
    this.initData();
    this.upView();
  }

  private initEvent(): void {
    this.ndItem.active = false;
    this.btnClose.on('click', this.closeUI, this);
    this.btnSave.on('click', this.save, this);
    this.btnClean.on('click', this.clean, this);
  }

  private get row() {
    return this.world.tables.getLevelCfgById(this.level)!;
  }

  private initData(): void {
    const { player, tables } = this.world;
    // Must be set before `row` is used below, as that looks up the level.
    this.level = player.getUserData().getLevel();
    const saved = player.getGMData().getGmLevel(this.level);
    // Cloned, so that typing doesn't reach the saved record before save is pressed.
    this.troopList = saved
      ? (structuredClone(saved.gmTroopList) as Wave[])
      : tables.getWaves(this.row).map(({ time, units }) => ({ time, list: units.map(([id, num]) => ({ id, num })) }));
    this.base = saved?.gmBase ?? this.row.basehp;
    numberBox(this.ediBase, this.base, 1, (hp) => {
      this.base = hp;
    });
  }

  private get content(): Node {
    return this.ndItem.parent!;
  }

  private upView(): void {
    const count = this.troopList.length + 1;
    // The template hangs in the same parent and has to stay out, or it would be used as a cell
    // itself.
    const cells = this.content.children.filter((cell) => cell !== this.ndItem);
    for (const cell of cells.slice(count)) cell.destroy();
    // Cells that are there serve again and only missing ones are cloned. Two waves need three
    // cells, the last for the plus.
    for (let i = 0; i < count; i++) this.initView(cells[i] ?? this.content.addChild(this.ndItem.clone()), i);
    this.content.height = count * ROW;
  }

  private initView(cell: Node, i: number): void {
    const wave = this.troopList[i];
    const [main, add] = ['ndMain', 'ndAdd'].map((name) => cell.getChildByName(name)!);
    cell.active = true;
    cell.y = -ROW * (i + 0.5);
    main.active = !!wave;
    add.active = !wave;
    // A cell used before still has listeners for an older wave or index, so here and below they go
    // before new ones are added.
    add.off('click');
    add.on('click', this.addWave, this);
    if (!wave) return;
    const [group] = wave.list;
    labelOf(main, 'labTit').text = this.T('波数') + (i + 1);
    numberBox(boxOf(main, 'EditBoxTime'), wave.time, 0, (time) => {
      wave.time = time;
    });
    numberBox(boxOf(main, 'EditBoxNum'), group.num, 1, (num) => {
      group.num = num;
    });
    this.showSoldier(main, group);
    const icon = main.getChildByName('sprIcon')!;
    icon.off('touchend');
    icon.on('touchend', () => this.nextSoldier(main, group), this);
    const close = main.getChildByName('btnClose')!;
    close.off('click');
    close.on('click', () => this.removeWave(i), this);
  }

  private slotOf(id: number): number {
    // Ids run in blocks of SoldierType. If that were 3, id 4 would be slot 1, and id 6, whose
    // remainder is 0, slot 3.
    return id % EvoluParameter.SoldierType || EvoluParameter.SoldierType;
  }

  private soldier(slot: number): number {
    // The way back from slot to id: with blocks of 3 and a row whose base is 2, slot 1 is id 4.
    return (this.row.base - 1) * EvoluParameter.SoldierType + slot;
  }

  private nextSoldier(main: Node, group: Wave['list'][number]): void {
    // Slots count from 1 and the last leads back to the first: with 3 of them, 3 % 3 + 1 is 1.
    group.id = this.soldier((this.slotOf(group.id) % EvoluParameter.SoldierType) + 1);
    this.showSoldier(main, group);
  }

  private showSoldier(main: Node, group: Wave['list'][number]): void {
    // Moves the soldier to the same slot in the block of the level's base, so merely drawing a
    // wave can change its id in the working copy.
    group.id = this.soldier(this.slotOf(group.id));
    const folder = this.world.player.getTileFileName();
    const { icon } = this.world.tables.getSoldierCfgById(group.id)!;
    this.loadSpriteFrame(this.world.art.heads, `${folder}/${icon}`, (frame) => {
      main.getChildByName('sprIcon')!.getComponent(Sprite)!.frame = frame;
    });
  }

  private addWave(): void {
    // The new wave starts as a copy of the last, with its own groups, so that editing one leaves
    // the other alone. It needs a last wave; removeWave refuses to take away the only one.
    this.troopList.push(structuredClone(this.troopList.at(-1)!));
    this.upView();
  }

  private removeWave(i: number): void {
    if (this.troopList.length === 1) services.tip('至少保留一个~');
    else this.troopList.splice(i, 1);
    // The waves behind the removed one have a new index, so titles and close buttons must be drawn
    // again.
    this.upView();
  }

  private save(): void {
    // Cloned once more, so that the record doesn't share its waves with this screen.
    this.world.player.getGMData().setGmLevel(this.level, this.base, structuredClone(this.troopList));
    this.closeUI();
  }

  private clean(): void {
    // Has to come first: initData would otherwise find the saved record again instead of reading
    // the table.
    this.world.player.getGMData().delGmLevel(this.level);
    this.initData();
    this.upView();
    this.ndList.getComponent(ScrollView)?.scrollToOffset({ y: 0 }, 0.1);
  }
}

const boxOf = (cell: Node, name: string): EditBox => cell.getChildByName(name)!.getComponent(EditBox)!;
