/*
 * Drives the whole home screen on a headless host: tabs and their locks, red dots, battles that
 * begin and end, lessons, and screens that open by themselves. The tests open a hub with
 * `openHome`, act through events, clicks or touches, and let time pass with `runHeadless` before
 * they look. `shown` and `isLocked` read the nodes, so the checks follow what the player would
 * see. Restarts are played by opening a second hub on the same `storage`.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { Component, engine, Sprite, seededRandom, Toggle } from '@/engine';
import { CacheUtils, EventMgr, ResourceMgr, services, UIMgr } from '@/framework';
import type { VentrelGuideStu } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import type { WorldBattle } from '@/lane';
import { FeedCardMgr } from '@/platform';
import { EvoluEventName, EvoluGameStage, emVentrelEvent, emVentrelUIID, UIID } from '@/player';
import { tap } from '@/worlds/main/testing/openBoard';
import { wave } from '../../shared/hub/fade';
import { HubTab } from '../../shared/hub/HubWorld';
import { LatePicture } from '../../shared/hub/LatePicture';
import { BATTLE_SCENE, FeedBaseCtrl } from '../feed/FeedBaseCtrl';
import { UIVentrelAgeInfo } from '../soldiers/UIVentrelAgeInfo';
import { openHome, type TestHome } from '../testing/openHome';

// The first opening takes in the whole hub.
beforeAll(async () => void (await openHome()), 60_000);

/**
 * The helpers below read this when they are called and so follow the hub opened last. A test that
 * takes just `home` out of `openHome` leaves it as it was.
 */
let hub: TestHome;
const send = (event: string, ...values: unknown[]) => EventMgr.getInstance().emit(event, ...values);
const tab = (name: HubTab) => hub.home.togCon.node.getChildByName(name)!;
/**
 * Sets the toggle as a tap would. The hub can still refuse and turn back to the home tab.
 */
const choose = (name: HubTab) => {
  tab(name).getComponent(Toggle)!.isChecked = true;
};
/** The tab that looks chosen, and the panels that are shown. */
const shown = () => {
  // Chosen tabs come first, then visible panels. Normally that is one name of each; two chosen
  // tabs or two panels at once would make the list longer and fail the comparison.
  const { ndMain, ndDungeonsNew, gearAgeInfo, ndDrawCard, ndWorld } = hub.home;
  const panels = { ndMain: ndMain.node, ndDungeonsNew, gearAgeInfo, ndDrawCard, ndWorld };
  const chosen = Object.values(HubTab).filter((name) => tab(name).getComponent(Toggle)!.isChecked);
  return [...chosen, ...Object.entries(panels).flatMap(([name, panel]) => (panel!.active ? name : []))];
};
const isLocked = (name: HubTab) => tab(name).getChildByName('ndLock')!.active;

describe('tabs', () => {
  it.each([
    [HubTab.Dungeons, 1, '通过第4关解锁'],
    [HubTab.Worlds, 10, '通过第10关解锁'],
    [HubTab.Cards, 1, '通过第3关解锁'],
  ])('%s stays closed on level %i and says why', async (name, level, reason) => {
    hub = await openHome({ level });
    choose(name);
    expect([shown(), hub.tips, isLocked(name)]).toEqual([[HubTab.Home, 'ndMain'], [reason], true]);
  });

  // The tips speak of levels passed, these numbers of the level the player is on: what opens after
  // level 4 is open on 5, after 3 on 4, after 10 on 11.
  it.each([
    [HubTab.Soldiers, 1, 'gearAgeInfo'],
    [HubTab.Dungeons, 5, 'ndDungeonsNew'],
    [HubTab.Cards, 4, 'ndDrawCard'],
    [HubTab.Worlds, 11, 'ndWorld'],
  ])('%s is open from level %i on', async (name, level, panel) => {
    hub = await openHome({ level });
    choose(name);
    expect([shown(), isLocked(name)]).toEqual([[name, panel], false]);
    choose(HubTab.Home);
    expect([shown(), hub.tips]).toEqual([[HubTab.Home, 'ndMain'], []]);
  });

  it('find their places also while one of them waves', async () => {
    hub = await openHome();
    const soldiers = tab(HubTab.Soldiers);
    const { x } = soldiers;
    choose(HubTab.Soldiers);
    await runHeadless(0.3);
    choose(HubTab.Home);
    await runHeadless(0.05);
    // The wave begins 0.05 seconds after the turn back, while the tab is still moving. Were it to
    // end at the place where it began, the tab would stay displaced.
    wave(soldiers);
    await runHeadless(0.3);
    expect(soldiers.x).toBeCloseTo(x);
  });

  it('stand upright when one is chosen while it waves', async () => {
    hub = await openHome();
    const soldiers = tab(HubTab.Soldiers);
    wave(soldiers);
    await runHeadless(0.1);
    // The choice comes a tenth of a second into the wave, so tilt and scale must go back to rest
    // and not stay as they were at that moment.
    choose(HubTab.Soldiers);
    await runHeadless(0.5);
    expect([soldiers.angle, soldiers.scaleX, soldiers.scaleY]).toEqual([0, 1, 1]);
  });

  it('have their large pictures before anybody looks, though the hub opens without them', async () => {
    hub = await openHome();
    const missing = () => {
      const late = hub.home.node.getComponentsInChildren(LatePicture);
      return late.filter((one) => !one.getComponent(Sprite)!.frame).map(({ path }) => path);
    };
    // That the cave is missing at first shows that the hub didn't wait for it. No tab is chosen
    // afterwards, so the pictures have to come by themselves.
    expect(missing()).toContain('dungeon/cave');
    await runHeadless(1.5);
    expect(missing()).toEqual([]);
  });

  it('get what a lost network kept from them as soon as it is back', async () => {
    hub = await openHome({ level: 11 });
    const { content } = engine.host;
    const { texture } = content;
    // Textures fail from here on, after the hub has opened with a working network.
    content.texture = () => Promise.reject(new Error('no network'));
    choose(HubTab.Soldiers);
    await runHeadless(1);
    const pictures = hub.home.gearAgeInfo!.getComponentsInChildren(Sprite);
    // Sprites in hidden branches may be empty; what counts is what could be seen.
    const isEmpty = () => pictures.some(({ frame, node }) => !frame && node.activeInHierarchy);
    const wasEmpty = isEmpty();
    content.texture = texture;
    // Nothing is tapped after the network is back: the pictures must be asked for again without
    // the player's help.
    await runHeadless(4);
    expect([wasEmpty, isEmpty()]).toEqual([true, false]);
  });

  it('lead to the list of worlds also when the network was away at first', async () => {
    const { loadRes } = ResourceMgr.prototype;
    let isAway = true;
    // While `isAway` holds, the request for the list is sent to a path that doesn't exist and
    // fails as a real one would; the others pass unchanged. The original was taken from the
    // prototype and needs `call` to keep its manager.
    vi.spyOn(ResourceMgr.prototype, 'loadRes').mockImplementation(function (this: ResourceMgr, bundle, path, ...rest) {
      loadRes.call(this, bundle, isAway && path.endsWith('UIEvolutionWorld') ? 'nowhere' : path, ...rest);
    });
    hub = await openHome({ level: 11 });
    const list = () => hub.home.ndWorld!.getChildByName('UIEvolutionWorld');
    choose(HubTab.Worlds);
    await runHeadless(1);
    expect([list(), hub.home.ndWorld!.getChildByName('wait')!.opacity]).toEqual([null, 255]);
    isAway = false;
    await runHeadless(2);
    expect(list()).not.toBeNull();
    // The spy sits on the prototype and would otherwise stay in place for the tests that follow.
    vi.restoreAllMocks();
  });

  it('have a red dot while their panel has something to tell', async () => {
    hub = await openHome();
    let news = true;
    class Panel extends Component {
      showRed = () => news;
    }
    hub.home.gearAgeInfo!.addComponent(Panel);
    // A tab has a dot on each of its two looks, and both must agree, or the dot would change when
    // the tab is chosen.
    const dots = () => ['Background', 'checkmark'].map((l) => tab(HubTab.Soldiers).getChildByPath(`${l}/red`)!.active);
    expect(dots()).toEqual([false, false]);
    // The change of gold makes the hub ask its panels again. Whether the dot shows depends on
    // `news` alone, which is why it was still off before.
    hub.player.getUserData().addGoldNum(5);
    await runHeadless(0.05);
    expect(dots()).toEqual([true, true]);
    news = false;
    hub.player.getUserData().subGoldNum(5);
    await runHeadless(0.05);
    expect(dots()).toEqual([false, false]);
  });
});

it('the way to the video rewards opens once, and stays open in the next time line', async () => {
  const { player, home } = await openHome({ level: 5 });
  const isShown = () => home.btnVideoTime!.active;
  const seen = [isShown()];
  // The first step shows the button, the second must not hide it again. `upOther` has the hub look
  // anew after each.
  for (const go of [() => player.getUserData().passLevel(), () => player.getUserData().upTimeLine()]) {
    go();
    home.upOther();
    seen.push(isShown());
  }
  expect(seen).toEqual([false, true, true]);
});

it('the idle reward calls in a hub that was left open', async () => {
  hub = await openHome({ level: 8 });
  const isCalling = () => hub.home.btnOffLine!.getChildByName('red')!.active;
  hub.player.getUserData().setOffLineTime();
  await runHeadless(8);
  expect(isCalling()).toBe(false);
  // Eight seconds weren't enough for a call. The clock now jumps by 7,200 seconds, and the time
  // after it lets the open hub notice.
  engine.host.advance?.(2 * 3600);
  await runHeadless(11);
  expect(isCalling()).toBe(true);
});

it('the presents of the day call first, whatever gold and diamonds can buy, and one after the other waves', async () => {
  hub = await openHome({ level: 13 });
  const { player, home } = hub;
  const user = player.getUserData();
  const buttons = { sign: home.btnSign, wheel: home.btnTruntable, idle: home.btnOffLine, task: home.ndTask };
  const dots = () => [
    ...Object.entries(buttons).flatMap(([name, button]) => (button!.getChildByName('red')!.active ? name : [])),
    ...Object.values(HubTab).filter((name) => tab(name).getChildByPath('Background/red')?.active),
  ];
  // Looks at the angles every tenth of a second for five seconds. A button that was tilted at one
  // of these moments has waved, so the result names all that took a turn.
  const waving = async () => {
    const seen = new Set<string>();
    for (let i = 0; i < 50; i++) {
      await runHeadless(0.1);
      for (const [name, button] of Object.entries(buttons)) if (button!.angle) seen.add(name);
    }
    return [...seen];
  };
  engine.host.advance?.(7200);
  user.addGoldNum(1e9);
  user.addDiamondNum(1e6);
  await runHeadless(0.05);
  const tabs = [HubTab.Dungeons, HubTab.Cards, HubTab.Soldiers];
  expect(dots()).toEqual(['sign', 'wheel', 'idle', ...tabs]);
  // Six places have a dot, but the sign-in alone may wave.
  expect(await waving()).toEqual(['sign']);
  player.getSignData().signSeven();
  user.addGoldNum(1);
  // With the sign-in done it is the wheel's turn. The idle reward has a dot too and must go on
  // waiting.
  expect(await waving()).toEqual(['wheel']);
  expect(dots()).toEqual(['wheel', 'idle', ...tabs]);
});

it('a red dot stays where gold can buy something; what the player has seen and left there is no news', async () => {
  hub = await openHome({ level: 13 });
  const panel = hub.home.gearAgeInfo!.getComponent(UIVentrelAgeInfo)!;
  const withMore = async (gold: number) => {
    hub.player.getUserData().addGoldNum(gold);
    await runHeadless(0.05);
    return [tab(HubTab.Soldiers).getChildByPath('Background/red')!.active, panel.isNews()];
  };
  expect(await withMore(100)).toEqual([true, true]);
  choose(HubTab.Soldiers);
  choose(HubTab.Home);
  // The entries are worked out in order, so the 150 come on top of the one. One more gold buys
  // nothing that wasn't seen on the last visit; with the 150 there is news again.
  expect([await withMore(1), await withMore(150)]).toEqual([
    [true, false],
    [true, true],
  ]);
});

describe('around battles', () => {
  beforeEach(async () => {
    hub = await openHome({ level: 8 });
  });
  // The tab bar, the buttons around, the second background and the first child of `ndRoots`, in
  // this order. A missing node counts as hidden.
  const home = () => {
    const { togCon, ndUI, bg2, animation } = hub.home;
    return [togCon.node, ndUI, bg2!, animation!.getChildByName('ndRoots')!.children[0]].map((node) => !!node?.active);
  };

  it('the home makes room and comes back, and then the tutorial may go on', async () => {
    const steps: unknown[] = [];
    EventMgr.getInstance().on(emVentrelEvent.Guide_Home, steps, (step: number) => steps.push(step));
    expect(home()).toEqual([true, true, true, true]);
    hub.home.ndMain.node.getChildByPath('ndPreDown/btnStart')!.emit('click');
    await runHeadless(0.4);
    expect([home(), shown()]).toEqual([
      [false, false, false, false],
      [HubTab.Home, 'ndMain'],
    ]);
    send(EvoluEventName.GameEnd);
    // The end of the battle alone must not send the step: the tutorial points at parts of the home
    // screen, which are back only a little later.
    expect(steps).toEqual([]);
    await runHeadless(0.4);
    expect([home(), shown(), steps]).toEqual([[true, true, true, true], [HubTab.Home, 'ndMain'], [8]]);
  });

  // Somebody may have turned to another tab while the dungeon's screen came.
  it.each([
    [EvoluEventName.DailyDungeonsStart, EvoluEventName.DailyDungeonsEnd, 1, HubTab.Dungeons],
    [EvoluEventName.BossStart, EvoluEventName.BossEnd, 4, HubTab.Cards],
  ])('%s leads to the lane and back to the dungeon tab', async (start, end, dungeon, from) => {
    choose(from);
    send(start, dungeon, 1);
    await runHeadless(0.4);
    // The lane is shown while the dungeon tab is the chosen one, wherever the player was before.
    // That is why the end leads back to the dungeons and not to the tab he came from.
    expect([home()[0], shown()]).toEqual([false, [HubTab.Dungeons, 'ndMain']]);
    expect(hub.home.ndMain.gameData.gameStage).toBe(EvoluGameStage.Suspend);
    send(end);
    await runHeadless(0.4);
    expect([home()[0], shown()]).toEqual([true, [HubTab.Dungeons, 'ndDungeonsNew']]);
    choose(HubTab.Home);
    // The lane was borrowed for the dungeon and must offer its start button again for an ordinary
    // battle.
    expect(hub.home.ndMain.node.getChildByName('ndPreDown')!.active).toBe(true);
  });

  it('what the earned gold buys waves as soon as it is in the purse, before anything else does', async () => {
    const soldiers = tab(HubTab.Soldiers);
    send(EvoluEventName.GameStart);
    hub.player.getUserData().addGoldNum(1e6);
    send(EvoluEventName.GameEnd);
    await runHeadless(1.4);
    // At 1.4 seconds nothing moves yet, and 0.2 seconds later the soldiers do. The sign-in, which
    // otherwise goes first, has to stay behind them here.
    expect([soldiers.angle, hub.home.btnSign!.angle]).toEqual([0, 0]);
    await runHeadless(0.2);
    expect([soldiers.angle !== 0, hub.home.btnSign!.angle]).toEqual([true, 0]);
  });

  it('a speed-up stops the battle while its video runs, and comes once', async () => {
    const { home, player } = hub;
    send(EvoluEventName.GameStart);
    home.ndMain.setStage(EvoluGameStage.Start);
    const stages: EvoluGameStage[] = [];
    // The pass is asked for in the middle of the speed-up, which makes this the place to note the
    // battle's stage at that moment. The answer `true` lets the speed-up go through.
    services.tickets.hasPass = () => {
      stages.push(home.ndMain.gameData.gameStage);
      return true;
    };
    send(EvoluEventName.SpeedUp);
    expect([new Set(stages), home.ndMain.gameData.gameStage]).toEqual([
      new Set([EvoluGameStage.Suspend]),
      EvoluGameStage.Start,
    ]);
    expect([player.addTime > 0, player.addSpeed]).toEqual([true, 1.5]);
    // Emptied, so that the second event can show that no pass is asked for while the first
    // speed-up lasts.
    stages.length = 0;
    send(EvoluEventName.SpeedUp);
    expect(stages).toEqual([]);
  });

  it('a screen that is still on its way doesn’t come over the battle, the next one opens', async () => {
    const screens = [UIID.UIVentrelTurntable, UIID.UIVentrelSet];
    hub.home.btnTruntable!.emit('click');
    hub.home.btnSetting!.emit('click');
    // Both screens were asked for just before and haven't arrived. The battle must drop them, but
    // not the store, which is asked for after its start.
    send(EvoluEventName.GameStart);
    UIMgr.getInstance().openUI(UIID.UIStore, UIID.UINONE);
    await runHeadless(0.5);
    expect([...screens, UIID.UIStore].map((screen) => UIMgr.getInstance().getUIShowNum(screen))).toEqual([0, 0, 1]);
  });

  it.each([
    ['the speed-up is offered', UIID.UISpeedUp, () => hub.home.btnVideoSpeed.emit('click')],
    ['the store is open', UIID.UIStore, () => UIMgr.getInstance().openUI(UIID.UIStore, UIID.UINONE)],
  ])('the battle waits while %s', async (_, screen, open) => {
    const { home } = hub;
    const stage = () => home.ndMain.gameData.gameStage;
    send(EvoluEventName.GameStart);
    home.ndMain.setStage(EvoluGameStage.Start);
    open();
    await runHeadless(0.5);
    // The stage is read with the screen really open; a suspended battle without a screen would
    // have another cause.
    expect([UIMgr.getInstance().getUIShowNum(screen), stage()]).toEqual([1, EvoluGameStage.Suspend]);
    UIMgr.getInstance().closeById(screen);
    await runHeadless(0.5);
    expect(stage()).toBe(EvoluGameStage.Start);
  });

  it('what was earned when the program ended in the middle of one is paid at the next start, once', async () => {
    const storage = new Map<string, string>();
    hub = await openHome({ storage });
    const gold = hub.player.getUserData().getGoldNum();
    send(EvoluEventName.GameStart);
    hub.home.ndMain.setStage(EvoluGameStage.Start);
    // The gold is put into the running battle by hand. No end is sent: the seconds that follow
    // must be enough to bring it into the storage.
    (hub.home.ndMain.gameData as WorldBattle).goldNum = 40;
    await runHeadless(1.4);
    // The first start pays the 40, the second finds nothing left to pay. Both must see `gold +
    // 40`; a sum of `gold + 80` would mean that it was paid twice.
    for (let start = 0; start < 2; start++) {
      hub = await openHome({ storage });
      expect(hub.player.getUserData().getGoldNum()).toBe(gold + 40);
    }
  });
});

describe('the lessons on the home screen', () => {
  // The first four tabs from the left, with centres at 75, 225, 375 and 525. The names just show
  // the order; the home tab is `PLACES[2]`.
  const PLACES = [HubTab.Soldiers, HubTab.Dungeons, HubTab.Home, HubTab.Cards].map((_, i) => ({
    x: 75 + 150 * i,
    y: 60,
  }));
  const START = { x: 375, y: 466 };
  // Where the lesson wants to be tapped, or undefined while no lesson is on the screen.
  const hole = () => {
    const overlay = UIMgr.getInstance().getUIById(emVentrelUIID.UIVentrelGuide);
    return (overlay as unknown as { _guideStu: VentrelGuideStu } | null)?._guideStu.holePos;
  };
  const isFighting = () => hub.home.ndMain.gameData.gameStage !== EvoluGameStage.Preparation;

  it('lead into the next battle, whatever is tapped or reloaded on the way', async () => {
    // The seed is fixed, so a failing round can be played again with the same taps.
    const random = seededRandom(5);
    // Six taps in ten hit a tab, the rest fall anywhere between 150 and 1,250 in height.
    const somewhere = () =>
      random() < 0.6 ? PLACES[Math.floor(random() * 4)]! : { x: random() * 750, y: 150 + random() * 1100 };
    for (let round = 0; round < 20; round++) {
      const storage = new Map<string, string>();
      const learn = async (): Promise<void> => {
        hub = await openHome({ isNew: true, storage });
        // Steps 0 to 6 are stored as done, so that the end of the battle leads to the lessons on
        // the home screen.
        for (let step = 0; step <= 6; step++) hub.player.getGearGuideData().saveGuide(step);
        hub.player.getUserData().addGoldNum(500);
        send(EvoluEventName.GameStart);
        await runHeadless(0.3);
        send(EvoluEventName.GameEnd);
        await runHeadless(random() * 0.8);
      };
      await learn();
      for (let i = 0; i < 8 && !isFighting(); i++) {
        // Below 0.1 the game is reloaded, up to 0.5 the tap follows the lesson if there is one,
        // otherwise it goes somewhere.
        const dice = random();
        if (dice < 0.1) {
          // The new hub knows what is in the storage, so open changes are written first.
          CacheUtils.flush();
          await learn();
        } else await tap((dice < 0.5 && hole()) || somewhere(), 0.2 + random() * 0.5);
        // Stray taps open all kinds of screens. They are closed as a player would close them, but
        // never the hub, the top bar or the lesson itself.
        for (const id of UIMgr.getInstance().getOpenIds()) {
          if (![UIID.UIHome, UIID.UITop, emVentrelUIID.UIVentrelGuide].includes(id as never))
            UIMgr.getInstance().closeById(id);
        }
      }
      // From here on the player is willing: he taps the lesson's hole, and without one the home
      // tab and the start button by turns. Eight such taps must lead into a battle from wherever
      // the stray ones have left him.
      for (let i = 0; i < 8 && !isFighting(); i++) await tap(hole() ?? (i % 2 ? START : PLACES[2]!), 0.8);
      expect([round, isFighting()]).toEqual([round, true]);
    }
  });
});

it('the first lesson leads from the upgraded soldier back to the battles', async () => {
  hub = await openHome({ isNew: true, level: 2 });
  const { player } = hub;
  for (let step = 0; step <= 6; step++) player.getGearGuideData().saveGuide(step);
  player.getUserData().addGoldNum(900);
  const lesson = () =>
    UIMgr.getInstance().getUIById(emVentrelUIID.UIVentrelGuide) as unknown as { _guideStu: VentrelGuideStu } | null;
  const targets: (string | undefined)[] = [];
  send(emVentrelEvent.Guide_Home, 8);
  for (let taps = 0; taps < 4; taps++) {
    // Waits up to three seconds, 30 times a tenth, for the next lesson to appear.
    for (let i = 0; i < 30 && !lesson(); i++) await runHeadless(0.1);
    const { targetNode, holePos } = lesson()!._guideStu;
    // The last two names of the path are kept: enough to tell the targets apart, whatever lies
    // above them.
    targets.push(targetNode?.path().split('/').slice(-2).join('/'));
    await tap(holePos, 1);
  }
  expect(targets).toEqual(['ndBottom/ToggleGear', 'RoleItem/btn', 'ndBottom/Toggle3', 'ndPreDown/btnStart']);
  // What he could have bought there still calls.
  expect(tab(HubTab.Soldiers).getChildByPath('Background/red')!.active).toBe(true);
});

it.each([
  ['on its way', 0],
  ['on the screen', 1],
])('a lesson can be followed when the window has changed while it was %s', async (_, seconds) => {
  hub = await openHome({ isNew: true, level: 2 });
  const { player, home } = hub;
  for (let step = 0; step <= 6; step++) player.getGearGuideData().saveGuide(step);
  player.getUserData().addGoldNum(900);
  send(emVentrelEvent.Guide_Home, 8);
  await runHeadless(2);
  await tap(tab(HubTab.Soldiers).worldPosition, seconds);
  // The window becomes taller right after the tap or a second later, so the lesson meets the new
  // size while loading or when it already stands.
  engine.host.view = () => ({ width: 750, height: 1700 });
  engine.resize();
  await runHeadless(1);
  // The tap goes to where the button is now. If the lesson's hole had stayed at the old place, the
  // tap wouldn't reach the button and the gold would remain 900.
  await tap(home.gearAgeInfo!.getChildByPath('roles/RoleItem/btn')!.worldPosition);
  expect(player.getUserData().getGoldNum()).toBeLessThan(900);
});

it('the first chapter is told at the next start, if the game ended before it could be shown', async () => {
  const storage = new Map<string, string>();
  hub = await openHome({ level: 3, storage });
  expect(hub.player.getUserData().getMainLineInfo()?.id).toBe(1);
  // The chapter is already in the record but hasn't been shown. Saving and opening again on the
  // same storage ends the game at this very point.
  hub.player.getUserData().saveNow();
  hub = await openHome({ storage });
  await runHeadless(3);
  expect(UIMgr.getInstance().getOpenIds()).toContain(UIID.UIScore);
});

it('nothing opens by itself over what the player has opened', async () => {
  hub = await openHome({ level: 3 });
  UIMgr.getInstance().openUI(emVentrelUIID.UIMoreGame, UIID.UINONE);
  await runHeadless(3);
  const isAsked = () => UIMgr.getInstance().getUIShowNum(UIID.UIScore) === 1;
  // After three seconds the request for a rating would be there, were it not for the open screen.
  // It has to wait and not be dropped: closing that screen brings it within a second.
  expect(isAsked()).toBe(false);
  UIMgr.getInstance().closeById(emVentrelUIID.UIMoreGame);
  await runHeadless(1);
  expect(isAsked()).toBe(true);
});

it('who comes from the feed gets the gift code after the present, however late that loads', async () => {
  vi.spyOn(FeedCardMgr.instance, 'getLaunchCardId').mockReturnValue(1);
  const { loadRes } = ResourceMgr.prototype;
  vi.spyOn(ResourceMgr.prototype, 'loadRes').mockImplementation(function (this: ResourceMgr, bundle, path, ...rest) {
    // The present alone comes four seconds late. The gift code could be there long before and must
    // not use the gap, so after three seconds neither is open.
    engine.host.setTimeout(() => loadRes.call(this, bundle, path, ...rest), path.endsWith('UIExclusive') ? 4000 : 0);
  });
  hub = await openHome({ level: 2 });
  const { UIExclusive, UIVentrelSet } = UIID;
  const open = () => [UIExclusive, UIVentrelSet].filter((screen) => UIMgr.getInstance().getUIShowNum(screen));
  await runHeadless(3);
  expect(open()).toEqual([]);
  await runHeadless(3);
  expect(open()).toEqual([UIExclusive]);
  UIMgr.getInstance().closeById(UIExclusive);
  await runHeadless(1.5);
  expect(open()).toEqual([UIVentrelSet]);
  vi.restoreAllMocks();
});

it('what a battle has opened is shown at home, once its pay has arrived, and once', async () => {
  hub = await openHome({ level: 4 });
  const opened = vi.spyOn(UIMgr.getInstance(), 'openUIOfCallback');
  // Calls are counted, not open screens, so a second opening would be noticed even after the first
  // was closed.
  const unlocks = () => opened.mock.calls.filter(([screen]) => screen === UIID.UILock).length;
  send(EvoluEventName.GameStart);
  const user = hub.player.getUserData();
  Object.assign(user.data, { level: 5, levelMax: 5 });
  user.passLevel(0);
  send(EvoluEventName.GameEnd);
  await runHeadless(1);
  // The news comes a second after the battle's end, as pay that is still on its way would.
  send(EvoluEventName.UpAge);
  expect(unlocks()).toBe(0);
  // On another tab the unlocking has to wait for the player's return.
  choose(HubTab.Soldiers);
  await runHeadless(2);
  expect(unlocks()).toBe(0);
  choose(HubTab.Home);
  await runHeadless(1);
  // The request for a rating has waited longer.
  UIMgr.getInstance().closeById(UIID.UIScore);
  await runHeadless(1);
  expect(unlocks()).toBe(1);
});

describe('the first battle', () => {
  const isFighting = () => hub.home.ndMain.gameData.gameStage !== EvoluGameStage.Preparation;

  it('starts by itself for a new player, also after a reload, and for nobody else', async () => {
    const storage = new Map<string, string>();
    // The second round starts from the storage of the first, whose lessons weren't finished, so
    // the battle must begin by itself again.
    for (let start = 0; start < 2; start++) {
      hub = await openHome({ isNew: true, storage });
      expect(isFighting()).toBe(false);
      // Some are quicker than it.
      await tap(tab(HubTab.Soldiers).worldPosition, 0.02);
      await runHeadless(1);
      expect([isFighting(), shown()]).toEqual([true, [HubTab.Home, 'ndMain']]);
      expect(UIMgr.getInstance().getUIById(emVentrelUIID.UIVentrelGuide)).toBeTruthy();
    }
    // A player who isn't new gets no battle, and none of the starts may have left an error in the
    // engine.
    hub = await openHome();
    await runHeadless(1);
    expect([isFighting(), engine.errors]).toEqual([false, []]);
  });

  it('is also the one that the feed has promised: none begins when the hub opens again', async () => {
    // The feed's scene has to be known before the hub opens, since the hub decides at its start
    // whether a battle begins.
    FeedBaseCtrl.instance = new FeedBaseCtrl();
    FeedBaseCtrl.setFeedLaunchSceneId(BATTLE_SCENE);
    hub = await openHome({ isNew: true });
    await runHeadless(1);
    expect(isFighting()).toBe(true);
    // With the lessons finished, what is left to start a battle is the feed's promise, and that
    // was kept the first time.
    hub.player.getGearGuideData().finishedGuide();
    const screens = UIMgr.getInstance();
    screens.closeById(UIID.UIHome);
    screens.openUI(UIID.UIHome, UIID.UINONE);
    await runHeadless(1);
    // The old home screen is closed; `isFighting` has to look at the new one.
    hub.home = screens.getUIById(UIID.UIHome)!;
    expect(isFighting()).toBe(false);
  });
});

it('the story and the present of the feed wait until the lessons are over', async () => {
  vi.spyOn(FeedCardMgr.instance, 'getLaunchCardId').mockReturnValue(1);
  const { home, player } = await openHome({ isNew: true, level: 3 });
  const guide = player.getGearGuideData();
  for (let step = 0; step <= 6; step++) guide.saveGuide(step);
  // Has the hub look again, then tells whether the story has begun and whether the present is
  // open.
  const begun = async () => {
    home.upOther();
    await runHeadless(0.3);
    return [!!player.getUserData().getMainLineInfo(), UIMgr.getInstance().getUIShowNum(UIID.UIExclusive)];
  };
  // Six stored steps don't end the lessons yet; `finishedGuide` does, and then both come at the
  // next look.
  expect(await begun()).toEqual([false, 0]);
  guide.finishedGuide();
  expect(await begun()).toEqual([true, 1]);
  vi.restoreAllMocks();
});

it('a screen that comes by itself while a finger is on the start button has no battle behind it', async () => {
  const { home } = await openHome({ level: 3 });
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  const { x, y } = home.ndMain.btnStart.worldPosition;
  engine.touch('start', 1, x, y);
  await runHeadless(1);
  expect(UIMgr.getInstance().getUIById(UIID.UIScore)).toBeTruthy();
  // Down and up on the same spot would make a click. The rating screen has opened in between, so
  // the button beneath must not take it.
  engine.touch('end', 1, x, y);
  await runHeadless(0.1);
  expect(home.ndMain.gameData.gameStage).toBe(EvoluGameStage.Preparation);
});

it('nor has one that comes in the moment in which the finger is lifted', async () => {
  const { home } = await openHome({ level: 2 });
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  await runHeadless(1);
  const { x, y } = home.ndMain.btnStart.worldPosition;
  engine.touch('start', 1, x, y);
  // The finger is lifted directly after the call that opens the screen, before any time has passed
  // for it to appear. The start button must be out of reach from the request on, not from the
  // moment the screen is seen.
  home.showAtHome(UIID.UIScore, () => {
    home.openUI(UIID.UIScore);
    engine.touch('end', 1, x, y);
  });
  await runHeadless(0.2);
  expect(UIMgr.getInstance().getUIById(UIID.UIScore)).toBeTruthy();
  expect(home.ndMain.gameData.gameStage).toBe(EvoluGameStage.Preparation);
});
