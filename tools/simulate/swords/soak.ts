/*
 * Plays random runs through the real screen, stepping the engine frame by frame with a simulated
 * thumb, card choices and pauses. Each run enters the app, starts from a random state, plays until
 * the game is over or its time is up, then goes back to the menu. What remains is checked there:
 * one exit, finite positions and a node count close to that of the first run. A run with faults
 * ends the loop, and its messages carry seed and run number.
 */
import { engine, type Node, seededRandom } from '@/engine';
import { UIMgr } from '@/framework';
import { GameSpawnCtrl } from '@/games/swords/GameSpawnCtrl';
import { RSD_App } from '@/games/swords/RSD_App';
import { RSD_UIID } from '@/games/swords/RSD_Configs';
import { GameStatus } from '@/games/swords/rules/GameStatus';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import type { Batch, Log } from '../../soak/playBattles';

const FRAME = 1 / 60;
const LONGEST = 180;
const DRAGONS = 5;
/** In so many frames, on average, the thumb goes elsewhere, and somebody halts the game. */
const TURNS = 40;
const HALTS = 2000;
/** Nodes may differ by what a screen needs, not by what runs leave behind. */
const SPARE = 60;

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

/** Random runs on the real screen, one after the other, from any of the dragons on. */
export async function playRuns({ seed, battles }: Batch): Promise<Log> {
  // One sequence drives all choices here, so an added or dropped draw changes everything after it
  // for the same seed.
  const random = seededRandom(seed);
  await startScreens({ seed });
  const log: Log = { battles: 0, tally: {}, seconds: 0, faults: [] };
  const note = (what: string): void => {
    log.tally[what] = (log.tally[what] ?? 0) + 1;
  };
  const rest = async (frames: number): Promise<void> => {
    for (let i = 0; i < frames; i++) {
      engine.step(FRAME);
      await settled();
    }
  };
  // Holds the count after the first run; later runs are measured against that, not against the run
  // before.
  let nodes = 0;
  for (; log.battles < battles && !log.faults.length; log.battles++) {
    let exits = 0;
    RSD_App.instance.enter_App(
      () => note('entered'),
      () => exits++,
    );
    await rest(20);
    const screen = UIMgr.getInstance().getUIById(RSD_UIID.UIGame)!.node;
    const press = (path: string): void => screen.getChildByPath(path)!.emit('touchstart', {});
    const { game } = GameSpawnCtrl.instance;
    game.gameLevel = 1 + Math.floor(random() * DRAGONS);
    game.timeNow = random() * game.timeMax;
    game.ring.addWeapon(Math.floor(random() * 60));
    game.weaponAttackDamage *= 1 + Math.floor(random() * 100);
    const thumb = (phase: 'start' | 'move' | 'end'): void =>
      engine.touch(phase, 1, 100 + random() * 550, 100 + random() * 1000);
    thumb('start');
    // Up to 180 seconds of game time, so a run may also be left in the middle.
    const length = LONGEST * random();
    for (let time = 0; time < length && game.gameStatus !== GameStatus.Over; time += FRAME) {
      engine.step(FRAME);
      log.seconds += FRAME;
      // True in about one of 40 frames, since the product falls below 1 only for draws under
      // 0.025.
      if (random() * TURNS < 1) thumb('move');
      const card = screen.getChildByPath(`UI/RSD_UIBuffChoice/choice${1 + Math.floor(random() * 3)}`);
      if (card && random() * TURNS < 1) card.emit('touchend', {});
      if (random() * HALTS < 1) {
        press('hud/top/pause');
        engine.step(FRAME);
        press('buttons/pauseUI/btnPlay');
        note('halted');
      }
      if (random() * TURNS < 1) await settled();
    }
    thumb('end');
    await rest(5);
    if (game.gameStatus === GameStatus.Over)
      note(screen.getChildByPath('UIWinOrLose/root/ndWin')!.active ? 'won' : 'lost');
    else note('left');
    note(`reached dragon ${game.gameLevel}`);
    press('UIWinOrLose/root/backToMainMenuBtn');
    await rest(5);
    // Counted by the second callback given to enter_App; both no exit and a double one are faults.
    if (exits !== 1) log.faults.push(`left ${exits} times`);
    if (!Number.isFinite(game.role.x + game.role.y + game.ring.weaponNum)) log.faults.push('lost its place');
    const left = count(engine.scene);
    nodes ||= left;
    if (left > nodes + SPARE) log.faults.push(`${left - nodes} nodes are left behind`);
    log.faults = [...log.faults, ...engine.errors].map((fault) => `--seed ${seed}, run ${log.battles + 1}: ${fault}`);
  }
  return log;
}
