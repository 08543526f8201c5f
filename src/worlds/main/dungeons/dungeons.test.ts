/*
 * Tests the main world's dungeons: choosing a level, paying for the entry with a free try or a
 * video, and the reward. Before each test a new set of screens is started, and the start events
 * are recorded instead of battles being fought. Tests then compare these events with the entries
 * used, the videos asked for and the tips shown.
 */
import { beforeEach, expect, it } from 'vitest';
import { Label, type Node } from '@/engine';
import { EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { DailyDungeonsID, EvoluEventName, UIID } from '@/player';
import type { UIDungeonBossSel } from '../screens/UIDungeonBossSel';
import type { UIDungeonResult } from '../screens/UIDungeonResult';
import type { UIDungeonSel } from '../screens/UIDungeonSel';
import { openHome } from '../testing/openHome';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import { DungeonsNewCtrl } from './DungeonsNewCtrl';

const { Dungeon, Boss } = DailyDungeonsID;
let test: TestScreens;
/**
 * One row for each start event: its name, then its arguments, here dungeon and level.
 */
let battles: unknown[][];

const daily = () => test.player.getDailyData();
const openDaily = () => openScreen<UIDungeonSel>(UIID.UIDungeonSel, Dungeon);
const openBoss = () => openScreen<UIDungeonBossSel>(UIID.UIDungeonBossSel, Boss);
/**
 * Exactly one, so a screen that was opened twice doesn't pass as open.
 */
const isOpen = (id: UIID) => UIMgr.getInstance().getUIShowNum(id) === 1;
const useEntries = (dungeon: DailyDungeonsID, count: number) => {
  for (let i = 0; i < count; i++) daily().addDailyMaterials(dungeon);
};

/**
 * Runs before each test; a test that needs other options calls it again and gets new screens and
 * an empty record.
 */
async function start(options?: Parameters<typeof startScreens>[0]): Promise<void> {
  test = await startScreens(options);
  battles = [];
  for (const event of [EvoluEventName.DailyDungeonsStart, EvoluEventName.BossStart])
    EventMgr.getInstance().on(event, battles, (...ids: unknown[]) => battles.push([event, ...ids]));
}
beforeEach(() => start());

it('lets the player choose up to the first level that isn’t won', async () => {
  // Levels 1 to 3 are won, so the choice starts at 4, the highest one allowed, and adding there
  // changes nothing. Subtracting stops at 1 in the same way.
  for (const level of [1, 2, 3]) daily().passDailyMaterials(Dungeon, level);
  const { btnAdd, btnSub, labName, btnJoin } = await openDaily();
  const steps: [Node, string][] = [
    [btnAdd, '1-4'],
    ...['1-3', '1-2', '1-1', '1-1'].map((name): [Node, string] => [btnSub, name]),
    [btnAdd, '1-2'],
  ];
  for (const [button, name] of steps) {
    button.emit('click');
    expect(labName.text).toBe(name);
  }
  // The second tap must neither start another battle nor use another entry.
  btnJoin.emit('click');
  btnJoin.emit('click');
  expect(battles).toEqual([[EvoluEventName.DailyDungeonsStart, Dungeon, 2]]);
  expect(daily().getDailyMaterials(Dungeon)).toBe(1);
  await runHeadless(0.5);
  expect(isOpen(UIID.UIDungeonSel)).toBe(false);
});

it('stays on the last level when all are won', async () => {
  // Level 10 is the last, so there is no eleventh to offer.
  daily().passDailyMaterials(Boss, 10);
  const { btnAdd, labName } = await openBoss();
  btnAdd.emit('click');
  expect(labName.text).toBe('1-10');
});

it('asks for a video when the free entries are used up, and a failed one changes nothing', async () => {
  // Two entries a day are free; from the third on a video is needed.
  useEntries(Dungeon, 2);
  const { btnJoin, btnVideo } = await openDaily();
  expect([btnJoin.active, btnVideo.active]).toEqual([false, true]);
  // While the first video is pending, a second tap must not ask for another.
  btnVideo.emit('click');
  btnVideo.emit('click');
  expect(test.videos).toHaveLength(1);
  // After the failure the screen stays usable: the next tap asks for a new video, and that one
  // pays for the third entry.
  test.videos[0]!.failed();
  expect([battles, daily().getDailyMaterials(Dungeon), isOpen(UIID.UIDungeonSel)]).toEqual([[], 2, true]);
  btnVideo.emit('click');
  test.videos[1]!.watched();
  expect([battles.length, daily().getDailyMaterials(Dungeon), daily().getVideoTime().videoTime]).toEqual([1, 3, 1]);
});

it('limits the videos of one test group, but not those for bosses', async () => {
  test.player.getAbType = () => 'B';
  useEntries(Dungeon, 2);
  // Five videos are allowed, and the tip counts what is left after each: 4 after the first, 0
  // after the fifth.
  for (let i = 5; i > 0; i--) {
    (await openDaily()).btnVideo.emit('click');
    test.videos.pop()!.watched();
    expect(test.tips.pop()).toBe(`视频剩余次数为:${i - 1}`);
    await runHeadless(0.5);
  }
  // The sixth tap brings a tip in place of a video, and there is no sixth battle.
  (await openDaily()).btnVideo.emit('click');
  expect([test.videos, test.tips, battles.length]).toEqual([[], ['视频次数已用完'], 5]);
  // Boss videos must still be offered with that limit used up.
  useEntries(Boss, 2);
  (await openBoss()).btnVideo.emit('click');
  await runHeadless(0.5);
  expect(test.videos).toHaveLength(1);
});

it('takes nothing for a boss who can’t be loaded', async () => {
  // Without any boss content, loading him has to fail.
  await start({ content: { TroopBoss: {} } });
  // The first round tries a free entry, the second a video. Neither may be spent, so the count
  // stays at 0 and then at 2.
  for (const used of [0, 2]) {
    useEntries(Boss, used);
    const { btnJoin, btnVideo } = await openBoss();
    (used ? btnVideo : btnJoin).emit('click');
    await runHeadless(0.1);
    expect([battles, test.videos, daily().getDailyMaterials(Boss)]).toEqual([[], [], used]);
    expect([test.tips.length, isOpen(UIID.UIDungeonBossSel)]).toEqual([1, true]);
    // Emptied in place, so that the same list goes on collecting the tips of the next round.
    test.tips.length = 0;
    UIMgr.getInstance().closeById(UIID.UIDungeonBossSel);
    await runHeadless(0.5);
  }
});

it('leads into one battle with a boss, however often it is tapped while he comes', async () => {
  const { btnJoin, btnSub } = await openBoss();
  // The boss is loaded after the first tap; taps made until then must not lead to a second battle.
  btnJoin.emit('click');
  btnJoin.emit('click');
  btnSub.emit('click');
  await runHeadless(0.5);
  expect(battles).toEqual([[EvoluEventName.BossStart, Boss, 1]]);
});

it('pays a won dungeon once', async () => {
  const user = test.player.getUserData();
  // 110 diamonds are owed before the screen opens.
  user.setOwed(0, 110);
  const { btnGet } = await openScreen<UIDungeonResult>(UIID.UIDungeonResult, Boss, 3);
  btnGet.emit('click');
  btnGet.emit('click');
  // The button has already settled the debt, so paying again adds nothing: 110, not 220.
  user.payOwed();
  expect(user.getDiamondNum()).toBe(110);
});

it('shows the entries of the day, and why a dungeon is closed', async () => {
  const { player, home, tips } = await openHome({ level: 6 });
  const panel = home.node.getComponentInChildren(DungeonsNewCtrl)!;
  panel.node.active = true;
  await runHeadless(0.1);
  const { ndItem1, ndItem2, ndItem3, ndItem4 } = panel;
  // From top to bottom the order is 1, 4, 2, 3, with 222 between neighbours.
  expect([ndItem1, ndItem4, ndItem2, ndItem3].map(({ y }) => y)).toEqual([355, 133, -89, -311]);
  expect([ndItem2.active, ndItem3.active]).toEqual([false, false]);
  const left = () => ndItem4.getChildByPath('Layout1/labNum')!.getComponent(Label)!.text;
  expect(left()).toBe('2/2');
  // Three entries are used although two are free; the display stops at 0/2 and doesn't go below
  // zero.
  for (let i = 0; i < 3; i++) player.getDailyData().addDailyMaterials(Boss);
  // The count is read again after this event.
  EventMgr.getInstance().emit(EvoluEventName.BossEnd);
  expect(left()).toBe('0/2');
  ndItem4.getChildByName('btn')!.emit('touchend');
  // The tap explains which level must be passed first, and opens nothing.
  expect([tips, isOpen(UIID.UIDungeonBossSel)]).toEqual([['通过6关解锁'], false]);
  // Passing one more level is enough; the same button now opens the boss screen.
  player.getUserData().passLevel();
  ndItem4.getChildByName('btn')!.emit('touchend');
  await runHeadless(0.5);
  expect(isOpen(UIID.UIDungeonBossSel)).toBe(true);
});
