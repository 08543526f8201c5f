import { cardSet } from '@content/card/cardevolutioncfg/set';
import { engine } from '@/engine';
import { EvoluCampType, LaneView } from '@/lane';
import { startPlayer } from '@/player/testing/startPlayer';
import { CardEvolutionGameDatas } from '@/worlds/card/battle/CardEvolutionGameDatas';
import { CardEvolutionPlayerMgr } from '@/worlds/card/CardEvolutionPlayerMgr';
import { cardProfile } from '@/worlds/card/cardProfile';
import { facilities, facilityState, raiseFacility, recruitPrice } from '@/worlds/shared/soldiers/facilities';
import { agePrice, soldierSlots } from '@/worlds/shared/soldiers/growth';
import { playCards } from '../cards';
import { always, average, type Buyer, careless, good, type Shelf } from './buyers';

export interface Habit {
  buyer(): Buyer;
  /** Seconds from seeing to pressing. */
  act: number;
  /** A facility may cost this share of the next age at most: the rest is saved for it. */
  thrift: number;
  /** Most purchases between two battles. */
  taps: number;
  cards: boolean;
}
const steady = (...turn: number[]): Habit => ({
  buyer: () => always(...turn),
  act: 0.6,
  thrift: 0.12,
  taps: 20,
  cards: true,
});
export const HABITS = {
  careless: { buyer: careless, act: 1.6, thrift: 1, taps: 3, cards: false },
  average: { buyer: average, act: 1, thrift: 0.12, taps: 20, cards: true },
  good: { buyer: good, act: 0.6, thrift: 0.12, taps: 20, cards: true },
  'only fighters': steady(1),
  'only shooters': steady(2),
  'only heavy ones': steady(3),
  'all in turn': steady(1, 2, 3),
} satisfies Record<string, Habit>;

export interface Order {
  habit: keyof typeof HABITS;
  seed: number;
  /** The last level to play. */
  to?: number;
}

export interface Battle {
  level: number;
  age: number;
  /** Minutes of play at its start. */
  at: number;
  win: boolean;
  time: number;
  gold: number;
  /** Longest time without anything to press. */
  idle: number;
  base: number;
}

export interface Story {
  habit: keyof typeof HABITS;
  battles: Battle[];
  /** Minutes of play when something new came, and when an age did. */
  news: number[];
  /** `leap`: how much more a piece of food buys than before, at best. */
  ages: { age: number; at: number; leap: number }[];
  minutes: number;
  /** The level that could not be won. */
  stuck?: number;
}

const FRAME = 1 / 60;
const ENDLESS = 600;
/** Seconds between two battles, and for each purchase there. */
const PAUSE = 8;
const PURCHASE = 1;
const NEW_AGE = 8;
/** Beside a new age that costs twice as much nobody buys a facility. */
const TOO_DEAR = 0.5;
/** Who loses a level so often in a row gives up. */
const PATIENCE = 40;

class Eyes extends LaneView {
  ending: boolean | null = null;

  override finished(win: boolean): void {
    this.ending = win;
  }
}

const user = () => cardProfile.player.getUserData();

function fight({ buyer, act }: Habit): Omit<Battle, 'level' | 'age' | 'at'> {
  const battle = new CardEvolutionGameDatas();
  const eyes = new Eyes(() => battle);
  battle.view = eyes;
  if (!battle.initData()) throw new Error('there is no such level');
  const sold = soldierSlots.filter((slot) => user().getRoleInfo(slot)?.isLock);
  const row = (kind: number) => cardProfile.tables.getSoldierCfgById(cardProfile.player.getRealRoleId(kind))!;
  const canBuy = (kind: number) => sold.includes(kind) && battle.foodNum >= (row(kind).needFood ?? 0);
  const shelf: Shelf = { battle, open: Math.max(...sold), canBuy };
  const choose = buyer();
  let [time, next, quiet, idle, base] = [0, 1, 0, 0, 1];
  for (; eyes.ending === null && time < ENDLESS; time += FRAME) {
    battle.step(FRAME);
    base = Math.min(base, battle.ourSideBase.hp / battle.ourSideBase.hpMax);
    quiet = sold.some(canBuy) ? 0 : quiet + FRAME;
    idle = Math.max(idle, quiet);
    if (time < next) continue;
    const kind = choose(shelf);
    if (!canBuy(kind)) continue;
    const { id, needFood = 0 } = row(kind);
    battle.foodNum -= needFood;
    battle.addTroop(id, EvoluCampType.OurSide);
    next = time + act * (0.7 + 0.6 * engine.random());
  }
  if (eyes.ending === null) battle.giveUp();
  const win = eyes.ending === true;
  const { gold } = battle.settle(win);
  battle.endGame();
  return { win, time, gold, idle, base };
}

/** Strength of the soldier that gives most for his food. */
function army(): number {
  const values = soldierSlots
    .filter((slot) => user().getRoleInfo(slot)?.isLock)
    .map((slot) => cardProfile.tables.getSoldierCfgById(cardProfile.player.getRealRoleId(slot))!)
    .map(({ hp, atk, needFood }) => Math.sqrt(hp * atk) / needFood);
  return Math.max(...values);
}

/** Ages and soldiers first; facilities from the cheapest on, as long as enough is left for the next age. */
function* spend({ thrift, taps }: Habit, losses: number): Generator<'soldier' | 'age' | 'facility'> {
  for (let tap = 0; tap < taps + losses; tap++) {
    const gold = user().getGoldNum();
    const age = agePrice(cardProfile) ?? Number.POSITIVE_INFINITY;
    if (age <= gold) {
      user().subGoldNum(age);
      user().upAge();
      yield 'age';
      continue;
    }
    const missing = soldierSlots.find((slot) => recruitPrice(cardProfile, slot) !== undefined);
    const price = missing && recruitPrice(cardProfile, missing)!;
    if (missing && price! <= gold) {
      user().subGoldNum(price!);
      user().lockRoleInfo(missing);
      yield 'soldier';
      continue;
    }
    const facility = facilities
      .map((what) => ({ what, price: facilityState(cardProfile, what).price ?? Number.POSITIVE_INFINITY }))
      .reduce((best, one) => (one.price < best.price ? one : best));
    const most = Math.min(gold, age * Math.min(thrift * (1 + losses), TOO_DEAR));
    if ((missing && thrift < 1) || facility.price > most) return;
    user().subGoldNum(facility.price);
    raiseFacility(cardProfile, facility.what);
    yield 'facility';
  }
}

/** Somebody's way through all levels of the first time line. */
export async function play({ habit: name, seed, to = Number.POSITIVE_INFINITY }: Order): Promise<Story> {
  await startPlayer({ seed });
  cardProfile.tables.data = cardSet();
  const player = CardEvolutionPlayerMgr.getInstance();
  player.preloadData();
  player.initUnlocks();
  const habit: Habit = HABITS[name];
  const story: Story = { habit: name, battles: [], news: [], ages: [], minutes: 0 };
  const pass = (seconds: number): void => {
    story.minutes += seconds / 60;
    engine.step(seconds);
  };
  let losses = 0;
  while (user().getLevelMax() <= Math.min(user().getLevelHighestMax(), to)) {
    const [level, age, at] = [user().getLevel(), user().getAgeNum(), story.minutes];
    const battle = fight(habit);
    story.battles.push({ ...battle, level, age, at });
    pass(battle.time + PAUSE);
    user().payOwed();
    losses = battle.win ? 0 : losses + 1;
    if (battle.win) story.news.push(story.minutes);
    if (losses >= PATIENCE) return { ...story, stuck: level };
    const before = army();
    for (const what of spend(habit, losses)) {
      pass(what === 'age' ? NEW_AGE : PURCHASE);
      if (what !== 'facility') story.news.push(story.minutes);
      if (what === 'age') story.ages.push({ age: user().getAgeNum(), at: story.minutes, leap: army() / before });
    }
    if (habit.cards) playCards(cardProfile);
  }
  return story;
}
