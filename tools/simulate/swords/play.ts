/*
 * Plays one run of the swords game without a screen and returns how it went. The loop lets the
 * player steer and then steps the game, until it is over or the time limit is reached. The game
 * reports back through its view, where gifts are chosen and the result is noted.
 */
import { bedtime } from '@content/games/swords/rsd_configs/bedtime';
import { clearing } from '@content/games/swords/rsd_prefabs/clearing';
import { seededRandom } from '@/engine';
import { RSD_DataMgr } from '@/games/swords/RSD_DataMgr';
import { GameStatus } from '@/games/swords/rules/GameStatus';
import { drawGifts, takeGift } from '@/games/swords/rules/gifts';
import { STEP, SwordsGame } from '@/games/swords/rules/SwordsGame';
import { Player, SKILLS } from './players';

export interface Order {
  skill: string;
  seed: number;
  height?: number;
  /** The first dragon. */
  level?: number;
  /** Seconds of play at most. */
  limit?: number;
}

export interface Run {
  skill: string;
  /** Dragons beaten. */
  beaten: number;
  isWon: boolean;
  isOver: boolean;
  seconds: number;
  swords: number;
}

/** Until the card has been taken and the window is gone. */
const CHOICE = 1.5;

/** One run, from the first tree to its end. */
export function play({ skill, seed, height = 1334, level = 1, limit = 1800 }: Order): Run {
  const tables = RSD_DataMgr.getInstance();
  tables.data = bedtime;
  // Game, player and gifts draw from this one generator, so an extra draw in one shifts the
  // numbers for the others.
  const random = seededRandom(seed);
  const game = new SwordsGame(tables, 750, height, clearing, random, level);
  const player = new Player(SKILLS.find(({ name }) => name === skill)!, game, random);
  let isWon = false;
  game.view = {
    setBuffWindow: (treasure) => {
      takeGift(game, player.choose(drawGifts(treasure, game, random)));
      // The gift counts at once, but chooseBuff is cleared only 1.5 seconds later in game time.
      game.later(CHOICE, () => {
        game.chooseBuff = false;
      });
    },
    over: (won) => {
      isWon = won;
    },
  };
  let seconds = 0;
  for (; game.gameStatus !== GameStatus.Over && seconds < limit; seconds += STEP) {
    player.steer(seconds);
    game.step();
  }
  // From level 1 to level 4 makes 3 beaten; a win adds the last one.
  const beaten = game.gameLevel - level + (isWon ? 1 : 0);
  return { skill, beaten, isWon, isOver: game.gameStatus === GameStatus.Over, seconds, swords: game.ring.weaponNum };
}
