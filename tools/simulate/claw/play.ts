/*
 * Simulates the claw game, either as whole runs on the lane or as a bare series of 50 grabs,
 * depending on whether the ordered habit is found in `AIMS`. In a run a tap only chooses a target;
 * the frames after it step the cabinet until the aim gives the word, and then the claw grabs. The
 * series drives a cabinet without any lane battle and logs how its grabs pay. Both hear of prizes
 * through the cabinet's view, and stones do not count.
 */
import tables from '@content/games/claw/ClawMachineCfgs/tables/GameJsonCfg';
import { engine } from '@/engine';
import { ClawMachineDataMgr } from '@/games/claw/ClawMachineDataMgr';
import { ClawMachineGameData } from '@/games/claw/ClawMachineGameData';
import { Cabinet } from '@/games/claw/rules/Cabinet';
import { HandStatus } from '@/games/claw/rules/Claw';
import { LaneRun, type Order, type Played, prepare } from '../lanegames/LaneRun';
import { Aim, type Skill } from './Aim';

const SKILLS: Record<string, Skill> = {
  beginner: { choice: 5, late: 0.12, blind: 0.6 },
  average: { choice: 3, late: 0.08, blind: 0.2 },
  good: { choice: 1, late: 0.05, knows: true },
};

class ClawRun extends LaneRun<ClawMachineGameData> {
  /**
   * The base constructor has set `game` and `habit` before these fields are made; each habit
   * played here needs its entry in `SKILLS`.
   */
  private readonly cabinet = new Cabinet(this.game);
  private readonly aim = new Aim(this.cabinet, SKILLS[this.habit.name]!);
  private isAiming = false;

  /**
   * 'watch' resets the idle clock and 'none' lets it run, so the cooldown of a patrolling claw
   * counts as idle time, but aiming and grabbing do not.
   */
  protected get chance() {
    if (this.isAiming || this.cabinet.claw.handStatus !== HandStatus.Patrol) return 'watch';
    return this.cabinet.isCD ? 'none' : 'tap';
  }

  protected tap(): void {
    this.aim.choose();
    this.isAiming = true;
  }

  protected override turn(dt: number): void {
    this.cabinet.step(dt);
    if (!this.isAiming || !this.aim.look(dt)) return;
    this.isAiming = false;
    this.cabinet.grab();
    this.throws++;
  }

  override play(): Played {
    this.cabinet.view.prizeDelivered = ({ kind }) => {
      if (kind !== 'stone') this.triples++;
    };
    return super.play();
  }
}

/** How a player's grabs go in one cabinet after the other. */
export interface Grabs {
  grabs: number;
  /** That brought a toy or a box. */
  paid: number;
  /** In a row that brought none. */
  worst: number;
  /** Prizes that left the cabinet, or lie where nobody can get them. */
  lost: number;
  seconds: number;
}

const FRAME = 1 / 60;
const GRABS = 50;
const AIMS: Record<string, Skill> = {
  aimed: { choice: 2, late: 0.05 },
  // At any moment while the claw swings to and fro.
  blind: { choice: 0, late: 5 },
  hasty: { choice: 0, late: 0.5 },
};

function playGrabs(skill: Skill): Grabs {
  const game = new ClawMachineGameData();
  game.deliver = () => true;
  const cabinet = new Cabinet(game);
  const aim = new Aim(cabinet, skill);
  const log: Grabs = { grabs: 0, paid: 0, worst: 0, lost: 0, seconds: 0 };
  let paid = 0;
  cabinet.view.prizeDelivered = ({ kind }) => {
    if (kind !== 'stone') paid++;
  };
  const step = () => {
    cabinet.step(FRAME);
    log.seconds += FRAME;
  };
  for (let i = 0; i < 180; i++) step();
  for (let misses = 0; log.grabs < GRABS; log.grabs++) {
    while (cabinet.isCD || cabinet.claw.handStatus !== HandStatus.Patrol) step();
    aim.choose();
    // Without a choice the aim is not asked: for `late` 5 and a draw of 0.5 the claw swings on for
    // about 150 steps, 2.5 seconds.
    if (!skill.choice) for (let i = (skill.late / FRAME) * engine.random(); i > 0; i--) step();
    else
      do step();
      while (!aim.look(FRAME));
    // Cleared only now, so that a prize delivered during the wait is not credited to this grab.
    paid = 0;
    cabinet.grab();
    do step();
    while (cabinet.claw.handStatus !== HandStatus.Patrol);
    if (paid) log.paid++;
    misses = paid ? 0 : misses + 1;
    log.worst = Math.max(log.worst, misses);
  }
  log.lost = cabinet.prizes.filter(({ body: { x, y } }) => Math.abs(x) > 420 || y < -790).length;
  return log;
}

export async function play(order: Order): Promise<Played | Grabs> {
  // Seeding comes first, because the run's constructor already draws a reaction time.
  await prepare(order.seed);
  ClawMachineDataMgr.getInstance().data = tables.GameJsonCfg;
  const skill = AIMS[order.habit];
  return skill ? playGrabs(skill) : new ClawRun(new ClawMachineGameData(), order).play();
}
