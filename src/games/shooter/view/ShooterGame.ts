import type { Node, TouchEvent } from '@/engine';
import { Utils } from '@/framework';
import { mayDebug } from '@/platform';
import type { Reached } from '../../shared/ReachedBar';
import type { Hero } from '../rules/Hero';
import type { ShooterBattle } from '../rules/ShooterBattle';
import { BattleScreen } from './BattleScreen';
import type { ShooterHud } from './ShooterHud';

/** The screen of a game with heroes: drags anywhere push their row. */
export abstract class ShooterGame<B extends ShooterBattle = ShooterBattle> extends BattleScreen<B> {
  gmNode!: Node;
  view!: ShooterHud;

  protected begin(): void {
    this.view.begin(this.battle);
  }

  override start(): void {
    // Only who takes a touch hears of its way.
    // Who pushes the row itself moves it twice as far as his finger goes: one thumb reaches both edges.
    for (const node of [this.node, this.view.ndCardGroup]) {
      node.steers = true;
      node.on('touchstart', () => {}, this);
      node.on('touchmove', this.push, this);
    }
    for (const command of this.gmNode.children) command.on('click', () => this.test(command.name), this);
  }

  private readonly push = ({ deltaX }: TouchEvent): void => {
    if (deltaX) this.view.ways.active = false;
    this.battle.heroMove(deltaX);
  };

  override update(dt: number): void {
    super.update(dt);
    this.view.sync();
  }

  /** The heroes who were there are seen on it. */
  protected override showResult(isWin: boolean, opened: () => void = () => {}): void {
    const party = this.battle.heroes.map(({ row }) => row.itemIcon);
    this.openResult(opened, isWin, this.told, party);
  }

  /** "63 %", but never all of it. */
  protected sharePassed(words: string, share: number): Reached {
    return { words: Utils.StringFormat(this.T(words), Math.min(99, Math.floor(100 * share))), share };
  }

  /** Shows or hides the testers' panel. */
  setGmNode(): void {
    if (mayDebug()) this.gmNode.active = !this.gmNode.active;
  }

  /** A command of the testers' panel: a hero's id, or what all heroes get more of. */
  test(word: string): void {
    const { battle } = this;
    if (Number(word)) battle.addHero(Number(word));
    for (const hero of battle.heroes) this.strengthen(hero, word);
  }

  protected strengthen(hero: Hero, word: string): void {
    if (word === 'attack') hero.addAttackPower(2, 5);
    if (word === 'speed') hero.addAttackSpeed(1, 4);
    if (word === 'penerate') hero.addAttackPenerate(1, 1);
    if (word === 'fire') hero.firing = !hero.firing;
  }
}
