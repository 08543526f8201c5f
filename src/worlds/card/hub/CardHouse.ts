import type { Node, Skeleton } from '@/engine';
import { EvoluGameStage } from '@/lane';
import { Sentinels } from '../../shared/hub/Sentinels';
import type { CardEvolutionGameCtrl } from '../battle/CardEvolutionGameCtrl';
import { cardProfile } from '../cardProfile';
import type { LooseCard } from './LooseCard';

/** By itself, and more with each card that is missing. */
const SWAY = { degrees: 1, each: 0.35, seconds: 3.4 };
/** A blow against the gate pushes it, in degrees a second; it swings back and comes to rest. */
const SWING = { push: 22, back: 28, rest: 1.9 };
/** Whoever stands on it leans the other way. */
const BALANCE = -1.8;
/** Seconds between two cards that stand up again. */
const STEP = 0.14;

/**
 * The house of cards between the bases feels with the own one: it trembles with each blow, and loses a card with each
 * equal share of the health. It never falls, whoever stands on it, and is whole again when the danger is over.
 */
export class CardHouse extends Sentinels {
  /** Turns around its foot. */
  tower!: Node;
  balancing!: Skeleton;
  /** In the order in which they fall. */
  cards: LooseCard[] = [];
  battle!: CardEvolutionGameCtrl;
  protected readonly world = cardProfile;
  private time = 0;
  private health = 0;
  private lean = 0;
  private speed = 0;

  override update(dt: number): void {
    const { hp } = this.battle.gameData.ourSideBase;
    if (hp < this.health) this.speed = Math.max(this.speed, SWING.push);
    this.health = hp;
    this.loseCards();
    this.swing(dt);
  }

  /** How many should lie on the ground. */
  private get lost(): number {
    const { gameStage, ourSideBase } = this.battle.gameData;
    const { hp, hpMax } = ourSideBase;
    const isOver = gameStage === EvoluGameStage.Preparation || (gameStage === EvoluGameStage.End && hp > 0);
    return isOver ? 0 : Math.floor(this.cards.length * (1 - hp / hpMax));
  }

  private loseCards(): void {
    const { lost } = this;
    let returning = 0;
    this.cards.forEach((card, i) => {
      if (i < lost && !card.isDown) card.fall();
      else if (i >= lost && card.isDown) card.standUp(STEP * returning++);
    });
  }

  private swing(dt: number): void {
    this.time += dt;
    this.speed -= (SWING.back * this.lean + SWING.rest * this.speed) * dt;
    this.lean += this.speed * dt;
    const degrees = SWAY.degrees + SWAY.each * this.lost;
    const angle = this.lean + degrees * Math.sin((this.time / SWAY.seconds) * 2 * Math.PI);
    this.tower.angle = angle;
    this.balancing.node.angle = BALANCE * angle;
  }
}
