/*
 * Puts a shop through selling, drawing and reward visits and compares offers and meat after each
 * step. Before every test, a new player and an initialised level are set up with three gears and
 * one board level; the video test sets them up again with other odds.
 */
import { beforeEach, expect, it } from 'vitest';
import type { PlayerMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { TestBoard } from '../testing/TestBoard';
import type { GearShop } from './GearShop';
import type { VentrelLevelDataMgr } from './VentrelLevelDataMgr';

const POWER = 2;
const MELEE = 6;
const TOOL = 9;
const TOOL_OPENS = 3;
const GearCfg = [
  { ID: POWER, Type: 1, Price: 10, OpenLevel: 1 },
  { ID: MELEE, Type: 2, Price: 12, OpenLevel: 1 },
  { ID: TOOL, Type: 3, Price: 30, OpenLevel: TOOL_OPENS },
];
/**
 * Gear id and weight. The tool has 8 of 10 parts, so once open it is all but certain to turn up in
 * 60 drawn slots.
 */
const Gears = [
  [POWER, 1],
  [MELEE, 1],
  [TOOL, 8],
];
const MEAT = 25;
const REFRESH = 10;
const LEVEL_UP = 10;

let player: PlayerMgr;
let shop: GearShop;
let level: VentrelLevelDataMgr;
const meat = () => level.getGearMuscle();
const offered = () => shop.showList.map((offer) => offer?.cfg.ID ?? 0);

async function start(VideoOdds = 0): Promise<void> {
  const GearLevelCfg = [{ Level: 1, REXP: 10, AutoEXP: 0, PayMeat: 20, Gears, VideoOdds }];
  player = await startPlayer({ tables: { GearCfg, GearLevelCfg } as never });
  player.getGearGuideData().finishedGuide();
  ({ shop, level } = TestBoard.getInstance());
  level.init();
}
beforeEach(() => start());

it('sells for meat, never on credit, and nothing twice', () => {
  shop.fill([MELEE, TOOL, 0]);
  expect([shop.pay(2), offered(), meat()]).toEqual([false, [MELEE, TOOL, 0], MEAT]);
  expect([shop.pay(1), offered(), meat()]).toEqual([true, [0, TOOL, 0], MEAT - 12]);
  // The slot is already empty: pay still answers true but charges nothing, so the meat stays at
  // 13.
  expect([shop.pay(1), meat()]).toEqual([true, MEAT - 12]);
});

it('draws new offers down to the last piece of meat', () => {
  shop.fill([0, 0, 0]);
  // Leaves exactly the 10 that a refresh costs. A rest of 0 counts as paid; only a negative result
  // refuses.
  level.subGearMuscle(MEAT - REFRESH);
  expect([shop.refresh(), offered().includes(0), meat()]).toEqual([true, false, 0]);
  shop.fill([0, 0, 0]);
  expect([shop.refresh(), offered()]).toEqual([false, [0, 0, 0]]);
});

it.each([
  // highest level, time line, whether the tool comes, and as something new
  [TOOL_OPENS - 1, 1, false, false],
  [TOOL_OPENS, 1, true, true],
  [TOOL_OPENS + 1, 1, true, false],
  [1, 2, true, false],
])(
  'on level %s of time line %s a gear that opens later comes: %s, as a new one: %s',
  (levelMax, line, comes, isNew) => {
    Object.assign(player.getUserData().data, { levelMax, timeLineNum: line });
    const draws = Array.from({ length: 20 }, () => {
      shop.fill();
      return shop.showList;
    }).flat();
    const tools = draws.filter((offer) => offer?.cfg.ID === TOOL);
    expect([tools.length > 0, tools.some((offer) => offer?.isNew)]).toEqual([comes, isNew]);
    expect(draws.some((offer) => offer?.cfg.ID !== TOOL && offer?.isNew)).toBe(false);
  },
);

it('offers the dearest gear of a draw for a video, and none that a level has planned', async () => {
  await start(1);
  const videos = () => shop.showList.map((offer) => offer?.isVideo);
  shop.fill([POWER, TOOL, MELEE]);
  expect(videos()).toEqual([false, false, false]);
  for (let i = 0; i < 20; i++) {
    shop.fill();
    const prices = shop.showList.map((offer) => offer!.price);
    // Equal prices go to the first slot, as in withVideo: 30, 12, 30 gives 0.
    const dearest = prices.indexOf(Math.max(...prices));
    expect(videos()).toEqual(prices.map((_, slot) => slot === dearest));
  }
});

it('pays for each board level once, at the latest when the next one comes, and not after the battle', () => {
  shop.open(true);
  shop.payReward();
  expect(meat()).toBe(MEAT);
  // This visit only makes 10 due; the next one pays it before setting its own.
  shop.open(false);
  expect(meat()).toBe(MEAT);
  shop.open(false);
  expect(meat()).toBe(MEAT + LEVEL_UP);
  for (let i = 0; i < 2; i++) shop.payReward();
  expect(meat()).toBe(MEAT + 2 * LEVEL_UP);
  shop.open(false);
  // Without the drop, the next opening would first pay the 10 still due and end at 55 instead of
  // 45.
  shop.dropReward();
  shop.open(true);
  expect(meat()).toBe(MEAT + 2 * LEVEL_UP);
});

it('gives meat for a video, as much as the board level says', () => {
  shop.payMeat({ x: 0, y: 0 });
  expect([meat(), level.getVideoMuscleNum()]).toEqual([MEAT + 20, 1]);
});
