import type { VentrelGearCtrlData } from '@/gearboard';
import { emGearState, SOLDIER_GEARS, VentrelSoldierMgr } from '@/gearboard';
import { EvoluCampType, EvoluGameStage, LANE, LaneView } from '@/lane';
import { useGear } from '@/lane/view/toolGears';
import { enumVentrelGearType, PlayerMgr, VentrelDataMgr } from '@/player';
import { EvoluGameData } from '@/worlds/main/battle/EvoluGameData';
import { Board } from './Board';
import { Hands } from './Hands';
import type { Style } from './styles';

const { Start, Suspend } = EvoluGameStage;
const { Enemy } = EvoluCampType;
const FRAME = 1 / 60;
/** A battle that takes longer has no end. */
const ENDLESS = 1200;

export interface BattleRecord {
  win: boolean;
  /** Seconds of fighting, and seconds of the player's life. */
  fight: number;
  time: number;
  gold: number;
  diamonds: number;
  shops: number;
  /** Shares of hit points: the lowest and last of the own base, and what the enemy's has left. */
  own: number;
  foe: number;
  /** How near the enemies came to the own gate, from 0 to 1. */
  depth: number;
  /** Largest crowds. */
  crowd: [number, number];
  gears: number;
  kills: number;
  /** Gears that the shop has offered. */
  seen: number[];
}

class Eyes extends LaneView {
  shopDue = false;
  ending: boolean | null = null;
  constructor(
    private readonly lane: () => EvoluGameData,
    private readonly board: Board,
  ) {
    super(lane);
  }
  override stageChanged(stage: EvoluGameStage): void {
    this.board.level.setState(stage === Start ? emGearState.Playing : emGearState.Pause);
  }
  override levelUp(): void {
    this.shopDue = true;
    this.lane().gameStage = Suspend;
  }
  override finished(win: boolean): void {
    this.ending = win;
  }
}

/** Plays a battle from the open shop to the pay-out. `begin` is one of the battle's four ways to start. */
export function playBattle(style: Style, begin: (battle: EvoluGameData) => boolean): BattleRecord {
  const battle = new EvoluGameData();
  const produced = (gear: VentrelGearCtrlData): void => {
    const at = { x: -265 + 106 * (gear.gridIndex % 6), y: 360 - 106 * Math.floor(gear.gridIndex / 6) };
    if (gear.gearType === enumVentrelGearType.Tool) {
      useGear(battle, PlayerMgr.getInstance().getUserData().getLevel(), gear.cfg, at);
      return;
    }
    const soldier = VentrelSoldierMgr.getInstance().getSoldierData(gear.cfg.ID - SOLDIER_GEARS);
    if (soldier?.roleCfg) battle.troopBornQueue.push({ id: soldier.roleCfg.id, at });
  };
  const board = new Board(produced);
  const hands = new Hands(board, style);
  const eyes = new Eyes(() => battle, board);
  battle.view = eyes;
  if (!begin(battle)) throw new Error('there is no such battle');
  board.open();
  hands.learn();
  const record: BattleRecord = {
    ...{
      win: false,
      fight: 0,
      time: 0,
      gold: 0,
      diamonds: 0,
      shops: 0,
      own: 1,
      foe: 1,
      depth: 0,
      crowd: [0, 0],
      gears: 0,
      kills: 0,
      seen: [],
    },
  };
  const visit = (first: boolean): void => {
    battle.gameStage = Suspend;
    board.openShop(first);
    if (!takeLesson(board, first)) hands.shop();
    for (const offer of board.offers) if (offer && !record.seen.includes(offer.cfg.ID)) record.seen.push(offer.cfg.ID);
    record.shops++;
    record.time += style.look + style.act * hands.acts;
    battle.gameStage = Start;
  };
  visit(true);
  while (eyes.ending === null && record.fight < ENDLESS) {
    battle.step(FRAME);
    board.machine.update(FRAME);
    record.fight += FRAME;
    record.own = Math.min(record.own, battle.ourSideBase.hp / battle.ourSideBase.hpMax);
    const first = battle.lineOf(Enemy)[0];
    if (first) record.depth = Math.max(record.depth, (LANE.gateX - first.x) / (2 * LANE.gateX));
    record.crowd[0] = Math.max(record.crowd[0], battle.ourSideList.length);
    record.crowd[1] = Math.max(record.crowd[1], battle.enemyList.length);
    if (eyes.shopDue) {
      eyes.shopDue = false;
      visit(false);
    }
  }
  record.win = eyes.ending ?? false;
  record.foe = battle.enemyBase.hp / (battle.enemyBase.hpMax || 1);
  record.time += record.fight;
  record.gears = board.grid.getGears().length;
  record.kills = battle.killNum / (battle.troopMax || 1);
  if (eyes.ending === null) battle.giveUp();
  Object.assign(record, battle.settle(record.win));
  board.close();
  battle.endGame();
  return record;
}

/** A new player's first purchases are led by the hand. */
function takeLesson(board: Board, first: boolean): boolean {
  const player = PlayerMgr.getInstance();
  if (!player.isInGuideGameShop()) return false;
  const guide = player.getGearGuideData();
  if (first) guide.resetGuideData();
  let isTaught = false;
  for (let step = guide.getGameShopGuideID(); step > 0; step = guide.getGameShopGuideID()) {
    const { ShopGears, Pos = 1 } = VentrelDataMgr.getInstance().getGuideCfg(step) ?? {};
    if (!ShopGears && isTaught) return true;
    guide.saveGuide(step);
    if (!ShopGears) continue;
    board.show(ShopGears);
    board.buy(ShopGears[1] ? 1 : 0, Pos - 1);
    isTaught = true;
  }
  return isTaught;
}
