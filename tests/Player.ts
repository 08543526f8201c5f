import type { Page } from 'playwright-core';

const BATTLE = 'EvoluGameCtrl';
const START = `${BATTLE}/ndPreDown/btnStart`;
const SOLDIERS = 'ndGearAgeInfo';
const EVOLVE = `${SOLDIERS}/ages/ndMid/btnEvo`;

/** Whole frames per picture. */
const SPEED = 60;

/**
 * Plays the way a newcomer does who doesn't think much: follows every hand, buys what can be paid, goes on, collects. It
 * knows no numbers of the balance, so it may lose; then it buys better soldiers and tries again.
 */
export class Player {
  constructor(
    readonly page: Page,
    /** Of the names of the world's screens. */
    private readonly prefix = '',
  ) {}

  /** Takes the game over, also after a reload. */
  async begin(seed: number, speed = SPEED): Promise<void> {
    await this.page.waitForFunction(() => window.game?.screens().includes('UIHome') && !window.game.node('UILoading'));
    await this.page.evaluate(
      ([seed, speed]) => {
        window.game.seed(seed!);
        window.game.speed(speed!);
      },
      [seed, speed],
    );
  }

  async reload(seed: number): Promise<void> {
    await this.expectNoErrors();
    await this.page.reload();
    await this.begin(seed);
  }

  async expectNoErrors(): Promise<void> {
    const errors = await this.page.evaluate(() => window.game.errors());
    if (errors.length) throw new Error(`the game has reported errors:\n${errors.join('\n')}`);
  }

  text(path: string): Promise<string> {
    return this.page.evaluate((path) => window.game.node(path)?.text ?? '', path);
  }

  /** A number on the screen, as soon as it isn't 0. */
  async amount(path: string): Promise<number> {
    const found = await this.page.waitForFunction((path) => {
      return Number(window.game.node(path)?.text.replace(/\D/g, ''));
    }, path);
    return found.jsonValue();
  }

  /** What stands on another tab. */
  async lookUp(tab: string, path: string): Promise<string> {
    await this.tap(`ndBottom/${tab}`);
    const text = await this.text(path);
    await this.tap('ndBottom/Toggle3');
    return text;
  }

  /** Until the node takes the tap, or goes with it; it may still be on its way. */
  async tap(path: string): Promise<void> {
    const isTaken = await this.page.evaluate(async (path) => {
      const { game } = window;
      for (const end = performance.now() + 30_000; performance.now() < end; ) {
        if (game.node(path)?.visible && ((await game.tap(path)) || !game.node(path)?.visible)) return true;
        await new Promise(requestAnimationFrame);
      }
      return false;
    }, path);
    if (isTaken) return;
    const screens = await this.page.evaluate(() => window.game.screens());
    throw new Error(`${path} takes no tap under ${screens}`);
  }

  /** The chosen level: the next one, after a win. */
  async level(): Promise<number> {
    return Number(/\d+/.exec(await this.text(`${BATTLE}/title/labName`))?.[0]);
  }

  /** Does what the game asks for until something can be seen. */
  async goOn(goal: string): Promise<void> {
    await this.play({ goal, quiet: 0 });
  }

  private play(goal: Omit<Goal, 'prefix'>): Promise<void> {
    return this.page.evaluate(play, { ...goal, prefix: this.prefix });
  }

  /** Goes on until the game leaves the player alone with the start button, or another place to be. */
  async comeHome(place = START): Promise<void> {
    await this.play({ goal: place, quiet: 8 });
  }

  /** Plays the chosen level. Who loses buys something. */
  async fight(): Promise<void> {
    const level = await this.level();
    // News may have come in after all was quiet.
    await this.play({ goal: START, quiet: 0, isTapped: true });
    await this.comeHome();
    if ((await this.level()) === level) await this.spend();
  }

  /** Buys soldiers and upgrades, the dearest first. */
  async spend(): Promise<void> {
    await this.tap('ndBottom/ToggleGear');
    const buttons = ['roles/RoleItem3/btn', 'roles/RoleItem2/btn', 'roles/RoleItem/btn', 'ndHomeBase/btn'];
    for (const button of buttons) {
      const path = `${SOLDIERS}/${button}`;
      for (let i = 0; i < 4 && (await this.isOpen(path)); i++) await this.tap(path);
    }
    await this.tap('ndBottom/Toggle3');
  }

  /** Fights until the next age can be paid, and enters it. */
  async evolve(): Promise<void> {
    for (;;) {
      await this.tap('ndBottom/ToggleGear');
      if (await this.isOpen(EVOLVE)) return this.tap(EVOLVE);
      await this.tap('ndBottom/Toggle3');
      await this.fight();
    }
  }

  private isOpen(path: string): Promise<boolean> {
    return this.page.evaluate((path) => {
      const button = window.game.node(path);
      return !!button?.visible && button.enabled;
    }, path);
  }
}

interface Goal {
  prefix: string;
  goal: string;
  /** So many pictures in which nothing happens. */
  quiet: number;
  isTapped?: boolean;
}

/** Until `goal` was seen, or took a tap. Runs in the page, so nothing else can be used. */
async function play({ prefix, goal, quiet, isTapped = false }: Goal): Promise<void> {
  const { game } = window;
  const shop = 'EvoluGameCtrl/gearShop';
  const answers = {
    UIGameResult: 'root/btnGet',
    UIDungeonResult: 'root/btnGet',
    UIVentrelRelive: 'root/btnClose',
    UIScore: 'root/close',
    UIMainLine: 'btnClose',
    UIMainLinePop: 'root/btnColse',
  };
  const quietOnes = ['UITouch', 'UITop', 'UIHome', 'UITips'];
  const sees = (path: string) => !!game.node(path)?.visible;
  const isOffered = (slot: number) => {
    const price = game.node(`${shop}/gears/gear${slot}/buyinfo`);
    return !!price?.visible && price.enabled && !sees(`${shop}/gears/gear${slot}/buyinfo/video_icon`);
  };

  const followHand = async (): Promise<void> => {
    const cell = game.node('EvoluGameCtrl/ventrelGrid/shadows/marker');
    if (!cell?.visible) {
      await game.tap(`${prefix}UIVentrelGuide/hand`);
      return;
    }
    // The gear hangs above the finger.
    const place = { x: cell.x, y: cell.y + (50 * document.querySelector('canvas')!.clientWidth) / 750 };
    for (const slot of [2, 1, 3])
      if (isOffered(slot)) return void (await game.drag(`${shop}/gears/gear${slot}/gear`, place));
  };

  /** The meat of who found no room for another gear; a full board is no reason to stay in the shop. */
  let refused: string | undefined;
  const meat = () => game.node('EvoluGameCtrl/GameTopInfoCtrl/meat/text')?.text;
  const visitShop = async (): Promise<void> => {
    const before = meat();
    const slot = before === refused ? undefined : [1, 2, 3].find(isOffered);
    const isTaken = await game.tap(slot ? `${shop}/gears/gear${slot}/buyinfo` : `${shop}/btnPlay`);
    if (slot && isTaken && meat() === before) refused = before;
  };

  /** False when there is nothing to do. */
  const act = async (): Promise<boolean> => {
    const open = game.screens().filter((name) => !quietOnes.includes(name.replace(prefix, '')));
    const answer = Object.entries(answers).find(([name]) => open.includes(prefix + name));
    if (answer) await game.tap(prefix + answer.join('/'));
    else if (open.includes(`${prefix}UIVentrelGuide`)) await followHand();
    else if (sees(`${shop}/btnPlay`)) await visitShop();
    else if (!open.length && goal.endsWith('btnStart') && sees('ndGearAgeInfo')) await game.tap('ndBottom/Toggle3');
    else return open.length > 0;
    return true;
  };

  const isReached = async () => sees(goal) && (!isTapped || (await game.tap(goal)));
  for (let rest = quiet; rest > 0 || !(await isReached()); ) {
    rest = (await act()) || !sees(goal) ? quiet : rest - 1;
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}
