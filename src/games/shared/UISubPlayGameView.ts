/*
 * Fills a list with one item per game, shows once a second which are locked or resting, and takes
 * a tap through loading the game, a video if it rests, and entering. `isEntering` is set by the
 * tap and turns further ones away until `stay` clears it after a failure; a success closes the
 * screen instead. The rests live in the shared record, not here, so they outlast the screen.
 */
import { Label, type Node, Sprite, type SpriteFrame } from '@/engine';
import { BaseEventName, BaseUI, EventMgr, LogMgr, type SubGameApp, services, UIMgr, Utils } from '@/framework';
import { AdType, SdkMgr } from '@/platform';
import { PlayerMgr, type SubGameRow, TextConfig, TrackId, UIID } from '@/player';
import { Common_PlayerMgr } from './Common_PlayerMgr';
import type { commonSubData } from './commonSubData';

/** After this level a game opens that names none. */
const OPENING = 4;
const LOCKED = '通关战役{0}解锁本玩法';
/**
 * The `iconType` that shows each badge; another type shows neither.
 */
const BADGES = { newIcon: 1, hotIcon: 2 };

/**
 * A level of 0 counts as none: 0 gives 4, while 7 stays 7.
 */
const openingLevel = ({ unlockLevel }: SubGameRow): number => unlockLevel || OPENING;

const isLocked = (row: SubGameRow): boolean => !PlayerMgr.getInstance().getUserData().hasPassed(openingLevel(row));

/** The launcher: shows which small games are open and how long the others rest, and leads into them. */
export class UISubPlayGameView extends BaseUI {
  /** Its children are the games; what is missing is copied. */
  ndLayout!: Node;
  btnClose!: Node;
  /** Covers, named as the table names them. */
  subPlayImgs: SpriteFrame[] = [];
  /**
   * Keeps the order in which `fill` added the rows; `report` takes a game's place from it.
   */
  private readonly items = new Map<SubGameRow, Node>();
  /** A game is on its way. */
  private isEntering = false;

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    Common_PlayerMgr.getInstance().preload(() => {
      // The answer may come after the player has closed the screen, whose items must then be left
      // alone.
      if (this.isValid && !this.isclose) this.fill();
    });
  }

  private get record(): commonSubData {
    return Common_PlayerMgr.getInstance().getSubUserData()!;
  }

  /** In their order. */
  protected games(): readonly SubGameRow[] {
    return Common_PlayerMgr.getInstance().getSubGameConfigs();
  }

  private fill(): void {
    // The tab may have slept meanwhile.
    this.record.calculateTime();
    const { children } = this.ndLayout;
    this.games().forEach((row, i) => {
      // The layout needs at least one child to copy from. A copy is made of the item before, which
      // is already filled, so `initItem` has to set whatever differs between games.
      const item = children[i] ?? this.ndLayout.addChild(children[i - 1]!.clone());
      this.items.set(row, item);
      this.initItem(item, row);
    });
    this.refresh();
    this.schedule(this.refresh, 1);
  }

  private initItem(item: Node, row: SubGameRow): void {
    item.active = true;
    item.name = `game${row.id}`;
    write(item, 'labName', this.T(row.name));
    write(item, 'labInfo', Utils.StringFormat(this.T(TextConfig.PassLevelTip), openingLevel(row)));
    // Null clears a cover that a copied item brought along.
    item.getComponent(Sprite)!.frame = this.subPlayImgs.find(({ name }) => name === row.iconName) ?? null;
    for (const [name, type] of Object.entries(BADGES)) show(item, name, row.iconType === type);
    item.on('click', () => this.choose(row), this);
  }

  /**
   * A bound function, since `schedule` is handed it without its object.
   */
  private readonly refresh = (): void => {
    for (const [row, item] of this.items) {
      const locked = isLocked(row);
      const left = this.record.getCurrentTime(row.id);
      show(item, 'labInfo', locked);
      show(item, 'ndMask', locked);
      show(item, 'Layout', left > 0);
      write(item, 'Layout/labTime', `${left}s`);
    }
  };

  // ---------------------------------------------------------------------------------------------- entering

  private choose(row: SubGameRow): void {
    if (this.isEntering) return;
    if (isLocked(row)) {
      services.tip(Utils.StringFormat(this.T(LOCKED), openingLevel(row)));
      return;
    }
    // Set before the load starts, or a second tap could start another one.
    this.isEntering = true;
    wait(true);
    // The game's code comes first: nobody pays for a game that can't be had.
    services.games.load(row.id).then(
      (game) => {
        this.pay(row, () => this.enterGame(row, game));
        // Load and entry each emit their own true and false. Without a video `enterGame` runs
        // inside `pay`, so its true comes before this false.
        wait(false);
      },
      (error) => {
        wait(false);
        LogMgr.getInstance().error(`small game ${row.id}:`, error);
        services.notLoaded();
        this.stay();
      },
    );
  }

  /** A video skips the rest of a game that is resting. */
  private pay(row: SubGameRow, enter: () => void): void {
    // Whoever closed the screen during the load neither pays nor enters.
    if (!this.isValid || this.isclose) return;
    // Read after the load: a rest that ended meanwhile costs no video.
    if (this.record.getCurrentTime(row.id) <= 0) {
      enter();
      return;
    }
    const watched = (): void => {
      this.report(row);
      enter();
    };
    // `enter` waits for the whole video; without it `stay` makes the items answer again.
    SdkMgr.getInstance().playVideo(AdType.AdFreeTime, watched, this.stay);
  }

  private report(row: SubGameRow): void {
    const player = PlayerMgr.getInstance();
    // Counted from 1: the first game in the list is reported as 1.
    const place = [...this.items.keys()].indexOf(row) + 1;
    player.getDailyData().addVideoTime();
    player.getTrackData().youmengTrack(TrackId.additional_refresh);
    player.getTrackData().youmengTrack(TrackId.additional_refresh_X_Y, player.getUserData().getLevelMax(), place);
  }

  private enterGame({ id }: SubGameRow, game: SubGameApp): void {
    // Taken out here because `left` runs long after the screen has closed.
    const { record } = this;
    const showHome = (isShown: boolean): void => {
      const home = UIMgr.getInstance().getUIById(UIID.UIHome);
      if (home) home.node.active = isShown;
    };
    const entered = (): void => {
      wait(false);
      showHome(false);
      this.closeUI();
    };
    const left = (): void => {
      showHome(true);
      record.setSubgameTimeByIndex(id);
      // The game just left starts its full rest; this settles the others by their stamps. As a
      // rest never grows, seconds already counted down aren't taken twice.
      record.calculateTime();
    };
    const failed = (): void => {
      wait(false);
      // Whoever has watched a video for it can try again.
      record.endCoolDown(id);
      this.stay();
    };
    // Has to come before `enter_App`, which may answer at once and emit the false.
    wait(true);
    game.enter_App(entered, left, false, failed);
  }

  private readonly stay = (): void => {
    this.isEntering = false;
    // The flag is cleared in any case, but a closed screen has no items to refresh.
    if (this.isValid && !this.isclose) this.refresh();
  };
}

function wait(isWaiting: boolean): void {
  EventMgr.getInstance().emit(BaseEventName.Waiting, isWaiting);
}

function show(item: Node, path: string, isShown: boolean): void {
  // An item without this node is passed over, so a layout may leave parts out.
  const node = item.getChildByPath(path);
  if (node) node.active = isShown;
}

function write(item: Node, path: string, text: string): void {
  const label = item.getChildByPath(path)?.getComponent(Label);
  if (label) label.text = text;
}
