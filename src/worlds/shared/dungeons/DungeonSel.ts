import type { Label, Node, Sprite, SpriteFrame } from '@/engine';
import { type Answer, answerDone, BaseUI, CacheUtils, services } from '@/framework';
import { DailyDungeonsID, type DungeonRow, TextConfig } from '@/player';
import { watchVideo } from '../PlayedWorld';
import { showAmount } from '../result/showAmount';
import type { DungeonFoes } from './DungeonFoes';
import type { DungeonLadder } from './DungeonLadder';
import { type DungeonWorld, entriesLeft, freeEntries, levelsOf, nextLevel } from './DungeonWorld';

const TITLES: Partial<Record<number, string>> = { 1: TextConfig.Name30, 2: TextConfig.Name31, 3: TextConfig.Name32 };

/** Title of a daily dungeon. */
export const dungeonTitle = (dungeon: DailyDungeonsID): string | undefined => TITLES[dungeon];

/** Chooses a level of a dungeon, up to the first that isn't won yet, and enters it. */
export abstract class DungeonSel extends BaseUI {
  labTitle!: Label;
  labName!: Label;
  /** Child 0 is their look while there is a level, child 1 the one at the end. */
  btnSub!: Node;
  btnAdd!: Node;
  /** Its "labNum" tells the diamonds for a win. */
  ndItemDiamond!: Node;
  /** What is left of the free entries, with the key of the dungeon. */
  ndFree!: Node;
  labFree!: Label;
  sprKey: Sprite | null = null;
  /** One key for each daily dungeon. */
  sprKeyList: SpriteFrame[] = [];
  btnColse!: Node;
  btnJoin!: Node;
  /** Takes the place of `btnJoin` when the free entries are used up. */
  btnVideo!: Node;
  foes!: DungeonFoes;
  ladder!: DungeonLadder;

  dungeonID: DailyDungeonsID = DailyDungeonsID.None;
  /** Indices in the list: the chosen level, and the highest that can be chosen. */
  levelID = 0;
  levelMax = 0;
  cfgList: readonly DungeonRow[] = [];
  /** One tap leads into one battle. */
  private isJoining = false;

  protected abstract readonly world: DungeonWorld;

  protected get startEvent(): string {
    return this.world.events.DailyDungeonsStart;
  }

  override init(dungeon: DailyDungeonsID): void {
    super.init();
    this.dungeonID = dungeon;
  }

  override start(): void {
    const { world, dungeonID } = this;
    const title = dungeonTitle(dungeonID);
    if (title) this.labTitle.text = this.T(title);
    const key = this.sprKeyList[dungeonID - 1];
    if (this.sprKey && key) this.sprKey.frame = key;
    this.cfgList = levelsOf(world, dungeonID);
    this.levelID = this.levelMax = nextLevel(world, dungeonID);
    this.upView();
    this.updateValueView();
    this.initBtnListener();
    // At midnight there are free entries again.
    this.addEvent(world.events.UpdateDungeonView, this.updateValueView);
  }

  private initBtnListener(): void {
    this.btnColse.on('click', this.closeUI, this);
    this.btnSub.on('click', () => this.choose(this.levelID - 1), this);
    this.btnAdd.on('click', () => this.choose(this.levelID + 1), this);
    this.btnJoin.on('click', this.join, this);
    this.btnVideo.on('click', this.join, this);
  }

  private choose(level: number): void {
    if (this.isJoining || level < 0 || level > this.levelMax) return;
    this.levelID = level;
    this.upView();
  }

  upView(): void {
    const { cfgList, levelID, levelMax } = this;
    const row = cfgList[levelID];
    if (!row) return;
    this.labName.text = row.name;
    showAmount(this.ndItemDiamond, row.luck);
    look(this.btnSub, levelID > 0);
    look(this.btnAdd, levelID < levelMax);
    this.foes.show(this.world, this.dungeonID, row);
    this.ladder.show(cfgList, levelID, this.world.player.getDailyData().getDailyMaterialsPass(this.dungeonID));
  }

  updateValueView(): void {
    // The entry that was just paid is no news on the way out.
    if (this.isJoining) return;
    const left = entriesLeft(this.world, this.dungeonID);
    this.ndFree.active = this.btnJoin.active = left > 0;
    this.btnVideo.active = left <= 0;
    this.labFree.text = `${left}/${freeEntries(this.world)}`;
  }

  // ---------------------------------------------------------------------------------------------- entering

  /** Fetches what the battle can't do without, so that nobody pays for an entry that leads nowhere. */
  protected prepare(_row: DungeonRow, answer: Answer<void>): void {
    answerDone(answer, undefined);
  }

  private join(): void {
    const row = this.cfgList[this.levelID];
    if (this.isJoining || !row) return;
    this.isJoining = true;
    const stay = (): void => {
      this.isJoining = false;
    };
    const enter = (): void => this.enter(row);
    const done = (): void => {
      if (entriesLeft(this.world, this.dungeonID) > 0) enter();
      else watchVideo(this.world, 'dungeon', enter, stay);
    };
    const fail = (): void => {
      services.notLoaded();
      stay();
    };
    this.prepare(row, { done, fail });
  }

  private enter({ id }: DungeonRow): void {
    const { world, dungeonID } = this;
    world.player.getDailyData().addDailyMaterials(dungeonID);
    CacheUtils.flush();
    this.sendEvent(this.startEvent, dungeonID, id);
    this.closeUI();
    this.sendEvent(world.events.UpdateDungeonView);
  }
}

function look({ children: [active, grey] }: Node, isActive: boolean): void {
  if (active) active.active = isActive;
  if (grey) grey.active = !isActive;
}
