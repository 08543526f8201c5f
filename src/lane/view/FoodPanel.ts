/*
 * Connects the battle's buy, skill and video buttons to the game data that the lane controller
 * holds. Touch handlers are wired once, in the constructor; what a button stands for is written
 * into its data by `configure`, and `buy`, `use` and `refresh` read it from there. A purchase ends
 * in `refresh`, which brings the locks, the food count and the video button up to date. A video
 * suspends the battle, and both of its callbacks lead back to the running stage if the round is
 * still the same.
 */
import { engine, type Node, Sprite } from '@/engine';
import { labelOf, TweenMgr } from '@/framework';
import { BtnInfo, EvoluParameter, EvoTaskType, edition } from '@/player';
import { EvoluCampType, EvoluGameStage } from '../types';
import type { WorldLaneCtrl } from './WorldLaneCtrl';

/** Heights of a buy button's icon at rest, and of a skill button's pieces while a finger is on it. */
const moveY1 = 3.5;
const moveY2 = -9;

/** Soldiers for food, skills that can be used once, and food for a video. */
export class FoodPanel {
  constructor(private readonly ctrl: WorldLaneCtrl) {
    for (const button of ctrl.btnBuy) this.wireBuy(button);
    for (const button of ctrl.btnSkill) this.wireSkill(button);
    ctrl.btnAddFood?.on('touchend', this.onVideo, this);
  }

  /** At the start of a battle: the soldiers that the player has, and the equipped skills. */
  configure(): void {
    const { ctrl } = this;
    const { player, soldiers, tables } = ctrl.profile.world;
    const user = player.getUserData();
    ctrl.btnBuy.forEach((button, i) => {
      const row = soldiers.getSoldierData(i + 1)?.roleCfg;
      // Soldiers are looked up from 1, so button 0 asks for soldier 1. The button shows only if
      // that soldier has a row and its `isLock` is true.
      button.active = !!row && user.getRoleInfo(i + 1)?.isLock === true;
      if (!row || !button.active) return;
      Object.assign(button.data, { [BtnInfo.Info1]: row.id, [BtnInfo.Info2]: row.needFood });
      labelOf(button, 'Layout/labNum').text = String(row.needFood);
      const folder = `TimeLine${user.getTimeLineNum(true)}`;
      this.showIcon(button, ctrl.art.soldiers, `${folder}/${row.icon}`);
    });
    ctrl.btnSkill.forEach((button, slot) => {
      const id = player.getCardData().getEquipSkill(slot);
      button.active = !!id;
      if (!id) return;
      // Info2 is a price on a buy button but a flag here: true once the skill has been used.
      // Resetting it makes the skill usable again.
      Object.assign(button.data, { [BtnInfo.Info1]: id, [BtnInfo.Info2]: false });
      this.mark(button, false, false);
      this.showIcon(button, ctrl.art.skills, tables.getSkillsCfg(id)?.icon ?? '');
    });
    // Has to follow the loop over the buy buttons, because it chooses among the active ones and
    // reads the id stored there.
    this.buyByItself();
    if (!ctrl.btnAddFood) return;
    TweenMgr.getInstance().playHeartAni2(ctrl.btnAddFood);
    labelOf(ctrl.btnAddFood, 'labNum').text = String(ctrl.gameData.getAddFoodNum());
  }

  /** The tester's build waits for the food of any soldier, buys it, and chooses the next one. */
  private buyByItself(): void {
    const { player } = this.ctrl.profile.world;
    const open = this.ctrl.btnBuy.filter(({ active }) => active);
    // With three open buttons, a random 0.5 gives index 1. With none open the result is undefined,
    // and the check below ends the method.
    const button = open[Math.floor(engine.random() * open.length)];
    if (!player.autoInfo.isopen || !button) return;
    const fun = (): void => {
      this.buy(button);
      this.ctrl.scheduleOnce(() => this.buyByItself(), 0.1);
    };
    // `time` carries the soldier's id here, the same id that `refresh` hands to `onAutoAddTroop`.
    player.autoInfo = { isopen: true, type: 1, time: Number(button.data[BtnInfo.Info1]), fun };
  }

  private showIcon(button: Node, bundle: string, path: string): void {
    this.ctrl.loadSpriteFrame(bundle, path, (frame) => {
      button.getChildByName('sprIcon')!.getComponent(Sprite)!.frame = frame;
    });
  }

  /** What can be paid now. */
  refresh(): void {
    const { ctrl } = this;
    const { gameData } = ctrl;
    for (const button of ctrl.btnBuy) {
      if (!button.active) continue;
      // Food equal to the price is enough: 30 food buys a soldier for 30.
      const isShort = this.costOf(button) > gameData.foodNum;
      // A test build shows no lock, yet the automatic purchase below still waits for real food.
      button.getChildByName('ndLock')!.active = isShort && !EvoluParameter.isTest;
      if (!isShort) ctrl.profile.world.player.onAutoAddTroop(Number(button.data[BtnInfo.Info1]));
    }
    if (ctrl.labFood) ctrl.labFood.text = String(gameData.foodNum);
    const { addFoodMax, addFoodTime, addFoodTimeMax } = gameData;
    // An `addFoodMax` of 0 rules the offer out. Otherwise it waits until `addFoodTime` has run
    // down to 0, unless `addFoodTimeMax` is -1, which skips the wait.
    const isOffered = addFoodMax !== 0 && (addFoodTime <= 0 || addFoodTimeMax === -1);
    if (ctrl.btnAddFood) ctrl.btnAddFood.active = isOffered || edition.isWebLink();
  }

  private costOf(button: Node): number {
    // A button without a usable price counts as costing 0.
    return Number(button.data[BtnInfo.Info2]) || 0;
  }

  private wireBuy(button: Node): void {
    const icon = button.getChildByName('sprIcon')!;
    const place = (y: number) => () => {
      icon.y = y;
    };
    button.on('touchstart', place(0), this);
    button.on('touchcancel', place(moveY1), this);
    button.on('touchend', place(moveY1), this);
    button.on('touchend', () => this.buy(button), this);
  }

  private buy(button: Node): void {
    const { gameData, profile, isCanShark } = this.ctrl;
    const cost = this.costOf(button);
    if (!gameData.isRunning || (gameData.foodNum < cost && !EvoluParameter.isTest)) return;
    // A test build may buy with too little food: 10 less 30 ends at 0, not at -20.
    gameData.foodNum = Math.max(gameData.foodNum - cost, 0);
    if (isCanShark) profile.shark();
    profile.world.player.addTask?.(EvoTaskType.Task04, cost);
    gameData.addTroop(Number(button.data[BtnInfo.Info1]), EvoluCampType.OurSide);
    this.refresh();
  }

  private wireSkill(button: Node): void {
    const place = (y: number) => () => {
      if (this.isReady(button)) for (const child of button.children) child.y = y;
    };
    place(0)();
    button.on('touchstart', place(moveY2), this);
    button.on('touchcancel', place(0), this);
    // Must run before `use`: once Info2 is true, `place` moves nothing and the pieces would stay
    // raised.
    button.on('touchend', place(0), this);
    button.on('touchend', () => this.use(button), this);
  }

  private isReady(button: Node): boolean {
    return this.ctrl.gameData.isRunning && !button.data[BtnInfo.Info2];
  }

  private use(button: Node): void {
    if (!this.isReady(button)) return;
    // Set before the skill starts, so another touch finds the button no longer ready.
    button.data[BtnInfo.Info2] = true;
    this.mark(button, true, false);
    this.ctrl.gameData.useSkill(Number(button.data[BtnInfo.Info1]));
  }

  /** The last charge of a skill is spent. */
  spend(skill: number): void {
    const button = this.ctrl.btnSkill.find(({ data }) => data[BtnInfo.Info1] === skill);
    if (button) this.mark(button, false, true);
  }

  /**
   * Both false means ready, the first true at work, the second true spent.
   */
  private mark(button: Node, isAtWork: boolean, isUsed: boolean): void {
    button.getChildByName('ndWork')!.active = isAtWork;
    button.getChildByName('ndUse')!.active = isUsed;
  }

  private onVideo(): void {
    const { ctrl } = this;
    const { gameData, profile, btnAddFood } = ctrl;
    if (!gameData.isRunning || !btnAddFood) return;
    // Remembered because the video may outlast the round; a later round then gets neither its food
    // nor a change of stage.
    const { round } = gameData;
    TweenMgr.getInstance().stopTween(btnAddFood);
    // The stopped tween may have left the button at any size in its beat.
    btnAddFood.scale = 1;
    ctrl.setStage(EvoluGameStage.Suspend);
    const goOn = (): void => {
      if (round === gameData.round) ctrl.setStage(EvoluGameStage.Start);
    };
    profile.playVideo(() => {
      profile.trackVideo('food', gameData.kind.isLevel);
      if (round === gameData.round) gameData.takeFoodVideo();
      this.refresh();
      goOn();
    }, goOn);
  }
}
