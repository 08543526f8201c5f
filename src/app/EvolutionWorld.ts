import { Label, type Node, Sprite, type SpriteFrame, stopTweens, tween } from '@/engine';
import { type Answer, askSurely, BaseCtrl, OVSpriteUtils, services, Utils } from '@/framework';
import { EvoluEventName, emVentrelEvent, PlayerMgr, VentrelDataMgr, type WorldRow } from '@/player';
import { loadWorld, type OtherWorld, type OtherWorldId, WorldId, type WorldProgress, worldProgress } from './worlds';

const PULSE = 0.7;

/** The list of worlds in every hub. */
export class EvolutionWorld extends BaseCtrl {
  /** Its first child is the template of the items. */
  ndList!: Node;
  /** One picture for each world, by id - 1. */
  bgImg: SpriteFrame[] = [];
  private rows: readonly WorldRow[] = [];

  override onLoad(): void {
    this.rows = VentrelDataMgr.getInstance().getData().WorldOpenCfg;
    this.addEvent(EvoluEventName.UpLevelView, this.updateWorld);
    this.addEvent(emVentrelEvent.PassLevel, this.updateWorld);
  }

  override onEnable(): void {
    this.updateWorld();
    // Whoever looks at the list wants to know how far he is, also in worlds where he hasn't been since the start.
    for (const row of this.rows) {
      if (row.id === WorldId.main || !isOpen(row)) continue;
      const ask = (answer: Answer<OtherWorld>): void => loadWorld(row.id as OtherWorldId, answer);
      const show = (world: OtherWorld): void => world.preloadData(() => this.isValid && this.updateWorld());
      askSurely(ask, () => this.isValid, show);
    }
  }

  updateWorld(): void {
    this.rows.forEach((row, i) => {
      const { children } = this.ndList;
      const item = children[i] ?? this.ndList.addChild(children[0]!.clone());
      item.name = `world${row.id}`;
      item.active = true;
      this.initItem(item, row);
    });
  }

  initItem(item: Node, row: WorldRow): void {
    const { id, WorldName, value, LockText } = row;
    const isCurrent = id === PlayerMgr.getInstance().getWorldID();
    const isUnlocked = isOpen(row);
    const child = (name: string): Node => item.getChildByName(name)!;
    const write = (name: string, text: string): void => {
      child(name).getComponent(Label)!.text = text;
    };
    const frame = this.bgImg[id - 1];
    if (frame) item.getComponent(Sprite)!.frame = frame;
    write('name', this.T(WorldName));
    this.showTag(child('seltag'), isCurrent);

    OVSpriteUtils.setGray(item, !isUnlocked);
    for (const name of ['name', 'lbltime', 'lblage'])
      OVSpriteUtils.setLabelGray(child(name).getComponent(Label)!, !isUnlocked);
    for (const name of ['lbltime', 'lblage']) child(name).active = isUnlocked;
    child('lock').active = !isUnlocked;
    child('btnWorld').active = isUnlocked && isCurrent;
    child('btnEnter').active = isUnlocked && !isCurrent;
    if (isUnlocked) {
      const { timeLine, age } = id === WorldId.main ? mainProgress() : worldProgress(id);
      write('lbltime', this.T('时间线') + timeLine);
      write('lblage', age && this.T(age));
      child('btnEnter').off('click');
      child('btnEnter').on('click', () => services.main.enterWorld(id));
    } else child('lock').getComponentInChildren(Label)!.text = Utils.StringFormat(this.T(LockText), value);
  }

  /** Marks the world that the player is in. */
  private showTag(tag: Node, isCurrent: boolean): void {
    stopTweens(tag);
    tag.scale = 1;
    tag.y = 2.5;
    tag.active = isCurrent;
    if (!isCurrent) return;
    tween(tag).to(PULSE, { scaleX: 1.03, scaleY: 1.03 }).to(PULSE, { scaleX: 1, scaleY: 1 }).repeatForever().start();
  }
}

const isOpen = ({ value }: WorldRow): boolean => PlayerMgr.getInstance().getUserData().hasPassed(value);

function mainProgress(): WorldProgress {
  const user = PlayerMgr.getInstance().getUserData();
  return { timeLine: user.getTimeLineNum(), age: user.getTimeLineAgeCfg()?.name ?? '' };
}
