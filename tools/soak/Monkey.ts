import { engine, type Node, type Vec2 } from '@/engine';
import { type UIID as ScreenId, UIMgr } from '@/framework';
import type { LaneProfile, WorldLaneCtrl } from '@/lane';
import { PlatformManager } from '@/platform';
import type { Hands, Idea, Play } from './Play';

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

/** Somebody who does anything at any time. */
export class Monkey implements Hands {
  /** How often something happened. */
  readonly tally: Record<string, number> = {};
  private wait = 0;
  private quiet = 0;
  /** What the fingers do in the next frames. */
  private readonly moves: (() => void)[] = [];
  private readonly dialogs: Map<ScreenId, [weight: number, button: string][]>;
  zeal = 1;

  constructor(
    private readonly ctrl: WorldLaneCtrl,
    readonly random: () => number,
    /** All other screens are closed again. */
    private readonly alwaysOpen: ReadonlySet<ScreenId>,
    private readonly play: Play,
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
    else if (this.ctrl.gameData.isOpen) this.pick(this.play(this, this.ctrl));
  }

  /** The battle is over, and for a while nothing has asked for an answer. */
  get isHome(): boolean {
    return this.quiet > QUIET;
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

  // ---------------------------------------------------------------------------------------------- fingers

  private touch(phase: 'start' | 'move' | 'end' | 'cancel', { x, y }: Vec2): () => void {
    return () => engine.touch(phase, 1, x, y);
  }

  tap(at: Vec2): void {
    this.moves.push(this.touch('start', at), this.touch('end', at));
  }

  drag(from: Vec2, to: Vec2): void {
    const end = this.random() < 0.1 ? 'cancel' : 'end';
    this.moves.push(this.touch('start', from), this.touch('move', to), this.touch(end, to));
  }
}
