/*
 * Lists a boss for each boss level, with boxes for two of its values. initData lays the saved
 * values over those of the table, and upView clones a cell for each result. Typing changes only
 * this working copy; a cell's save button writes it to the GM data, and its clean button deletes
 * the record there and returns to the table.
 */
import { EditBox, type Node, Sprite } from '@/engine';
import { BaseUI, labelOf } from '@/framework';
import { EvoluParameter, type GmBoss } from '@/player';
import { numberBox } from './numberBox';
import type { TestedWorld } from './TestedWorld';

const ROW = 150;

/** Hit points and reach of the bosses. */
export abstract class BossEditor extends BaseUI {
  btnClose!: Node;
  ndList!: Node;
  ndItem!: Node;
  troopList: GmBoss[] = [];

  protected abstract readonly world: TestedWorld;

  override start(): void {
    this.ndItem.active = false;
    this.btnClose.on('click', this.closeUI, this);
    this.initData();
    this.upView();
  }

  private initData(): void {
    const { tables, player } = this.world;
    this.troopList = tables.getBossLevelCfgList().map((row) => {
      // The first unit of the first wave is taken as the boss, so each level needs at least one
      // wave with one unit.
      const [[id]] = tables.getWaves(row)[0].units;
      // The saved values come second and win; without a record the spread adds nothing.
      return { ...this.ofTable(id), ...player.getGMData().getBossInfo(id) };
    });
  }

  private ofTable(id: number): GmBoss {
    return { id, hp: this.world.tables.getBossCfgById(id)?.hp ?? 1, attNum: EvoluParameter.BossAttackMax };
  }

  private upView(): void {
    const content = this.ndItem.parent!;
    content.height = this.troopList.length * ROW;
    for (const [i, boss] of this.troopList.entries()) {
      const cell = content.addChild(this.ndItem.clone());
      cell.active = true;
      // The middle of the row: -75 for the first, -225 for the second.
      cell.y = -ROW * (i + 0.5);
      // Boss levels count from 1, the list from 0.
      this.initView(cell, boss, this.world.tables.getBossLevelCfgById(i + 1)!.name);
    }
  }

  private initView(cell: Node, boss: GmBoss, title: string): void {
    const record = this.world.player.getGMData();
    const write = (): void => {
      numberBox(boxOf(cell, 'EditBoxTime'), boss.hp, 0, (hp) => {
        boss.hp = hp;
      });
      numberBox(boxOf(cell, 'EditBoxNum'), boss.attNum, 1, (count) => {
        boss.attNum = count;
      });
    };
    labelOf(cell, 'labTit').text = title;
    write();
    const { icon } = this.world.tables.getBossCfgById(boss.id)!;
    this.loadSpriteFrame(this.world.art.heads, `boss/${icon}`, (frame) => {
      cell.getChildByName('sprIcon')!.getComponent(Sprite)!.frame = frame;
    });
    cell.getChildByName('btnSave')!.on('click', () => record.setBossInfo(boss.id, boss.hp, boss.attNum), this);
    cell.getChildByName('btnClean')!.on(
      'click',
      () => {
        record.delBossInfo(boss.id);
        // Changes the object in place, because the boxes and the save button hold on to this very
        // `boss`; a new one wouldn't reach them.
        Object.assign(boss, this.ofTable(boss.id));
        write();
      },
      this,
    );
  }
}

const boxOf = (cell: Node, name: string): EditBox => cell.getChildByName(name)!.getComponent(EditBox)!;
