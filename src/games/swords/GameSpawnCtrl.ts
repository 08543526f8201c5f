/*
 * Runs the game in fixed steps and turns what it reports into nodes, sounds and windows. `onLoad`
 * makes the `SwordsGame` and hands it two views; through them the game calls back when trees,
 * swords or logs change, when a gift is due and when all is over. `looks` ties each tree and sword
 * of the game to its node from `add` until `take`. Other controllers reach the game through
 * `instance`, so this one has to load before them, with its areas already set.
 */
import {
  type AudioClip,
  engine,
  instantiate,
  Label,
  type Node,
  type Prefab,
  type Tween,
  tween,
  type Vec2,
} from '@/engine';
import { AudioMgr, BaseCtrl, belowTop, ResourceMgr, TimeUtils, Utils } from '@/framework';
import { FixedSteps } from '../shared/FixedSteps';
import type { Reached, ReachedBar } from '../shared/ReachedBar';
import { buffCtrl } from './buffCtrl';
import { PICTURES, RSD_AudioId } from './RSD_Configs';
import { RSD_DataMgr } from './RSD_DataMgr';
import { LOG, STEP, SwordsGame } from './rules/SwordsGame';
import type { Area, Pickup, TreeInfo } from './rules/Wood';
import { SoundTurns } from './SoundTurns';
import { Tree } from './Tree';

/** Chops that sound at once. */
const SOURCES = 10;
const STUMP = { below: 85, stays: 2, fades: 0.2 };
/**
 * Seconds. After a win the window waits longer than the 1.15 that `DragonCtrl` needs to throw the
 * dragon out (0.45 + 0.2 + 0.5).
 */
const RESULT = { wait: 0.6, afterParty: 1.8, fade: 0.15, pop: 0.3 };
/** Seconds that leaves fly. */
const LEAVES = 0.7;
/** How far logs jump before they fly to the child. */
const JUMP = 100;

/** Gives the game its time, shows the wood, and opens the windows. Everything else on the screen finds the game here. */
export class GameSpawnCtrl extends BaseCtrl {
  static instance: GameSpawnCtrl;

  tree!: Prefab;
  sword!: Prefab;
  shuzhuangPrefab!: Prefab;
  log!: Prefab;
  leaves!: Prefab;
  RSD_UIBuffChoice: Prefab | null = null;
  treeNodes!: Node;
  shuzhuangNodes!: Node;
  /** In front of everybody. */
  effects!: Node;
  /** Holds the windows. */
  UI!: Node;
  UIWinOrLose!: Node;
  reachedBar!: ReachedBar;
  areas: Area[] = [];

  game!: SwordsGame;
  /**
   * The level that the trees are dressed for; it lags behind the game's until `dressWood` catches
   * up.
   */
  private evening = 1;
  private readonly clock = new FixedSteps(STEP);
  /**
   * Keyed by the game's own objects, so it must be handed the same object when a thing goes as
   * when it came.
   */
  private readonly looks = new Map<TreeInfo | Pickup, Node>();
  private readonly sounds = new SoundTurns();
  private readonly treeSounds = new SoundTurns();

  override onLoad(): void {
    GameSpawnCtrl.instance = this;
    const { width, height } = engine.view;
    // The game has to exist before `fit`, which tells it the window's size at once and then after
    // each resize.
    this.game = new SwordsGame(RSD_DataMgr.getInstance(), width, height, this.areas, () => engine.random());
    this.fit();
    engine.on('resize', this.fit, this);
    this.game.wood.view = {
      treeAdded: (tree) => this.addTree(tree),
      treeStruck: (tree, isHeard) => this.strike(tree, isHeard),
      treeGone: (tree, isFelled) => this.dropTree(tree, isFelled),
      woodCut: (from, to, count) => this.throwLogs(from, to, count),
      swordAdded: (sword) => this.addSword(sword),
      swordGone: (sword) => this.take(sword).destroy(),
    };
    this.game.view = {
      setBuffWindow: (treasure) => this.setBuffWindow(treasure),
      over: (isWon) => this.showResult(isWon),
    };
  }

  private fit(): void {
    this.game.resize(engine.view.height, 2 * belowTop(0));
  }

  /** The gifts' pictures are there when the first one comes. */
  override start(): void {
    ResourceMgr.getInstance().preload(PICTURES);
  }

  override update(dt: number): void {
    // A frame may hold several steps or none; all of them are done before the trees are compared
    // with the level.
    for (let steps = this.clock.take(dt); steps > 0; steps--) this.game.step();
    if (this.evening !== this.game.gameLevel) this.dressWood();
  }

  // ---------------------------------------------------------------------------------------------- the wood

  /** Lower ones stand in front. */
  private add(prefab: Prefab, thing: TreeInfo | Pickup): Node {
    const look = instantiate(prefab);
    look.setPosition(thing.x, thing.y);
    // The height is negated to give the order: a tree at 300 gets -300, one at 120 gets -120 and
    // so stands in front of it.
    this.treeNodes.addChild(look, -Math.round(thing.y));
    this.looks.set(thing, look);
    return look;
  }

  /**
   * Ends the tie but leaves the node to the caller, who destroys it or lets it fall. The thing
   * must have been added and not yet taken, or there is no node to return.
   */
  private take(thing: TreeInfo | Pickup): Node {
    const look = this.looks.get(thing)!;
    this.looks.delete(thing);
    return look;
  }

  private addTree(tree: TreeInfo): void {
    const look = this.add(this.tree, tree).getComponent(Tree)!;
    // A new tree is dressed here, because `dressWood` only reaches those that stand when the level
    // changes.
    look.setEvening(this.evening);
    if (tree.size < 1) look.grow();
  }

  private dressWood(): void {
    this.evening = this.game.gameLevel;
    // Swords are in the same map and have no `Tree`, so they are passed over.
    for (const look of this.looks.values()) look.getComponent(Tree)?.setEvening(this.evening);
  }

  private addSword(sword: Pickup): void {
    this.add(this.sword, sword).getComponentInChildren(Label)!.text = String(sword.count);
  }

  private strike(tree: TreeInfo, isHeard: boolean): void {
    this.lookOf(tree)?.hit();
    const leaves = this.effects.addChild(instantiate(this.leaves));
    leaves.setPosition(tree.x, tree.y);
    leaves.scaleX = engine.random() < 0.5 ? 1 : -1;
    // Between -25 and 25 degrees: a random 0.9 gives 20.
    leaves.angle = 50 * (engine.random() - 0.5);
    tween(leaves)
      .delay(LEAVES)
      .call(() => leaves.destroy())
      .start();
    if (isHeard) AudioMgr.getInstance().playEffectFree(RSD_AudioId.kanshu, 1, SOURCES);
  }

  /**
   * Null once the tree is felled or gone, so callers must be ready for that.
   */
  lookOf(tree: TreeInfo): Tree | null {
    return this.looks.get(tree)?.getComponent(Tree) ?? null;
  }

  private dropTree(tree: TreeInfo, isFelled: boolean): void {
    // Taken out of the map before it falls, so a falling tree can no longer be struck, shaken or
    // dressed.
    const look = this.take(tree);
    if (!isFelled) {
      look.destroy();
      return;
    }
    look.getComponent(Tree)!.fall(tree.x >= this.game.role.x);
    const stump = this.shuzhuangNodes.addChild(instantiate(this.shuzhuangPrefab));
    stump.setPosition(tree.x, tree.y - STUMP.below);
    tween(stump)
      .delay(STUMP.stays)
      .to(STUMP.fades, { opacity: 0 })
      .call(() => stump.destroy())
      .start();
  }

  /** One or two stand for all. */
  private throwLogs(from: Vec2, { x, y }: Vec2, count: number): void {
    const { rise, alone, wait, flight } = LOG;
    // A single log swells up on the spot and goes straight to the child, without the jump.
    if (count === 1) this.throwLog(from, (log) => log.set({ scale: 0 }).to(rise, { scale: 1 }).to(alone, { x, y }));
    // A count of 2 throws one log here, 3 or more throw two, and 1 throws none, as it was dealt
    // with above.
    for (let i = 1; i <= 2 && i < count; i++) {
      // Any direction, but the same distance: the cosine and sine of the angle are scaled by the
      // jump.
      const angle = 2 * Math.PI * engine.random();
      const jump = { x: JUMP * Math.cos(angle), y: JUMP * Math.sin(angle) };
      this.throwLog(from, (log) =>
        log
          .by(rise, jump, { easing: 'sineOut' })
          .delay(wait * i)
          .to(flight, { x, y }),
      );
    }
  }

  /**
   * `fly` only adds its moves and returns the tween; the log's end and the start are put behind
   * them here.
   */
  private throwLog({ x, y }: Vec2, fly: (log: Tween) => Tween): void {
    const log = this.effects.addChild(instantiate(this.log));
    log.setPosition(x, y);
    fly(tween(log))
      .call(() => log.destroy())
      .start();
  }

  playSound(clip: AudioClip, volume = 1): void {
    this.sounds.play(clip, volume);
  }

  playTreeSound(clip: AudioClip, volume = 1): void {
    this.treeSounds.play(clip, volume);
  }

  // ---------------------------------------------------------------------------------------------- windows

  setBuffWindow(treasure: string): void {
    if (!this.RSD_UIBuffChoice) {
      // Without a window nobody can choose, so the flag is taken back right away.
      this.game.chooseBuff = false;
      return;
    }
    const page = instantiate(this.RSD_UIBuffChoice);
    // The page gets its gifts before it joins the tree. `treasure` is a text that may hold several
    // ids with commas between them.
    page.getComponent(buffCtrl)!.setInfomation(treasure, this.game);
    this.UI.addChild(page);
  }

  private showResult(isWon: boolean): void {
    const root = this.UIWinOrLose.getChildByName('root')!;
    const wait = isWon ? RESULT.afterParty : RESULT.wait;
    root.getChildByName('ndWin')!.active = isWon;
    root.getChildByName('ndFail')!.active = !isWon;
    this.UIWinOrLose.active = true;
    // A thumb that still steers must not wipe it away.
    const back = root.getChildByName('backToMainMenuBtn')!;
    // It comes back one second after the window begins to show: 1.6 seconds after a defeat, 2.8
    // after a win.
    back.active = false;
    this.scheduleOnce(() => {
      back.active = true;
    }, wait + 1);
    // First everybody sees what happened.
    tween(this.UIWinOrLose).set({ opacity: 0 }).delay(wait).to(RESULT.fade, { opacity: 255 }).start();
    tween(root).set({ scale: 0.3 }).delay(wait).to(RESULT.pop, { scale: 1 }, { easing: 'backOut' }).start();
    // `reached` is worked out when the wait is over, from the state that the game has then.
    this.scheduleOnce(() => this.reachedBar.show(this.reached(isWon)), wait);
    if (isWon) AudioMgr.getInstance().playEffectFree(RSD_AudioId.buff);
  }

  /** How little of the last dragon was left; who beat them all hears how long that took. */
  private reached(isWon: boolean): Reached {
    const { gameLevel, dragon, seconds, tables } = this.game;
    if (isWon) return { words: Utils.StringFormat(this.T('用时 {0}'), TimeUtils.SecondToMin(seconds)), share: 1 };
    // Without a sword one also loses before he comes.
    const all = dragon?.length ?? tables.getDragonLenghtByLevel(gameLevel);
    // With 20 units of which 5 are left, 15 have burst and the share is 0.75. Without a dragon the
    // same total stands on both sides, which gives 0.
    const burst = all - (dragon?.units.length ?? all);
    const words = Utils.StringFormat(this.T('第{0}晚：枕头 {1}/{2}'), gameLevel, burst, all);
    return { words, share: burst / all };
  }
}
