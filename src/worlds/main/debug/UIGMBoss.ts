import { EditBox, type Node, Sprite } from '@/engine';
import { BaseUI } from '@/framework';
import { DataMgr, EvoluBundelName, EvoluParameter, type GmBoss, PlayerMgr } from '@/player';
import { labelOf } from '../../shared/cards/cardTile';
import { numberBox } from './numberBox';

const ROW = 150;

/** Hit points and reach of the bosses. */
export class UIGMBoss extends BaseUI {
  btnClose!: Node;
  ndList!: Node;
  ndItem!: Node;
  troopList: GmBoss[] = [];

  override start(): void {
    this.ndItem.active = false;
    this.btnClose.on('click', this.closeUI, this);
    this.initData();
    this.upView();
  }

  private initData(): void {
    const tables = DataMgr.getInstance();
    this.troopList = tables.getBossLevelCfgList().map((row) => {
      const [[id]] = tables.getWaves(row)[0].units;
      return { ...this.ofTable(id), ...PlayerMgr.getInstance().getGMData().getBossInfo(id) };
    });
  }

  private ofTable(id: number): GmBoss {
    return { id, hp: DataMgr.getInstance().getBossCfgById(id)?.hp ?? 1, attNum: EvoluParameter.BossAttackMax };
  }

  private upView(): void {
    const content = this.ndItem.parent!;
    content.height = this.troopList.length * ROW;
    for (const [i, boss] of this.troopList.entries()) {
      const cell = content.addChild(this.ndItem.clone());
      cell.active = true;
      cell.y = -ROW * (i + 0.5);
      this.initView(cell, boss, DataMgr.getInstance().getBossLevelCfgById(i + 1)!.name);
    }
  }

  private initView(cell: Node, boss: GmBoss, title: string): void {
    const record = PlayerMgr.getInstance().getGMData();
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
    const { icon } = DataMgr.getInstance().getBossCfgById(boss.id)!;
    this.loadSpriteFrame(EvoluBundelName.EvoluIcon, `boss/${icon}`, (frame) => {
      cell.getChildByName('sprIcon')!.getComponent(Sprite)!.frame = frame;
    });
    cell.getChildByName('btnSave')!.on('click', () => record.setBossInfo(boss.id, boss.hp, boss.attNum), this);
    cell.getChildByName('btnClean')!.on(
      'click',
      () => {
        record.delBossInfo(boss.id);
        Object.assign(boss, this.ofTable(boss.id));
        write();
      },
      this,
    );
  }
}

const boxOf = (cell: Node, name: string): EditBox => cell.getChildByName(name)!.getComponent(EditBox)!;
