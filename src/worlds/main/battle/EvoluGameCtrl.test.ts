/*
 * Plays whole battles on the main world's lane without a display, from the start button to the
 * pay-out. Before each test a new player and lane are set up, and the call that opens screens is
 * replaced by one that only records what was asked for. The tests then click, emit events or hit
 * the bases directly, and answer the recorded screens through the callbacks among their
 * parameters. What they check is the stage of the battle, the figures on the lane, the recorded
 * screens and the end events in `ended`.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { engine, type Node, Skeleton, seededRandom } from '@/engine';
import { AudioMgr, answerFail, EventMgr, ResourceMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluCampType, EvoluGameStage, EvoluTroopBuffStateType, ItemTroop, LaneCtrl } from '@/lane';
import { battleTables } from '@/lane/testing/battleTables';
import { laneContent, openLane, type TestShop } from '@/lane/testing/laneFixture';
import { AudioCF, AudioId, EvoluEventName, emVentrelEvent, emVentrelUIID, PlayerMgr, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { EvoluGameCtrl } from './EvoluGameCtrl';
import { VentrelBattleResMgr } from './VentrelBattleResMgr';

const { OurSide, Enemy } = EvoluCampType;
const { Preparation, Start, Suspend } = EvoluGameStage;
const FRAME = 1 / 60;

/**
 * How a recorded screen is answered: the pause screen gets giving up and resuming, the revive
 * screen gets one that takes yes or no.
 */
type Callback = (value?: boolean) => void;
let ctrl: EvoluGameCtrl;
let shop: TestShop;
/** Screens that the battle has asked for. */
let screens: { id: unknown; params: unknown[] }[];
/**
 * When true, each screen is still recorded but then fails to open, as with a lost connection.
 */
let isMissing: boolean;
const ended: string[] = [];

const emit = (event: string, ...values: unknown[]) => EventMgr.getInstance().emit(event, ...values);
const user = () => PlayerMgr.getInstance().getUserData();
const screen = (id: unknown) => screens.find((one) => one.id === id);
const looks = () => ctrl.ndTroop.getComponentsInChildren(ItemTroop);
/**
 * Runs frames without a break, so promises can't settle in between. Tests that wait for a figure
 * to load await runHeadless instead.
 */
const steps = (count: number) => {
  for (let i = 0; i < count; i++) engine.step(FRAME);
};

/** The result screen: pays, and tells everybody that the battle is over. */
function collect(): void {
  // A battle may end without this screen, and then there is nothing to pay here.
  const result = screen(UIID.UIGameResult);
  if (!result) return;
  const [gold, diamonds] = result.params as number[];
  user().takeOwed({ gold, diamonds });
  // The lane names its own end event, so this serves levels, dungeons and bosses alike.
  emit(ctrl.endEvent);
}

/**
 * Leaves a running battle: the click opens the shop and suspends the lane, and closing the shop
 * sets it going. Old screens and end events are dropped first, so a test sees only those of this
 * battle.
 */
async function startBattle(): Promise<void> {
  screens.length = ended.length = 0;
  ctrl.btnStart.emit('click');
  await runHeadless(0.1);
  shop.close();
}

beforeEach(async () => {
  await startPlayer({ tables: battleTables(), content: laneContent() });
  AudioMgr.getInstance().init(AudioCF);
  screens = [];
  isMissing = false;
  // Replaced before the lane opens, so no request of the lane goes unrecorded.
  UIMgr.getInstance().openUIOfCallback = (id, _from, answer, ...params) => {
    screens.push({ id, params });
    if (isMissing) answerFail(answer!, 'no connection');
  };
  // Each kind of battle has its own end event; `ended` shows which came, and how often.
  for (const event of [EvoluEventName.GameEnd, EvoluEventName.BossEnd, EvoluEventName.DailyDungeonsEnd]) {
    EventMgr.getInstance().on(event, {}, () => ended.push(event));
  }
  // The parentheses are needed: a statement that begins with a brace would be read as a block.
  ({ ctrl, shop } = openLane(EvoluGameCtrl));
  await runHeadless(FRAME);
});

// The pay-out of 150 gold is 50 for the fallen base and 100 for winning the level for the first
// time, which also brings the 10 diamonds.
test('a level from the start button to the pay-out', async () => {
  expect([ctrl.ndPreDown.active, ctrl.btnPased.active, ctrl.labName.text]).toEqual([true, false, 'level 1']);
  ctrl.btnStart.emit('click');
  expect([shop.opened, ctrl.gameData.gameStage, ctrl.ndPreDown.active]).toEqual([1, Suspend, false]);
  await runHeadless(0.2);
  // The wave's time still stands at 1 after 0.2 seconds, because the clock rests while the shop is
  // open.
  expect(ctrl.gameData.troopList[0].time).toBe(1);
  shop.close();
  emit(emVentrelEvent.SendSoldierOut, { roleCfg: { id: 1 } }, { x: 0, y: 148 });
  await runHeadless(1);
  // A soldier sent out waits in transmitList first, and is still there a second later.
  expect(ctrl.gameData.transmitList).toHaveLength(1);
  ctrl.gameData.enemyBase.attacked(99, false);
  // The result isn't asked for in the moment the base falls, but within the next 1.1 seconds.
  expect(screens).toEqual([]);
  await runHeadless(1.1);
  expect(screens).toEqual([{ id: UIID.UIGameResult, params: [150, 10, true] }]);
  collect();
  expect([ctrl.gameData.gameStage, ctrl.ndPreDown.active, ctrl.btnPased.active, looks().length]).toEqual([
    ...[Preparation, true, false, 0],
  ]);
  expect([user().getGoldNum(), user().getLevel(), ctrl.labName.text]).toEqual([150, 2, 'level 2']);
});

describe('figures', () => {
  test('of both sides are here before the battle, whose network may be gone', async () => {
    await runHeadless(0.1);
    // From here on nothing can be loaded, so a figure with data must have been fetched beforehand.
    vi.spyOn(ResourceMgr.getInstance(), 'loadRes').mockImplementation(() => {});
    ctrl.btnStart.emit('click');
    shop.close();
    const [{ list }] = ctrl.gameData.troopList;
    ctrl.gameData.addTroop(1, OurSide);
    ctrl.gameData.addTroop(list[0].id, Enemy);
    expect(looks().map(({ spAni }) => !!spAni!.data)).toEqual([true, true]);
  });

  test('that arrive after their battle don’t enter the next one', async () => {
    ctrl.btnStart.emit('click');
    shop.close();
    // The figure of role 5 is requested here, and its battle ends before any load can finish.
    ctrl.gameData.addTroop(5, Enemy);
    ctrl.gameData.giveUp();
    emit(EvoluEventName.GameEnd);
    ctrl.btnStart.emit('click');
    shop.close();
    // Without waves the new battle brings no enemies of its own, so anything on the lane would be
    // the late figure.
    ctrl.gameData.troopList = [];
    await runHeadless(0.5);
    expect([looks(), ctrl.gameData.enemyList]).toEqual([[], []]);
  });

  test('that arrive late show what their unit got meanwhile', async () => {
    await startBattle();
    ctrl.gameData.addTroop(4, OurSide)!.addBuff(EvoluTroopBuffStateType.Trick, 2);
    // No figure yet: role 4 isn't among those loaded in advance. The buff is therefore set on the
    // unit alone, and the figure has to take it over on arrival.
    expect(looks()).toEqual([]);
    await runHeadless(0.1);
    expect(looks()[0].spAni!.node.active).toBe(false);
  });

  test('are used again, clean', async () => {
    await startBattle();
    const first = ctrl.gameData.addTroop(1, Enemy)!;
    const [look] = looks();
    // One of its 4 health points is lost, which makes the health bar appear.
    first.attacked(1, false);
    steps(2);
    expect(look.hpctrl?.node.active).toBe(true);
    first.attacked(99, false);
    // One second, enough for the beaten enemy's figure to become free again.
    steps(60);
    const second = ctrl.gameData.addTroop(1, OurSide)!;
    // The very same object now shows a soldier of the other side. Neither the open health bar nor
    // a mirrored scale may be left from its former unit.
    expect(looks().length === 1 && looks()[0] === look && look.troop === second).toBe(true);
    expect([look.hpctrl?.node.active, look.node.scaleX > 0]).toEqual([false, true]);
  });
});

test('others can ask a lane for figures, places and marks', async () => {
  await startBattle();
  const { ndEnemyBase: base, gameData, ndTroop } = ctrl;
  const nodes: Node[] = [];
  const figures = VentrelBattleResMgr.getInstance()!;
  figures.getTroop(4, (node) => nodes.push(node));
  figures.getBoss(1, (node) => nodes.push(node));
  await runHeadless(0.1);
  expect(nodes.map((node) => node.getComponentInChildren(Skeleton)!.data?.name)).toEqual(['role4', 'boss1']);

  // The base answers in world coordinates; toLocal brings them back to those of the lane, where
  // they can be compared with the gate.
  const { x, y } = gameData.enemyBase.gate;
  const places = [base.getAttWpos(), base.getGoldWpos1(), base.getGoldWpos2()].map((place) => ndTroop.toLocal(place));
  expect(places).toEqual([
    { x, y },
    { x: x - 60, y: y + 130 },
    { x: x + 20, y: y + 130 },
  ]);

  ctrl.tagList.push('quiet');
  expect([ctrl.hasTag('quiet'), ctrl.hasTag('loud')]).toEqual([true, false]);
});

test('a lesson takes the buttons of the battle away and gives them back; so does the end', async () => {
  const buttons = () => [ctrl.btnPased.active, ctrl.btnVideoSpeed.active];
  await startBattle();
  // The event is sent with false, then true, and the buttons are read after each. The end of the
  // battle then hides both once more.
  const seen = [false, true].map((isShown) => {
    emit(emVentrelEvent.ShowPause, isShown);
    return buttons();
  });
  emit(EvoluEventName.GameEnd);
  expect([...seen, buttons()]).toEqual([
    [false, false],
    [true, true],
    [false, false],
  ]);
});

describe('pausing', () => {
  // Taps pause and returns the callbacks [giveUp, resume]. Old screens are cleared first, so an
  // empty list means that this tap opened nothing.
  const pause = (): Callback[] => {
    screens.length = 0;
    ctrl.btnPased.emit('touchend');
    return (screen(UIID.UIPause)?.params ?? []) as Callback[];
  };

  test('stops a running battle, and lets it go on', async () => {
    await startBattle();
    const [, resume] = pause();
    // The second tap finds the battle already suspended and must not open another pause screen.
    expect([ctrl.gameData.gameStage, pause()]).toEqual([Suspend, []]);
    resume();
    expect(ctrl.gameData.gameStage).toBe(Start);
  });

  test('over an open shop leaves the battle to the shop', () => {
    ctrl.btnStart.emit('click');
    const [, resume] = pause();
    resume();
    // Resuming goes back to what was there before the pause, and that was the open shop. Only
    // closing the shop starts the battle.
    expect(ctrl.gameData.gameStage).toBe(Suspend);
    shop.close();
    expect(ctrl.gameData.gameStage).toBe(Start);
  });

  test('while the shop’s panel is still on its way out doesn’t stop the battle for good', async () => {
    await startBattle();
    // The shop is closed but its panel is visible again, as during its way out. Visibility alone
    // must not count as an open shop, or resuming would leave the battle suspended.
    shop.node.active = true;
    const [, resume] = pause();
    resume();
    expect(ctrl.gameData.gameStage).toBe(Start);
  });

  test('is not possible while a base falls, and an old pause screen can’t end another battle', async () => {
    await startBattle();
    const [giveUp] = pause();
    giveUp();
    expect(ended).toEqual([EvoluEventName.GameEnd]);
    await startBattle();
    // This callback belongs to the first battle, which is over; the second one has to keep
    // running.
    giveUp();
    expect(ctrl.gameData.gameStage).toBe(Start);
    ctrl.gameData.enemyBase.attacked(99, false);
    // The base has fallen but the result isn't here yet, and in this gap a pause is refused.
    expect(pause()).toEqual([]);
  });
});

test('after a revive the soldiers march on; every fall of the base is reported', async () => {
  // The spy sits on the lane's profile object, which receives the reports.
  const report = vi.spyOn(ctrl.profile, 'trackLevel');
  await startBattle();
  ctrl.gameData.addTroop(1, OurSide);
  await runHeadless(0.1);
  const figure = looks()[0].spAni!;
  ctrl.gameData.ourSideBase.attacked(1e9, false);
  // While the revive question is open, the soldier stands still.
  expect(figure.current).toBe('idle');
  (screen(emVentrelUIID.UIVentrelRelive)!.params[0] as Callback)(true);
  steps(1);
  expect(figure.current).toBe('move');
  ctrl.gameData.ourSideBase.attacked(1e9, false);
  // Both falls are reported as failures, the one that was revived as well as the final one.
  expect(report.mock.calls.map(([what]) => what)).toEqual(['start', 'failure', 'failure']);
});

test('a screen that does not come never holds up the battle, nor its pay-out', async () => {
  await startBattle();
  // Set only now, so that the start of the battle runs undisturbed.
  isMissing = true;
  ctrl.btnPased.emit('touchend');
  // The pause screen was asked for and failed, so the battle is running again.
  expect([screens.at(-1)!.id, ctrl.gameData.gameStage]).toEqual([UIID.UIPause, Start]);
  ctrl.gameData.enemyBase.attacked(99, false);
  await runHeadless(1.1);
  // Nobody calls collect() here: without a result screen the lane pays the 150 gold and sends the
  // end event itself.
  expect([screens.at(-1)!.id, ended, user().getGoldNum()]).toEqual([UIID.UIGameResult, [EvoluEventName.GameEnd], 150]);
  await startBattle();
  ctrl.gameData.ourSideBase.attacked(99, false);
  await runHeadless(1.1);
  // A revive screen that fails counts as a refusal, and the defeat is final.
  expect([screens[0].id, ended]).toEqual([emVentrelUIID.UIVentrelRelive, [EvoluEventName.GameEnd]]);
});

test('the player hears of a defeat that pays nothing', async () => {
  await startBattle();
  ctrl.gameData.giveUp();
  // No gold was earned, so a short tip takes the place of the result screen.
  expect([ended, screens.map(({ id }) => id)]).toEqual([[EvoluEventName.GameEnd], [UIID.UITips]]);
});

test('the heart of a base that is nearly down beats no longer than the battle', async () => {
  const play = vi.spyOn(AudioMgr.getInstance(), 'playEffectFree');
  // Forgets earlier sounds and listens for two seconds, so only beats of that time count.
  const isHeard = async () => {
    play.mockClear();
    await runHeadless(2);
    return play.mock.calls.some(([sound]) => sound === AudioId.heartbeat);
  };
  await startBattle();
  const { ourSideBase, enemyBase } = ctrl.gameData;
  // A base of 30 loses 24 and keeps 6, a fifth of its health.
  ourSideBase.attacked(0.8 * ourSideBase.hpMax, false);
  expect(await isHeard()).toBe(true);
  enemyBase.attacked(99, false);
  await runHeadless(1.1);
  collect();
  expect(await isHeard()).toBe(false);
});

// Both ways of taking the lane back are tried: being shown again, and a click on the start button.
test('the lane belongs to whoever was shown last', () => {
  const other = { gameData: null } as unknown as typeof ctrl;
  LaneCtrl.instance = other;
  ctrl.node.active = false;
  ctrl.node.active = true;
  expect(LaneCtrl.instance).toBe(ctrl);
  LaneCtrl.instance = other;
  ctrl.btnStart.emit('click');
  expect(LaneCtrl.instance).toBe(ctrl);
});

test('tool gears pay, speed up and strike', async () => {
  await startBattle();
  const use = (ID: number, EffectValue: number) => emit(emVentrelEvent.UseSkill, { ID, EffectValue }, { x: 0, y: 0 });
  use(9, 2);
  // The gold is still on its way when it is stopped, and the whole 500 is returned.
  expect(ctrl.ndEffectCtrl.stopAllGold()).toBe(500);
  const enemy = ctrl.gameData.addTroop(1, Enemy)!;
  use(12, 3);
  expect(enemy.isFrozen).toBe(true);
  use(16, 0.5);
  // Half of the enemy's 4 health points are struck off, which leaves 2.
  expect(enemy.hp).toBe(2);
});

test('a boss’s bar keeps below the others when the window gets lower', async () => {
  const { node } = ctrl.ndBossHp;
  // Changes only the height; the width stays at 750.
  const resize = (height: number) => {
    engine.host.view = () => ({ width: 750, height });
    engine.resize();
  };
  const { y } = node;
  resize(1700);
  emit(EvoluEventName.BossStart, 4, 1);
  shop.close();
  // The bar appears only some time into the battle, so this waits in steps of 0.1 seconds, for at
  // most 10 seconds.
  for (let i = 0; i < 100 && !node.active; i++) await runHeadless(0.1);
  resize(1334);
  // The bar showed up in the high window, yet after the shrinking it has to be where it was at the
  // beginning.
  expect([node.active, node.y]).toEqual([true, y]);
});

// Row 77 doesn't exist: the end event and a tip come at once, and the stage never leaves
// Preparation.
test('without a row for it a battle is over before it begins', () => {
  emit(EvoluEventName.BossStart, 4, 77);
  expect([ended, screens[0].id, ctrl.gameData.gameStage]).toEqual([[EvoluEventName.BossEnd], UIID.UITips, Preparation]);
});

// Starts random kinds of battles and disturbs them with random taps and late answers. Whatever
// happens, a battle must end once, pay what its result says and leave nothing behind.
test('300 battles, whatever is tapped when: each pays exactly once, and leaves an empty lane', async () => {
  // The fixed seed gives the same row of random numbers in each run, so a failure can be repeated.
  const random = seededRandom(2024);
  const chance = (share: number) => random() < share;
  const kinds = [
    () => ctrl.btnStart.emit('click'),
    () => emit(EvoluEventName.DailyDungeonsStart, 1, 1),
    () => emit(EvoluEventName.BossStart, 4, 1),
  ];
  const taps = [
    () => ctrl.btnPased.emit('touchend'),
    () => emit(emVentrelEvent.GameStateToggle, chance(0.5) ? Start : Suspend),
    () => ctrl.btnStart.emit('click'),
    () => ctrl.gameData.enemyBase.attacked(30, false),
    () => ctrl.gameData.ourSideBase.attacked(20, false),
    () =>
      emit(
        emVentrelEvent.UseSkill,
        { ID: 9 + Math.floor(random() * 8), EffectValue: 0.4, Duration: 1 },
        { x: 0, y: 0 },
      ),
    () => emit(emVentrelEvent.SendSoldierOut, { roleCfg: { id: 1 + Math.floor(random() * 18) } }, { x: 0, y: 148 }),
    () => shop.node.active && shop.close(),
  ];
  // Only these two screens wait for an answer from the player.
  const answers = new Set<unknown>([UIID.UIPause, emVentrelUIID.UIVentrelRelive]);
  /** Answers one of the open questions, now or much later. */
  const answer = (): void => {
    // Takes the oldest open question and removes it, so each is answered at most once. A pause is
    // given up in about 30 of 100 cases and resumed in the others.
    const index = screens.findIndex(({ id }) => answers.has(id));
    if (index < 0) return;
    const [{ id, params }] = screens.splice(index, 1);
    if (id === UIID.UIPause) (params[chance(0.3) ? 0 : 1] as Callback)();
    else (params[0] as Callback)(chance(0.5));
  };

  for (let battle = 0; battle < 300; battle++) {
    // Unanswered questions are kept, so a callback of an earlier battle may be called during this
    // one and must do nothing to it.
    screens = screens.filter(({ id }) => answers.has(id));
    ended.length = 0;
    kinds[Math.floor(random() * kinds.length)]();
    const gold = user().getGoldNum();
    let frames = 0;
    // Ends with an end event or a result screen, whichever comes. The limit of 20,000 frames, more
    // than five minutes of play, catches a battle that hangs.
    while (!ended.length && !screen(UIID.UIGameResult) && frames++ < 20_000) {
      engine.step(FRAME);
      if (chance(0.02)) taps[Math.floor(random() * taps.length)]();
      if (chance(0.03)) answer();
      // Loads can only finish while the test awaits, so every 50th frame gives them the chance.
      if (frames % 50 === 0) await runHeadless(FRAME);
    }
    expect(frames).toBeLessThan(20_000);
    // Another 1.5 seconds, in which a second end or a second result would show up.
    steps(90);
    const results = screens.filter(({ id }) => id === UIID.UIGameResult);
    // Either a result screen that still has to be collected or an end event without one, but never
    // both.
    expect(results.length + ended.length).toBe(1);
    collect();
    // Without a result screen the gold must not have changed.
    expect(user().getGoldNum() - gold).toBe(Number(results[0]?.params[0] ?? 0));
    const { gameStage, ourSideList, enemyList, transmitList, bulltList } = ctrl.gameData;
    expect([gameStage, ourSideList, enemyList, transmitList, bulltList]).toEqual([Preparation, [], [], [], []]);
    expect(looks()).toEqual([]);
    // New levels must not run out.
    Object.assign(user().data, { level: 1, levelMax: 1 });
  }
  expect(engine.errors).toEqual([]);
}, 60_000);
