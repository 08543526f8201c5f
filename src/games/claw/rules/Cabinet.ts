import { type PlainBody, type PlainShape, PlainWorld } from '@/engine/physics';
import { Utils } from '@/framework';
import { GameParameter } from '../../lanegame/parameters';
import { Agenda } from '../../shared/Agenda';
import type { ClawMachineGameData } from '../ClawMachineGameData';
import { ClawParameter } from '../names';
import { Claw, HandStatus } from './Claw';
import type { MachineView } from './MachineView';
import { around, BALL, BOX, BUCKET, STONE, TUB, WALLS } from './plan';

export type PrizeKind = 'role' | 'box' | 'stone';

export interface Prize {
  readonly kind: PrizeKind;
  /** Of the soldier, both from 1 on. */
  readonly itemType: number;
  readonly itemAge: number;
  readonly body: PlainBody;
}

const STEP = 1 / 60;
/** Sums of frames aren't exact. */
const EARLY = 1e-9;
/** A frame never makes up for more steps. */
const MOST_STEPS = 8;
const GRAVITY = 1440;
const FALL = { scale: 1.4, speed: 200, x: 150, y: -300 };
/** Each refill; the toys' number is a parameter. */
const STONES = 0;
const BOXES = 1;
/** Grabs from one refill to the next. */
const addNewItemNum = 1;
/** A pile up to here is high enough. */
const LIMIT = { x: -200, y: -600 };
const TYPES = [
  { type: 1, weight: 4 },
  { type: 2, weight: 4 },
  { type: 3, weight: 2 },
];

const HOP = { far: 160, high: 260 };
/** Grabs in a row that bring nothing, and what then goes through the pile. */
const PATIENCE = 3;
const SHAKE = { far: 250, high: 480 };

/** Of the closing hooks: to both sides, and down to the middle of what they still lift. */
const REACH = { aside: 35, low: -592 };
/** Seconds by which a finger is later than the eye. */
const LATE = 0.1;

/**
 * From the floor upwards, six in a row from the right. So high a pile gives something to everybody's first grab, and a
 * gift lies within reach.
 */
const START = 'stone role box stone box role role box role stone role box role role role box role role'.split(
  ' ',
) as PrizeKind[];
const ROW = { from: 260, step: -70, floor: -680, high: 70, of: 6, loose: 10 };

const STONE_SHAPE: PlainShape = { outline: around(STONE), density: 3, friction: 0.6 };
const SHAPES: Record<PrizeKind, readonly PlainShape[]> = {
  // A weight at the bottom turns each face up again.
  role: [
    { radius: BALL, friction: 0.3, restitution: 0.1 },
    { radius: 12, offset: { x: 0, y: -18 }, density: 6, friction: 0.3, restitution: 0.1 },
  ],
  box: [
    {
      ...{ friction: 0.3, restitution: 0.05 },
      outline: around([
        [-BOX.w / 2, -BOX.h / 2],
        [BOX.w / 2, -BOX.h / 2],
        [BOX.w / 2, BOX.h / 2],
        [-BOX.w / 2, BOX.h / 2],
      ]),
    },
  ],
  stone: [STONE_SHAPE],
};

/** The claw machine without a picture: walls, prizes, the claw and its rest, and the bucket that pays. */
export class Cabinet {
  readonly prizes: Prize[] = [];
  readonly claw: Claw;
  view: Partial<MachineView> = {};
  /** Grabs that reached the bucket. */
  grabTimes = 0;
  /** The claw rests: for how long in all, and for how long already. */
  isCD = false;
  handCDMax: number;
  handCD: number;
  isPaused = false;
  private readonly world = new PlainWorld(GRAVITY);
  /** Who is on the way into the cabinet. */
  private readonly coming = new Agenda();
  private held = new Set<Prize>();
  private misses = 0;
  /** Where the claw came down last. */
  private cameDown = 0;
  private time = 0;

  constructor(private readonly game: ClawMachineGameData) {
    for (const { x, y, outline } of WALLS) {
      this.world.add({ type: 'static', x, y, shapes: [{ outline: around(outline, x, y) }] });
    }
    const speed = (id: number): number => 2 * this.parameter(id);
    this.claw = new Claw(this.world, speed(ClawParameter.Down), speed(ClawParameter.Sideways), (status) =>
      this.onStatus(status),
    );
    this.handCD = this.handCDMax = this.parameter(GameParameter.DiceCD);
    START.forEach((kind, i) => {
      const x = ROW.from + (i % ROW.of) * ROW.step + ROW.loose * this.game.random();
      this.add(kind, x, ROW.floor + ROW.high * Math.floor(i / ROW.of));
    });
  }

  private parameter(id: number): number {
    return this.game.profile.tables.getParamCfgValue(id);
  }

  /** How far the picture is between the last two steps. */
  get share(): number {
    return this.time / STEP;
  }

  /** False when the claw is busy or rests. */
  grab(): boolean {
    if (this.isCD || !this.claw.grab()) return false;
    this.isCD = true;
    this.handCD = 0;
    this.handCDMax = this.parameter(GameParameter.DiceCD) - this.game.cdsubTime;
    return true;
  }

  /** What the claw would bring up from here: whatever lies on top, if it lies high enough. Stones don't count. */
  under(x: number): Prize | null {
    const near = this.prizes.filter(({ body }) => Math.abs(body.x - x) < REACH.aside);
    const top = near.reduce<Prize | null>((best, one) => (best && best.body.y >= one.body.y ? best : one), null);
    return top && top.kind !== 'stone' && top.body.y > REACH.low ? top : null;
  }

  /** What somebody gets who taps now. */
  get target(): Prize | null {
    const isReady = !this.isCD && this.claw.handStatus === HandStatus.Patrol;
    return isReady ? this.under(this.claw.ahead(LATE)) : null;
  }

  /** Whether there is a place for a good grab. */
  private get isWorthIt(): boolean {
    return this.prizes.some(({ body: { x } }) => x > TUB.left && x < TUB.right && this.under(x));
  }

  pauseGame(isPaused: boolean): void {
    this.isPaused = isPaused;
    if (isPaused) for (const { body } of this.prizes) body.move(0, 0);
  }

  /** Time passes in steps of one length, whatever the frames are like. */
  step(dt: number): void {
    this.time = Math.min(this.time + dt, STEP * MOST_STEPS);
    while (this.time > STEP - EARLY) {
      this.time -= STEP;
      this.claw.release(STEP, this.isPaused);
      if (!this.isPaused) this.tick();
    }
  }

  private tick(): void {
    this.rest();
    this.coming.pass(STEP);
    this.world.step(STEP);
    this.claw.step();
    this.watchLoad();
    for (const prize of [...this.prizes]) if (isInBucket(prize.body)) this.deliver(prize);
  }

  private rest(): void {
    if (!this.isCD) return;
    this.handCD = Math.min(this.handCD + STEP, this.handCDMax);
    if (this.handCD < this.handCDMax) return;
    this.isCD = false;
    this.view.clawRested?.();
  }

  private onStatus(status: HandStatus): void {
    if (status === HandStatus.Close) this.cameDown = this.claw.ahead(0);
    if (status === HandStatus.Release) this.addGrabTimes();
    if (status === HandStatus.Return) {
      this.free();
      if (++this.misses >= PATIENCE || !this.isWorthIt) this.shake();
    }
    this.view.clawBegins?.(status);
  }

  // ---------------------------------------------------------------------------------------------- prizes

  private addGrabTimes(): void {
    this.grabTimes++;
    if (this.grabTimes % addNewItemNum === 0 && !this.atLimitLine()) this.addNewItem();
  }

  atLimitLine(): boolean {
    return this.prizes.some(({ body }) => body.y >= LIMIT.y && body.x >= LIMIT.x);
  }

  /** They drop in one by one within a second. */
  addNewItem(): void {
    const toys = this.parameter(ClawParameter.Refill) - 1;
    const kinds = { stone: STONES, box: BOXES, role: toys };
    for (const [kind, count] of Object.entries(kinds)) {
      for (let i = 0; i < count; i++) this.coming.in(this.game.random(), () => this.dropIn(kind as PrizeKind));
    }
  }

  private dropIn(kind: PrizeKind): void {
    this.add(kind, FALL.x * this.game.random(), FALL.y, FALL.speed);
  }

  /** `itemType` of a toy: by default any, the heavy ones seldom. */
  add(kind: PrizeKind, x: number, y: number, speed = 0, itemType = Utils.weight_rand(TYPES).type): Prize {
    const angle = kind === 'role' ? 0 : 60 * (this.game.random() - 0.5);
    const look = { gravityScale: FALL.scale, angularDamping: 1, shapes: SHAPES[kind] };
    const body = this.world.add({ type: 'dynamic', x, y, angle, ...look });
    body.move(0, -speed);
    const prize = { kind, itemType, itemAge: this.game.toyAge(), body };
    this.prizes.push(prize);
    this.view.prizeAdded?.(prize);
    return prize;
  }

  private remove(prize: Prize): void {
    this.prizes.splice(this.prizes.indexOf(prize), 1);
    this.world.remove(prize.body);
    this.view.prizeRemoved?.(prize);
  }

  /** Whoever lies where the claw never comes hops back to the others. */
  private free(): void {
    for (const { body } of this.prizes) {
      if (body.y < TUB.shoulder - BALL) continue;
      if (body.x < TUB.left) body.move(HOP.far, HOP.high);
      else if (body.x > TUB.right) body.move(-HOP.far, HOP.high);
    }
  }

  /** Whoever gets nothing for a while finds the pile where he grabs. */
  private shake(): void {
    this.misses = 0;
    const { far, high } = SHAKE;
    for (const { body } of this.prizes) {
      const aside = 2 * (this.cameDown - body.x);
      body.move(Math.min(Math.max(aside, -far), far), high * (0.5 + 0.5 * this.game.random()));
    }
    this.view.pileShaken?.();
  }

  private watchLoad(): void {
    const { claw, held } = this;
    const now = new Set(this.prizes.filter(({ body }) => claw.holds(body.x, body.y)));
    if (claw.handStatus === HandStatus.Carry) {
      for (const prize of held) if (!now.has(prize)) this.view.prizeSlipped?.(prize);
    }
    this.held = now;
  }

  /** Something hangs in the hooks. */
  get isLoaded(): boolean {
    return this.held.size > 0;
  }

  private deliver(prize: Prize): void {
    if (!this.game.deliver(prize)) return;
    this.misses = 0;
    this.view.prizeDelivered?.(prize);
    this.remove(prize);
  }
}

const isInBucket = ({ x, y }: PlainBody): boolean => x < TUB.left && y < BUCKET.rim;
