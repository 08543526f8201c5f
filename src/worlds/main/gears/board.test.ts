/*
 * Plays the main world's board in a headless engine: touches go in, and the tests read back the
 * cells, the meat and the stage of the battle. Each test gets a newly opened board and measures
 * meat against start, the amount read right after opening. Gears that put lays down cost nothing,
 * so just the purchases and sales of a test move the meat. Cells count from 0 here, the slots of
 * the shop from 1. Where a video matters, a mock of mainGears.playVideo calls the watched or the
 * failed callback, or leaves both waiting.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { engine } from '@/engine';
import { EventMgr, services } from '@/framework';
import { emGridBornState, VentrelGearRole } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluGameStage, emVentrelEvent } from '@/player';
import { AT, drag, gearAt, idAt, lift, openBoard, stage, tap } from '../testing/openBoard';
import { MainBoard } from './MainBoard';
import { mainGears } from './mainGears';
import type { VentrelGame } from './VentrelGame';

/**
 * Two of these merge into id 7, which is why the merging tests look for RANGED afterwards.
 */
const MELEE = 6;
const RANGED = 7;
const POWER = 2;
/**
 * Taken from the beginning: a new board holds one gear, and an offer dropped here goes back to the
 * shop.
 */
const POINTER_CELL = 8;

let game: VentrelGame;
let mainBoard: MainBoard;
const meat = () => mainBoard.level.getGearMuscle();
/** The meat that a battle begins with. */
let start: number;
/**
 * The id must be in the tables; the exclamation mark hides a missing row from the compiler.
 */
const gear = (id: number) => mainGears.tables.getGearCfg(id)!;
/**
 * addGear counts cells from 1, so put(MELEE, 9) hands it 10 and idAt(9) finds the gear again. The
 * strong values are renewed by hand, since no drop does it here.
 */
const put = (id: number, cell: number, state = emGridBornState.Normal) => {
  game.ventrelGrid.addGear(id, cell + 1, 0, state);
  game.ventrelGrid.updateStrongValues();
};

// The board is fetched again after opening, so that it belongs to the game under test. The mocked
// tip swallows the messages of refused actions.
beforeEach(async () => {
  ({ game } = await openBoard());
  mainBoard = MainBoard.getInstance();
  services.tip = vi.fn();
  start = meat();
});

describe('buying', () => {
  it('charges an offer that is dropped on a free cell, and shows at once what it is worth', async () => {
    await drag(AT.slot(1), AT.cell(9));
    expect([idAt(9), meat(), gearAt(9)!.node!.parent!.name]).toEqual([MELEE, start - gear(MELEE).Price, 'gears']);
    // Reads the label anew at each call, because the second purchase has to change it without any
    // other step in between.
    const speed = () => game.ventrelGrid.ndGears.getComponentsInChildren(VentrelGearRole)[0].lblSpeed.text;
    const before = Number(speed());
    await drag(AT.slot(2), AT.cell(3));
    // Precision 0 accepts a difference below 0.5, which leaves room for a rounded label.
    expect([idAt(3), meat(), Number(speed())]).toEqual([
      POWER,
      start - gear(MELEE).Price - gear(POWER).Price,
      expect.closeTo(before * (1 + gearAt(3)!.strength), 0),
    ]);
  });

  it.each([
    ['on an occupied cell', () => AT.cell(POINTER_CELL)],
    ['beside the board', () => ({ x: 20, y: 500 })],
    ['in the dustbin', () => AT.bin],
  ])('takes an offer back that is dropped %s', async (_, place) => {
    await drag(AT.slot(1), place());
    // Position 0, 0 is the middle of the slot: the offer has gone home, nothing was paid, and the
    // board still has its one gear.
    expect([meat(), game.gearShop.getGearFromItem(1)?.position, mainBoard.grid.getGears().length]).toEqual([
      start,
      { x: 0, y: 0 },
      1,
    ]);
    // The same offer is dragged a second time, to show that the refusal has left it for sale and
    // movable.
    await drag(AT.slot(1), AT.cell(9));
    expect([idAt(9), meat()]).toEqual([MELEE, start - gear(MELEE).Price]);
  });

  it('puts an offer to its best use when its price is tapped, and shows where the next one would turn', async () => {
    await tap(AT.price(1));
    const { ndGrids } = game.ventrelGrid;
    // A plus that is hidden or dimmed does not count; full opacity marks the cells where a gear
    // would be driven.
    const bright = mainBoard.grid.findEmptyGrids().filter((cell) => {
      const { active, opacity } = ndGrids.children[cell]!.getChildByName('plus')!;
      return active && opacity === 255;
    });
    expect(bright).toEqual(mainBoard.grid.findDrivenGrids());
    expect(mainBoard.grid.getGears().map((gear) => gear.cfg.ID)).toContain(MELEE);
    // The purchase must have gone to a cell that is linked to the pointer, not just to the first
    // free one.
    expect(mainBoard.grid.isLinkToPointer(mainBoard.grid.getGears().find((g) => g.cfg.ID === MELEE)!.gridIndex)).toBe(
      true,
    );
    expect(meat()).toBe(start - gear(MELEE).Price);
  });

  it('puts a strength gear where it strengthens, and merges when no cell is free', async () => {
    put(MELEE, POINTER_CELL + 1);
    await tap(AT.price(2));
    expect(gearAt(POINTER_CELL + 1)!.strongValue).toBeGreaterThan(0);
    // With POWER in each empty cell, the MELEE offer can go nowhere but onto the MELEE in cell 9,
    // which turns into RANGED. The offer still costs its full price.
    for (const cell of mainBoard.grid.findEmptyGrids()) put(POWER, cell);
    await tap(AT.price(1));
    expect([idAt(POINTER_CELL + 1), meat()]).toEqual([RANGED, start - gear(MELEE).Price - gear(POWER).Price]);
  });

  it('draws anew for every tap, but for a double tap once', async () => {
    // The second tap comes 0.1 s after the first and is swallowed as a double tap; the third comes
    // 0.3 s later and counts. Three taps, two draws paid.
    for (const pause of [0.1, 0.3, 0.3]) await tap(AT.refresh, pause);
    expect(meat()).toBe(start - 2 * game.gearShop.refreshPrice);
  });

  it('never sells on credit', async () => {
    // Leaves exactly 1 meat, too little for the gear and for a new draw alike.
    mainBoard.level.subGearMuscle(start - 1);
    await drag(AT.slot(1), AT.cell(9));
    await tap(AT.price(1));
    await tap(AT.refresh);
    // Here the board itself is told that the touch is over, while finger 1 still holds the offer
    // over a free cell. An unpaid gear must not be reported as placed on this way either.
    const placed = vi.fn();
    game.ventrelGrid.node.on('Touch_Guide_End', placed);
    await lift(AT.slot(1), AT.cell(9));
    game.ventrelGrid.touchUp(null, true);
    await runHeadless(0.3);
    expect([meat(), idAt(9), game.gearShop.getGearFromItem(1)?.isValid]).toEqual([1, undefined, true]);
    expect(placed).not.toHaveBeenCalled();
  });

  it('keeps a gear that a failed video was to pay, and gives one that was watched', async () => {
    const offer = game.gearShop.showList[0]!;
    // Index 0 of the list is the offer in slot 1. A copy is changed, so the original offer object
    // stays as it was.
    game.gearShop.showList[0] = { ...offer, isVideo: true };
    const video = vi.spyOn(mainGears, 'playVideo').mockImplementationOnce((_watched, failed) => failed?.());
    await drag(AT.slot(1), AT.cell(9));
    expect([idAt(9), game.gearShop.getGearFromItem(1)?.isValid]).toEqual([undefined, true]);
    // The answer comes a little after the drop, as with a real video, so the gear has to wait for
    // it. Meat stays at start, because the video pays instead.
    video.mockImplementationOnce((watched) => void engine.host.setTimeout(watched, 50));
    await drag(AT.slot(1), AT.cell(9));
    expect([idAt(9), meat()]).toEqual([MELEE, start]);
  });
});

describe('the hand', () => {
  it('follows one finger; a cancelled touch is a drop', async () => {
    put(MELEE, 9);
    await lift(AT.cell(9), AT.cell(10));
    // Finger 1 still holds the gear over cell 10. A second finger goes through a whole touch
    // elsewhere and must not pull the gear along or drop it.
    engine.touch('start', 2, AT.cell(POINTER_CELL).x, AT.cell(POINTER_CELL).y);
    engine.touch('move', 2, 100, 100);
    engine.touch('end', 2, 100, 100);
    await runHeadless(0.02);
    const { x, y } = gearAt(9)!.node!.worldPosition;
    expect([x, y]).toEqual([expect.closeTo(AT.cell(10).x), expect.closeTo(AT.cell(10).y)]);
    // The cancel carries 0, 0, yet the gear lands in cell 10: what counts is where the finger last
    // was.
    engine.touch('cancel', 1, 0, 0);
    await runHeadless(0.3);
    expect([idAt(9), idAt(10)]).toEqual([undefined, MELEE]);
  });

  it('merges equal gears, but not those of the level or behind a video', async () => {
    put(MELEE, 9);
    put(MELEE, 10);
    put(MELEE, 11, emGridBornState.LevelConfig);
    put(MELEE, 5, emGridBornState.Video);
    // Neither the gear of the level in cell 11 nor the one behind a video in cell 5 accepts an
    // equal gear.
    for (const cell of [11, 5]) await drag(AT.cell(9), AT.cell(cell));
    // A gear of the level cannot be carried away either, not even to another cell.
    await drag(AT.cell(11), AT.cell(0));
    expect([9, 10, 11, 5].map(idAt)).toEqual([MELEE, MELEE, MELEE, MELEE]);
    await drag(AT.cell(9), AT.cell(10));
    expect([idAt(9), idAt(10)]).toEqual([undefined, RANGED]);
  });

  it('sells gears of the board in the dustbin while the shop is open', async () => {
    const price = gear(MELEE).SellPrice!;
    // With the gear in its middle, and with the finger there.
    for (const [sold, over] of [0, 50].entries()) {
      // The last one was sold, so a new gear is needed for each round; after round 0 the meat is
      // start + price, after round 1 start + 2 * price.
      put(MELEE, 9);
      await drag(AT.cell(9), { x: AT.bin.x, y: AT.bin.y + over });
      expect([idAt(9), meat()]).toEqual([undefined, start + (sold + 1) * price]);
    }
    put(MELEE, 9);
    // Play closes the shop, and with it the dustbin stops buying: the gear goes back to cell 9 and
    // the meat stays at two sales.
    await tap(AT.play);
    await drag(AT.cell(9), AT.bin);
    expect([idAt(9), meat()]).toEqual([MELEE, start + 2 * price]);
  });

  it.each([
    ['a gear', AT.cell(9)],
    ['an offer', AT.slot(1)],
  ])('may hold %s when the battle ends', async (_, from) => {
    put(MELEE, 9);
    await lift(from, AT.cell(10));
    // The battle is cleared while the finger is still down. Its late move and end then meet a
    // board without the gear they belong to, and must leave nothing behind.
    game.ventrelGrid.endClear();
    engine.touch('move', 1, 300, 700);
    engine.touch('end', 1, 300, 700);
    await runHeadless(0.3);
    game.start();
    await runHeadless(0.5);
    // One gear means that neither the put one nor the held one has got into the new battle; a
    // dragGrid left over would block the next drag.
    expect([mainBoard.grid.getGears().length, meat(), game.ventrelGrid.dragGrid]).toEqual([1, start, null]);
    await drag(AT.slot(1), AT.cell(9));
    await tap(AT.play);
    expect([idAt(9), stage()]).toEqual([MELEE, EvoluGameStage.Start]);
  });
});

describe('the shop', () => {
  it('stops the battle, and pays for a board level even if it is sent away at once', async () => {
    expect(stage()).toBe(EvoluGameStage.Suspend);
    await tap(AT.play);
    expect([stage(), game.gearShop.node.active, meat()]).toEqual([EvoluGameStage.Start, false, start]);
    // No time passes between the two calls, so the shop is sent away before it has fully come. The
    // reward for the board level must be paid nonetheless.
    game.gearShop.showShop(false);
    game.gearShop.onPlay();
    expect(meat()).toBe(start + mainGears.tables.getParam('LevelUPMeatReward', 0));
  });

  it('brings nothing any more when its battle ends while it comes', async () => {
    await tap(AT.play);
    game.gearShop.showShop(false);
    // Switched off while coming, without onPlay: half a second later no reward may have arrived.
    game.gearShop.node.active = false;
    await runHeadless(0.5);
    expect(meat()).toBe(start);
  });

  it('puts the gears that wait for a video on the board once per battle', async () => {
    // The level's own setup puts one gear behind a video in cell 17. Showing the shop again must
    // not add a second one.
    ({ game } = await openBoard({ level: 4 }));
    mainBoard = MainBoard.getInstance();
    const waiting = () => mainBoard.grid.getGears().filter((gear) => gear.bornState === emGridBornState.Video);
    expect(waiting().map((gear) => gear.gridIndex)).toEqual([17]);
    game.gearShop.showShop(false);
    expect(waiting().length).toBe(1);

    const video = vi.spyOn(mainGears, 'playVideo').mockImplementationOnce((_watched, failed) => failed?.());
    await tap(AT.cell(17));
    // A failed video changes nothing: the gear goes on waiting and the battle stays suspended, so
    // the next tap can try again.
    expect([waiting().length, stage()]).toEqual([1, EvoluGameStage.Suspend]);
    video.mockImplementationOnce((watched) => watched());
    await tap(AT.cell(17));
    // The state of the gear and the grid's own list of video gears have to agree once it is freed.
    expect([waiting().length, mainBoard.grid.getVideoGears()]).toEqual([0, []]);
  });

  it('may let the battle go on before the video for a gear has answered', async () => {
    put(MELEE, 5, emGridBornState.Video);
    await runHeadless(0.1);
    // This video gives no answer at first. Its failed callback, argument 1 of the call, comes when
    // the battle is already running and must not suspend it again.
    const video = vi.spyOn(mainGears, 'playVideo').mockImplementationOnce(() => {});
    await tap(AT.cell(5));
    await tap(AT.play);
    video.mock.lastCall![1]!();
    expect(stage()).toBe(EvoluGameStage.Start);
  });

  it('frees a gear for a video also when its bubble had to wait for the network', async () => {
    const { content } = engine.host;
    const { module } = content;
    // Loading fails while the bubble of the gear is wanted. Once loading works again, the 3 s
    // leave time for the bubble to come, and the tap must find it.
    content.module = () => Promise.reject(new Error('no network'));
    put(MELEE, 5, emGridBornState.Video);
    await runHeadless(0.5);
    content.module = module;
    await runHeadless(3);
    vi.spyOn(mainGears, 'playVideo').mockImplementationOnce((watched) => watched());
    await tap(AT.cell(5));
    expect(gearAt(5)!.bornState).toBe(emGridBornState.Normal);
  });
});

it('sends out what full gears make, from their cells', async () => {
  const sent: unknown[][] = [];
  const bus = EventMgr.getInstance();
  // Both events end up in one list and are told apart below by their first value: a soldier has a
  // soldierId, a skill an Img.
  for (const event of [emVentrelEvent.SendSoldierOut, emVentrelEvent.UseSkill]) {
    bus.on(event, sent, (...values: unknown[]) => sent.push(values));
  }
  put(MELEE, 9);
  put(12, 2);
  await tap(AT.play);
  // Long enough in game time for the gears to fill several times; more than one soldier shows that
  // a gear begins again after it has sent one.
  await runHeadless(80);
  const [soldiers, skills] = [
    sent.filter(([it]) => 'soldierId' in (it as object)),
    sent.filter(([it]) => 'Img' in (it as object)),
  ];
  expect(soldiers.length).toBeGreaterThan(1);
  expect(skills.length).toBeGreaterThan(0);
  expect(soldiers[0][0]).toMatchObject({ soldierId: 1, roleCfg: { id: 1 } });
});
