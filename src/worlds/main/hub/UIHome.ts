import type { Node } from '@/engine';
import { CacheUtils } from '@/framework';
import { EvoluEventName, edition, Feature, global, PlayerMgr } from '@/player';
import { HubTab } from '../../shared/hub/HubWorld';
import { WorldHome } from '../../shared/hub/WorldHome';
import { mainProfile } from '../mainProfile';

/** Its row in the table of levels that open something, and the level if there is none. */
const WORLDS_LEVEL = 10;
/** Seconds until a new player's first battle begins. */
const LAUNCH = 0.2;
/** A player who has come this far can say how he likes the game. */
const RATING_LEVEL = 3;
const RATED = 'isScore';

/** The main world's home screen. */
export class UIHome extends WorldHome {
  btnStore2: Node | null = null;
  btnMoreGame: Node | null = null;
  btnVideoTime: Node | null = null;

  protected readonly world = mainProfile;

  override start(): void {
    super.start();
    if (!PlayerMgr.getInstance().isInGuideGameShop()) return;
    // A quick finger would open something that the battle doesn't expect.
    this.node.pauseTouches();
    this.scheduleOnce(this.launch, LAUNCH);
  }

  private readonly launch = (): void => {
    this.node.resumeTouches();
    this.sendEvent(EvoluEventName.GameStart);
  };

  protected override initEventListener(): void {
    super.initEventListener();
    this.addEvent(EvoluEventName.SpeedUp, this.SpeedUp);
  }

  protected override initBtnListener(): void {
    super.initBtnListener();
    const { store, pass, games, milestones } = mainProfile.screens;
    const player = PlayerMgr.getInstance();
    const isOffered = this.canPay && !player.getUserData().getIsPastForever();
    this.lead(this.btnStore2, isOffered ? (player.getAbType() === 'B' ? pass : store) : undefined);
    this.lead(this.btnMoreGame, games);
    this.lead(this.btnVideoTime, milestones);
  }

  private get canPay(): boolean {
    return edition.hasStore() && global.isPayStore;
  }

  protected override openSpeedUp(): void {
    const { speedUp } = mainProfile.screens;
    if (this.canPay && speedUp !== undefined) {
      const wait = () => this.speedUp.hold();
      this.openUICallBack(speedUp, wait, () => this.speedUp.release());
    } else super.openSpeedUp();
  }

  /** The player has chosen the video, or the store has answered; what was bought is the player's already. */
  SpeedUp(isPaid = false, succeeded = true): void {
    if (!isPaid) this.speedUp.watch();
    else if (succeeded) this.speedUp.begin();
  }

  protected override isReached(tab: HubTab): boolean {
    return tab === HubTab.Worlds ? PlayerMgr.getInstance().getUserData().getWorldLock() : super.isReached(tab);
  }

  override upAgeBottom(): void {
    const user = PlayerMgr.getInstance().getUserData();
    const level = mainProfile.tables.getSystemOpenCfg(Feature.Worlds) ?? WORLDS_LEVEL;
    if (!user.getWorldLock() && user.getLevelMax() > level) user.unlockWorldLock();
    super.upAgeBottom();
  }

  /** In the store's edition a request for a rating comes before the story, once. */
  protected override beginStory(): void {
    const { score } = mainProfile.screens;
    const begin = (): void => super.beginStory();
    if (!edition.isGoogle()) begin();
    else if (PlayerMgr.getInstance().getUserData().getLevelMax() >= RATING_LEVEL) {
      if (score === undefined || CacheUtils.getData(RATED) === '1') begin();
      else {
        CacheUtils.saveData(RATED, '1');
        this.openUI(score, begin);
      }
    }
  }
}
