import type { Vec2 } from '@/engine';
import type { Unit } from './Dragon';
import { GameStatus } from './GameStatus';
import { type Box, boxesMeet } from './outline';
import type { SwordsGame } from './SwordsGame';
import { SIZES } from './sizes';
import type { TreeInfo } from './Wood';

export interface RoleView {
  /** `amount` is 0 when only the number changed. */
  hurt?(amount: number): void;
  levelUp?(): void;
}

const FULL = 100;
const SPEED = 4 * 50;
/** What the child keeps between itself and the window's edges during a fight: left, right, bottom, top. */
const MARGIN = { left: 80, right: 50, bottom: 80, top: 150 };
const HURT = 25;
/** Seconds. */
const SCAN = 1;
const CONTACT = 0.2;
const IMMUNE = 1;
/** Around the child, in px. */
const PICK_UP = 100;
const TREE_DISTANCE = 80;
/** Out of a wall, in px per step. */
const PUSH = 5;

/** The child: where it walks, what it feels and what it learns. */
export class Role implements Vec2 {
  view: RoleView = {};
  x = 0;
  y = 0;
  /** Degrees, counter-clockwise from the right; null: it stands. */
  angle: number | null = null;
  playerHP = FULL;
  level = 0;
  /** Wood towards the next level. */
  exNum = 0;
  levelBar = 0;
  /** Swords for it. */
  rewardNum = 0;
  /** What swords can reach; looked up once a second. */
  treeArr: TreeInfo[] = [];
  dragonHPArr: Unit[] = [];
  private isHurt = false;

  constructor(private readonly game: SwordsGame) {
    this.readLevel();
    game.every(SCAN, () => this.scan());
    game.every(CONTACT, () => this.feel());
  }

  get isWhole(): boolean {
    return this.playerHP === FULL;
  }

  get box(): Box {
    return { x: this.x, y: this.y, halfX: SIZES.child.x / 2, halfY: SIZES.child.y / 2 };
  }

  // ---------------------------------------------------------------------------------------------- walking

  walk(dt: number): void {
    const { game, angle } = this;
    if (angle === null || game.chooseBuff) return;
    const step = SPEED * game.speedBasic * dt;
    const way = (angle * Math.PI) / 180;
    if (game.gameStatus !== GameStatus.Over) {
      this.x += Math.cos(way) * step;
      this.y += Math.sin(way) * step;
    }
    if (game.isFighting) this.stayInside();
    const found = game.wood.getSwordNearPlayer(this, PICK_UP);
    if (found) game.ring.addWeapon(found);
    this.leaveTrees();
    game.follow();
  }

  private stayInside(): void {
    const { camera, width, clearHeight: height } = this.game;
    const { left, right, bottom, top } = MARGIN;
    this.x = Math.min(Math.max(this.x, camera.x - width / 2 + left), camera.x + width / 2 - right);
    this.y = Math.min(Math.max(this.y, camera.y - height / 2 + bottom), camera.y + height / 2 - top);
    for (const wall of this.game.wallBoxes()) this.leaveWall(wall);
  }

  /** By the shortest way, a little at a time. */
  private leaveWall(wall: Box): void {
    const { box } = this;
    if (!boxesMeet(box, wall)) return;
    const left = box.x + box.halfX - (wall.x - wall.halfX);
    const right = wall.x + wall.halfX - (box.x - box.halfX);
    const up = wall.y + wall.halfY - (box.y - box.halfY);
    const down = box.y + box.halfY - (wall.y - wall.halfY);
    const least = Math.min(left, right, up, down);
    if (least === left) this.x -= PUSH;
    else if (least === right) this.x += PUSH;
    else if (least === up) this.y += PUSH;
    else this.y -= PUSH;
  }

  private leaveTrees(): void {
    for (const tree of this.game.wood.getTreesNearPlayer(this, PICK_UP)) {
      const dx = this.x - tree.x;
      const dy = this.y - tree.y;
      const far = Math.hypot(dx, dy);
      if (far === 0 || far >= TREE_DISTANCE) continue;
      this.x += (dx / far) * (TREE_DISTANCE - far);
      this.y += (dy / far) * (TREE_DISTANCE - far);
    }
  }

  // ---------------------------------------------------------------------------------------------- the dragon's touch

  private scan(): void {
    const { game } = this;
    const radius = 200 * game.weaponScale;
    const isOn = game.gameStatus === GameStatus.Fight && !game.chooseBuff;
    this.dragonHPArr = isOn ? game.getColliderItemArr(this, radius) : [];
    this.treeArr = game.wood.getTreesNearPlayer(this, radius);
  }

  private feel(): void {
    const { game, box } = this;
    if (!game.isFighting || game.chooseBuff || this.isHurt) return;
    const touches = this.dragonHPArr.some((unit) => {
      const other = game.boxOf(unit);
      return other && boxesMeet(box, other);
    });
    if (!touches) return;
    this.isHurt = true;
    game.later(IMMUNE, () => {
      this.isHurt = false;
    });
    this.setPlayerHurt(HURT);
  }

  /** 0 only brings a number that was changed back into its limits. */
  setPlayerHurt(amount: number): void {
    this.playerHP = Math.min(Math.max(this.playerHP - amount, 0), FULL);
    this.view.hurt?.(amount);
    if (this.playerHP === 0) this.game.LoseTheGame();
  }

  // ---------------------------------------------------------------------------------------------- learning

  /** One piece of wood. */
  levelUP(): void {
    this.exNum++;
    if (this.exNum < this.levelBar) return;
    this.level++;
    this.exNum = 0;
    this.game.ring.resetWeaponAddNum(this.rewardNum);
    this.readLevel();
    this.playerHP = FULL;
    this.view.levelUp?.();
  }

  /** Beyond the table its last row goes on. */
  private readLevel(): void {
    const row = this.game.tables.getCharacterLevelCfgByLevel(this.level + 1);
    if (!row) return;
    this.levelBar = row.requiredExp;
    this.rewardNum = row.rewardNum;
  }
}
