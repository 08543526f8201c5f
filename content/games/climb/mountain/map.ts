import { FLIGHTS, FOOT, type Rock, STEP, SUMMIT } from './mountain';
import { outlineOf } from './outline';
import { SHAPES } from './shapes';
import { SLOPE } from './views';

/** One thing of the map, as the game reads it. */
export interface MapRecord {
  name: string;
  position: { x: number; y: number };
  angle: number;
  scale: { x: number; y: number };
  /** The container that it stands in. */
  parent: string;
}

/** Each land has its own ground, smooth cliffs, slopes behind and inside. */
const SURFACES = [
  { from: 0, ground: 'meadow', cliff: 'bluff', slide: 'chute', slope: 'valley', inside: 'earth' },
  { from: 2, ground: 'plateau', cliff: 'bluff', slide: 'chute', slope: 'ruins', inside: 'sandstone' },
  { from: 7, ground: 'snowfield', cliff: 'glacier', slide: 'icechute', slope: 'snows', inside: 'ice' },
  { from: 12, ground: 'moonfield', cliff: 'glacier', slide: 'icechute', slope: 'heights', inside: 'moonstone' },
] as const;

/** The lands with the heights at which they begin. */
export const LANDS = SURFACES.map((land) => ({ ...land, y: FOOT.y + STEP.y * land.from }));

/** What stands on the terraces, in nobody's way. New clothes hang one flight before the next land begins. */
const SIGHTS: Record<number, readonly (readonly [name: string, x: number, y?: number])[]> = {
  0: [
    ['trunk', -460, -14],
    // One above the other, where no ledge is behind them.
    ['signSwing', -20, 125],
    ['signPull', -20],
    ['checkPoint1', 130],
  ],
  1: [['checkPoint2', 140]],
  2: [['signSlick', 110]],
  6: [['checkPoint3', 140]],
  11: [['checkPoint4', 140]],
  [FLIGHTS.length]: [
    ['checkPointWin', 700, 340],
    ['rocket', 1130, -20],
  ],
};

/** Two pieces reach from one terrace down into the next. */
const CLIFF = { x: 160, y: [-350, -850] };
const GROUND = { x: 620, y: -56, w: 1240 };
const SLIDE = { x: 735, y: 178 };
/** Behind the cliff. */
const INSIDE_X = STEP.x / 2 + 100;
const terraces = Array.from({ length: FLIGHTS.length + 1 }, (_, i) => i);

/** The containers stand in the middle of their flights; the first of each kind holds the start. */
export const CONTAINERS = ['bgmap', 'map'].flatMap((kind) =>
  terraces.map((flight) => ({
    name: `${kind}${flight + 1}`,
    flight,
    x: FOOT.x + STEP.x * (flight + 0.5),
    y: FOOT.y + STEP.y * (flight + 0.5),
  })),
);

/** The whole mountain, by container. */
export function mapTable(): Record<string, MapRecord[]> {
  return Object.fromEntries(
    CONTAINERS.map(({ name, flight }) => [name, name.startsWith('bg') ? viewOf(name, flight) : rocksOf(name, flight)]),
  );
}

const landOf = (flight: number) => LANDS.findLast(({ from }) => flight >= from)!;

/** From the middle of a rock to its highest point. */
function heightOf([name, , , angle = 0, [wide, high] = [1, 1]]: Rock): number {
  const turn = (angle * Math.PI) / 180;
  return Math.max(
    ...outlineOf(SHAPES[name].solid).map(({ x, y }) => x * wide * Math.sin(turn) + y * high * Math.cos(turn)),
  );
}

/** Makes records for things that are placed from the left end of a terrace. */
function records(parent: string) {
  const list: MapRecord[] = [];
  const put = (name: string, x: number, y: number, angle = 0, [wide, high]: readonly number[] = [1, 1]) =>
    list.push({
      name,
      position: { x: x - STEP.x / 2, y: y - STEP.y / 2 },
      angle,
      scale: { x: wide, y: high },
      parent,
    });
  return { list, put };
}

function viewOf(parent: string, flight: number): MapRecord[] {
  const { list, put } = records(parent);
  const { slope, inside } = landOf(flight);
  if (flight < FLIGHTS.length) put(slope, SLOPE.w / 2, SLOPE.h / 2 - SLOPE.foot);
  // As deep as a tall window looks; there it is still the land below.
  const below = landOf(Math.max(flight - 1, 0)).inside;
  // At both ends of the world the ground goes on.
  const columns = [flight ? 0 : -1, 0, flight < FLIGHTS.length ? 0 : 1];
  for (const column of new Set(columns)) {
    put(inside, INSIDE_X + STEP.x * column, -STEP.y / 2);
    put(below, INSIDE_X + STEP.x * column, -STEP.y * 1.5);
  }
  return list;
}

function rocksOf(parent: string, flight: number): MapRecord[] {
  const { list, put } = records(parent);
  const { ground, cliff, slide } = landOf(flight);
  const way = FLIGHTS[flight] ?? SUMMIT;
  for (const rock of way) {
    const [name, x, top, angle, stretch] = rock;
    put(name, x, top - heightOf(rock), angle, stretch);
  }
  if (flight) for (const y of CLIFF.y) put(cliff, CLIFF.x, y);
  if (way !== SUMMIT) put(slide, SLIDE.x, SLIDE.y);
  if (flight) put(ground, GROUND.x, GROUND.y);
  else {
    // No edge where the meadow goes on.
    put(ground, GROUND.x + 40, GROUND.y, 0, [-1, 1]);
    put(ground, GROUND.x - GROUND.w, GROUND.y);
    // Before the old tree, which is only looked at.
    put('edge', -350, 1400);
  }
  if (way === SUMMIT) {
    put(ground, GROUND.x + GROUND.w, GROUND.y, 0, [-1, 1]);
    put('edge', 1300, 1400);
  }
  for (const [name, x, y = 0] of SIGHTS[flight] ?? []) put(name, x, y);
  return list;
}
