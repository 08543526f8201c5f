import { parseArgs } from 'node:util';
import { engine } from '@/engine';
import { DragonBattle } from '@/games/geardragon/DragonBattle';
import { DragonBoard } from '@/games/geardragon/DragonBoard';
import { RuvuZerevu_DataMgr } from '@/games/geardragon/RuvuZerevu_DataMgr';
import { BALL_DataMgr } from '@/games/serpent/BALL_DataMgr';
import { TowerBattle } from '@/games/serpent/TowerBattle';
import type { Battle } from '@/games/shooter/rules/Battle';
import type { Serpent } from '@/games/shooter/serpent/Serpent';
import { startPlayer } from '@/player/testing/startPlayer';
import tower from '../../../content/ball_configs/tables/GameJsonCfg';
import dragon from '../../../content/ruvuZerevu_configs/tables/GameJsonCfg';
import { DragonPlayer } from './DragonPlayer';
import { AVERAGE, BEGINNER, type Choice, GOOD, type Skill, TowerPlayer } from './players';

// Many runs of the serpent games, by players of several kinds:
// npx tsx tools/simulate/shooters/main.ts --game dragon --runs 60 --height 1650

const DT = 1 / 60;
const LIMIT = 900;

const { values } = parseArgs({
  options: {
    game: { type: 'string', default: 'tower' },
    runs: { type: 'string', default: '60' },
    height: { type: 'string', default: '1334' },
  },
});
const height = Number(values.height);

interface Run {
  isWon: boolean;
  seconds: number;
  broken: number;
}

function playOn(battle: Battle & { serpent: Serpent }, player: { play(dt: number): void }): Run {
  let seconds = 0;
  for (; battle.win === null && seconds < LIMIT; seconds += DT) {
    player.play(DT);
    battle.update(DT);
  }
  const broken = battle.serpent.colliderArr.filter(({ isDie }) => isDie).length;
  return { isWon: battle.win === true, seconds, broken };
}

function playTower(skill: Skill, choice: Choice): Run {
  const battle = new TowerBattle(BALL_DataMgr.getInstance());
  battle.start();
  return playOn(battle, new TowerPlayer(battle, skill, choice));
}

function playDragon(skill: Skill, choice: Choice): Run {
  const board = DragonBoard.getInstance();
  const battle = new DragonBattle(RuvuZerevu_DataMgr.getInstance(), board, height);
  board.open({ produced: () => {} });
  const player = new DragonPlayer(battle, choice, skill.calls);
  battle.start();
  return playOn(battle, player);
}

const median = (list: number[]): number => list.toSorted((a, b) => a - b)[list.length >> 1] ?? Number.NaN;

await startPlayer();
BALL_DataMgr.getInstance().data = tower.GameJsonCfg;
RuvuZerevu_DataMgr.getInstance().data = dragon.GameJsonCfg as never;
const play = values.game === 'dragon' ? playDragon : playTower;

console.log('player    choice  won   seconds  boxes broken in a lost run');
for (const skill of [BEGINNER, AVERAGE, GOOD]) {
  for (const choice of ['best', 'any', 'worst'] as const) {
    const runs = Array.from({ length: Number(values.runs) }, (_, i) => {
      engine.seed(i * 7919 + 17);
      return play(skill, choice);
    });
    const lost = runs.filter(({ isWon }) => !isWon);
    const won = `${Math.round(100 - (100 * lost.length) / runs.length)} %`;
    const seconds = Math.round(median(runs.map((run) => run.seconds)));
    const line = [skill.name.padEnd(9), choice.padEnd(7), won.padEnd(5), String(seconds).padStart(7)];
    console.log(...line, lost.length ? `  ${median(lost.map(({ broken }) => broken))}` : '');
  }
}
process.exit();
