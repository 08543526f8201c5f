import type { Vec2 } from '@/engine';
import type { Unit } from './Dragon';
import type { Blade } from './outline';
import type { SwordsGame } from './SwordsGame';
import { SIZES } from './sizes';
import type { TreeInfo } from './Wood';

export interface Sword {
  /** Hits on the dragon that are left. */
  naiJiu: number;
  /** What it has hit and still touches. */
  readonly attackedObjects: Set<TreeInfo | Unit>;
}

export interface RingView {
  added?(count: number): void;
  /** A hit on the dragon. */
  struck?(sword: Sword): void;
  broke?(sword: Sword): void;
}

const FIRST_SCALE = 2;
const MOST_SCALE = 5;
/** Seconds without a sword until the game is lost. */
const GRACE = 2;

/** The swords that turn around the child: ten at most, and the others in reserve. */
export class SwordRing {
  view: RingView = {};
  /** All swords that are held. */
  weaponNum = 1;
  readonly weaponMax = 10;
  /** Those on the ring, in their order. */
  weaponPool: Sword[] = [];
  /** What the last full bar gave; before, what the first will give. */
  weaponAddNum: number;
  /** Degrees, clockwise. */
  accumulatedRotation = 0;

  constructor(private readonly game: SwordsGame) {
    this.weaponAddNum = game.tables.getCharacterLevelCfgByLevel(1)!.rewardNum;
    this.layOut();
  }

  turn(dt: number): void {
    this.accumulatedRotation = (this.accumulatedRotation + 360 * this.game.waeponRotateSpeed * dt) % 360;
  }

  /** Degrees of a sword on the ring, counter-clockwise. */
  angleOf(index: number): number {
    return index * (360 / this.weaponPool.length);
  }

  /** It grows along with its swords, so that a fifth more is a fifth more of the first sword. */
  get scale(): number {
    const { weaponScale } = this.game;
    return (SIZES.ring * FIRST_SCALE * (1 + weaponScale - FIRST_SCALE)) / weaponScale;
  }

  /** From the middle of the ring; lengths grow with the swords. */
  bladeOf(index: number, middle: Vec2): Blade {
    const size = this.game.weaponScale * this.scale;
    const { from, w, h } = SIZES.sword;
    const angle = ((this.angleOf(index) - this.accumulatedRotation) * Math.PI) / 180;
    const along = { x: -Math.sin(angle), y: Math.cos(angle) };
    const far = (from + h / 2) * size;
    return {
      x: middle.x + along.x * far,
      y: middle.y + along.y * far,
      along,
      halfLong: (h / 2) * size,
      halfThick: (w / 2) * size,
    };
  }

  /** How far the tips reach from the middle. */
  get reach(): number {
    const { from, h } = SIZES.sword;
    return (from + h) * this.game.weaponScale * this.scale;
  }

  addWeapon(count: number): void {
    this.weaponNum += count;
    this.layOut();
    this.view.added?.(count);
  }

  /** The bar is full. */
  resetWeaponAddNum(count: number): void {
    this.weaponAddNum = count;
    this.addWeapon(count);
  }

  /** A sword has hit the dragon. */
  wear(sword: Sword): void {
    sword.naiJiu--;
    this.view.struck?.(sword);
    if (sword.naiJiu > 0) return;
    this.view.broke?.(sword);
    if (this.weaponNum > this.weaponMax) {
      // One of the reserve takes its place.
      sword.naiJiu = this.game.weaponNaijiu;
      this.weaponNum--;
    } else this.delWeapon(sword);
  }

  delWeapon(sword: Sword | undefined): void {
    const index = this.weaponPool.indexOf(sword!);
    if (index < 0) return;
    this.weaponNum--;
    this.weaponPool.splice(index, 1);
    this.layOut();
    if (this.weaponNum > 0) return;
    this.awaitSword();
  }

  /** Nobody loses while choosing a gift: it may be swords. */
  private awaitSword(): void {
    this.game.later(GRACE, () => {
      if (this.weaponNum > 0) return;
      if (this.game.chooseBuff) this.awaitSword();
      else this.game.LoseTheGame();
    });
  }

  clearWeapon(): void {
    this.weaponNum = 0;
    this.weaponPool = [];
  }

  updateWeaponNaijiu(): void {
    for (const sword of this.weaponPool) sword.naiJiu = this.game.weaponNaijiu;
  }

  updateWeaponScale(): void {
    this.game.weaponScale = Math.min(this.game.weaponScale, MOST_SCALE);
  }

  private layOut(): void {
    while (this.weaponPool.length < Math.min(this.weaponNum, this.weaponMax))
      this.weaponPool.push({ naiJiu: this.game.weaponNaijiu, attackedObjects: new Set() });
  }
}
