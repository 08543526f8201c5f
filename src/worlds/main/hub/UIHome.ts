/*
 * Runs the main world's home screen on top of the shared WorldHome. Opening it starts the guide,
 * and a moment later launch picks one of three ways on: the first battle, a feed launch or a check
 * for a redeem code. Buttons and events are wired to screens named in mainProfile, while progress
 * and locks are read from PlayerMgr. Speeding up is a round trip: openSpeedUp shows a screen, and
 * the answer comes back as an event to the SpeedUp method.
 */
import type { Node } from '@/engine';
import { BaseEventName, CacheUtils, type UIID as Screen } from '@/framework';
import { GuideGearHome } from '@/gearboard';
import { EvoluEventName, edition, Feature, global, PlayerMgr, TrackId } from '@/player';
import { dueMilestones } from '../../shared/gifts/milestones';
import { HubTab } from '../../shared/hub/HubWorld';
import { WorldHome } from '../../shared/hub/WorldHome';
import type { EvoluGameCtrl } from '../battle/EvoluGameCtrl';
import { FeedHomeCtrl } from '../feed/FeedHomeCtrl';
import { mainProfile } from '../mainProfile';
import { HomeGuide } from './HomeGuide';
import { MainOffers } from './MainOffers';

/** After this level the other worlds open, where no table says it. */
const WORLDS_LEVEL = 10;
/** Seconds until a new player's first battle begins. */
const LAUNCH = 0.2;
/** A player who has come this far can say how he likes the game. */
const RATING_LEVEL = 3;
/**
 * Key in CacheUtils under which beginStory notes, as '1', that the rating was asked for.
 */
const RATED = 'isScore';

/** The main world's home screen. */
export class UIHome extends WorldHome {
  declare ndMain: EvoluGameCtrl;
  btnStore2: Node | null = null;
  btnMoreGame: Node | null = null;
  btnVideoTime: Node | null = null;
  btnDesk: Node | null = null;
  btnSideBoard: Node | null = null;
  private readonly guide = new HomeGuide(this);
  private readonly offers = new MainOffers(this, mainProfile);

  protected readonly world = mainProfile;
  protected override readonly hasLessons = true;

  override start(): void {
    super.start();
    const lessons = this.getComponent(GuideGearHome);
    // The side bar waits for the end of the lessons; without a GuideGearHome component this hook
    // isn't set.
    if (lessons) lessons.onLastStep = () => this.offers.autoOpenSideBar();
    this.guide.start();
    // A quick finger would open something that the first battle doesn't expect.
    if (PlayerMgr.getInstance().isInGuideGameShop()) this.node.pauseTouches();
    this.scheduleOnce(this.launch, LAUNCH);
  }

  private readonly launch = (): void => {
    // Undoes the pause made in start. It runs before the branches, so touches come back whichever
    // way is taken.
    this.node.resumeTouches();
    const player = PlayerMgr.getInstance();
    const feed = this.getComponent(FeedHomeCtrl);
    if (player.isInGuideGameShop()) {
      feed?.keepPromise();
      this.sendEvent(EvoluEventName.GameStart);
    } else if (feed?.enterFeedLaunchScene()) {
      // Counted only when enterFeedLaunchScene gives a truthy answer. Without a FeedHomeCtrl the
      // optional call gives undefined, and the redeem code check runs instead.
      player.getTrackData().youmengTrack(TrackId.feed_start);
    } else this.offers.checkEnterRedeemCode(null);
  };

  override upOther(): void {
    this.offers.offerGift();
    super.upOther();
  }

  protected override initEventListener(): void {
    super.initEventListener();
    this.addEvent(EvoluEventName.SpeedUp, this.SpeedUp);
    this.addEvent(EvoluEventName.Guide, (step?: number) => this.guide.start(step));
    this.addEvent(BaseEventName.CloseUI, (screen: Screen) => this.guide.onClosed(screen));
    // The store can be opened in the middle of a battle, which waits then.
    const { store } = mainProfile.screens;
    // Hold and release test for the same screen, so closing some other screen doesn't let the
    // speed-up run on under an open store.
    this.addEvent(BaseEventName.OpenUI, (screen: Screen) => screen === store && this.speedUp.hold());
    this.addEvent(BaseEventName.CloseUI, (screen: Screen) => screen === store && this.speedUp.release());
  }

  protected override initBtnListener(): void {
    super.initBtnListener();
    const { store, pass, games, milestones, shortcut, sideBar } = mainProfile.screens;
    const player = PlayerMgr.getInstance();
    const user = player.getUserData();
    // Worked out once, when the buttons are wired. A player of type 'B' is led to the pass and
    // others to the store; if nothing is offered, lead gets undefined.
    const isOffered = this.canPay && !user.getIsPastForever();
    this.lead(this.btnStore2, isOffered ? (player.getAbType() === 'B' ? pass : store) : undefined);
    this.lead(this.btnMoreGame, games);
    this.lead(this.btnVideoTime, milestones, {
      // With no table entry the level to pass is 0.
      isOpen: () => user.hasPassed(mainProfile.tables.getSystemOpenCfg(Feature.Milestones) ?? 0),
      hasNews: () => dueMilestones(mainProfile).length > 0,
    });
    const { hasBars } = this.offers;
    this.lead(this.btnDesk, hasBars ? shortcut : undefined);
    this.lead(this.btnSideBoard, hasBars ? sideBar : undefined, { open: () => this.offers.openSideBar() });
    this.btnSign?.on('click', () => this.offers.follow(), this);
  }

  private get canPay(): boolean {
    return edition.hasStore() && global.isPayStore;
  }

  protected override openSpeedUp(): void {
    const { speedUp } = mainProfile.screens;
    if (this.canPay && speedUp !== undefined) {
      // The speed-up is held for this screen as it is for the store, and the matching release goes
      // in as the last callback.
      const wait = () => this.speedUp.hold();
      this.openUICallBack(speedUp, wait, () => this.speedUp.release());
    } else super.openSpeedUp();
  }

  /** The player has chosen the video, or the store has answered; what was bought is the player's already. */
  SpeedUp(isPaid = false, succeeded = true): void {
    const { player, videos } = mainProfile;
    // Without arguments this means the video. A paid answer of (true, false) changes nothing;
    // (true, true) is tracked and begins the speed-up at once.
    if (!isPaid) this.speedUp.watch();
    else if (succeeded) {
      player.trackVideo(...videos.speedUp);
      this.speedUp.begin();
    }
  }

  protected override isReached(tab: HubTab): boolean {
    return tab === HubTab.Worlds ? PlayerMgr.getInstance().getUserData().getWorldLock() : super.isReached(tab);
  }

  override upAgeBottom(): void {
    const user = PlayerMgr.getInstance().getUserData();
    const level = mainProfile.tables.getSystemOpenCfg(Feature.Worlds) ?? WORLDS_LEVEL;
    // The level must be exceeded, not just reached: with the fallback of 10, the worlds open at
    // 11. The unlocking comes before the inherited update, so that isReached already sees the new
    // state there.
    if (!user.getWorldLock() && user.getLevelMax() > level) user.unlockWorldLock();
    super.upAgeBottom();
  }

  /** In the store's edition a request for a rating comes before the story, once. */
  protected override beginStory(chapter: number): boolean {
    const { score } = mainProfile.screens;
    if (!edition.isGoogle()) return super.beginStory(chapter);
    // At a highest level of 2 no story begins here; at 3 the request for a rating comes first.
    if (PlayerMgr.getInstance().getUserData().getLevelMax() < RATING_LEVEL) return false;
    if (score === undefined || CacheUtils.getData(RATED) === '1') return super.beginStory(chapter);
    const ask = (): void => {
      // Saved before the screen opens, so leaving the game while it is shown doesn't bring the
      // request back.
      CacheUtils.saveData(RATED, '1');
      this.openUI(score, () => super.beginStory(chapter));
    };
    this.showAtHome(score, ask, this.putOff);
    // Answers true although the story itself begins later, through the callback given to openUI.
    return true;
  }
}
