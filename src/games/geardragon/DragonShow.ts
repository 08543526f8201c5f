import {
  engine,
  type Node,
  ProgressBar,
  Skeleton,
  SkeletonData,
  type Sprite,
  type SpriteFrame,
  stopTweens,
  tween,
} from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { playOnce } from '../shared/playOnce';
import { OneShots } from '../shooter/view/OneShots';
import type { CardRow } from './RuvuZerevu_DataMgr';
import type { ball_role } from './rules/ball_role';
import type { DragonBattle } from './rules/DragonBattle';
import type { DragonView } from './rules/DragonView';

/** The machine's upper edge, above the window's lower one. */
const BEAM = 410;
/** Opacity of who stands on the machine while one chooses or moves a gear: its gears must be seen. */
const FAINT = 90;
const KEEN = 0xff9a8a;
/** Where a blow's star stands, seen from the soldier. */
const STAR = { x: 55, y: 60 };
/** Soldiers of all ages; their figures come one after the other, so that no frame is long. */
const ROLES = 18;
const LOAD_PAUSE = 0.05;
/** Seconds from the call of the meteors to their blow. */
const METEORS = 0.75;
const HINT = { outside: -600, slide: 0.5, stay: 2.2 };
const PUPPETS = ['', 'ani1', '', 'hit', 'hit', 'animation3', 'hit'];

interface Fighter {
  readonly node: Node;
  readonly body: Skeleton;
  readonly bar: ProgressBar;
}

/** Shows the soldiers, and what tools and bonds do to the serpent. */
export class DragonShow extends BaseCtrl implements DragonView {
  /** Behind the machine, and in front of it: there they climb out of their gears. */
  ndTroop!: Node;
  ndHop!: Node;
  /** Template of a soldier. */
  role!: Node;
  hitLayer!: Node;
  hitEffect!: Skeleton;
  iceAni!: Skeleton;
  yunshiNode!: Skeleton;
  /** Effects of the bonds, by age from 1 on; the second one's turns around the pointer. */
  JiBanSkillNode!: Node;
  JiBan_hint!: Sprite;
  hints: SpriteFrame[] = [];
  levelUPNode!: Skeleton;
  openShop: (gears: readonly number[], done: () => void) => void = () => {};
  openCards: (cards: readonly CardRow[], done: () => void) => void = () => {};
  /** Where the pointer is seen. */
  pointer: () => Node | null = () => null;
  private battle!: DragonBattle;
  private hits!: OneShots;
  private readonly fighters = new Map<ball_role, Fighter>();
  /** Effects of bonds, and the time of play at which they end. */
  private readonly lasting = new Map<Node, number>();

  begin(battle: DragonBattle): void {
    this.battle = battle;
    battle.view = this;
    this.hits = new OneShots(this.hitEffect, this.hitLayer);
    // Who loses the network during the run still sees everybody.
    for (let role = 1; role <= ROLES; role++) this.scheduleOnce(() => this.loadFigure(role), LOAD_PAUSE * role);
  }

  private loadFigure(role: number, done: (data: SkeletonData) => void = () => {}): void {
    this.loadResFromBundle('TroopAni', `TimeLine1/role${role}/role${role}`, SkeletonData, done);
  }

  /** `isSorting`: a gear is in the hand. */
  sync(isSorting: boolean): void {
    const { isPaused } = this.battle;
    this.endLasting(this.battle);
    const beam = BEAM - engine.view.height / 2;
    this.ndHop.opacity = isPaused || isSorting ? FAINT : 255;
    for (const [soldier, { node, body }] of this.fighters) {
      node.setPosition(soldier.x, soldier.y);
      if (soldier.y > beam && node.parent === this.ndHop) node.parent = this.ndTroop;
      body.paused = isPaused;
      body.node.tint = soldier.shiqi > 0 ? KEEN : 0xffffff;
    }
  }

  private play(sound: string): void {
    AudioMgr.getInstance().playEffectFree(sound);
  }

  // ------------------------------------------------------------------------------------------ soldiers

  sentOut(soldier: ball_role): void {
    const node = this.ndHop.addChild(this.role.clone());
    const body = node.getComponentInChildren(Skeleton)!;
    const bar = node.getComponentInChildren(ProgressBar)!;
    const { age, SoldType } = soldier.row;
    this.fighters.set(soldier, { node, body, bar });
    node.active = true;
    tween(node).set({ scale: 0.2 }).to(0.2, { scale: this.role.scale }, { easing: 'backOut' }).start();
    this.loadFigure(3 * (age - 1) + SoldType, (data) => {
      body.data = data;
      body.setAnimation(0, soldier.role_status === 'walking' ? 'move' : 'idle', true);
    });
  }

  stopped(soldier: ball_role): void {
    this.move(soldier, 'idle', true);
  }
  swings(soldier: ball_role): void {
    this.move(soldier, 'attack');
  }

  private move(soldier: ball_role, clip: string, isLooped = false): void {
    const { body } = this.fighters.get(soldier)!;
    if (body.data) body.setAnimation(0, clip, isLooped);
  }

  struck(soldier: ball_role): void {
    const { bar, node } = this.fighters.get(soldier)!;
    bar.node.parent!.active = true;
    bar.progress = 1 - soldier.attackTime / soldier.attackTimeMax;
    this.hits.play(node.x + STAR.x, node.y + STAR.y);
  }

  /** Who has given all his blows falls over; who found nobody is just gone. */
  left(soldier: ball_role): void {
    const { node, body, bar } = this.fighters.get(soldier)!;
    this.fighters.delete(soldier);
    bar.node.parent!.active = false;
    if (soldier.attackTime < soldier.attackTimeMax || !body.data) {
      node.destroy();
      return;
    }
    body.node.tint = 0xffffff;
    // His last blow may fall in the frame in which play goes on after a choice.
    body.paused = false;
    body.onComplete(() => node.destroy());
    body.setAnimation(0, 'die');
  }

  morale(): void {
    this.play('magic');
  }

  // ------------------------------------------------------------------------------------------ tools, ages, bonds

  frozen(isFrozen: boolean): void {
    const { iceAni } = this;
    this.play(isFrozen ? 'ice' : 'icebreak');
    if (isFrozen) {
      playOnce(iceAni, 'dj_1');
      iceAni.onComplete(null);
      iceAni.addAnimation(0, 'dj_2', true);
    } else playOnce(iceAni, 'dj_3');
  }

  meteors(strike: () => void): void {
    this.play('godGun');
    playOnce(this.yunshiNode);
    this.scheduleOnce(() => strike(), METEORS);
  }

  bond(age: number, seconds: number): void {
    this.play(['', 'lotus', 'electric', 'classic', 'classic', 'goldGod', 'goldGod'][age]!);
    SdkMgr.getInstance().shark();
    this.showHint(age);
    const effect = this.JiBanSkillNode.getChildByName(`age${age}`)!.getComponent(Skeleton)!;
    if (age === 2) this.circle(effect, seconds);
    else if (seconds > 0) this.last(effect, PUPPETS[age]!, seconds);
    else playOnce(effect, PUPPETS[age]!);
  }

  private showHint(age: number): void {
    const { JiBan_hint: hint } = this;
    hint.frame = this.hints[age - 1] ?? null;
    // The bond before may just have been called.
    stopTweens(hint.node);
    tween(hint.node)
      .set({ x: HINT.outside, active: true })
      .to(HINT.slide, { x: 0 }, { easing: 'backOut' })
      .delay(HINT.stay)
      .set({ active: false })
      .start();
  }

  private last(effect: Skeleton, animation: string, seconds: number): void {
    effect.node.active = true;
    effect.setAnimation(0, animation, true);
    this.lasting.set(effect.node, this.battle.time + seconds);
  }

  /** They are seen for as long as they work, however long the player chooses meanwhile. */
  private endLasting({ time, win }: DragonBattle): void {
    for (const [node, end] of this.lasting) {
      if (time < end && win === null) continue;
      this.lasting.delete(node);
      tween(node).to(0.5, { opacity: 0 }).set({ active: false, opacity: 255 }).start();
    }
  }

  private circle(effect: Skeleton, seconds: number): void {
    const pointer = this.pointer();
    if (pointer) effect.node.worldPosition = pointer.worldPosition;
    this.last(effect, 'animation', seconds);
  }

  levelUp(): void {
    this.play('buff');
    playOnce(this.levelUPNode);
  }

  /** Their badges say how quick they are. */
  paced(): void {
    this.sendEvent(this.battle.board.world.events.UpdateStrongValue);
  }

  shop(gears: readonly number[], done: () => void): void {
    this.openShop(gears, done);
  }
  cards(cards: readonly CardRow[], done: () => void): void {
    this.openCards(cards, done);
  }
}
