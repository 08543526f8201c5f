import { engine } from '@/engine';
import { type SubGameApp, UIMgr } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';

const DT = 1 / 60;
/** Whoever plays on for so many seconds is stuck. */
const LONGEST = 1200;
/** Content that was asked for has arrived after so many frames. */
const LOADING = 12;

export interface GameRun {
  seconds: number;
  /** Screens that were seen. */
  screens: ReadonlySet<string>;
  faults: string[];
}

/** Somebody who drags, taps and hits keys at random. Most of the time he wants to see the end. */
class Fingers {
  private readonly givesUp = engine.random() < 0.2;
  private isDown = false;
  private x = 0;
  private y = 0;

  move(): void {
    const draw = engine.random();
    if (this.isDown) {
      this.x += (engine.random() - 0.5) * 160;
      engine.touch('move', 1, this.x, this.y);
      if (draw < 0.12) this.lift();
    } else if (draw < 0.05) {
      this.isDown = true;
      this.x = engine.random() * 750;
      this.y = engine.random() * engine.view.height;
      engine.touch('start', 1, this.x, this.y);
    } else if (draw < 0.052) engine.emit('keyup', 'Space');
  }

  private lift(): void {
    if (!this.givesUp && this.isOverExit()) return;
    this.isDown = false;
    engine.touch('end', 1, this.x, this.y);
  }

  /** The way out of a game that isn't over. */
  private isOverExit(): boolean {
    const id = UIMgr.getInstance()
      .getOpenIds()
      .find((open) => String(open).endsWith('UISetting'));
    const exit = id && UIMgr.getInstance().getUIById(id)?.node.getChildByPath('root/btnBackHome');
    return !!exit && exit.hits(this.x, this.y);
  }
}

/**
 * One run of a small game, from its entry until random taps have led out of it again, in a program of its own. `load`
 * brings the game; `height` is the window's.
 */
export async function playGame(load: () => Promise<SubGameApp>, seed: number, height = 1334): Promise<GameRun> {
  await startScreens({ seed, height });
  engine.log.level = 'off';
  const app = await load();
  const [entered, left]: [number[], number[]] = [[], []];
  const screens = new Set<string>();
  const faults: string[] = [];
  app.enter_App(
    () => entered.push(0),
    (code) => left.push(code),
    false,
    () => faults.push('it did not open'),
  );
  const fingers = new Fingers();
  let seconds = 0;
  for (let frame = 0; !left.length && !faults.length && seconds < LONGEST; frame++) {
    if (entered.length) fingers.move();
    engine.step(DT);
    seconds += DT;
    if (frame % LOADING) continue;
    await settled();
    for (const id of UIMgr.getInstance().getOpenIds()) screens.add(String(id));
  }
  for (let frame = 0; frame < 60; frame++) engine.step(DT);
  await settled();
  engine.step(DT);
  if (seconds >= LONGEST) faults.push('it never ended');
  if (entered.length !== 1 || left.length !== 1)
    faults.push(`entered ${entered.length} times, left ${left.length} times`);
  const open = UIMgr.getInstance().getOpenIds();
  if (open.length) faults.push(`still open: ${open.join(', ')}`);
  faults.push(...engine.errors.splice(0));
  return { seconds, screens, faults: faults.map((fault) => `seed ${seed}: ${fault}`) };
}
