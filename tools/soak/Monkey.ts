import { engine, type Node, type Vec2 } from '@/engine';
import { type UIID as ScreenId, UIMgr } from '@/framework';
import { EvoluGameStage, type LaneProfile, type WorldLaneCtrl } from '@/lane';
import { PlatformManager } from '@/platform';
import { AT } from '@/worlds/main/testing/openBoard';

const CELLS = 18;
const PAUSE = { x: 66, y: 76 };
const SPEED_UP = { x: 653, y: 76 };
const WINDOW = { x: 750, y: 1334 };
/** Gears hang so far above the finger. */
const ABOVE = 50;
/** Longest time between two ideas, in seconds. */
const REST = 1.5;
/** Screens that were asked for may take so long to come. */
const QUIET = 4;

/** How often somebody presses the buttons of the battle's dialogs; no button is a moment's thought. */
const DIALOGS = {
  pause: [
    [1, 'btnVideo'],
    [4, 'btnGet'],
    [2, ''],
  ],
  revive: [
    [2, 'btnRelive'],
    [1, 'btnClose'],
    [3, ''],
  ],
  dungeonResult: [[1, 'btnGet']],
  result: [
    [2, 'btnGet'],
    [1, 'btnVideo'],
  ],
} satisfies Partial<Record<keyof LaneProfile['screens'], [weight: number, button: string][]>>;

type Idea = [weight: number, act: () => void];

/** Somebody who does anything at any time. */
export class Monkey {
  /** How often something happened. */
  readonly tally: Record<string, number> = {};
  private wait = 0;
  private quiet = 0;
  /** What the fingers do in the next frames. */
  private readonly moves: (() => void)[] = [];
  private readonly dialogs: Map<ScreenId, [weight: number, button: string][]>;
  /** Some play to win, some only watch. */
  private zeal = 1;

  constructor(
    private readonly ctrl: WorldLaneCtrl,
    private readonly random: () => number,
    /** All other screens are closed again. */
    private readonly alwaysOpen: ReadonlySet<ScreenId>,
  ) {
    const { screens } = ctrl.profile;
    const dialogs = Object.entries(DIALOGS) as [keyof typeof DIALOGS, [number, string][]][];
    this.dialogs = new Map(dialogs.map(([name, buttons]) => [screens[name]!, buttons]));
    PlatformManager.getInstance().showVideoAd = (_placement, _type, ok, fail) => this.showVideo(ok, () => fail());
  }

  note(what: string): void {
    this.tally[what] = (this.tally[what] ?? 0) + 1;
  }

  /** Videos are watched, fail, are given up and come through after all, or never end. */
  private showVideo(ok: () => void, fail: () => void): void {
    const later = (fn: () => void): void => void engine.host.setTimeout(fn, 3000 * this.random());
    const luck = this.random();
    this.note(luck < 0.6 ? 'videos watched' : 'videos failed');
    if (luck < 0.6) later(ok);
    else if (luck < 0.9) later(fail);
    else if (luck < 0.98)
      later(() => {
        fail();
        later(ok);
      });
  }

  /** A new battle, a new mood. */
  begin(): void {
    this.zeal = this.random() < 0.2 ? 0.1 : 1;
    this.wait = this.quiet = 0;
    this.moves.length = 0;
  }

  /** A frame of a battle. */
  update(dt: number): void {
    this.quiet = this.ctrl.gameData.isOpen || this.answers() ? 0 : this.quiet + dt;
    const move = this.moves.shift();
    if (move) move();
    this.wait -= dt;
    if (move || this.wait > 0) return;
    this.wait = REST * this.random();
    const ideas = this.answers();
    if (ideas) this.pick(ideas);
    else if (this.ctrl.gameData.isOpen) this.pick(this.isShopping ? this.shopping : this.watching);
  }

  /** The battle is over, and for a while nothing has asked for an answer. */
  get isHome(): boolean {
    return this.quiet > QUIET;
  }

  private get isShopping(): boolean {
    const { gameData, gearShop } = this.ctrl;
    return gameData.gameStage === EvoluGameStage.Suspend && !!gearShop?.node.active;
  }

  private pick(ideas: readonly Idea[]): void {
    let dice = this.random() * ideas.reduce((sum, [weight]) => sum + weight, 0);
    for (const [weight, act] of ideas) {
      dice -= weight;
      if (dice > 0) continue;
      act();
      return;
    }
  }

  // ---------------------------------------------------------------------------------------------- ideas

  private readonly shopping: readonly Idea[] = [
    [10, () => this.random() < this.zeal && this.tap(AT.price(this.slot()))],
    [4, () => this.drag(AT.slot(this.slot()), this.cell())],
    [2, () => this.drag(this.cell(), this.cell())],
    [1, () => this.drag(this.cell(), AT.bin)],
    [1, () => this.tap(AT.refresh)],
    [0.5, () => this.tap(AT.meatVideo)],
    [0.3, () => this.tap(PAUSE)],
    [5, () => this.tap(AT.play)],
  ];

  private readonly watching: readonly Idea[] = [
    [20, () => {}],
    [3, () => this.drag(this.cell(), this.cell())],
    [2, () => this.tap({ x: WINDOW.x * this.random(), y: 150 + (WINDOW.y - 350) * this.random() })],
    [0.6, () => this.tap(PAUSE)],
    [0.2, () => this.tap(SPEED_UP)],
  ];

  /** An open dialog comes first. */
  private answers(): readonly Idea[] | null {
    const screens = UIMgr.getInstance();
    const open = screens.getOpenIds().find((screen) => !this.alwaysOpen.has(screen));
    if (open === undefined) return null;
    const buttons = this.dialogs.get(open);
    if (!buttons) return [[1, () => screens.closeById(open)]];
    return buttons.map(([weight, button]) => [weight, () => this.press(open, button)]);
  }

  private press(screen: ScreenId, button: string): void {
    const view = UIMgr.getInstance().getUIById(screen) as unknown as Record<string, Node> | null;
    if (!view?.[button]) return;
    this.note(`${view.constructor.name}.${button}`);
    for (const event of ['touchend', 'click']) view[button].emit(event);
  }

  private slot(): number {
    return 1 + Math.floor(3 * this.random());
  }

  private cell(): Vec2 {
    return AT.cell(Math.floor(CELLS * this.random()));
  }

  // ---------------------------------------------------------------------------------------------- fingers

  private touch(phase: 'start' | 'move' | 'end' | 'cancel', { x, y }: Vec2): () => void {
    return () => engine.touch(phase, 1, x, y);
  }

  private tap(at: Vec2): void {
    this.moves.push(this.touch('start', at), this.touch('end', at));
  }

  private drag(from: Vec2, to: Vec2): void {
    const goal = { x: to.x, y: to.y - ABOVE };
    const end = this.random() < 0.1 ? 'cancel' : 'end';
    this.moves.push(this.touch('start', from), this.touch('move', goal), this.touch(end, goal));
  }
}
