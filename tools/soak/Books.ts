import { EvoluGameStage, ItemTroop, type WorldLaneCtrl } from '@/lane';
import { enumVentrelGoodsCfg } from '@/player';
import type { WorldProfile } from '@/worlds/shared/WorldProfile';

const { Coin, Diamond } = enumVentrelGoodsCfg;

interface Due {
  win: boolean;
  gold: number;
  diamonds: number;
}

/** What a battle owes the player by the rules, and what is wrong with what it left behind. */
export class Books {
  readonly faults: string[] = [];
  private before = { gold: 0, diamonds: 0, level: 0, levelMax: 0 };
  private due: Due[] = [];
  /** Of the result, by a video. */
  private isDoubled = false;

  constructor(
    protected readonly ctrl: WorldLaneCtrl,
    private readonly profile: WorldProfile,
  ) {
    const { gameData } = ctrl;
    const settle = gameData.settle.bind(gameData);
    gameData.settle = (win) => {
      this.due.push(this.work(win));
      return settle(win);
    };
    const { player, videos } = profile;
    const track = player.trackVideo.bind(player);
    player.trackVideo = (video, ...more) => {
      this.isDoubled ||= video === videos.result?.[0];
      track(video, ...more);
    };
  }

  private get user() {
    return this.profile.player.getUserData();
  }

  protected check(what: string, actual: unknown, expected: unknown): void {
    const [is, due] = [JSON.stringify(actual), JSON.stringify(expected)];
    if (is !== due) this.faults.push(`${what}: ${is} instead of ${due}`);
  }

  /** To be called right after a battle began. */
  open(): void {
    const { gameData } = this.ctrl;
    const { goldNum, diamondNum, killNum, reliveNum, ourSideBase, enemyBase, gameSkill } = gameData;
    this.due = [];
    this.isDoubled = false;
    this.before = {
      ...{ gold: this.user.getGoldNum(), diamonds: this.user.getDiamondNum() },
      ...{ level: this.user.getLevel(), levelMax: this.user.getLevelMax() },
    };
    this.check('collected at the start', [goldNum, diamondNum, killNum, gameSkill.length], [0, 0, 0, 0]);
    this.check('revives at the start', reliveNum, 1);
    this.check('the bases at the start', [ourSideBase.hp, enemyBase.hp], [ourSideBase.hpMax, enemyBase.hpMax]);
    this.checkLane('at the start');
  }

  /** What the player has chosen in the battle adds this share to its gold. */
  protected get bonus(): number {
    return 0;
  }

  /** How often a loss cuts the reward's gold by the share of beaten enemies. */
  protected get cuts(): number {
    return 2;
  }

  /** A lost battle pays its reward by the share of beaten enemies; only the newest level has one. */
  private work(win: boolean): Due {
    const { kind, goldNum, flyingGold, diamondNum, killNum, troopMax } = this.ctrl.gameData;
    const isPaid = this.ctrl.profile.world.paysLevels && kind.isLevel && this.before.level === this.before.levelMax;
    const reward = isPaid ? (this.profile.tables.getLevelCfgById(this.before.level)?.Reward ?? []) : [];
    const share = win ? 1 : Math.min(1, killNum / troopMax);
    const of = (good: number): number => reward.find(([id]) => id === good)?.[1] ?? 0;
    return {
      win,
      gold: Math.floor(of(Coin) * share ** this.cuts + (goldNum + flyingGold) * (1 + this.bonus)),
      diamonds: Math.floor(of(Diamond) * share + diamondNum),
    };
  }

  /** To be called when the player is home again; true after a win. `prize`: diamonds that a won dungeon pays. */
  close(prize: number): boolean {
    const { before, due } = this;
    this.check('pay-outs', due.length, 1);
    const [{ win, gold, diamonds } = { win: false, gold: 0, diamonds: 0 }] = due;
    const times = this.isDoubled ? 2 : 1;
    this.check('gold', this.user.getGoldNum(), before.gold + times * gold);
    this.check('diamonds', this.user.getDiamondNum(), before.diamonds + times * diamonds + (win ? prize : 0));
    this.check('still owed', this.user.data.owed, undefined);
    const cap = this.user.getLevelHighestMax();
    const step = win && prize === 0 ? 1 : 0;
    this.check('level', this.user.getLevel(), Math.min(before.level + step, cap));
    this.check('highest level', this.user.getLevelMax(), Math.max(before.levelMax, before.level + step));
    this.check('stage', [this.ctrl.gameData.gameStage, this.ctrl.gameData.isOpen], [EvoluGameStage.Preparation, false]);
    this.checkLane('after the battle');
    this.check('figures left', this.ctrl.ndTroopRoot.getComponentsInChildren(ItemTroop).length, 0);
    return win;
  }

  private checkLane(when: string): void {
    const { ourSideList, enemyList, transmitList, bulltList } = this.ctrl.gameData;
    const lists = [ourSideList, enemyList, transmitList, bulltList];
    this.check(`on the lane ${when}`, [...lists.map(({ length }) => length)], [0, 0, 0, 0]);
  }
}
