import { engine } from '@/engine';
import { EvoluCampType, LaneView } from '@/lane';
import { PlayerMgr, VentrelDataMgr } from '@/player';
import { Gear } from '@/player/config/rowIds';
import { startPlayer } from '@/player/testing/startPlayer';
import { EvoluGameData } from '@/worlds/main/battle/EvoluGameData';
import type { Measure } from '../bench/Measure';
import type { Run } from './Simulation';

/** Boards of the same price. */
const ARMIES = {
  fighters: Array<number>(8).fill(Gear.Melee),
  shooters: Array<number>(4).fill(Gear.Ranged),
  'heavy ones': [Gear.Heavy, Gear.Heavy],
};
type Army = keyof typeof ARMIES;
/** Whom a level asks for, and whom it punishes. */
const TASKS: { foes: string; levels: readonly number[]; right: Army; wrong: Army }[] = [
  { foes: 'archers', levels: [9, 16, 30, 37, 51], right: 'heavy ones', wrong: 'shooters' },
  { foes: 'heavy enemies', levels: [14, 21, 35, 42, 56], right: 'shooters', wrong: 'heavy ones' },
];
/** Levels that a player needs for an age, and how far the soldiers are raised in it. */
const AGE = 6.2;
const STAGE = 4;
/** What is looked for lies between these turn steps a minute; each try halves the distance. */
const STEPS = [3, 1500] as const;
const TRIES = 8;
const ENDLESS = 240;
const FRAME = 1 / 60;

class Ending extends LaneView {
  win: boolean | null = null;

  override finished(win: boolean): void {
    this.win = win;
  }
}

function isWon(gears: readonly number[], steps: number): boolean {
  engine.seed(1);
  const battle = new EvoluGameData();
  const ending = new Ending(() => battle);
  battle.view = ending;
  battle.initData();
  const energy = gears.map((_, i) => i / gears.length);
  for (let time = 0; ending.win === null && time < ENDLESS; time += FRAME) {
    for (const [i, id] of gears.entries()) {
      energy[i]! += (VentrelDataMgr.getInstance().getGearCfg(id)!.EnergyPerStep! * steps * FRAME) / 60;
      if (energy[i]! < 1) continue;
      energy[i]!--;
      battle.addTroop(PlayerMgr.getInstance().getRealRoleId(id - Gear.Melee + 1), EvoluCampType.OurSide);
    }
    battle.step(FRAME);
  }
  battle.endGame();
  return ending.win === true;
}

/** How fast the gears of an army must turn to win a level, in steps a minute. */
export async function stepsToWin({ army, level }: { army: Army; level: number }): Promise<number> {
  const user = (await startPlayer()).getUserData();
  Object.assign(user.data, { level, levelMax: level, ageNum: Math.ceil((level + 1) / AGE) });
  for (const role of user.data.roleInfo) Object.assign(role, { isLock: true, stage: STAGE, oldAge: 0 });
  let [low, high] = STEPS as readonly [number, number];
  for (let i = 0; i < TRIES; i++) {
    const steps = Math.sqrt(low * high);
    if (isWon(ARMIES[army], steps)) high = steps;
    else low = steps;
  }
  return high;
}

/** Whether it pays to look who comes. */
export async function measureArmies(run: Run): Promise<Measure[]> {
  return Promise.all(
    TASKS.map(async ({ foes, levels, right, wrong }) => {
      const needs = (army: Army) => Promise.all(levels.map((level) => run<number>({ army, level })));
      const [more, less] = await Promise.all([needs(wrong), needs(right)]);
      const ratios = more.map((steps, i) => Math.log(steps / less[i]!));
      const value = Math.exp(ratios.reduce((sum, ratio) => sum + ratio, 0) / levels.length);
      return { name: `${foes}: board of ${wrong} beside ${right}`, value, unit: 'x', limit: 1.5, min: true };
    }),
  );
}
