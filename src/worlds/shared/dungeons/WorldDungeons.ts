/*
 * Runs the dungeon tab of a hub: it places the entries, opens their screens or tells why they are
 * closed, and keeps counts and rewards current. initView() and initBtnListener() run once from
 * start(), while upView() runs again whenever the tab is enabled or prepared and after each event
 * that can change a win, an entry or the age. Nothing is cached here; each refresh asks the world
 * for the next level and the entries left.
 */
import { Label, type Node } from '@/engine';
import { BaseButton, BaseCtrl, services, type UIID, UIMgr, UINONE, Utils } from '@/framework';
import { DailyDungeonsID, edition, UIID as MainScreen, TextConfig } from '@/player';
import type { HubPanel } from '../hub/HubWorld';
import type { DungeonFoes } from './DungeonFoes';
import {
  bossLevel,
  type DungeonWorld,
  entriesLeft,
  freeEntries,
  isBossOpen,
  levelsOf,
  nextLevel,
} from './DungeonWorld';

/**
 * The topmost entry's y; each further visible entry stands STEP lower.
 */
const FIRST = 355;
const STEP = 222;
/** Stands for an entry that the world doesn't have. */
const NEVER = -1;

/** The dungeon tab of a hub: the entries below each other, with what is left of today's free visits. */
export abstract class WorldDungeons extends BaseCtrl implements HubPanel {
  ndItem1!: Node;
  /** Not open in this edition: they stay hidden. */
  ndItem2!: Node;
  ndItem3!: Node;
  ndItem4!: Node;
  /** Who comes next. A boss is a shadow as long as his dungeon is closed. */
  foe: DungeonFoes | null = null;

  protected abstract readonly world: DungeonWorld;
  /** Whose foes those are. */
  protected readonly awaited: DailyDungeonsID = DailyDungeonsID.Boss;
  protected readonly hasBosses: boolean = true;
  protected readonly bossEditor: UIID = MainScreen.UIGMBoss;

  override start(): void {
    const { events } = this.world;
    this.initBtnListener();
    this.initView();
    for (const news of [events.DailyDungeonsEnd, events.BossEnd, events.UpAge, events.UpdateDungeonView])
      this.addEvent(news, this.upView);
    // Must follow initView(), which would otherwise switch these two on when their openings aren't
    // -1. They keep the room it gave them.
    this.ndItem2.active = this.ndItem3.active = false;
  }

  override onEnable(): void {
    this.upView();
  }

  prepare(): void {
    this.upView();
  }

  /** A visit that costs nothing is left for today. */
  showRed(): boolean {
    const { world, hasBosses } = this;
    const isFree = (dungeon: DailyDungeonsID): boolean => entriesLeft(world, dungeon) > 0;
    // A free boss visit counts only once the boss dungeon is open, and only in worlds that have
    // bosses. Otherwise the mark would point to something the player can't enter.
    return isFree(DailyDungeonsID.Dungeon) || (hasBosses && isBossOpen(world) && isFree(DailyDungeonsID.Boss));
  }

  private initView(): void {
    const items = [this.ndItem1, this.ndItem2, this.ndItem3, this.ndItem4];
    const { dungeonOpenings: openings } = this.world;
    // Sorts by opening time line, and a missing opening counts as never. With openings 1, -1, -1,
    // 3 the two hidden items come first but use up no room: item 1 lands at 355 and item 4 at 133.
    const order = items.map((node, i) => ({ node, line: openings[i] ?? NEVER })).sort((a, b) => a.line - b.line);
    let y = FIRST;
    for (const { node, line } of order) {
      node.active = line !== NEVER;
      if (!node.active) continue;
      node.y = y;
      y -= STEP;
    }
  }

  private initBtnListener(): void {
    const { world } = this;
    // A locked button is deaf to clicks, but has to say why.
    const tap = (item: Node, run: () => void) => item.getChildByName('btn')!.on('touchend', run, this);
    tap(this.ndItem1, () => this.openDaily());
    tap(this.ndItem2, () => this.tellOpening(1));
    tap(this.ndItem3, () => this.tellOpening(2));
    tap(this.ndItem4, () => {
      if (isBossOpen(world)) UIMgr.getInstance().openUI(world.screens.bossDungeon, UINONE, DailyDungeonsID.Boss);
      else services.tip(Utils.StringFormat(this.T(TextConfig.PassLevelTip), bossLevel(world)));
    });
    // For testers.
    if (edition.isWebLink())
      this.ndItem4
        .getChildByName('labName')!
        .on('touchend', () => UIMgr.getInstance().openUI(this.bossEditor, UINONE), this);
  }

  protected openDaily(): void {
    UIMgr.getInstance().openUI(this.world.screens.dungeon, UINONE, DailyDungeonsID.Dungeon);
  }

  private tellOpening(item: number): void {
    const line = this.world.dungeonOpenings[item] ?? 0;
    const isReached = edition.isWebLink() || this.world.player.getUserData().getTimeLineNum() >= line;
    services.tip(isReached ? TextConfig.Tips27 : Utils.StringFormat(this.T(TextConfig.Tips25), line));
  }

  upView(): void {
    const { world } = this;
    const isOpen = isBossOpen(world);
    this.updateItemView(this.ndItem1, DailyDungeonsID.Dungeon);
    this.updateItemView(this.ndItem4, DailyDungeonsID.Boss);
    // Only the button's state changes; the touch listener on the same node still answers and tells
    // which level to pass.
    this.ndItem4.getChildByName('btn')!.getComponent(BaseButton)!.interactable = isOpen;
    // nextLevel() stays on the last row when all levels are won, so there is nothing to show only
    // if the table is empty.
    const next = levelsOf(world, this.awaited)[nextLevel(world, this.awaited)];
    if (this.foe && next) this.foe.show(world, this.awaited, next);
    // White leaves the skeleton's own colours as they are; the dark tint makes the shadow. It is
    // set on each refresh, so a win that opens the dungeon reveals the boss without a new load.
    if (this.foe?.boss) this.foe.boss.node.tint = isOpen ? 0xffffff : 0x2b2148;
  }

  private updateItemView(item: Node, dungeon: DailyDungeonsID): void {
    const { world } = this;
    const write = (path: string, text: string): void => {
      // Labels are optional: a prefab that lacks one of these paths is skipped without an error.
      const label = item.getChildByPath(path)?.getComponent(Label);
      if (label) label.text = text;
    };
    const row = levelsOf(world, dungeon)[nextLevel(world, dungeon)];
    write('Layout1/labNum', `${entriesLeft(world, dungeon)}/${freeEntries(world)}`);
    write('next/labLevel', row?.name ?? '');
    write('next/reward/labReward', String(row?.luck ?? 0));
  }
}
