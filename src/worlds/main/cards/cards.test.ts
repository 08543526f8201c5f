/*
 * Tests the main world's cards through the real screens, from drawing to battle slots and
 * upgrades. Most cases start a player, tap buttons by emitting events or touches, and let headless
 * time pass before they compare the screen with the player's record. That time matters: screens
 * open and close, and cards appear, only while it runs.
 */
import { describe, expect, it } from 'vitest';
import { engine, Label, type Node, Sprite } from '@/engine';
import { services, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { SdkMgr } from '@/platform';
import { DataMgr, PlayerMgr, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { drawCards } from '../../shared/cards/drawCards';
import { mainProfile } from '../mainProfile';
import { openHome } from '../testing/openHome';
import { openScreen, startScreens } from '../testing/openScreens';
import type { DrawCardCtrl } from './DrawCardCtrl';
import type { UIDrawCardInfo } from './UIDrawCardInfo';
import type { UILottery } from './UILottery';
import type { UILotteryReward } from './UILotteryReward';

/**
 * Asks for the card data at each call, so that a player started later in a test is the one that is
 * read.
 */
const cards = () => PlayerMgr.getInstance().getCardData();
/**
 * The cast is unchecked, and the result is null while the screen isn't open; one test below relies
 * on that.
 */
const screen = <T>(id: UIID): T => UIMgr.getInstance().getUIById(id) as T;
const words = (node: Node, path: string) => node.getChildByPath(path)!.getComponent(Label)!.text;

/** The card tab of a player with so many diamonds. */
async function openTab(diamonds: number, storage?: Map<string, string>): Promise<DrawCardCtrl> {
  // With a storage the saved state decides, and the number of diamonds is ignored.
  const { home, player } = await openHome({ level: 8, storage });
  if (!storage) Object.assign(player.getUserData().data, { diamondNum: diamonds });
  // Each video counts as watched at once, so a tap on a video button has its effect before the
  // next line.
  SdkMgr.getInstance().playVideo = (_type, watched) => watched?.();
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  home.ndDrawCard!.active = true;
  await runHeadless(0.5);
  // The panel is found by its infoList field, because its class is imported here only as a type.
  return home.ndDrawCard!.getComponents(Object as never).find((one) => 'infoList' in one) as unknown as DrawCardCtrl;
}
/**
 * Fills the record until each card has as many copies as its quality can use up. A card the player
 * doesn't own counts as zero copies.
 */
const complete = (): void => {
  const tables = DataMgr.getInstance();
  for (const { id, quality } of tables.getCardsCfgList()!)
    while ((cards().getCard(id)?.hasSum ?? 0) < tables.getCardMaxConsumption(quality)) cards().addCard(id);
};

describe('drawing', () => {
  it('gives what is left when fewer cards can be drawn', async () => {
    await startPlayer();
    complete();
    // Two copies of card 30 and one of card 2 are missing now, so a draw of ten can give only
    // three.
    cards().getCard(30)!.hasSum -= 2;
    cards().getCard(2)!.hasSum--;
    const { ids, fresh, best } = drawCards(mainProfile, 10);
    // No card is fresh, since both are still in the record. Qualities count from 1 for legendary
    // to 4 for common, so a best of 1 means a legendary card.
    expect([[...ids].sort(), fresh.size, best]).toEqual([[2, 30, 30], 0, 1]);
    expect(cards().canGetCard()).toBe(false);
  });

  it('keeps the chances of its beginning', async () => {
    const player = await startPlayer({ seed: 5 });
    // All chances start at zero, and each row below sets a single one to 100, which makes the draw
    // certain: common on level 1, legendary on level 2.
    const level = { common: 0, rare: 0, epic: 0, legendary: 0 };
    const SummonLevel = [
      { id: 1, level: 1, ...level, experience: 2, common: 100 },
      { id: 2, level: 2, ...level, legendary: 100 },
    ];
    Object.assign(DataMgr.getInstance().getData(), { SummonLevel });
    const { ids } = drawCards(mainProfile, 40);
    expect(player.getCardData().getCardLevel()).toBeGreaterThan(1);
    // The 40 draws raise the level on the way, yet all cards are common (quality 4). Chances read
    // anew for each card would have let legendary ones in.
    expect(new Set(ids.map((id) => DataMgr.getInstance().getCardsCfg(id)!.quality))).toEqual(new Set([4]));
  });

  it('can be closed one second after the last card, with all cards in the record from the start', async () => {
    const tab = await openTab(1000);
    // The third button draws ten cards. All ten must be in the record after 0.2 seconds, long
    // before the last one is shown.
    tab.btns.children[2]!.emit('click');
    await runHeadless(0.2);
    const draw = screen<UILottery>(UIID.UILottery);
    expect(
      cards()
        .getCardList()
        .reduce((sum, { hasSum }) => sum + hasSum, 0),
    ).toBe(10);
    // A touch during the show must not close the screen.
    draw.ndParent.emit('touchend');
    await runHeadless(1);
    expect(draw.isValid).toBe(true);
    // Waits at most 30 seconds of game time for the close button, so a show that hangs fails the
    // test instead of blocking it.
    for (let i = 0; i < 30 && !draw.btnClose.active; i++) await runHeadless(1);
    draw.ndParent.emit('touchend');
    await runHeadless(0.5);
    expect(draw.isValid).toBe(false);
    // The tab behind must have caught up with the new cards by the time the draw is closed.
    expect(tab.infoList.length).toBe(cards().getCardList().length);
  });

  it('is paid once when a second finger lies on the next button', async () => {
    const { btns } = await openTab(1000);
    // Skips the first button and takes the places of those for one card and for ten.
    const [, one, ten] = btns.children.map(({ worldPosition }) => worldPosition);
    engine.touch('start', 1, one!.x, one!.y);
    engine.touch('start', 2, ten!.x, ten!.y);
    // Both fingers are down before either is lifted. They leave one after the other, 0.1 seconds
    // apart, so the second release comes when the first has already bought a draw.
    for (const [i, { x, y }] of [one!, ten!].entries()) {
      await runHeadless(0.1);
      engine.touch('end', i + 1, x, y);
    }
    await runHeadless(0.1);
    // Only the single draw is paid: 1000 - 100 = 900. Nothing may remain owed, or the cards would
    // come again later.
    expect([PlayerMgr.getInstance().getUserData().getDiamondNum(), cards().getOwedDraws()]).toEqual([900, 0]);
  });

  it('celebrates a new card each time it comes, and tags it once', async () => {
    await openTab(0);
    // The record holds both copies before the screen opens, as after a real draw; the screen is
    // then given the same two ids.
    for (let copies = 0; copies < 2; copies++) cards().addCard(30);
    let buzzes = 0;
    SdkMgr.getInstance().shark = () => void buzzes++;
    UIMgr.getInstance().openUI(UIID.UILotteryReward, UIID.UIHome, [30, 30]);
    await runHeadless(0.3);
    const draw = screen<UILotteryReward>(UIID.UILotteryReward);
    for (let i = 0; i < 30 && !draw.btnClose.active; i++) await runHeadless(0.5);
    const tags = draw.ndParent.children.filter((card) => card.active && card.getChildByName('ndNew')?.active);
    // Two buzzes, one for each showing of the card, but a single tag for being new.
    expect([buzzes, tags.length]).toEqual([2, 1]);
  });

  it('happens once for one payment, also when the game ends between the two', async () => {
    // Both starts share this map, so the second one finds what the first one saved.
    const storage = new Map<string, string>();
    const { player } = await openHome({ level: 8, storage });
    // The draws are owed and saved but not made, which is the state of a game that ended right
    // after the payment.
    player.getCardData().oweDraws(10);
    player.getUserData().saveNow();
    await openTab(0, storage);
    await runHeadless(0.5);
    // The player has bought nothing since the restart, so these ten cards can come only from the
    // saved debt.
    expect(
      cards()
        .getCardList()
        .reduce((sum, { hasSum }) => sum + hasSum, 0),
    ).toBe(10);
    expect(cards().getOwedDraws()).toBe(0);
  });

  it('shows every card in full in the end, also to who can’t wait for them', async () => {
    await startScreens({ seed: 1 });
    const draw = await openScreen<UILottery>(UIID.UILottery, 10);
    const { ndParent, btnClose, gulp } = draw;
    const lights: string[] = [];
    while (!btnClose.active) {
      // The index is read before the touch: only if it has moved on does the light belong to a
      // further card, and a touch that shows nothing new adds no entry.
      const { index } = draw;
      ndParent.emit('touchend');
      await runHeadless(0.05);
      if (draw.index > index) lights.push(gulp.skin);
    }
    await runHeadless(1);
    // Children without an id in their data aren't cards on show.
    const shown = ndParent.children.filter(({ data }) => data.id);
    expect(shown.map(({ opacity }) => opacity)).toEqual(Array(10).fill(255));
    // The first one was out before the screen was there.
    const later = shown.slice(1).map(({ data }) => DataMgr.getInstance().getCardsCfg(data.id as number)!.quality);
    // The light has to match each card's quality in order, for example quality 4 gives index 3,
    // "common".
    expect(lights).toEqual(later.map((quality) => ['legendary', 'epic', 'rare', 'common'][quality - 1]));
  });

  it('asks for diamonds that are missing, and says when there is nothing left', async () => {
    // One diamond short of the 100 that a single card costs.
    const tab = await openTab(99);
    const tips: string[] = [];
    services.tip = (text) => void tips.push(text);
    expect(tab.showRed()).toBe(false);
    tab.btns.children[1]!.emit('click');
    await runHeadless(0.3);
    // The shop for diamonds opens, and the draw screen doesn't.
    expect([screen(UIID.UIBusinessDiam), screen(UIID.UILottery)]).toEqual([expect.anything(), null]);
    // With all cards complete the same button gives a tip, although the diamonds are still
    // missing.
    complete();
    tab.btns.children[1]!.emit('click');
    expect(tips).toEqual(['已达最大数量']);
    tab.initDownView();
    expect(tab.btns.children.map(({ active }) => active)).toEqual([false, false, false]);
  });

  it('sells ten cards only while ten are left', async () => {
    const tab = await openTab(5000);
    complete();
    // Takes copies away on top of earlier calls. The calls with 0, 9 and 1 therefore leave 0, 9
    // and 10 cards to draw, and the button for ten returns only at the last.
    const offers = (left: number) => {
      cards().getCard(30)!.hasSum -= left;
      tab.initDownView();
      return [...tab.btns.children, tab.ndComplete].map(({ active }) => active);
    };
    expect([offers(0), offers(9), offers(1)]).toEqual([
      [false, false, false, true],
      [true, true, false, false],
      [true, true, true, false],
    ]);
  });
});

describe('slots', () => {
  it('open one after the other, for videos and for diamonds', async () => {
    const tab = await openTab(700);
    const slot = (i: number) => tab.ndBattles.children[i]!;
    // Names the first active marker of each slot; a slot that shows none of the three gives
    // undefined.
    const states = () =>
      tab.ndBattles.children.map((one) => ['empty', 'lock1', 'lock2'].find((n) => one.getChildByName(n)!.active));
    expect(states()).toEqual(['empty', 'empty', 'lock1', 'lock2']);
    expect(words(slot(2), 'lock1/btn/layout/text')).toBe('0/2');
    const colour = (i: number) => slot(i).getChildByPath('lock1/btn')!.getComponent(Sprite)!.frame?.name;
    expect(colour(2)).toContain('purple');
    // This lock takes two videos. The first tap only counts up to 1/2, the second opens the slot
    // and brings a fifth one into view.
    slot(2).getChildByPath('lock1/btn')!.emit('click');
    expect(words(slot(2), 'lock1/btn/layout/text')).toBe('1/2');
    slot(2).getChildByPath('lock1/btn')!.emit('click');
    expect(states()).toEqual(['empty', 'empty', 'empty', 'lock1', 'lock2']);
    expect(colour(3)).toContain('blue');
    // The next lock is paid with diamonds: its two taps cost 600 of the 700 together.
    for (let taps = 0; taps < 2; taps++) slot(3).getChildByPath('lock1/btn')!.emit('click');
    expect([states()[3], PlayerMgr.getInstance().getUserData().getDiamondNum()]).toEqual(['empty', 100]);
  });

  it('swap a card when all are full', async () => {
    const tab = await openTab(0);
    for (const id of [1, 2, 3]) cards().addCard(id);
    cards().goBattle(1, 1);
    tab.initUpView();
    // Card 2 takes the free second slot. Card 3 finds both slots full, so it has to wait for the
    // player to pick the one to replace.
    for (const id of [2, 3]) {
      UIMgr.getInstance().openUI(UIID.UIDrawCardInfo, UIID.UIHome, id);
      await runHeadless(0.5);
      screen<UIDrawCardInfo>(UIID.UIDrawCardInfo).btnBattle.emit('click');
      await runHeadless(0.5);
    }
    // Nothing is swapped yet.
    expect(cards().getBattleCards()).toEqual([1, 2]);
    tab.ndBattles.children[0]!.getChildByName('toggle')!.emit('touchend');
    // Card 3 takes the place of card 1 in the first slot, and card 1 goes back to the list.
    expect([cards().getBattleCards(), tab.infoList.map(({ id }) => id)]).toEqual([[3, 2], [1]]);
    expect(tab.ndBattles.children[1]!.getChildByName('toggle')!.active).toBe(false);
  });

  it('keep a card whose upgrade is tapped quickly, and once too often', async () => {
    await openTab(0);
    for (let copies = 0; copies < 3; copies++) cards().addCard(1);
    cards().goBattle(1, 1);
    const { btnUpgrade } = await openScreen<UIDrawCardInfo>(UIID.UIDrawCardInfo, 1);
    const { x, y } = btnUpgrade.worldPosition;
    // Real touches, a quarter of a second apart: 0.07 seconds down and 0.18 up.
    for (let taps = 0; taps < 3; taps++) {
      engine.touch('start', 1, x + 80, y);
      await runHeadless(0.07);
      engine.touch('end', 1, x + 80, y);
      await runHeadless(0.18);
    }
    // The card ends at level 3 and stays in its battle slot, even after the surplus tap.
    expect([cards().getCard(1)!.level, cards().isInBattle(1)]).toEqual([3, true]);
  });
});
