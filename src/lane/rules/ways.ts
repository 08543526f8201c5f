import { LANE } from '../layout';
import type { LaneBattle } from './LaneBattle';
import type { Troop } from './Troop';

/** How a soldier comes from the board to the lane. One without a way starts at its gate. */
export interface Way {
  /** When it leaves the board: its steps, in seconds, which answer true when it has arrived. */
  start(troop: Troop, lane: LaneBattle): (dt: number) => boolean;
  /** How large it is at first, and between which heights it becomes full-grown. */
  readonly size: number;
  readonly grows: readonly [from: number, to: number];
  /** On a parachute, from where it grows. */
  readonly isDropped: boolean;
}

const LANDING = { from: 430, to: 460 };

/** Falls onto the conveyor belt, rides it to its left end and drops to the lane. */
function ride(troop: Troop, lane: LaneBattle): (dt: number) => boolean {
  const { tape } = lane;
  const { gravity, beltSpeed, flySpeed } = lane.ride;
  let phase: 'falls' | 'rides' | 'drops' = 'falls';
  let vx = 0;
  let vy = 0;
  const fall = (dt: number): void => {
    troop.y -= vy * dt + (gravity * dt * dt) / 2;
    vy += gravity * dt;
  };
  return (dt) => {
    if (phase === 'rides') {
      troop.x -= vx * dt;
      troop.y = tape.top;
      if (troop.x + 0.1 * troop.cfg.shape.width >= tape.left) return false;
      [vx, vy, phase] = [flySpeed, 0, 'drops'];
      return false;
    }
    fall(dt);
    if (phase === 'drops') {
      troop.x -= vx * dt;
      return troop.y < -(LANDING.from + lane.random() * (LANDING.to - LANDING.from));
    }
    if (troop.y >= tape.top) return false;
    if (troop.x < tape.left) phase = 'drops';
    else {
      troop.y = tape.top;
      [vx, vy, phase] = [beltSpeed, 0, 'rides'];
    }
    return false;
  };
}
export const rideBelt: Way = { start: ride, size: LANE.rider, grows: [-95, -250], isDropped: true };

const CLIMB = { aside: 85, speed: 200 };

/** Steps aside to the left, and climbs to the height of its gate. */
function climbUp(troop: Troop, lane: LaneBattle): (dt: number) => boolean {
  const left = troop.x - CLIMB.aside;
  const { gate } = lane.ourSideBase;
  return (dt) => {
    if (troop.x > left) troop.x -= CLIMB.speed * dt;
    else troop.y += CLIMB.speed * dt;
    return troop.y >= gate.y;
  };
}
export const climb: Way = { start: climbUp, size: 0.73, grows: [LANE.gateY - 80, LANE.gateY], isDropped: false };
