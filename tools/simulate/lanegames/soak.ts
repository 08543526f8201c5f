import { type AnyClass, Button, Camera, type Component, engine, type Node, seededRandom } from '@/engine';
import { type SubGameApp, UIMgr } from '@/framework';
import type { LaneGameProfile } from '@/games/lanegame/LaneGameProfile';
import { ChoiceCard } from '@/games/shared/ChoiceCard';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import type { Batch, Log } from '../../soak/playBattles';

const FRAME = 1 / 30;
/** Seconds of a run at most; then somebody leaves. */
const LONGEST = 600;
/** Frames between two taps, on average. */
const REST = 12;
const WAY_OUT = 'btnBackHome';
/** How seldom a button is pressed that somebody has found. */
const SHY: Partial<Record<string, number>> = { btnPased: 25, [WAY_OUT]: 12 };
/** Nodes may differ by what a screen needs, not by what runs leave behind. */
const SPARE = 60;

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

/**
 * Random runs of a small game on the real screen, one after the other: somebody taps whatever can be tapped. `others`:
 * components on what isn't a button and answers all the same.
 */
export async function soak(
  App: { readonly instance: SubGameApp },
  profile: LaneGameProfile,
  { seed, battles }: Batch,
  others: readonly AnyClass<Component>[] = [],
): Promise<Log> {
  const random = seededRandom(seed);
  const { player } = await startScreens({ seed });
  const app = App.instance;
  const log: Log = { battles: 0, tally: {}, seconds: 0, faults: [] };
  const note = (what: string): void => {
    log.tally[what] = (log.tally[what] ?? 0) + 1;
  };
  const pass = async (frames: number): Promise<void> => {
    for (let i = 0; i < frames; i++) {
      engine.step(FRAME);
      await settled();
    }
  };
  const screens = UIMgr.getInstance();
  /** All but the time of the last save, and the task for which a fallen base counts. */
  const save = (): string => {
    const data = { ...player.getUserData(), saveTime: 0, isneedSave: false };
    return JSON.stringify(data, (key, value) => (key === 'taskInfo' ? undefined : value));
  };
  const tap = (): void => {
    const ids = Object.values(profile.screens);
    const top = screens.getOpenIds().findLast((id) => ids.includes(id));
    if (top === undefined) return;
    const screen = screens.getUIById(top)!;
    const buttons = [Button, ChoiceCard, ...others].flatMap((part) =>
      screen.node.getComponentsInChildren<Component>(part),
    );
    const active = buttons.map(({ node }) => node).filter((node) => node.activeInHierarchy);
    const button = active[Math.floor(random() * active.length)];
    const isOnlyWay = active.length === 1 && button?.name === WAY_OUT;
    if (!button || (!isOnlyWay && random() * (SHY[button.name] ?? 1) > 1)) return;
    note(`${screen.constructor.name}.${button.name}`);
    const corner = Camera.origin(button.group);
    const [x, y] = [button.worldX - corner.x, button.worldY - corner.y] as const;
    engine.touch('start', 1, x, y);
    engine.touch('end', 1, x, y);
  };
  let nodes = 0;
  for (; log.battles < battles && !log.faults.length; log.battles++) {
    let exits = 0;
    const before = save();
    app.enter_App(
      () => note('entered'),
      () => exits++,
    );
    await pass(20);
    let time = 0;
    for (; time < LONGEST && !exits; time += FRAME) {
      engine.step(FRAME);
      log.seconds += FRAME;
      if (random() * REST < 1) {
        tap();
        await settled();
      }
    }
    note(exits ? 'left' : 'still playing');
    if (!exits) app.exit_App(0);
    await pass(20);
    if (exits !== 1) log.faults.push(`left ${exits} times`);
    if (save() !== before) log.faults.push('the save has changed');
    const left = count(engine.scene);
    nodes ||= left;
    if (left > nodes + SPARE) log.faults.push(`${left - nodes} nodes are left behind`);
    log.faults = [...log.faults, ...engine.errors].map((fault) => `--seed ${seed}, run ${log.battles + 1}: ${fault}`);
  }
  return log;
}
