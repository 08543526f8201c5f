import { EvoluGameStage, ItemTroop, type WorldLaneCtrl } from '@/lane';
import { enumVentrelGearParameterCfg, enumVentrelGoodsCfg, PlayerMgr, VentrelDataMgr } from '@/player';
import { MainBoard } from '@/worlds/main/gears/MainBoard';

const { Coin, Diamond } = enumVentrelGoodsCfg;

const user = () => PlayerMgr.getInstance().getUserData();
const videos = (): number => PlayerMgr.getInstance().getDailyData().getVideoTime().videoTime;

interface Due {
  win: boolean;
  gold: number;
  diamonds: number;
  /** Videos watched before the result was shown. */
  videos: number;
}

/** What a battle owes the player by the rules, and what is wrong with what it left behind. */
export class Books {
  readonly faults: string[] = [];
  private before = { gold: 0, diamonds: 0, level: 0, levelMax: 0 };
  private due: Due[] = [];

  constructor(private readonly ctrl: WorldLaneCtrl) {
    const { gameData } = ctrl;
    const settle = gameData.settle.bind(gameData);
    gameData.settle = (win) => {
      this.due.push(this.work(win));
      return settle(win);
    };
  }

  private check(what: string, actual: unknown, expected: unknown): void {
    const [is, due] = [JSON.stringify(actual), JSON.stringify(expected)];
    if (is !== due) this.faults.push(`${what}: ${is} instead of ${due}`);
  }

  /** To be called right after a battle began. */
  open(): void {
    const { gameData, gearShop } = this.ctrl;
    const { goldNum, diamondNum, killNum, reliveNum, ourSideBase, enemyBase, gameStage, gameSkill } = gameData;
    const { level } = MainBoard.getInstance();
    this.due = [];
    this.before = {
      ...{ gold: user().getGoldNum(), diamonds: user().getDiamondNum() },
      ...{ level: user().getLevel(), levelMax: user().getLevelMax() },
    };
    this.check('the shop at the start', [gameStage, gearShop?.node.active], [EvoluGameStage.Suspend, true]);
    this.check('collected at the start', [goldNum, diamondNum, killNum, gameSkill.length], [0, 0, 0, 0]);
    this.check('revives at the start', reliveNum, 1);
    this.check('the bases at the start', [ourSideBase.hp, enemyBase.hp], [ourSideBase.hpMax, enemyBase.hpMax]);
    this.checkLane('at the start');
    const usual = VentrelDataMgr.getInstance().getParamCfgValue(enumVentrelGearParameterCfg.DefaultMeatNum);
    this.check('meat at the start', level.getGearMuscle(), level.data?.FirstMeat ?? usual);
    this.check('the board’s level at the start', [level.getExpLevel(), level.getCurExp()], [1, 0]);
  }

  /** A lost battle pays by the share of beaten enemies, the reward's gold by its square; only the newest level has one. */
  private work(win: boolean): Due {
    const { kind, goldNum, flyingGold, diamondNum, killNum, troopMax } = this.ctrl.gameData;
    const isNewest = kind.isLevel && this.before.level === this.before.levelMax;
    const reward = isNewest ? (VentrelDataMgr.getInstance().getLevelCfgById(this.before.level)?.Reward ?? []) : [];
    const share = win ? 1 : Math.min(1, killNum / troopMax);
    const of = (good: number): number => reward.find(([id]) => id === good)?.[1] ?? 0;
    return {
      win,
      gold: Math.floor(of(Coin) * share * share + goldNum + flyingGold),
      diamonds: Math.floor(of(Diamond) * share + diamondNum),
      videos: videos(),
    };
  }

  /** To be called when the player is home again; true after a win. `prize`: diamonds that a won dungeon pays. */
  close(prize: number): boolean {
    const { before, due } = this;
    this.check('pay-outs', due.length, 1);
    const [{ win, gold, diamonds, videos: watched } = { win: false, gold: 0, diamonds: 0, videos: 0 }] = due;
    // The result can be doubled once, by a video.
    const times = videos() > watched ? 2 : 1;
    this.check('gold', user().getGoldNum(), before.gold + times * gold);
    this.check('diamonds', user().getDiamondNum(), before.diamonds + times * diamonds + (win ? prize : 0));
    this.check('still owed', user().data.owed, undefined);
    const cap = user().getLevelHighestMax();
    const step = win && prize === 0 ? 1 : 0;
    this.check('level', user().getLevel(), Math.min(before.level + step, cap));
    this.check('highest level', user().getLevelMax(), Math.max(before.levelMax, before.level + step));
    this.check('stage', [this.ctrl.gameData.gameStage, this.ctrl.gameData.isOpen], [EvoluGameStage.Preparation, false]);
    this.checkLane('after the battle');
    this.check('figures left', this.ctrl.ndTroopRoot.getComponentsInChildren(ItemTroop).length, 0);
    this.check(
      'the board',
      [MainBoard.getInstance().grid.getGears().length, MainBoard.getInstance().level.getGearMuscle()],
      [0, 0],
    );
    return win;
  }

  private checkLane(when: string): void {
    const { ourSideList, enemyList, transmitList, bulltList } = this.ctrl.gameData;
    const lists = [ourSideList, enemyList, transmitList, bulltList];
    this.check(`on the lane ${when}`, [...lists.map(({ length }) => length)], [0, 0, 0, 0]);
  }
}
