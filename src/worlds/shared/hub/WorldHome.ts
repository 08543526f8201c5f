import type { Component, Label, Node, Toggle } from '@/engine';
import { AudioMgr, BaseEventName, BaseUI, services, TweenMgr, type UIID, UIMgr, Utils } from '@/framework';
import { GuideGearHome } from '@/gearboard';
import { edition, Feature, TextConfig } from '@/player';
import { idleReward } from '../gifts/idle';
import { hasMissionNews, runningMission } from '../story/missions';
import { arrive, fade } from './fade';
import { HubCalls } from './HubCalls';
import { type Door, HubDoors } from './HubDoors';
import type { HubLandscape } from './HubLandscape';
import { HubNews } from './HubNews';
import { HubSupplies } from './HubSupplies';
import type { HubTabBar } from './HubTabBar';
import { HubTabs } from './HubTabs';
import { type HubBattle, HubTab, type HubWorld } from './HubWorld';
import { SpeedUp } from './SpeedUp';

const OPENS: Partial<Record<HubTab, Feature>> = {
  [HubTab.Dungeons]: Feature.Dungeons,
  [HubTab.Cards]: Feature.Cards,
  [HubTab.Soldiers]: Feature.Soldiers,
  [HubTab.Worlds]: Feature.Worlds,
};
/** Milliseconds in which the player sees what a battle has earned. */
const PAY_OUT = 1500;
/** Seconds between two looks at what comes with time alone, as the idle reward does. */
const WAIT = 10;
/** Seconds away after which the idle reward calls. */
const IDLE_NEWS = 3600;
/** The tutorial step that follows a battle. */
const UPGRADE = 8;
/** Milliseconds in which the player sees where he is, before anything opens by itself. */
const LOOK_ROUND = 800;
/** Seconds after which an interrupted lesson goes on. */
const LESSON = 0.5;
/** After this level no lesson is left. */
const LAST_LESSON = 5;

/**
 * The home screen of a world. It stays open while the player is there: the tabs, the buttons around the battle view, and
 * the way into every battle and back.
 */
export abstract class WorldHome extends BaseUI {
  togCon!: HubTabBar;
  ndBg!: HubLandscape;
  /** What moves in the landscape while nobody fights. */
  bg2: Node | null = null;
  /** Soldiers that walk about meanwhile. */
  animation: Node | null = null;
  /** The buttons and signs of the home tab. */
  ndUI!: Node;
  /** Name of the age whose landscape is shown. */
  labAge: Label | null = null;
  ndMain!: Component & HubBattle;
  // The panels of the other tabs. A tab without one stays closed.
  ndDungeonsNew: Node | null = null;
  gearAgeInfo: Node | null = null;
  ndDrawCard: Node | null = null;
  ndWorld: Node | null = null;
  ndTask: Node | null = null;
  btnVideoSpeed!: Node;
  btnSetting: Node | null = null;
  btnProp: Node | null = null;
  btnSign: Node | null = null;
  btnTruntable: Node | null = null;
  btnOffLine: Node | null = null;
  btnMainLine: Node | null = null;

  protected abstract readonly world: HubWorld;
  /** The board's lessons go on in the hub. */
  protected readonly hasLessons: boolean = false;

  protected speedUp!: SpeedUp;
  private tabs!: HubTabs;
  private supplies!: HubSupplies;
  private calls!: HubCalls;
  /** In a battle. */
  private isAway = false;
  /** What has opened and the story's next chapter are on their way to the screen, or there. */
  private isUnlocking = false;
  private isTelling = false;
  private readonly news = new HubNews(this, () => this.isAtHome);
  private readonly doors = new HubDoors();
  /** Screens behind the doors. */
  private readonly rooms = new Set<UIID>();

  override start(): void {
    const panels = {
      [HubTab.Home]: this.ndMain.node,
      [HubTab.Dungeons]: this.ndDungeonsNew,
      [HubTab.Cards]: this.ndDrawCard,
      [HubTab.Soldiers]: this.gearAgeInfo,
      [HubTab.Worlds]: this.ndWorld,
    };
    this.speedUp = new SpeedUp(this.world, this.ndMain);
    this.tabs = new HubTabs(this.togCon, panels, (tab) => this.isReached(tab));
    this.supplies = new HubSupplies(this, this.tabs, Object.values(this.world.screens));
    this.calls = new HubCalls(this, this.tabs, this.doors, () => this.isIdle);
    this.news.hush(LOOK_ROUND);
    this.initEventListener();
    this.initBtnListener();
    this.onUpLevelView();
    this.showRed();
    this.upOther();
    this.tellStory();
    // From a battle in which the game was closed.
    this.world.player.getUserData().payOwed(this.node.worldPosition);
    services.main.hideLoading();
    this.schedule(this.showRed, WAIT);
    this.calls.begin();
    this.scheduleOnce(this.resumeLesson, LESSON);
  }

  /** Who closed the game after his first win hasn't seen yet what the gold is for. */
  private readonly resumeLesson = (): void => {
    const { player, events } = this.world;
    const hasWon = player.getUserData().getLevelMax() > 1 && !player.isInGuideGameShop();
    if (this.hasLessons && hasWon && !this.isAway && this.isTaught) this.sendEvent(events.Guide_Home, UPGRADE);
  };

  /** Back from a small game. */
  override onEnable(): void {
    if (this.tabs) this.news.tell();
  }

  protected initEventListener(): void {
    const { events, screens } = this.world;
    this.addEvent(BaseEventName.CloseUI, (uid: UIID) => {
      if (uid === screens.lock) this.isUnlocking = false;
      // A chapter leads on to its mission.
      this.news.onClosed(uid, uid === screens.story ? screens.mission : undefined);
      if (uid === screens.mission) this.upOther();
      this.showRed();
    });
    for (const news of [events.RefreshGold, events.RefreshDiamond, events.UpRedPoint]) {
      this.addEvent(news, this.showRed);
    }
    this.addEvent(events.GameStart, this.startGame);
    this.addEvent(events.GameEnd, this.endGame);
    this.addEvent(events.DungeonsStart, this.onDungeonsStart);
    this.addEvent(events.DungeonsEnd, this.onDungeonsEnd);
    for (const start of [events.DailyDungeonsStart, events.BossStart]) this.addEvent(start, this.onDailyDungeonsStart);
    for (const end of [events.DailyDungeonsEnd, events.BossEnd]) this.addEvent(end, this.onDailyDungeonsEnd);
    for (const change of [events.UpAge, events.UpLevelView]) this.addEvent(change, this.onUpLevelView);
    this.addEvent(events.UpOtherView, this.upOther);
    this.addEvent(events.CleanData, this.onCleanData);
  }

  protected initBtnListener(): void {
    const { screens } = this.world;
    this.btnVideoSpeed.on('click', this.openSpeedUp, this);
    this.tabs.listen(this.showView, this);
    this.node.on('show-toggle_target', () => this.tabs.goHome(), this);
    this.lead(this.btnSetting, screens.settings);
    const { player } = this.world;
    const user = player.getUserData();
    const sign = player.getSignData();
    this.lead(this.btnProp, screens.potions, { isOpen: () => user.getMedicineLock() });
    this.lead(this.btnSign, screens.sign, {
      isOpen: () => user.getSignLock(),
      hasNews: () => !sign.todayIsSevenSigned(),
    });
    this.lead(this.btnTruntable, screens.wheel, {
      isOpen: () => user.getLuckLock() && sign.getLuckyNumValue() < (this.world.spins ?? Number.POSITIVE_INFINITY),
      hasNews: () => sign.getLuckyNumValue() === 0,
    });
    this.lead(this.btnOffLine, screens.idle, {
      open: () => this.openIdle(),
      hasNews: () => this.hasIdle && idleReward(this.world.idler ?? this.world).time >= IDLE_NEWS,
    });
    this.lead(this.btnMainLine, screens.mission, {
      open: () => this.openMission(),
      isOpen: () => !user.getMainLineInfo() || !!runningMission(this.world),
      hasNews: () => hasMissionNews(this.world),
    });
  }

  /** A button without its screen stays hidden. */
  protected lead(
    button: Node | null,
    screen: UIID | undefined,
    { open, ...door }: Omit<Door, 'button'> & { open?(): void } = {},
  ): void {
    if (!button) return;
    button.active = screen !== undefined;
    if (screen === undefined) return;
    button.on('click', open ?? (() => this.openUI(screen)), this);
    this.rooms.add(screen);
    this.doors.add({ button, ...door });
  }

  protected openSpeedUp(): void {
    this.speedUp.watch();
  }

  protected onCleanData(): void {
    this.isUnlocking = false;
    this.onUpLevelView();
    this.showRed();
    this.upOther();
  }

  // ---------------------------------------------------------------------------------------------- tabs

  /** The player has come far enough for a tab. */
  protected isReached(tab: HubTab): boolean {
    const user = this.world.player.getUserData();
    if (tab === HubTab.Dungeons) return user.getDungeonLock();
    if (tab === HubTab.Cards) return user.getCardLock();
    return tab !== HubTab.Soldiers || user.getSoldierLock();
  }

  showView(toggle: Toggle): void {
    const tab = toggle.node.name as HubTab;
    const { tabs } = this;
    if (!toggle.isChecked || tab === tabs.chosen) return;
    AudioMgr.getInstance().playAudioButtonClicked();
    this.stopAutoPlay();
    if (!tabs.turnTo(tab)) services.tip(tabs.panels[tab] ? this.openedBy(OPENS[tab]) : this.T(TextConfig.Tips27));
    else if (tab === HubTab.Home) {
      this.upOther();
      this.news.tell();
    } else if (tab === HubTab.Worlds) this.supplies.getWorlds();
  }

  /** The sign on the tab of the worlds. */
  get wayOut(): Node {
    return this.tabs.node(HubTab.Worlds).getChildByPath('Background/sprIcon')!;
  }

  /** Says after which level something opens. */
  protected openedBy(feature?: Feature): string {
    return this.passText(feature && this.world.tables.getSystemOpenCfg(feature));
  }

  private passText(level = 1): string {
    const name = this.world.tables.getLevelCfgById(level)?.name;
    return Utils.StringFormat(this.T(TextConfig.Tips21), name ? this.T(name) : level);
  }

  /** Locks, and what shows a tab that has just opened. */
  upAgeBottom(): void {
    const { tabs } = this;
    tabs.showLocks();
    const guide = this.world.player.getGearGuideData();
    if (tabs.isOpen(HubTab.Dungeons) && !guide.getShowDungeonUnlockTip())
      this.present(tabs.node(HubTab.Dungeons), () => guide.saveShowDungeonUnlockTip());
    if (tabs.isOpen(HubTab.Cards) && !guide.getShowCardUnLockTip()) {
      guide.saveShowCardUnLockTip();
      this.news.add(() => tabs.flyIcon(HubTab.Cards, this.node));
    }
  }

  /** Celebrates what has opened, one thing at a time; `shown` notes it. The next one waits for the next occasion. */
  private present(target: Node, shown: () => void): void {
    const { lock } = this.world.screens;
    if (lock === undefined || this.isUnlocking) return;
    this.isUnlocking = true;
    const fail = (): void => {
      this.isUnlocking = false;
    };
    this.showAtHome(lock, () => this.openUICallBack(lock, shown, target), fail);
  }

  /** The red dots, and what else calls the player. */
  showRed(): void {
    this.calls.update();
  }

  private get isAtHome(): boolean {
    return !this.isAway && this.tabs.chosen === HubTab.Home;
  }

  /** The player is here, and nobody leads him. */
  private get isIdle(): boolean {
    return this.isAtHome && !this.getComponent(GuideGearHome)?.isOn;
  }

  // ---------------------------------------------------------------------------------------------- landscape

  onUpLevelView(): void {
    const { tables, player } = this.world;
    const row = tables.getLevelCfgById(player.getUserData().getLevel()) ?? tables.getLevelCfgById(1);
    this.showLandscape(row?.base);
    this.upAgeBottom();
  }

  /** The landscape of an age of the current time line. */
  protected showLandscape(age?: number): void {
    const { player, landscapes } = this.world;
    const user = player.getUserData();
    const row = user.getLandscapeCfg(age);
    if (!row) return;
    this.ndBg.show(row.bg, landscapes, user.getTimeLineNum(true));
    if (this.labAge) this.labAge.text = this.T(row.name);
  }

  // ---------------------------------------------------------------------------------------------- battles

  /** The life of the landscape begins, or makes room for a battle. */
  showAni(isIdle: boolean): void {
    const wasSeen = this.tabs.chosen === HubTab.Home;
    if (isIdle) this.animation?.emit('end-game');
    else this.animation?.emit('start-game', wasSeen);
    if (this.bg2) fade(this.bg2, isIdle, wasSeen);
  }

  private leave(tab = this.tabs.chosen): void {
    this.isAway = true;
    // On a slow line they would come over the battle.
    UIMgr.getInstance().callOff(this.rooms);
    // Another one may have been tapped while the way into the battle was still opening.
    this.tabs.check(tab);
    this.news.forget();
    this.togCon.show(false);
    // Behind the panel of another tab it would come to light when that goes.
    fade(this.ndUI, false, this.tabs.chosen === HubTab.Home);
    this.showAni(false);
  }

  private comeBack(arrived?: () => void): void {
    this.isAway = false;
    this.togCon.show(true, arrived);
    fade(this.ndUI, true);
    this.showAni(true);
    this.onUpLevelView();
  }

  startGame(): void {
    this.leave(HubTab.Home);
  }

  endGame(): void {
    this.news.hush(PAY_OUT);
    // The tutorial points at the tabs, so they have to be in their places.
    this.comeBack(() => this.sendEvent(this.world.events.Guide_Home, UPGRADE));
    this.showRed();
    this.upOther();
    this.news.tell();
    this.calls.showWares(PAY_OUT / 1000);
    this.calls.begin();
    this.onAutoAddTroop();
  }

  onDungeonsStart(copyId: number): void {
    this.leave();
    this.ndMain.node.active = true;
    this.showLandscape(this.world.tables.getCopyLevelCfgId(copyId)?.base);
  }

  onDungeonsEnd(): void {
    this.ndMain.node.active = false;
    this.comeBack();
  }

  /** Daily dungeon and boss dungeon. They are entered from their tab, which the player returns to. */
  onDailyDungeonsStart(dungeonId: number): void {
    this.leave(HubTab.Dungeons);
    this.ndMain.node.active = true;
    if (this.ndDungeonsNew) this.ndDungeonsNew.active = false;
    this.showLandscape(dungeonId);
  }

  onDailyDungeonsEnd(): void {
    this.ndMain.node.active = false;
    if (this.ndDungeonsNew) {
      this.ndDungeonsNew.active = true;
      arrive(this.ndDungeonsNew);
    }
    this.comeBack();
  }

  /** On the testers' build one battle follows the other by itself. */
  onAutoAddTroop(): void {
    const { player, events } = this.world;
    const { isopen } = player.autoInfo;
    if (!edition.isWebLink()) player.autoInfo.isopen = false;
    else if (isopen) {
      const fun = () => this.sendEvent(events.GameStart);
      player.autoInfo = { isopen, type: 0, time: Utils.randomRang(3, 6), fun };
    }
  }

  private stopAutoPlay(): void {
    const { autoInfo } = this.world.player;
    if (!edition.isWebLink() || !autoInfo.isopen) return;
    autoInfo.isopen = false;
    services.tip('已经关闭自动挂机');
  }

  // ---------------------------------------------------------------------------------------------- story, idle time

  /** The story begins after a certain level; its button shows whether a mission runs. */
  upOther(): void {
    const { player, tables, screens } = this.world;
    const button = this.btnMainLine;
    if (!button || screens.mission === undefined) return;
    const user = player.getUserData();
    const isReached = user.getLevel() > (tables.getSystemOpenCfg(Feature.Story) ?? 0);
    if (!user.getMainLineInfo() && isReached && !this.isTaught) user.setMainLineInfo(1);
    // Later ones follow the mission before, on its own screen.
    if (user.getMainLineInfo()?.id === 1) this.tellStory();
    const mission = user.UpgradeMainLineInfo();
    const icon = button.getChildByName('icon')!;
    if (mission) TweenMgr.getInstance().playHeartAni2(icon);
    else TweenMgr.getInstance().stopTween(icon);
    this.doors.update();
    this.showRed();
  }

  /** A lesson is there or may come, and nothing must lie between it and the hub. */
  get isTaught(): boolean {
    const { player } = this.world;
    const guide = player.getGearGuideData();
    const mayCome = this.hasLessons && player.getUserData().getLevelMax() <= LAST_LESSON;
    // Who left in the middle of the lesson that begins with this step doesn't get it again.
    const isOver = guide.isAllTaught() || (guide.hasGuide(UPGRADE) && !this.getComponent(GuideGearHome)?.isOn);
    return mayCome && !isOver;
  }

  /** A chapter counts as told when its first line was on the screen. Until then every start of the hub tries again. */
  private tellStory(): void {
    const chapter = this.world.player.getUserData().getUntoldChapter();
    if (!chapter || !runningMission(this.world) || this.isTelling || this.isTaught) return;
    this.isTelling = this.beginStory(chapter);
  }

  /** False when its time has not come yet. */
  protected beginStory(chapter: number): boolean {
    const { story } = this.world.screens;
    if (story !== undefined) this.showAtHome(story, () => this.openUI(story, chapter), this.putOff);
    return true;
  }

  /** Without a network the story waits for the next occasion. */
  protected readonly putOff = (): void => {
    this.isTelling = false;
  };

  /** Opens a screen by itself, or tells that it can't be had now. */
  showAtHome(screen: UIID, open: () => void, fail?: () => void): void {
    this.news.open(screen, open, fail);
  }

  private openMission(): void {
    const { player, screens } = this.world;
    if (player.getUserData().getMainLineInfo()) this.openUI(screens.mission!);
    else services.tip(this.openedBy(Feature.Story));
  }

  /** Also where it is the main world's that one gets. */
  private get hasIdle(): boolean {
    return this.world.player.getUserData().getOffLineTime() !== -1;
  }

  private openIdle(): void {
    const { screens, idler } = this.world;
    if (!this.hasIdle) services.tip(this.passText());
    // The main world's screen would lie behind another world's hub.
    else if (idler) UIMgr.getInstance().openUIOfParent(screens.idle!, this.uid, this.node, null);
    else this.openUI(screens.idle!);
  }
}
