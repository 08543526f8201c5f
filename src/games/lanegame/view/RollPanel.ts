import { Button, type Label, type Node, type Skeleton, type SkeletonData, type Sprite } from '@/engine';
import { drawSome } from '../../shared/draw';
import { playOnce } from '../../shared/playOnce';
import type { LaneGame } from '../rules/LaneGame';
import { type Faces, Throw } from '../rules/Throw';
import { showClock } from './clock';
import type { Machine } from './LaneGameCtrl';
import { LanePanel } from './LanePanel';

/** Of the dice, for each age. */
export const LOOKS = 3;
/** Seconds between the dice, and until they are read. */
const APART = 0.1;
const READ = 1.2;

/** Three dice under the lane. When they have rested, a tap throws them. */
export abstract class RollPanel<G extends LaneGame = LaneGame> extends LanePanel implements Machine<G> {
  /** Time until the enemy's next age; its parent is hidden when there is none. */
  labTime!: Label;
  spDice1!: Skeleton;
  spDice2!: Skeleton;
  spDice3!: Skeleton;
  /** Looks of age after age. */
  spDiceList: SkeletonData[] = [];
  /** Shown when three are alike. */
  spDiceEff: Skeleton[] = [];
  sprPro!: Sprite;
  btnDice!: Node;
  gameData!: G;
  protected throws!: Throw;

  protected get dice(): readonly Skeleton[] {
    return [this.spDice1, this.spDice2, this.spDice3];
  }

  /** The faces of the last throw. */
  get otuDic(): Faces | null {
    return this.throws?.faces ?? null;
  }

  override start(): void {
    this.btnDice.on('touchend', this.onClickDice, this);
    for (const effect of this.spDiceEff) effect.node.active = false;
  }

  init(gameData: G): void {
    this.gameData = gameData;
    this.throws = new Throw(gameData);
    this.updateExpInfo();
    this.upLevel();
  }

  updateExpInfo(): void {
    const { diceTime, diceTimeMax } = this.gameData;
    this.sprPro.fillRange = 1 - Math.min(Math.max(diceTime / diceTimeMax || 0, 0), 1);
    showClock(this.labTime, this.gameData.baseUpgradeTime);
    this.btnDice.getComponent(Button)!.interactable = diceTime <= 0;
  }

  upLevel(): void {
    const first = LOOKS * (this.gameData.ourSideBaseID - 1);
    this.dice.forEach((die, i) => {
      const look = this.spDiceList[first + i] ?? die.data;
      const isNew = look !== die.data;
      die.data = look;
      this.showFace(die, this.otuDic?.[i] ?? 1);
      if (isNew) this.greetAge(die);
    });
  }

  protected showFace(die: Skeleton, face: number): void {
    die.skin = `touzi_skin_${face}`;
  }

  /** What a die does in its new look. */
  protected greetAge(_die: Skeleton): void {}

  onClickDice(): void {
    const { gameData } = this;
    if (!gameData?.isOpen) return;
    if (gameData.diceTime >= 0) {
      this.refuse();
      return;
    }
    gameData.diceTime = gameData.diceTimeMax;
    this.updateExpInfo();
    this.doDice(this.throws.draw());
  }

  /** Somebody wanted to throw too early. */
  protected refuse(): void {}

  /** One after the other, in any order. */
  protected doDice(faces: Faces): void {
    drawSome([0, 1, 2], 3).forEach((die, place) => {
      this.scheduleOnce(() => this.reveal(this.dice[die]!, faces[die]!), place * APART);
    });
    this.scheduleOnce(() => this.showDice(faces), READ);
  }

  protected reveal(die: Skeleton, face: number): void {
    this.showFace(die, face);
    die.setAnimation(0, 'animation');
  }

  protected showDice(faces: Faces): void {
    if (this.throws.isTriple) {
      for (const effect of this.spDiceEff) playOnce(effect);
      for (const die of this.dice) die.setAnimation(0, 'animation2');
    }
    this.throws.pay(faces);
  }
}
