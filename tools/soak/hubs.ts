/*
 * Describes four worlds in one shape, so that the same loop can soak battles in whichever is
 * named. A caller awaits `open` first, which brings the home screen and the set of screens that
 * stay; the battle's ctrl found there then goes to `keepBooks`, and `play` supplies the actions.
 * The two gear worlds share their play and their books and differ in how they open.
 */
import { AudioMgr, type UIID as ScreenId, UIMgr } from '@/framework';
import type { WorldLaneCtrl } from '@/lane';
import { AudioCF, UIID } from '@/player';
import { blockProfile } from '@/worlds/block/blockProfile';
import { UIBlockSquaresID } from '@/worlds/block/config/BlockSquaresConfig';
import { openBlocks } from '@/worlds/block/testing/openBlocks';
import { cardProfile } from '@/worlds/card/cardProfile';
import { UICardEvolultionID } from '@/worlds/card/config/CardEvolutionConfig';
import { openCards } from '@/worlds/card/testing/openCards';
import { QQAudioCF, QQUIID } from '@/worlds/goose/config/QQConfig';
import { enterGeese } from '@/worlds/goose/testing/enterGeese';
import { openHome } from '@/worlds/main/testing/openHome';
import type { WorldHome } from '@/worlds/shared/hub/WorldHome';
import type { WorldProfile } from '@/worlds/shared/WorldProfile';
import { type GearWorld, WORLDS } from '../simulate/World';
import { Books } from './Books';
import { BlockBooks, playBlocks } from './blocks';
import { playCards } from './cards';
import { GearBooks, playGears } from './gears';
import type { Play } from './Play';

/**
 * What `open` hands over; the caller finds the battle's ctrl in `home.ndMain`.
 */
interface Hub {
  home: WorldHome;
  /** Screens that stay while a battle is played. */
  alwaysOpen: ReadonlySet<ScreenId>;
}

/** A world as the soak test sees it. */
interface SoakWorld {
  readonly profile: WorldProfile;
  /** Opens its home screen in a new run of the program. */
  open(): Promise<Hub>;
  readonly play: Play;
  keepBooks(ctrl: WorldLaneCtrl): Books;
}

/**
 * The touch screen is opened by hand after the home screen, which is why it is also in the set of
 * screens that stay.
 */
async function openMain(): Promise<Hub> {
  const { home } = await openHome();
  AudioMgr.getInstance().init(AudioCF);
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  return { home, alwaysOpen: new Set([UIID.UIHome, UIID.UITop, UIID.UITouch, UIID.UITips]) };
}

/**
 * Geese have ids and sounds of their own, yet the main world's tips may show up here too, so both
 * `UITips` are listed.
 */
async function openGeese(): Promise<Hub> {
  const { home } = await enterGeese();
  AudioMgr.getInstance().init(QQAudioCF);
  UIMgr.getInstance().openUI(QQUIID.UITouch, UIID.UINONE);
  return { home, alwaysOpen: new Set([QQUIID.UIHome, QQUIID.UITop, QQUIID.UITips, QQUIID.UITouch, UIID.UITips]) };
}

async function openCardWorld(): Promise<Hub> {
  const { UIHome, UITop } = UICardEvolultionID;
  return { home: await openCards(), alwaysOpen: new Set([UIHome, UITop, UICardEvolultionID.UIGuide, UIID.UITips]) };
}

/**
 * The choice of a buff counts as a screen that stays, beside home, top bar and tips.
 */
async function openBlockWorld(): Promise<Hub> {
  const { UIHome, UITop, UISelectBuff } = UIBlockSquaresID;
  return { home: await openBlocks(), alwaysOpen: new Set([UIHome, UITop, UISelectBuff, UIID.UITips]) };
}

/**
 * `GearBooks` needs the world as well as the ctrl, since it reads the board and the tables from
 * it; the closure passes it on.
 */
const gears = (world: GearWorld, open: () => Promise<Hub>): SoakWorld => ({
  profile: world.profile,
  open,
  play: playGears,
  keepBooks: (ctrl) => new GearBooks(ctrl, world),
});

/**
 * `satisfies` checks each entry but keeps the four keys, so that `SoakedName` is a union of them;
 * annotated as a record it would be plain `string`. The same keys are the choices for `--world`.
 */
export const SOAKED = {
  main: gears(WORLDS.main, openMain),
  geese: gears(WORLDS.geese, openGeese),
  cards: {
    profile: cardProfile,
    open: openCardWorld,
    play: playCards,
    keepBooks: (ctrl) => new Books(ctrl, cardProfile),
  },
  blocks: {
    profile: blockProfile,
    open: openBlockWorld,
    play: playBlocks,
    keepBooks: (ctrl) => new BlockBooks(ctrl, blockProfile),
  },
} satisfies Record<string, SoakWorld>;
export type SoakedName = keyof typeof SOAKED;
