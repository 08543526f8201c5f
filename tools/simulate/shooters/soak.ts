import { engine, type Node, seededRandom } from '@/engine';
import { type SubGameApp, UIMgr } from '@/framework';
import type { ShooterBattle } from '@/games/shooter/rules/ShooterBattle';
import type { ShooterGame } from '@/games/shooter/view/ShooterGame';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import type { Batch, Log } from '../../soak/playBattles';

const FRAME = 1 / 30;
/** Seconds after which a run must have ended. */
const LONGEST = 900;
/** One frame in so many, on average, brings a turn of the finger, a tap, a halt. */
const TURNS = 12;
const TAPS = 25;
const HALTS = 900;
/** Nodes may differ by what a screen needs, not by what runs leave behind. */
const SPARE = 60;

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

/**
 * Random runs of a shooter on its real screen, one after the other. `prefix` begins the names of its screens; `meddle` makes
 * some runs short, so that they end in every way.
 */
export async function soakShooter<B extends ShooterBattle>(
  app: () => SubGameApp,
  prefix: string,
  meddle: (battle: B, random: () => number) => void,
  { seed, battles }: Batch,
): Promise<Log> {
  const random = seededRandom(seed);
  await startScreens({ seed });
  engine.log.level = 'off';
  const log: Log = { battles: 0, tally: {}, seconds: 0, faults: [] };
  const note = (what: string): void => {
    log.tally[what] = (log.tally[what] ?? 0) + 1;
  };
  const screens = UIMgr.getInstance();
  const isOpen = (screen: string): boolean => screens.getOpenIds().includes(`${prefix}_UI${screen}`);
  const rest = async (frames: number): Promise<void> => {
    for (let i = 0; i < frames; i++) {
      engine.step(FRAME);
      await settled();
    }
  };
  const finger = (phase: 'start' | 'move' | 'end', x = random() * 750, y = random() * engine.view.height): void =>
    engine.touch(phase, 1, x, y);
  let nodes = 0;
  for (; log.battles < battles && !log.faults.length; log.battles++) {
    let [exits, ends, results, seconds] = [0, 0, 0, 0];
    app().enter_App(
      () => note('entered'),
      () => exits++,
    );
    await rest(20);
    const { battle } = screens.getUIById<ShooterGame<B>>(`${prefix}_UIGame`) as unknown as { battle: B };
    const { onEnd } = battle;
    battle.onEnd = (win) => {
      ends++;
      note(win ? 'won' : 'lost');
      // Whoever is ready strikes now.
      for (const hero of battle.heroes) battle.useSkill(hero);
      onEnd(win);
    };
    meddle(battle, random);
    let wasTold = false;
    for (; !exits && seconds < LONGEST; seconds += FRAME) {
      engine.step(FRAME);
      if (random() * TURNS < 1) finger('move');
      if (random() * TAPS < 1) {
        const place = [random() * 750, random() * engine.view.height] as const;
        for (const phase of ['end', 'start', 'end'] as const) finger(phase, ...place);
        finger('start');
      }
      if (random() * HALTS < 1) engine.emit('keyup', 'Space');
      if (isOpen('Result') !== wasTold) {
        wasTold = !wasTold;
        if (wasTold) results++;
      }
      if (random() * TURNS < 1) await settled();
    }
    finger('end');
    log.seconds += seconds;
    if (!ends) note('left');
    await rest(8);
    if (exits !== 1) log.faults.push(`left ${exits} times`);
    if (ends > 1 || results > ends) log.faults.push(`${ends} ends, ${results} results`);
    const open = screens.getOpenIds().filter((id) => String(id).startsWith(prefix));
    if (open.length) log.faults.push(`still open: ${open.join(', ')}`);
    const left = count(engine.scene);
    nodes ||= left;
    if (left > nodes + SPARE) log.faults.push(`${left - nodes} nodes are left behind`);
    const faults = [...log.faults, ...engine.errors.splice(0)];
    log.faults = faults.map((fault) => `--seed ${seed}, run ${log.battles + 1}: ${fault}`);
  }
  return log;
}
