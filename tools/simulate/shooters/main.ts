import { parseArgs } from 'node:util';
import { engine } from '@/engine';
import { BALL_DataMgr } from '@/games/serpent/BALL_DataMgr';
import { TowerBattle } from '@/games/serpent/TowerBattle';
import tower from '../../../content/ball_configs/tables/GameJsonCfg';
import { AVERAGE, BEGINNER, type Choice, GOOD, type Skill, TowerPlayer } from './players';

// Many runs of the serpent tower, by players of several kinds: npx tsx tools/simulate/shooters/main.ts --runs 60

const DT = 1 / 60;
const LIMIT = 600;

const { values } = parseArgs({
  options: { runs: { type: 'string', default: '60' } },
});

const tables = BALL_DataMgr.getInstance();
tables.data = tower.GameJsonCfg;

interface Run {
  isWon: boolean;
  seconds: number;
  broken: number;
  first: number;
}

export function playTower(skill: Skill, choice: Choice, seed: number): Run {
  engine.seed(seed);
  const battle = new TowerBattle(tables);
  battle.start();
  const player = new TowerPlayer(battle, skill, choice);
  let seconds = 0;
  for (; battle.win === null && seconds < LIMIT; seconds += DT) {
    player.play(DT);
    battle.update(DT);
  }
  const broken = battle.serpent.colliderArr.filter(({ isDie }) => isDie).length;
  return { isWon: battle.win === true, seconds, broken, first: battle.heroes[0]!.id };
}

const median = (list: number[]): number => list.toSorted((a, b) => a - b)[list.length >> 1] ?? Number.NaN;
const share = (runs: readonly Run[]): string =>
  `${Math.round((100 * runs.filter(({ isWon }) => isWon).length) / runs.length)} %`;

const byHero = new Map<number, Run[]>();
console.log('player    gates   won   seconds  boxes broken in a lost run');
for (const skill of [BEGINNER, AVERAGE, GOOD]) {
  for (const choice of ['best', 'any', 'worst'] as const) {
    const runs = Array.from({ length: Number(values.runs) }, (_, i) => playTower(skill, choice, i * 7919 + 17));
    if (choice === 'any') for (const run of runs) byHero.set(run.first, [...(byHero.get(run.first) ?? []), run]);
    const lost = runs.filter(({ isWon }) => !isWon);
    const seconds = Math.round(median(runs.map((run) => run.seconds)));
    const line = [skill.name.padEnd(9), choice.padEnd(7), share(runs).padEnd(5), String(seconds).padStart(7)];
    console.log(...line, lost.length ? `  ${median(lost.map(({ broken }) => broken))}` : '');
  }
}
console.log('won by first hero:', [...byHero].map(([id, runs]) => `${id}: ${share(runs)}`).join(', '));
