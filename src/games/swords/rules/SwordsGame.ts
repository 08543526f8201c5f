import { Scheduler, type Vec2 } from '@/engine';
import type { RSD_DataMgr } from '../RSD_DataMgr';
import { Dragon, SEGMENTS, type Unit } from './Dragon';
import { GameStatus } from './GameStatus';
import { type Box, bladeMeets, boxesMeet } from './outline';
import { Role } from './Role';
import { type Sword, SwordRing } from './SwordRing';
import { type Area, type TreeInfo, Wood } from './Wood';

export interface GameView {
  /** `chooseBuff` holds the game until somebody has chosen. */
  setBuffWindow?(treasure: string): void;
  over?(isWon: boolean): void;
}

export interface DragonView {
  /** One comes, or the last of one is gone. */
  changed?(): void;
  struck?(unit: Unit, damage: number, isCrit: boolean): void;
  /** `places`: where its segments were, from the head; null for those that weren't there yet. */
  died?(unit: Unit, places: readonly (Vec2 | null)[]): void;
}

/** The game moves in steps of this length, whatever the display draws. */
export const STEP = 1 / 60;
const LEVELS = 5;
/** Units of each level's dragon. */
const UNITS = [20, 40, 80, 100, 100];
const FIRST_ROW = 3000001;
/** Seconds. */
const LAST_CALL = 1;
const TREE_FALLS = 0.3;
const REST = 0.15;
/** The way of the logs that can be seen. */
export const LOG = { rise: 0.05, alone: 0.5, wait: 0.02, flight: 0.2 };
/** Wood of a tree whose row names none, and of a unit. */
const USUAL = 10;

/** A whole run, without a picture: five evenings of cutting wood, each with a dragon at its end. */
export class SwordsGame {
  view: GameView = {};
  dragonView: DragonView = {};
  weaponAttackDamage: number;
  /** Turns of the ring per second. */
  waeponRotateSpeed: number;
  /** Hits that a sword stands. */
  weaponNaijiu: number;
  weaponScale = 2;
  weaponBaoji: number;
  weaponBaoshang: number;
  experienceBasic = 1;
  speedBasic = 1;

  gameStatus = GameStatus.Collect;
  /** Seconds of the present collect phase. */
  timeMax: number;
  timeNow = 0;
  /** Whole seconds that are left of it. */
  timeFloor: number;
  isEnterBossFight = false;
  isFight = false;
  /** Somebody chooses a gift: child and dragon stand still. */
  chooseBuff = false;

  /** Stands on the child, and still during a fight. */
  readonly camera: { x: number; y: number } = { x: 0, y: 0 };
  /** Of the window, between a phone's camera and its rounded corners: there the dragon winds, and the child stays. */
  clearHeight: number;
  readonly wood: Wood;
  readonly ring: SwordRing;
  readonly role: Role;
  dragon: Dragon | null = null;
  private readonly timers = new Scheduler();
  private steps = 0;

  constructor(
    readonly tables: RSD_DataMgr,
    readonly width: number,
    public height: number,
    areas: readonly Area[] = [],
    readonly random: () => number = Math.random,
    public gameLevel = 1,
  ) {
    this.weaponAttackDamage = tables.getNumber('basicATK');
    this.waeponRotateSpeed = tables.getNumber('basicASPD');
    this.weaponNaijiu = tables.getNumber('weaponryEndurance');
    this.weaponBaoji = tables.getNumber('basicCrit');
    this.weaponBaoshang = tables.getNumber('critDamage');
    this.timeMax = this.timeFloor = tables.getNumber('collectionTime', gameLevel);
    this.clearHeight = height;
    this.wood = new Wood({ width: width / 1.2, height }, areas, random);
    this.ring = new SwordRing(this);
    this.role = new Role(this);
    this.wood.updatePlayerTile(this.role);
  }

  /** The window has another height, and `clear` of it between a phone's camera and its rounded corners. */
  resize(height: number, clear: number): void {
    const { camera, role, dragon, wood } = this;
    const child = { x: role.x - camera.x, y: role.y - camera.y };
    dragon?.resize(clear, child);
    role.y = camera.y + child.y;
    this.height = height;
    this.clearHeight = clear;
    wood.resize(height, camera);
  }

  /** While the dragon is there. */
  get isFighting(): boolean {
    return this.gameStatus === GameStatus.Fight || this.gameStatus === GameStatus.Reform;
  }

  /** Of the whole run. */
  get seconds(): number {
    return this.steps * STEP;
  }

  later(seconds: number, fn: () => void): void {
    this.timers.scheduleOnce(fn, this, seconds);
  }

  every(seconds: number, fn: () => void): void {
    this.timers.schedule(fn, this, seconds);
  }

  step(): void {
    this.steps++;
    this.timers.begin(this.steps * STEP, this.steps);
    this.timers.run();
    this.role.walk(STEP);
    this.ring.turn(STEP);
    if (this.gameStatus !== GameStatus.Over) this.cut();
    this.wood.step(STEP, this.isFighting, this.tables.getNumber('randomDropNumber', this.gameLevel));
    this.updateTime();
    if (this.dragon) this.moveDragon(this.dragon);
  }

  /** The child has walked. */
  follow(): void {
    if (this.isFighting) return;
    this.camera.x = this.role.x;
    this.camera.y = this.role.y;
    this.wood.updatePlayerTile(this.role);
  }

  // ---------------------------------------------------------------------------------------------- time

  private updateTime(): void {
    if (this.gameStatus === GameStatus.Fight) this.isFight = true;
    if (this.gameStatus !== GameStatus.Collect) return;
    this.timeNow += STEP;
    this.timeFloor = this.timeMax - Math.floor(this.timeNow + STEP / 2);
    if (this.timeFloor > 0 || this.isEnterBossFight) return;
    this.isEnterBossFight = true;
    this.later(LAST_CALL, () => this.enterBossFight());
  }

  private enterBossFight(): void {
    if (this.gameStatus !== GameStatus.Collect) return;
    this.gameStatus = GameStatus.Fight;
    this.timeNow = 0;
    this.timeFloor = this.timeMax;
    if (this.gameLevel < LEVELS) this.timeMax = this.tables.getNumber('collectionTime', this.gameLevel + 1);
    this.setDragonBirth(this.gameLevel);
  }

  /** The dragon has lost its last unit. */
  private exitBossFight(): void {
    this.dragon = null;
    this.role.dragonHPArr = [];
    this.dragonView.changed?.();
    this.goOn();
  }

  /** On to the next evening, or to the end: the gift out of the last pillow is chosen in peace. */
  private goOn(): void {
    this.later(REST, () => {
      if (this.gameStatus === GameStatus.Over) return;
      if (this.chooseBuff) {
        this.goOn();
        return;
      }
      this.isFight = this.isEnterBossFight = false;
      if (this.gameLevel === LEVELS) {
        this.end(true);
        return;
      }
      this.gameLevel++;
      this.gameStatus = GameStatus.Collect;
      this.follow();
    });
  }

  LoseTheGame(): void {
    if (this.gameStatus === GameStatus.Over) return;
    this.ring.clearWeapon();
    this.end(false);
  }

  private end(isWon: boolean): void {
    this.gameStatus = GameStatus.Over;
    this.view.over?.(isWon);
  }

  // ---------------------------------------------------------------------------------------------- the dragon

  private setDragonBirth(level: number): void {
    const first = FIRST_ROW + 1000 * (level - 1);
    const units = Array.from({ length: UNITS[level - 1]! }, (_, i): Unit => {
      const { id, dragonHp, dragonExp, treasureType } = this.tables.getDragonCfgByID(first + i)!;
      return { id, hp: dragonHp, exp: dragonExp, treasure: treasureType ?? '', segments: 0 };
    });
    this.dragon = new Dragon(units, this.width, this.clearHeight, STEP);
    this.dragonView.changed?.();
  }

  private moveDragon(dragon: Dragon): void {
    if (this.gameStatus === GameStatus.Reform) this.gameStatus = GameStatus.Fight;
    dragon.bear();
    if (dragon.isGoBack) {
      if (dragon.pullBack() && this.gameStatus !== GameStatus.Over) this.gameStatus = GameStatus.Reform;
    } else if (!this.chooseBuff && this.gameStatus !== GameStatus.Over) {
      dragon.crawl();
      if (dragon.isClosed) this.LoseTheGame();
    }
  }

  /** Where a unit can be hit, in the wood. */
  boxOf(unit: Unit): Box | null {
    const index = this.dragon?.units.indexOf(unit) ?? -1;
    const box = index < 0 ? null : this.dragon!.boxOf(index);
    return box && this.inWood(box);
  }

  wallBoxes(): Box[] {
    return this.dragon?.walls.map((wall) => this.inWood(this.dragon!.wallBox(wall))) ?? [];
  }

  private inWood({ x, y, halfX, halfY }: Box): Box {
    return { x: x + this.camera.x, y: y + this.camera.y, halfX, halfY };
  }

  getColliderItemArr({ x, y }: Vec2, radius: number): Unit[] {
    return (this.dragon?.units ?? []).filter((unit) => {
      const box = this.boxOf(unit);
      return box && (box.x - x) ** 2 + (box.y - y) ** 2 <= radius * radius;
    });
  }

  // ---------------------------------------------------------------------------------------------- swords

  /** Each thing is hit once as a sword sweeps through it. */
  private cut(): void {
    const { ring, role } = this;
    const targets = this.findTargets();
    for (const sword of [...ring.weaponPool]) {
      const known = sword.attackedObjects;
      if (!targets.length) {
        known.clear();
        continue;
      }
      const blade = ring.bladeOf(ring.weaponPool.indexOf(sword), role);
      const touched = targets.filter(({ box }) => bladeMeets(blade, box)).map(({ one }) => one);
      for (const one of known) if (!touched.includes(one)) known.delete(one);
      for (const one of touched) if (sword.naiJiu > 0 && !known.has(one) && this.hit(sword, one)) known.add(one);
    }
  }

  /** What the swords may reach, of all that the last look around has found. */
  private findTargets(): { one: TreeInfo | Unit; box: Box }[] {
    const { ring, role, wood } = this;
    const reach: Box = { x: role.x, y: role.y, halfX: ring.reach, halfY: ring.reach };
    const targets: { one: TreeInfo | Unit; box: Box }[] = [];
    const add = (one: TreeInfo | Unit, box: Box | null): void => {
      if (box && boxesMeet(reach, box)) targets.push({ one, box });
    };
    for (const tree of role.treeArr) if (wood.trees.has(tree)) add(tree, Wood.boxOf(tree));
    for (const unit of role.dragonHPArr) add(unit, this.boxOf(unit));
    return targets;
  }

  /** False when the target feels nothing now. */
  private hit(sword: Sword, target: TreeInfo | Unit): boolean {
    if (!('cell' in target)) return this.strike(sword, target);
    this.chop(target);
    return true;
  }

  private chop(tree: TreeInfo): void {
    const needed = this.tables.getNumber('treeDurability', this.gameLevel);
    tree.hitCnt++;
    this.wood.view.treeStruck?.(tree, tree.hitCnt <= needed);
    if (tree.hitCnt === needed) this.later(TREE_FALLS, () => this.fell(tree));
  }

  private fell(tree: TreeInfo): void {
    const { wood, role } = this;
    if (!wood.trees.has(tree)) return;
    wood.treeDown(tree);
    const count = this.tables.getNumber('treeExperiences', this.gameLevel) * this.experienceBasic || USUAL;
    wood.view.woodCut?.(tree, { x: role.x, y: role.y }, count);
    if (count === 1) this.later(LOG.rise + LOG.alone, () => role.levelUP());
    else
      for (let i = 0; i < count; i++) {
        if (i === 1 || i === 2) this.later(LOG.rise + LOG.wait * i + LOG.flight, () => role.levelUP());
        else role.levelUP();
      }
  }

  private strike(sword: Sword, unit: Unit): boolean {
    const { dragon } = this;
    if (!dragon || dragon.isGoBack || this.chooseBuff || this.gameStatus !== GameStatus.Fight) return false;
    const isCrit = this.random() <= this.weaponBaoji;
    const damage = isCrit ? Math.floor(this.weaponAttackDamage * this.weaponBaoshang) : this.weaponAttackDamage;
    unit.hp -= damage;
    this.dragonView.struck?.(unit, damage, isCrit);
    this.ring.wear(sword);
    if (unit.hp <= 0) this.kill(dragon, unit);
    return true;
  }

  private kill(dragon: Dragon, unit: Unit): void {
    const index = dragon.units.indexOf(unit);
    const places = Array.from({ length: SEGMENTS }, (_, i) => dragon.place(Dragon.partOf(index, i)));
    const isAlive = dragon.remove(unit);
    this.dragonView.died?.(unit, places);
    for (let i = 0; i < SEGMENTS * Math.ceil(unit.exp || USUAL); i++) this.role.levelUP();
    if (unit.treasure) this.offer(unit.treasure);
    if (!isAlive) this.exitBossFight();
  }

  private offer(treasure: string): void {
    this.chooseBuff = this.view.setBuffWindow !== undefined;
    this.view.setBuffWindow?.(treasure);
  }
}
