/*
 * Plays the goose world headless and checks where it must differ or keep apart from the main
 * world: saves, words, gifts, dungeons, tasks, potions and screens. Most tests enter through
 * enterGeese, act on the managers or emit clicks on nodes, and let time pass with runHeadless
 * before they look. The managers are singletons, so a test reads them after entering. Tests that
 * change the platform put the usual one back at their end.
 */
import { expect, test, vi } from 'vitest';
import { engine } from '@/engine';
import { LanguageMgr, LanguageType, UIMgr, UINONE } from '@/framework';
import { VentrelGuideStu } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { Platform, PlatformSetting, SdkMgr } from '@/platform';
import { AttributeDrugType, DailyDungeonsID, EvoTaskType, enumVentrelGoodsCfg, PlayerMgr, UIID } from '@/player';
import { MainTasks } from '../main/hub/MainTasks';
import { openPanel } from '../main/testing/openPanel';
import { DungeonFoes } from '../shared/dungeons/DungeonFoes';
import { redeemGift } from '../shared/settings/redeemGift';
import { enterWorld } from '../shared/testing/enterWorld';
import { QQEvoluGameData } from './battle/QQEvoluGameData';
import type { QQUICardBuff } from './cards/QQUICardBuff';
import { GOOSE_CACHE, QQUICF, QQUIID } from './config/QQConfig';
import { emQQVentrelUIID, QQUIVentrelCF } from './config/QQVentrelConfig';
import { QQDungeonsNewCtrl } from './dungeons/QQDungeonsNewCtrl';
import { gooseProfile } from './gooseProfile';
import type { QQUISideBoard } from './host/QQUISideBoard';
import { QQTasks } from './hub/QQTasks';
import type { QQUIHome } from './hub/QQUIHome';
import { QQPlayerMgr } from './QQPlayerMgr';
import { enterGeese } from './testing/enterGeese';

/**
 * In milliseconds: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;
const screens = () => UIMgr.getInstance();

test('whoever plays among the geese keeps his other save as it was, and finds his bread again', async () => {
  // Handed to both visits, so the second one finds what the first has saved.
  const storage = new Map<string, string>();
  let exits = 0;
  const { app } = await enterGeese(() => exits++, storage);
  // Everything outside the geese's prefix, sorted so that the order of writing doesn't matter.
  const others = () => [...storage].filter(([key]) => !key.startsWith(GOOSE_CACHE)).sort();
  const user = QQPlayerMgr.getInstance().getUserData();
  // Also writes what the main world still had to.
  user.saveNow();
  // Must be taken after the first save, or the main world's pending writes would look like a leak
  // of the geese.
  const before = others();
  user.addGoldNum(1234);
  user.saveNow();
  expect(others()).toEqual(before);
  app.exit();
  // Gives the screens time to go before the next line looks for them.
  await runHeadless(1);
  const open = [QQUIID.UIHome, QQUIID.UITop].filter((screen) => screens().getUIById(screen));
  expect([exits, open]).toEqual([1, []]);

  // Exactly 1234 shows that the gold was kept and that coming back added none.
  await enterGeese(undefined, storage);
  expect(QQPlayerMgr.getInstance().getUserData().getGoldNum()).toBe(1234);
});

test('the geese have their own words, which nobody keeps when he leaves', async () => {
  const say = () => LanguageMgr.getInstance().translate('资源不够', LanguageType.en);
  const { app } = await enterGeese();
  // Has to be read before the exit; the second say() in the expectation runs after it.
  const here = say();
  // Opened while the words of the geese still hold, yet its strip must show the main world's
  // wording once they are gone.
  screens().openUI(UIID.UIHome, UINONE);
  await runHeadless(0.5);
  app.exit();
  expect([here.includes('bread'), say().includes('bread')]).toEqual([true, false]);
  const strip = screens().getUIById(UIID.UIHome)!.node.getComponentInChildren(MainTasks)!;
  expect(strip.labTask.text).toBe('派出10名士兵');
});

test('the lesson after the first win comes on the next visit to whom it has missed', async () => {
  const { app } = await enterGeese();
  // Passes the level through the data alone, with no battle, and leaves at once, so the lesson has
  // had no chance to appear.
  QQPlayerMgr.getInstance().getUserData().passLevel();
  app.exit();
  await enterWorld(app, QQUIID.UIHome);
  await runHeadless(3);
  expect(screens().getUIById(emQQVentrelUIID.UIVentrelGuide)).toBeTruthy();
});

/** Screens that the tables name but nobody has. */
const UNBUILT = new Set<string>([QQUIID.UIMain, QQUIID.UIRealName, QQUIID.UIGameExist, QQUIID.UICacheExample]);
/**
 * Left out of the round below. The home screen has to stay, since the others are opened from it
 * and some point at its button.
 */
const OPEN = new Set<string>([QQUIID.UIHome, QQUIID.UITop, QQUIID.Load]);

test('every screen opens and closes, also for a player who owns nothing', async () => {
  const { home } = await enterGeese();
  // What a screen is opened with, by id; one that isn't listed gets no arguments.
  const params: Record<string, unknown[]> = {
    [QQUIID.UIPause]: [() => {}, () => {}],
    [QQUIID.UIGuide]: [{ tipstring: 'here', distNode: home.btnSetting }],
    [QQUIID.UILock]: [home.btnSetting],
    [QQUIID.UITipsTimeLine]: [{ x: 0, y: 0 }, () => {}],
    [QQUIID.UIGameResult]: [10, 1, true],
    [QQUIID.UIGameResultNew]: [10, 1],
    [QQUIID.UIDrawCardInfo]: [1],
    [QQUIID.UISkillInfo]: [1],
    [QQUIID.UILotteryReward]: [[1]],
    [QQUIID.UIMainLine]: [1],
    [QQUIID.UIOffLineNew]: [7200],
    [emQQVentrelUIID.UIVentrelGuide]: [new VentrelGuideStu()],
  };
  // The card, the skill and the main line entry that the screens opened with 1 refer to.
  QQPlayerMgr.getInstance().getCardData().addCard(1);
  QQPlayerMgr.getInstance().getCardData().addSkill(1);
  QQPlayerMgr.getInstance().getUserData().setMainLineInfo(1);
  // Collects failures instead of stopping at the first, so one run names each screen in trouble.
  const stuck: string[] = [];
  for (const screen of [...Object.keys(QQUICF), ...Object.keys(QQUIVentrelCF)]) {
    if (UNBUILT.has(screen) || OPEN.has(screen)) continue;
    // Earlier errors stay in the list, so only the growth from here on is this screen's.
    const errors = engine.errors.length;
    screens().openUI(screen, QQUIID.UIHome, ...(params[screen] ?? []));
    // Waits at most 30 frames, half a second, and stops as soon as the screen is there.
    for (let i = 0; i < 30 && !screens().getUIById(screen); i++) await runHeadless(1 / 60);
    const isShown = !!screens().getUIById(screen);
    // Lets errors that come after the opening show up, too.
    await runHeadless(0.5);
    screens().closeById(screen);
    await runHeadless(0.4);
    // A screen fails if it never appeared or if the list of errors has grown, even when that
    // happened while closing.
    if (!isShown || engine.errors.length > errors) stuck.push(`${screen}: ${engine.errors.slice(errors).join('; ')}`);
  }
  expect(stuck).toEqual([]);
});

test('the geese pay for the way through the side bar once, also where the main world does so every day', async () => {
  await enterGeese();
  const usual = PlatformSetting.currentPlatform;
  PlatformSetting.currentPlatform = Platform.BiliBili;
  // Makes the host say that the player has come through the side bar.
  SdkMgr.getInstance().isFromBroadside = () => true;
  const user = QQPlayerMgr.getInstance().getUserData();
  const start = user.getDiamondNum();
  const owned: number[] = [];
  // Each entry of owned is the gain since the start, not that day's. If the gift were 50, paying
  // once gives 50 and 50, while paying daily would give 50 and 100.
  for (let day = 0; day < 2; day++) {
    screens().openUI(QQUIID.UISideBoard, QQUIID.UIHome);
    await runHeadless(0.5);
    screens().getUIById<QQUISideBoard>(QQUIID.UISideBoard)!.btnReward.emit('click');
    await runHeadless(0.5);
    owned.push(user.getDiamondNum() - start);
    screens().closeById(QQUIID.UISideBoard);
    // The host counts in seconds, so this is 86,400.
    engine.host.advance?.(DAY / 1000);
    await runHeadless(0.5);
  }
  PlatformSetting.currentPlatform = usual;
  // The first day must have paid something, or two zeros would pass as well.
  expect([owned[0]! > 0, owned[1]]).toEqual([true, owned[0]]);
});

test('the shortcut to the game is on offer wherever the host makes one', async () => {
  const { app } = await enterGeese();
  const usual = PlatformSetting.currentPlatform;
  const offers: boolean[][] = [];
  for (const platform of [Platform.VIVO, Platform.KuaiShou, Platform.WECHAT]) {
    // Leaves first and sets the platform before entering again, so that the home screen is opened
    // under the new one.
    app.exit();
    PlatformSetting.currentPlatform = platform;
    const { btnDesk, btnSideBoard } = await enterWorld<QQUIHome>(app, QQUIID.UIHome);
    // The pair is shortcut, then side bar. The first platform offers just the shortcut, the second
    // both, the third neither.
    offers.push([btnDesk!.active, btnSideBoard!.active]);
  }
  PlatformSetting.currentPlatform = usual;
  expect(offers).toEqual([
    [true, false],
    [true, true],
    [false, false],
  ]);
});

test('a gift code used among the geese is still good in the main world', async () => {
  const { home, tips } = await enterGeese();
  const geese = QQPlayerMgr.getInstance();
  // The position is where the shared code is told the gift starts from.
  const redeem = () => redeemGift(gooseProfile, 'hello', home.node.worldPosition);
  redeem();
  redeem();
  // The first call is welcomed; the second is told that the code has reached its limit.
  expect(tips).toEqual(['欢迎来到齿轮时代！', '礼包码已达到最大领取次数']);
  // Counts the uses in each world's own record: one for the geese, none for the main world.
  const uses = [geese, PlayerMgr.getInstance()].map((player) =>
    player.getExchangeCodeData().getTimeByKey('gift_hello'),
  );
  expect(uses).toEqual([1, 0]);
});

test('the dungeon tab has one entry, which is spent after five visits a day', async () => {
  const { home, tips } = await enterGeese();
  const panel = home.node.getComponentInChildren(QQDungeonsNewCtrl)!;
  const daily = QQPlayerMgr.getInstance().getDailyData();
  // Touches the entry and tells whether the dungeon's screen has opened.
  const enter = async () => {
    panel.ndItem1.getChildByName('btn')!.emit('touchend');
    await runHeadless(0.5);
    return !!screens().getUIById(QQUIID.UIDungeonSel);
  };
  // The tab has to be active before its items are looked at, for start() is what hides the fourth.
  panel.node.active = true;
  await runHeadless(0.1);
  expect([panel.ndItem1, panel.ndItem2, panel.ndItem3, panel.ndItem4].map(({ active }) => active)).toEqual([
    ...[true, false, false, false],
  ]);
  // Counts five visits directly, without playing them; that is the sum of both allowances in the
  // tables.
  for (let visit = 1; visit <= 5; visit++) daily.addDailyMaterials(DailyDungeonsID.Dungeon);
  // The call is awaited first, so the tip it causes is in the list by the time of the comparison.
  expect([await enter(), tips]).toEqual([false, ['今日没有次数']]);
  // Clears the day's count, and the same touch now gets through.
  daily.initDailyData();
  expect(await enter()).toBe(true);
});

test('who has just come into another time line finds its geese in the dungeon, too', async () => {
  const { home } = await enterGeese();
  const tab = home.ndDungeonsNew!;
  const { soldiers } = tab.getComponentInChildren(DungeonFoes)!;
  tab.active = true;
  await runHeadless(0.5);
  // Keeps the records themselves, because the comparison below is by identity.
  const before = soldiers.map(({ data }) => data);
  QQPlayerMgr.getInstance().getUserData().upTimeLine();
  // The tab stays open; the event is what tells it of the new time line.
  home.sendEvent(gooseProfile.events.UpAge);
  await runHeadless(0.5);
  // Empty places are passed over, or null before and null after would count as an old goose.
  const isOld = soldiers.some(({ data }, i) => data !== null && data === before[i]);
  // Without the first check, a tab that never showed a goose would pass.
  expect([before.some(Boolean), isOld]).toEqual([true, false]);
});

test('from the second day on, the day’s tasks come first, and videos towards a draw are still there', async () => {
  const { home } = await enterGeese();
  const player = QQPlayerMgr.getInstance();
  const daily = player.getDailyData();
  const strip = home.node.getComponentInChildren(QQTasks)!;
  const main = player.getTask()!;
  // Watched on the first day, to be found again on the second.
  daily.addCardVideo(1);
  expect([strip.labTask.text, main.num]).toEqual(['生产10个小兵', 0]);
  // The argument is worked out while the spy still passes calls through, so it is the real time
  // plus a day. From then on the clock stands at that value.
  vi.spyOn(engine, 'now').mockReturnValue(engine.now() + DAY);
  // Lets the player notice that the day has changed.
  player.upTime(1);
  expect([strip.labTask.text, daily.getCardVideos(1)]).toEqual(['每日 击杀60个敌人', 1]);
  // Goes to a task that isn't on the strip just now.
  player.addTask(EvoTaskType.Task01, 4);
  // 70 is enough for the 60 enemies on the strip, so the click pays its 10 diamonds.
  player.addTask(EvoTaskType.Task03, 70);
  const diamonds = player.getUserData().getDiamondNum();
  strip.node.emit('click');
  expect(player.getUserData().getDiamondNum() - diamonds).toBe(10);
  player.addTask(EvoTaskType.Task01, 80);
  strip.node.emit('click');
  // After this last click the strip is done with the day's tasks and returns to the lasting one.
  player.addTask(EvoTaskType.Task13, 3);
  strip.node.emit('click');
  // The other task has gone on meanwhile.
  expect([player.getTask()!.type, player.getTask()!.stage, player.isDailyTask()]).toEqual([
    EvoTaskType.Task01,
    1,
    false,
  ]);
});

test('potions that run at the same time help each other', async () => {
  await enterGeese();
  const player = QQPlayerMgr.getInstance();
  const { buffType01, buffType02, buffType03, buffType04, buffType05, buffType06 } = AttributeDrugType;
  // The fifth and sixth kinds are never drunk here; what they show comes from potions running
  // together.
  const help = () => [buffType01, buffType04, buffType05, buffType06].map((type) => player.getBuffValue(type));
  player.addBuff(buffType01, 60);
  expect(help()).toEqual([0.3, 0, 0, 0]);
  // With four running, the first kind rises from 0.3 to 0.5, and the fifth and sixth appear.
  for (const type of [buffType02, buffType03, buffType04]) player.addBuff(type, 30);
  expect(help()).toEqual([0.5, 500, 0.1, 0.5]);
  // The three potions of 30 seconds end, while the first has 60 − 30 = 30 left and falls back to
  // its own 0.3.
  player.upTime(30);
  expect(help()).toEqual([0.3, 0, 0, 0]);
});

test('what the geese list of their cards’ bonuses ends with gold', async () => {
  await enterGeese();
  const player = QQPlayerMgr.getInstance();
  // Critical hits get a bonus as well, so a list that went on past gold would show a second row.
  for (const sum of ['getAddGold', 'getCtiRates'] as const) vi.spyOn(player, sum).mockReturnValue(0.2);
  screens().openUI(QQUIID.UICardBuff, QQUIID.UIHome);
  await runHeadless(0.5);
  const { ndBuff } = screens().getUIById<QQUICardBuff>(QQUIID.UICardBuff)!;
  expect(ndBuff.children.filter(({ active }) => active)).toHaveLength(1);
});

test('the older tabs are there among the geese too, and two test groups have videos for gold on them', async () => {
  await enterGeese();
  // Puts the player into group b for whatever is asked about.
  vi.spyOn(QQPlayerMgr.getInstance().getTrackData(), 'getAbType').mockReturnValue('b');
  // Needs no expectation of its own: an error on opening it would turn up in engine.errors below.
  await openPanel('QQDungeonsCtrl', 'QQprefabs');
  const ages = await openPanel('QQAgeInfoCtrl', 'QQprefabs');
  // Of these five nodes the coin and diamond ones must be hidden, and the button for gold shown.
  const shown = ['food', 'base', 'coin', 'diamond', 'btnGold'].filter((name) => ages.getChildByName(name)!.active);
  expect([shown, engine.errors]).toEqual([['food', 'base', 'btnGold'], []]);
});

test('half a battle of the geese pays half of the level’s gold', async () => {
  await enterGeese();
  const battle = new QQEvoluGameData();
  // Has to come before the level's data is read on the next line.
  battle.initData();
  // Rewards are pairs of good and amount; this takes the amount of coins.
  const [, gold] = battle.world.level.data!.Reward!.find(([good]) => good === enumVentrelGoodsCfg.Coin)!;
  battle.killNum = battle.troopMax / 2;
  // Half is rounded down: a level with 25 gold would pay 12.
  expect(battle.settle(false).gold).toBe(Math.floor(gold / 2));
});
