import { type Node, type Skeleton, stopTweens, type TouchEvent, tween } from '@/engine';
import { AudioMgr, BaseUI, type UIID } from '@/framework';
import { mayDebug } from '../../shared/debug';
import { Basic } from '../rules/rows';
import type { ShooterBattle } from '../rules/ShooterBattle';
import { playOnce } from './playOnce';
import type { ShooterHud } from './ShooterHud';

/** Seconds of each of the five moves of a shake, and their directions. */
const SHAKE = 0.05;
const MOVES = [
  [-1, -1],
  [2, 1],
  [-2, 0],
  [2, -1],
  [-1, 1],
] as const;

/** The one screen on which a shooter is played: it gives the battle its time, and hands the drags over the field to the row. */
export abstract class ShooterGame<B extends ShooterBattle = ShooterBattle> extends BaseUI {
  /** What shakes. */
  sprBgSup!: Node;
  startNode!: Skeleton;
  gmNode!: Node;
  view!: ShooterHud;
  protected battle!: B;
  protected abstract readonly resultScreen: UIID;

  protected abstract createBattle(): B;
  /** The first hero joins. */
  protected abstract begin(): void;

  override onLoad(): void {
    this.battle = this.createBattle();
    this.view.begin(this.battle);
    this.view.onFinished = (win) => this.openUI(this.resultScreen, win);
    this.begin();
    AudioMgr.getInstance().playEffectFree('mission');
    playOnce(this.startNode);
  }

  override start(): void {
    // Only who takes a touch hears of its way.
    this.node.on('touchstart', () => {}, this);
    this.node.on('touchmove', ({ deltaX }: TouchEvent) => this.battle.heroMove(deltaX), this);
    for (const command of this.gmNode.children) command.on('click', () => this.test(command.name), this);
  }

  override update(dt: number): void {
    this.battle.update(dt);
    this.view.sync();
  }

  onScreenShake(strength = this.battle.tables.getParam(Basic.quake)): void {
    stopTweens(this.sprBgSup);
    const shake = tween(this.sprBgSup).set({ x: 0, y: 0 });
    for (const [x, y] of MOVES) shake.by(SHAKE, { x: x * strength, y: y * strength });
    shake.set({ x: 0, y: 0 }).start();
  }

  /** Shows or hides the testers' panel. */
  setGmNode(): void {
    if (mayDebug()) this.gmNode.active = !this.gmNode.active;
  }

  /** A command of the testers' panel: a hero's id, or what all heroes get more of. */
  test(word: string): void {
    const { battle } = this;
    if (Number(word)) battle.addHero(Number(word));
    for (const hero of battle.heroes) {
      if (word === 'attack') hero.addAttackPower(2, 5);
      if (word === 'speed') hero.addAttackSpeed(1, 4);
      if (word === 'penerate') hero.addAttackPenerate(1, 1);
      if (word === 'fire') hero.firing = !hero.firing;
    }
  }
}
