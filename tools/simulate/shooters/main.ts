/*
 * Plays one shooter many times with simulated players and prints how often they win, how long runs
 * last and how far lost ones get. The options pick the game, the number of runs and the height;
 * the play function of that game builds a battle and a player, and playOn steps both until a
 * result or the time limit. report repeats this for each player and gate choice, reseeding the
 * shared engine before each run. Battles read their tables from singletons, so those are filled at
 * the bottom before the chosen game starts.
 */
import { parseArgs } from 'node:util';
import { engine } from '@/engine';
import { BossBattle } from '@/games/boss/BossBattle';
import { HUGE_DataMgr } from '@/games/boss/HUGE_DataMgr';
import { DragonBattle } from '@/games/geardragon/DragonBattle';
import { DragonBoard } from '@/games/geardragon/DragonBoard';
import { RuvuZerevu_DataMgr } from '@/games/geardragon/RuvuZerevu_DataMgr';
import { BTY_DataMgr } from '@/games/rescue/BTY_DataMgr';
import { RescueBattle } from '@/games/rescue/RescueBattle';
import { BALL_DataMgr } from '@/games/serpent/BALL_DataMgr';
import { TowerBattle } from '@/games/serpent/TowerBattle';
import type { Battle } from '@/games/shooter/rules/Battle';
import type { Serpent } from '@/games/shooter/serpent/Serpent';
import { startPlayer } from '@/player/testing/startPlayer';
import tower from '../../../content/ball_configs/tables/GameJsonCfg';
import street from '../../../content/bty_configs/tables/ADGameJsonCfg';
import feast from '../../../content/huge_configs/tables/GameJsonCfg';
import dragon from '../../../content/ruvuZerevu_configs/tables/GameJsonCfg';
import { DragonPlayer } from './DragonPlayer';
import { FeastPlayer } from './FeastPlayer';
import { AVERAGE, BEGINNER, type Choice, GOOD, type Skill, TowerPlayer } from './players';
import { PRACTICE, type Practice, StreetPlayer } from './StreetPlayer';

// Many runs of the shooters, by players of several kinds:
// npx tsx tools/simulate/shooters/main.ts --game rescue --runs 60 --height 1650

const DT = 1 / 60;
/**
 * Simulated seconds, not real ones. A battle still undecided by then has win at null and so counts
 * as not won.
 */
const LIMIT = 900;

const { values } = parseArgs({
  options: {
    game: { type: 'string', default: 'tower' },
    runs: { type: 'string', default: '60' },
    height: { type: 'string', default: '1334' },
  },
});
/**
 * Only the dragon and rescue games use it; rescue takes half, so 1334 becomes 667.
 */
const height = Number(values.height);

interface Run {
  isWon: boolean;
  seconds: number;
  /** How far it went. */
  done: string | number;
}
type Play<Who> = (who: Who, choice: Choice) => Run;

function playOn(battle: Battle, player: { play(dt: number): void }, done: () => Run['done']): Run {
  let seconds = 0;
  // The player moves before the battle updates, so each step already sees the new position. done
  // is called only after the last step.
  for (; battle.win === null && seconds < LIMIT; seconds += DT) {
    player.play(DT);
    battle.update(DT);
  }
  return { isWon: battle.win === true, seconds, done: done() };
}
const boxesOf = ({ serpent }: { serpent: Serpent }) => serpent.colliderArr.filter(({ isDie }) => isDie).length;

const playTower: Play<Skill> = (skill, choice) => {
  const battle = new TowerBattle(BALL_DataMgr.getInstance());
  battle.start();
  return playOn(battle, new TowerPlayer(battle, skill, choice), () => boxesOf(battle));
};

const playDragon: Play<Skill> = (skill, choice) => {
  const board = DragonBoard.getInstance();
  const battle = new DragonBattle(RuvuZerevu_DataMgr.getInstance(), board, height);
  board.open({ produced: () => {} });
  const player = new DragonPlayer(battle, choice, skill.calls);
  battle.start();
  return playOn(battle, player, () => boxesOf(battle));
};

const playRescue: Play<Practice> = (practice, choice) => {
  const battle = new RescueBattle(BTY_DataMgr.getInstance(), height / 2);
  battle.start();
  const done = () => `stage ${battle.enemies.vehicle.round}, ${battle.nowHp ? 'van' : 'wall'}`;
  return playOn(battle, new StreetPlayer(battle, practice, choice), done);
};

const playBoss: Play<Practice> = (practice, choice) => {
  const battle = new BossBattle(HUGE_DataMgr.getInstance());
  const player = new FeastPlayer(battle, practice, choice);
  battle.start();
  const { king } = battle;
  return playOn(
    battle,
    player,
    () => Math.round(10 * (king.lives.length + 1 - king.lifeNum - king.hp / king.hpMax)) / 10,
  );
};

/** The middle one; of words the most frequent. */
function median(list: Run['done'][]): Run['done'] {
  // Numbers sort by size, words alphabetically. A word is thus sure to be picked when it fills
  // more than half of the list.
  const sorted = list.toSorted((a, b) => (typeof a === 'number' ? a - Number(b) : a < b ? -1 : 1));
  // An even count takes the upper of the two middle ones, index 30 of 60. An empty list, as when
  // no run was lost, gives an empty text.
  return sorted[sorted.length >> 1] ?? '';
}

function report<Who extends { name: string }>(players: readonly Who[], play: Play<Who>): void {
  console.log('player     choice  won   seconds  how far lost runs went');
  for (const who of players) {
    for (const choice of ['best', 'any', 'worst'] as const) {
      const runs = Array.from({ length: Number(values.runs) }, (_, i) => {
        // The seed depends only on the run's index, so each player and choice starts from the same
        // series of seeds and the rows can be compared.
        engine.seed(i * 7919 + 17);
        return play(who, choice);
      });
      const lost = runs.filter(({ isWon }) => !isWon);
      const won = `${Math.round(100 - (100 * lost.length) / runs.length)} %`;
      const seconds = Math.round(Number(median(runs.map((run) => run.seconds))));
      const line = [who.name.padEnd(10), choice.padEnd(7), won.padEnd(5), String(seconds).padStart(7)];
      console.log(...line, ` ${median(lost.map(({ done }) => done))}`);
    }
  }
}

await startPlayer();
BALL_DataMgr.getInstance().data = tower.GameJsonCfg;
RuvuZerevu_DataMgr.getInstance().data = dragon.GameJsonCfg as never;
BTY_DataMgr.getInstance().data = street.ADGameJsonCfg;
HUGE_DataMgr.getInstance().data = feast.GameJsonCfg;

const SKILLS = [BEGINNER, AVERAGE, GOOD];
/**
 * Wrapped in functions so that only the chosen game is played.
 */
const games: Readonly<Record<string, () => void>> = {
  tower: () => report(SKILLS, playTower),
  dragon: () => report(SKILLS, playDragon),
  rescue: () => report(PRACTICE, playRescue),
  boss: () => report(PRACTICE, playBoss),
};
games[values.game]!();
process.exit();
