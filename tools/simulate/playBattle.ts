import { emGearState, type GearBoard, type VentrelGearCtrlData } from '@/gearboard';
import { EvoluGameStage, LaneView, type WorldBattle } from '@/lane';
import { enumVentrelGearType } from '@/player';
import { Hands } from './Hands';
import type { Style } from './styles';
import { takeLesson } from './takeLesson';
import { type Seen, Watch } from './Watch';
import type { GearWorld } from './World';

const { Start, Suspend } = EvoluGameStage;
const FRAME = 1 / 60;
/** A battle of so many seconds has no end. */
const ENDLESS = 1200;
/** Seconds to follow the finger of the tutorial. */
const LESSON = 6;
/** Where the first gear's soldiers leave the board, and the distance to the next one. */
const CELLS = { x: -265, y: 360, size: 106, columns: 6 };

export interface BattleRecord extends Seen {
  win: boolean;
  /** Seconds of fighting, and seconds of play with the time in the shop. */
  fight: number;
  time: number;
  gold: number;
  diamonds: number;
  /** Share of the enemies that were beaten. */
  kills: number;
  /** Seconds of fighting until the first soldier was hit. */
  clash: number;
  /** Visits to the shop, and gears on the board at the end. */
  shops: number;
  gears: number;
  /** Gears that the shop has offered. */
  offered: number[];
}

/** Hears what a player would see. */
class Eyes extends LaneView {
  isShopDue = false;
  ending: boolean | null = null;
  hasClashed = false;

  constructor(
    private readonly game: WorldBattle,
    private readonly board: GearBoard,
  ) {
    super(() => game);
  }

  override stageChanged(stage: EvoluGameStage): void {
    this.board.level.setState(stage === Start ? emGearState.Playing : emGearState.Pause);
  }

  override struck(): void {
    this.hasClashed = true;
  }

  override levelUp(): void {
    this.isShopDue = true;
    this.game.gameStage = Suspend;
  }

  override finished(win: boolean): void {
    this.ending = win;
  }
}

/** What a full gear does. */
function produce(battle: WorldBattle, board: GearBoard, gear: VentrelGearCtrlData): void {
  const { gridIndex, gearType, cfg } = gear;
  const { x, y, size, columns } = CELLS;
  const at = { x: x + size * (gridIndex % columns), y: y - size * Math.floor(gridIndex / columns) };
  if (gearType === enumVentrelGearType.Tool) {
    battle.useTool(cfg, at);
    return;
  }
  const soldier = board.soldierOf(gear)?.roleCfg;
  if (soldier) battle.troopBornQueue.push({ id: soldier.id, at });
}

/** Plays a battle from the open shop to the pay-out. `begin` is one of the battle's ways to start. */
export function playBattle(world: GearWorld, style: Style, begin: (battle: WorldBattle) => boolean): BattleRecord {
  const { board } = world;
  const battle = world.createBattle();
  const eyes = new Eyes(battle, board);
  battle.view = eyes;
  if (!begin(battle)) throw new Error('there is no such battle');
  board.open({ produced: (gear) => produce(battle, board, gear) });
  const hands = new Hands(world, style, battle);
  const watch = new Watch();
  let [fight, clash, shopping, shops] = [0, 0, 0, 0];

  const shop = (): void => {
    battle.gameStage = Suspend;
    board.shop.open(shops === 0);
    board.shop.payReward();
    if (board.shop.isLesson) {
      takeLesson(board, hands);
      shopping += LESSON;
    } else {
      hands.visit();
      shopping += style.look + style.act * hands.acts;
    }
    shops++;
    eyes.isShopDue = false;
    battle.gameStage = Start;
  };
  shop();
  for (; eyes.ending === null && fight < ENDLESS; fight += FRAME) {
    battle.step(FRAME);
    board.machine.update(FRAME);
    if (!eyes.hasClashed) clash = fight;
    watch.look(battle);
    if (eyes.isShopDue) shop();
  }
  if (eyes.ending === null) battle.giveUp();
  const win = eyes.ending === true;
  const record = {
    ...{ win, fight, clash, time: fight + shopping, kills: battle.killNum / battle.troopMax, shops },
    ...watch.seen,
    ...{ gears: board.grid.getGears().length, offered: [...hands.seen], ...battle.settle(win) },
  };
  board.close();
  battle.endGame();
  return record;
}
