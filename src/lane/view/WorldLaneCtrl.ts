/*
 * Leads a world's battle view from the choice of a level through the battle to the pay-out and
 * back. The profile supplies the tables, player, event names and screens; the rules run in the
 * WorldBattle held as gameData, and this class shows what they report through its overridden
 * callbacks. Buttons send events rather than act themselves, so a battle starts the same way
 * whoever asks for it: startBattle checks the choice and starts the rules, then onStartGame brings
 * in the board. onFinished settles the earnings, and the end event leads to onEndGameView, which
 * restores the preparation. Stage and round of gameData decide whether input from the board or a
 * late answer from a screen still counts.
 */
import { engine, Label, type Node, type Skeleton, type Sprite, tween, type Vec2 } from '@/engine';
import { AudioMgr, belowTop, LanguageMgr, LanguageType, TimeUtils, UIMgr, Utils } from '@/framework';
import { type AgeRow, AudioId, type DailyDungeonsID, type Earnings, EvoluParameter, TextConfig } from '@/player';
import type { LaneArt } from '../LaneArt';
import type { LaneBoard, LaneInfoBar, LaneShop } from '../LaneHost';
import type { LaneProfile, LevelTrack } from '../LaneProfile';
import { BOSS, COPY, DAILY, LEVEL, NO_DUNGEON, type WorldKind, type WorldRow } from '../rules/kinds';
import type { SideBase } from '../rules/SideBase';
import type { Troop } from '../rules/Troop';
import type { ToolRow } from '../rules/tools';
import { WorldBattle } from '../rules/WorldBattle';
import { EvoluGameStage, type GameSkillType } from '../types';
import { FoodPanel } from './FoodPanel';
import { LaneCtrl } from './LaneCtrl';
import { LaneSupplies } from './LaneSupplies';
import type { LaneTuning } from './LaneTuning';
import { Ropes } from './Ropes';

/** The title and the banner of a new level hang this far below the window's upper edge, the counters between them. */
const TITLE = 200;
const BANNER = 58;
/** The kill count needs more room than a level's name. `room` is that of the words, at their scale. */
const NAME = { width: 222, size: 72, room: 236 };
const KILLS = { width: 322, size: 60, room: 410 };
/**
 * Other languages have no entry and get the skin 'djts'.
 */
const BANNERS: Partial<Record<LanguageType, string>> = {
  [LanguageType.en]: 'djts_en',
  [LanguageType.zh_tw]: 'djts_ft',
};
/**
 * Seconds between the end of the banner's 'appear' and the start of its 'die'.
 */
const BANNER_STAYS = 1.5;
/** Said after a defeat that pays nothing, which no result tells of. */
const BEATEN = '战败了，变强再来！';
/** Analytics knows each level up to here, then every tenth. */
const TRACKED = 50;

/** A soldier that the board sends out. */
interface SentSoldier {
  /**
   * Without it onSendSoldierOut sends nobody.
   */
  readonly roleCfg?: { readonly id: number };
}

/** The battle view of a world: level choice, the four kinds of battle, the board above the lane, and the pay-out. */
export abstract class WorldLaneCtrl extends LaneCtrl<WorldBattle> {
  ndGameInfo!: Node;
  /** Start button and level arrows. */
  ndPreDown!: Node;
  btnStart!: Node;
  btnLeft!: Node;
  btnRight!: Node;
  /**
   * One label for both the level's name and the kill count. Its parent is the plate behind it, and
   * that is what gets placed, resized and hidden.
   */
  labName!: Label;
  upgradeAni!: Skeleton;
  btnVideoSpeed!: Node;
  subEnterNode: Node | null = null;
  ndConveyorBelt: Node | null = null;
  /** What else hangs on the machine's ropes; it comes down with board and belt. */
  machine: Node[] = [];
  ventrelGrid: (LaneBoard & { readonly node: Node }) | null = null;
  gearShop: LaneShop | null = null;
  GameTopInfoCtrl!: LaneInfoBar;
  /** The food panel, for worlds that sell soldiers. */
  ndGame: Node | null = null;
  /** Progress towards the next piece of food. */
  sprPro: Sprite | null = null;
  labFood: Label | null = null;
  btnBuy: Node[] = [];
  btnSkill: Node[] = [];
  btnAddFood: Node | null = null;
  /** What whoever tunes the lane types in; shown in test mode only. */
  tuning: LaneTuning | null = null;

  /**
   * Made in initBtnListener, thus before a battle can ask for it.
   */
  private food!: FoodPanel;
  /** The machine comes from above (1), or from below (-1). */
  protected readonly machineSide: 1 | -1 = 1;
  /**
   * Made in start and not here: a subclass's own machineSide is set only after the field
   * initialisers of this class have run.
   */
  private ropes!: Ropes;
  private readonly supplies = new LaneSupplies(this);
  /** Seconds of speed-up on the button. */
  private shownSeconds = 0;

  abstract readonly profile: LaneProfile;

  protected get events(): LaneProfile['events'] {
    return this.profile.events;
  }

  override get art(): LaneArt {
    return this.profile.art;
  }

  protected createBattle(): WorldBattle {
    return new WorldBattle(this.profile.world);
  }

  override get speed(): number {
    return this.profile.world.player.addSpeed;
  }

  protected override shark(): void {
    this.profile.shark();
  }

  override start(): void {
    // The ropes come first, since the events registered next lead to battles that pull on them.
    this.ropes = new Ropes(this.machineSide);
    this.addEventListen();
    this.initView();
    this.initBtnListener();
    this.onUpLevelView();
    this.placeTitle();
    // The height of the window can change while the lane is open, and the title is placed from its
    // upper edge.
    engine.on('resize', this.placeTitle, this);
  }

  private placeTitle(): void {
    for (const node of [this.labName.node.parent!, this.btnLeft, this.btnRight]) node.y = belowTop(TITLE);
    this.upgradeAni.node.y = belowTop(BANNER);
  }

  private addEventListen(): void {
    const { events } = this;
    this.addEvent(events.GameStart, () => this.startBattle(LEVEL));
    // This event brings only an id; the other fields of the choice come from NO_DUNGEON.
    this.addEvent(events.DungeonsStart, (id: number) => this.startBattle(COPY, { ...NO_DUNGEON, id }));
    // Daily and boss battles both name a dungeon and an id within it, so they differ only in event
    // and kind.
    for (const kind of [DAILY, BOSS]) {
      const start = kind === BOSS ? events.BossStart : events.DailyDungeonsStart;
      this.addEvent(start, (dungeon: DailyDungeonsID, id: number) => this.startBattle(kind, { dungeon, id }));
    }
    // However a battle was chosen, its end is cleared up in the same way.
    for (const { end } of [LEVEL, COPY, DAILY, BOSS]) this.addEvent(events[end], this.onEndGameView);
    this.addEvent(events.SendSoldierOut, this.onSendSoldierOut);
    this.addEvent(events.UseSkill, this.onUseSkill);
    // A profile may go without this event; the others are registered unasked.
    if (events.SellGear) this.addEvent(events.SellGear, (meat: number) => this.gameData.addMeat(meat));
    this.addEvent(events.ShowPause, this.showPause);
    for (const event of [events.UpLevelView, events.UpAge, events.CleanData]) this.addEvent(event, this.onUpLevelView);
  }

  private initBtnListener(): void {
    this.btnStart.on('click', this.onStart, this);
    this.btnLeft.on('touchend', () => this.chooseLevel(-1), this);
    this.btnRight.on('touchend', () => this.chooseLevel(1), this);
    this.btnPased.on('touchend', this.onPause, this);
    this.food = new FoodPanel(this);
    this.tuning?.use(this.gameData);
  }

  private onStart(): void {
    this.shark();
    // The battle starts in the listener for this event, so other listeners hear of it too.
    this.sendEvent(this.events.GameStart);
  }

  private chooseLevel(step: number): void {
    const user = this.profile.world.player.getUserData();
    // No limits are checked here: onUpLevelView hides the arrow that would lead beyond them. The
    // event sent below brings the new level into view.
    if (step < 0) user.subLevel();
    else user.addLevel();
    this.sendEvent(this.events.UpLevelView);
  }

  // ---------------------------------------------------------------------------------------------- preparation

  initView(): void {
    this.ndPreDown.active = true;
    if (this.subEnterNode) this.subEnterNode.active = this.profile.showsSubGames;
    if (this.ndGame) this.ndGame.active = false;
    this.ndGameInfo.active = this.btnPased.active = this.btnVideoSpeed.active = false;
    this.upgradeAni.node.active = false;
    this.GameTopInfoCtrl.setVisibleState(false);
    // The board, the belt, the machine's parts and the shop may each be missing in a world.
    for (const node of [...this.hanging, this.gearShop?.node]) if (node) node.active = false;
  }

  /** The bases and the title of the level that the player has chosen. */
  onUpLevelView(): void {
    // A battle keeps its bases and its title even if the age or level changes meanwhile;
    // onEndGameView calls this again once the battle is closed.
    if (this.gameData.isOpen) return;
    const { tables, player } = this.profile.world;
    const user = player.getUserData();
    const level = user.getLevel();
    // A level that has no row shows the first level's instead.
    const row = tables.getLevelCfgById(level) ?? tables.getLevelCfgById(1);
    this.ndOurSideBase.initSkin(user.getTimeLineAgeCfg());
    this.ndEnemyBase.initSkin(row ? this.ageOf(row) : undefined);
    this.btnLeft.active = level > 1;
    // The lower of the two limits counts: at level 5, with 7 and 5 as limits, 5 < 5 is false and
    // the arrow goes.
    this.btnRight.active = level < Math.min(user.getLevelHighestMax(), user.getLevelMax());
    if (row) this.upTop(row.name);
    this.supplies.forLevel();
  }

  /** The level's name, or how many enemies are beaten. */
  upTop(name?: string): void {
    const { labName, gameData } = this;
    // A call without a name means the kill count, which has a wider plate and smaller letters.
    const { width, size, room } = name === undefined ? KILLS : NAME;
    labName.text =
      name === undefined ? `${this.T(TextConfig.Tips50)} ${gameData.killNum}/${gameData.troopMax}` : this.T(name);
    labName.size = size;
    labName.node.width = room;
    labName.node.parent!.width = width;
  }

  // ---------------------------------------------------------------------------------------------- the start

  private startBattle(kind: WorldKind, choice = NO_DUNGEON): void {
    const { gameData, node } = this;
    const { world } = this.profile;
    // A small game sends the same events while the hub waits behind it.
    if (gameData.isOpen || !node.activeInHierarchy) return;
    // What this battle earns would take the place of what is still owed.
    world.player.getUserData().payOwed();
    // A missing row means that the choice isn't in the tables; then gameData.start isn't even
    // tried.
    const row = kind.row(world, choice);
    if (row && kind.hasEnemyBase) this.ndEnemyBase.initSkin(this.ageOf(row));
    if (!row || !gameData.start(kind, choice)) {
      // It is over before it begins, and everybody hears so.
      this.open('tips', [`${this.T('配置错误2 :')}${choice.dungeon}-${choice.id}`]);
      // Through this event onEndGameView clears up, which also gives the enemy's base the skin of
      // the chosen level again. The kind asked for is used, not endEvent: with no row, gameData
      // was never told of this kind.
      this.sendEvent(this.events[kind.end]);
      return;
    }
    this.showKind(kind, row);
    this.onStartGame();
    // Comes after gameData.start, because trackLevel reads the kind from gameData.
    if (kind.isLevel) this.trackLevel('start');
  }

  private ageOf({ base }: WorldRow): AgeRow | undefined {
    return this.profile.world.player.getUserData().getLandscapeCfg(base);
  }

  private showKind({ title, hasEnemyBase }: WorldKind, { name }: WorldRow): void {
    this.labName.node.parent!.active = title !== 'none';
    // Any title but 'name' gives the kill count; with 'none' the plate is hidden anyway.
    this.upTop(title === 'name' ? name : undefined);
    if (hasEnemyBase) return;
    // Without an enemy base both bases are placed anew, and the enemy's is hidden.
    this.ndOurSideBase.upPos();
    this.ndEnemyBase.upPos();
    this.ndEnemyBase.hide();
  }

  protected onStartGame(): void {
    this.openLane();
    this.btnPased.active = this.btnVideoSpeed.active = true;
    // Zero takes no time off, but makes the button show what is left even if the second hasn't
    // changed.
    this.updateTimeSpeed(0);
    this.ndPreDown.active = this.ndGameInfo.active = false;
    if (this.subEnterNode) this.subEnterNode.active = false;
    this.GameTopInfoCtrl.setVisibleState(true);
    // The food panel, the supplies and the shop follow only when the board has been set up.
    this.openBoard();
    this.GameTopInfoCtrl.init(this.gameData);
    this.upGameInfo();
    this.openFood();
    this.supplies.forBattle();
    this.gearShop?.showShop(true);
  }

  /**
   * Put together at each call, so parts that are added to `machine` later are included.
   */
  private get hanging(): Node[] {
    const parts = [this.ventrelGrid?.node, this.ndConveyorBelt, ...this.machine];
    return parts.filter((node) => node != null);
  }

  private openBoard(): void {
    const { ventrelGrid, ndConveyorBelt: belt, gameData, ndTroop, hanging } = this;
    // All parts must stand at their resting heights while the belt is measured and the board set
    // up. The last line then sends them out of the window to come in on the ropes; pulled earlier,
    // they would be measured on their way.
    this.ropes.settle(hanging);
    if (belt) {
      const { x, y } = ndTroop.toLocal(belt.worldPosition);
      // The belt's left and upper edges as the units' node sees them. With x 0, y -200, a size of
      // 600 by 100 and the anchor in the middle, left is -300 and top is -150.
      gameData.tape = { left: x - belt.width * belt.anchorX, top: y + belt.height * (1 - belt.anchorY) };
    }
    ventrelGrid?.initGame(ndTroop);
    this.ropes.pull(hanging, true);
  }

  private openFood(): void {
    const { ndGame, profile } = this;
    // Either is enough to go without: no panel in the scene, or a world that doesn't sell
    // soldiers.
    if (!ndGame || !profile.world.sellsSoldiers) return;
    ndGame.active = true;
    this.food.configure();
    this.food.refresh();
  }

  override onFood(): void {
    this.food.refresh();
  }

  override onChargeSpent(type: GameSkillType): void {
    this.food.spend(type);
  }

  // ---------------------------------------------------------------------------------------------- from the board

  private onSendSoldierOut({ roleCfg }: SentSoldier, at: Vec2): void {
    if (roleCfg && this.isOn) this.gameData.troopBornQueue.push({ id: roleCfg.id, at });
  }

  /**
   * As with soldiers, a tool also counts while the battle waits, for instance behind the open
   * shop.
   */
  private onUseSkill(tool: ToolRow, at: Vec2): void {
    if (this.isOn) this.gameData.useTool(tool, at);
  }

  /** A battle runs or waits. */
  private get isOn(): boolean {
    const { gameStage } = this.gameData;
    return gameStage === EvoluGameStage.Start || gameStage === EvoluGameStage.Suspend;
  }

  override onLevelUp(): void {
    // Kept apart from the banner, so that a subclass can offer something else and still show it.
    this.offerLevelUp();
    this.showUpgrade();
  }

  /** What a new level of the board opens. */
  protected offerLevelUp(): void {
    this.gearShop?.showShop(false);
  }

  private showUpgrade(): void {
    const { upgradeAni: banner } = this;
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    // The words are a node of their own beside the skeleton, so they are scaled by tweens in step
    // with its animations.
    const words = banner.node.getChildByName('text');
    banner.node.active = true;
    banner.skin = BANNERS[LanguageMgr.getInstance().getCurrentLanguage()] ?? 'djts';
    // Set before the animation starts. The end of 'appear' begins the wait, and the end of 'die'
    // hides the banner.
    banner.onComplete((animation) => {
      if (animation === 'appear') this.scheduleOnce(this.hideUpgrade, BANNER_STAYS);
      else banner.node.active = false;
    });
    // An animation that can't be played never completes, so the banner would stay for good; it is
    // hidden at once.
    if (!banner.setAnimation(0, 'appear')) banner.node.active = false;
    else if (words) tween(words).set({ scale: 0 }).delay(0.15).to(0.3, { scale: 1 }, { easing: 'backOut' }).start();
  }

  /**
   * An arrow function, so that `this` still holds when the scheduler calls it.
   */
  private readonly hideUpgrade = (): void => {
    const { node } = this.upgradeAni;
    // The battle may have ended during the wait, and initView has then hidden the banner already.
    if (!node.active) return;
    this.upgradeAni.setAnimation(0, 'die');
    const words = node.getChildByName('text');
    if (words) tween(words).to(0.2, { scale: 0 }).start();
  };

  // ---------------------------------------------------------------------------------------------- during a battle

  protected override advance(dt: number): void {
    // The speed-up is counted first, so the battle's step finds the player's time already brought
    // up to date.
    this.updateTimeSpeed(dt);
    super.advance(dt);
    if (this.sprPro && this.ndGame?.active) this.sprPro.fillRange = this.gameData.time;
  }

  /** Counts the speed-up down, in real time, and shows what is left of it; also called when one begins. */
  updateTimeSpeed(dt: number): void {
    const { player } = this.profile.world;
    player.updateSpeedTime(dt);
    const seconds = Math.floor(player.addTime);
    // Most frames stay within a second: from 12.40 to 12.38 both give 12 and nothing is drawn,
    // while 11.99 gives 11 and is. A call with 0 always draws.
    if (dt > 0 && seconds === this.shownSeconds) return;
    this.shownSeconds = seconds;
    this.showSpeedTime(seconds);
  }

  private showSpeedTime(seconds: number): void {
    const { hasStore, world } = this.profile;
    const icon = this.btnVideoSpeed.getChildByPath('layout/sprIcon');
    const time = this.btnVideoSpeed.getChildByPath('layout/labTime');
    if (!icon || !time) return;
    // The icon is for a player with no time left, in a world without a store; with a store it
    // stays hidden.
    icon.active = !hasStore && seconds <= 0;
    time.active = seconds > 0;
    // The word for a lasting speed-up stands in the same label, so it too is seen only while
    // seconds are above 0.
    time.getComponent(Label)!.text = world.player.hasSpeedForGood() ? this.T('max') : TimeUtils.SecondToMin(seconds);
  }

  /**
   * An event sent without a value hides both buttons.
   */
  showPause(show = false): void {
    this.btnPased.active = this.btnVideoSpeed.active = show;
  }

  private onPause(): void {
    const { gameStage } = this.gameData;
    // The open shop has already halted the battle, and the player may still pause. In any other
    // halt the button does nothing.
    const isShopOpen = gameStage === EvoluGameStage.Suspend && !!this.gearShop?.node.active;
    if (gameStage !== EvoluGameStage.Start && !isShopOpen) return;
    // The pause screen may answer late. Its answer counts only if the same round is still on, so
    // it can't end or resume the next battle.
    const { round } = this.gameData;
    const whileOn = (fn: () => void) => () => {
      if (round === this.gameData.round && this.isOn) fn();
    };
    const giveUp = whileOn(() => this.gameData.giveUp());
    const resume = whileOn(() => {
      // An open shop goes on by itself; its panel may also just be on its way out.
      if (!isShopOpen) this.setStage(EvoluGameStage.Start);
    });
    // Before the screen is asked for, since giving up or resuming may be called while it opens;
    // set afterwards, this stage would undo the resume.
    this.setStage(EvoluGameStage.Suspend);
    // If the screen can't be had, `resume` takes its place, or the battle would stand still with
    // nothing to wake it.
    this.open('pause', [giveUp, resume], resume);
  }

  override onEnter(troop: Troop): void {
    // Only in test mode do the typed-in values reach a unit as it enters.
    if (EvoluParameter.isTest) this.tuning?.apply(troop);
  }

  override onKill(): void {
    // In other kinds this would write the count over the level's name.
    if (this.gameData.kind.title === 'kills') this.upTop();
  }

  override upGameInfo(): void {
    this.GameTopInfoCtrl.updateGold();
    // The same gold stands in two places, the info bar and this label; a scene without the label
    // is fine.
    const label = this.ndGameInfo.getChildByPath('ndGold/Layout/labNum')?.getComponent(Label);
    if (label) label.text = Utils.numberFomat(this.gameData.goldNum);
  }

  override getGameGoldWpos(): Vec2 {
    // In the coordinates of the units' node, unlike the muscle icon's place below, which stays in
    // world coordinates.
    return this.ndTroop.toLocal(this.GameTopInfoCtrl.getGoldIconWorldPos());
  }

  getGameMuscleWpos(): Vec2 {
    return this.GameTopInfoCtrl.getMuscleIconWorldPos();
  }

  // ---------------------------------------------------------------------------------------------- the end

  override onBaseStruck(base: SideBase): void {
    super.onBaseStruck(base);
    // A defeat is reported when our base falls, before any revival is settled; onFinished reports
    // victories only.
    if (base === this.gameData.ourSideBase && base.isDie()) this.trackLevel('failure');
  }

  override offerRevive(answer: (revived: boolean) => void): void {
    // Only a revival that the screen itself reports is tracked as a video. If the screen can't
    // open, the answer is a plain no and the battle can go on to its end.
    const answered = (revived: boolean): void => {
      if (revived) this.profile.trackVideo('revive', this.gameData.kind.isLevel);
      answer(revived);
    };
    this.open('revive', [answered], () => answer(false));
  }

  override onFinished(win: boolean): void {
    super.onFinished(win);
    const { gameData, ndEffectCtrl } = this;
    ndEffectCtrl.stopAllGold();
    if (win) this.trackLevel('success');
    const { gold, diamonds } = gameData.settle(win);
    this.upGameInfo();
    // Looks up the event when called, so it has to run while gameData still has this battle's
    // kind.
    const end = (): void => this.sendEvent(this.endEvent);
    // What no screen can show is paid all the same.
    const pay = (part: Earnings): void => {
      const from = this.node.worldPosition;
      this.profile.world.player.getUserData().takeOwed(part, 1, { gold: from, diamonds: from });
    };
    // The prize has a screen of its own, apart from the earnings below; it is paid here only if
    // that screen fails.
    if (win && gameData.kind.hasPrize) {
      const prize = { gold: 0, diamonds: gameData.row?.luck ?? 0 };
      this.open('dungeonResult', [gameData.dungeonID, gameData.counterpartId], () => pay(prize));
    }
    // With earnings, the end event is left to the result screen, and is sent from here only when
    // that can't open.
    if (gold > 0 || diamonds > 0) {
      const missing = (): void => {
        end();
        pay({ gold, diamonds });
      };
      this.open('result', [gold, diamonds, win], missing);
    } else {
      // Nothing was earned, so no result is shown and the battle ends at once; a defeat adds a few
      // words.
      end();
      if (!win) this.open('tips', [this.T(BEATEN)]);
    }
  }

  /** The event that ends the present kind of battle. */
  get endEvent(): string {
    return this.events[this.gameData.kind.end];
  }

  /** Back to the choice of a level. */
  private onEndGameView(): void {
    // The battle must be closed before onUpLevelView, which does nothing while one is open.
    this.ventrelGrid?.endClear();
    this.gameData.endGame();
    // Kinds with the title 'none' have hidden the plate.
    this.labName.node.parent!.active = true;
    this.ndBossHp.node.active = false;
    this.initView();
    // After initView, which hides the machine's parts: the pull shows them again, moves them out
    // and hides them at the end. Board and belt aren't pulled and are simply gone.
    this.ropes.pull(this.machine, false);
    this.onUpLevelView();
  }

  // ---------------------------------------------------------------------------------------------- helpers

  /** `missing` brings the battle on when the screen can't be had. */
  private open(screen: keyof LaneProfile['screens'], params: unknown[], missing?: () => void): void {
    const { screens } = this.profile;
    UIMgr.getInstance().openUIOfCallback(screens[screen], screens.home, { fail: missing }, ...params);
  }

  private trackLevel(what: LevelTrack): void {
    const { kind } = this.gameData;
    // Level battles report everything; other kinds report defeats only, and only where the profile
    // wants them.
    if (!kind.isLevel && (what !== 'failure' || !this.profile.reportsDungeons)) return;
    const level = this.profile.world.player.getUserData().getLevel();
    // Up to 50 the level is its own number. Beyond that 51 is sent as 51, 61 as 52 and 71 as 53,
    // while 52 to 60 send nothing.
    if (level <= TRACKED) this.profile.trackLevel(what, level);
    else if (level % 10 === 1) this.profile.trackLevel(what, TRACKED + Math.floor((level - TRACKED) / 10) + 1);
  }
}
