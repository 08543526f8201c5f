/*
 * Plays the block world without a display, using the tables from its content. Some tests open the
 * world with openBlocks and tap through its screens; others call start and check single rules on a
 * battle or on the player's records. A storage map that is passed in twice stands for a restart
 * with the same save. The short helpers ask for the managers at each call, so they also hold after
 * a second start.
 */
import { blockSet } from '@content/block/blocksquarecfg/set';
import { expect, it } from 'vitest';
import type { Node } from '@/engine';
import { CacheUtils, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { DailyDungeonsID, EvoluCampType, EvoluGameStage } from '@/lane';
import { mainWorld, PlayerMgr } from '@/player';
import { tryDamaged } from '@/player/testing/damage';
import { startPlayer } from '@/player/testing/startPlayer';
import { redeemGift } from '../shared/settings/redeemGift';
import { BlockSquaresPlayerMgr } from './BlockSquaresPlayerMgr';
import type { BlockSquareGameCtrl } from './battle/BlockSquareGameCtrl';
import { BlockSquareGameDatas } from './battle/BlockSquareGameDatas';
import { BlockSquareLevelDataMgr } from './battle/BlockSquareLevelDataMgr';
import { blockProfile } from './blockProfile';
import { blockWorld } from './blockWorld';
import { UIBlockSquaresID } from './config/BlockSquaresConfig';
import { openBlocks } from './testing/openBlocks';

const { OurSide, Enemy } = EvoluCampType;
const tables = blockSet();
const player = () => BlockSquaresPlayerMgr.getInstance();
const user = () => player().getUserData();
const level = () => BlockSquareLevelDataMgr.getInstance();
const show = (screen: UIBlockSquaresID) => UIMgr.getInstance().getUIShowNum(screen);
/**
 * Sends the events of a whole tap in their natural order, whichever of them a button listens to.
 */
const tap = (button: Node) => {
  for (const event of ['touchstart', 'touchend', 'click']) button.emit(event);
};

/** The player in the block world, without a screen. */
async function start(storage?: Map<string, string>): Promise<BlockSquaresPlayerMgr> {
  await startPlayer({ storage });
  // The tables are in place before preloadData and initUnlocks run, so both can read them.
  blockWorld.tables.data = tables;
  player().preloadData();
  player().initUnlocks();
  return player();
}

it('pays a battle once, apart from the main world, and knows it after a restart', async () => {
  const storage = new Map<string, string>();
  const ctrl = (await openBlocks(storage)).ndMain as BlockSquareGameCtrl;
  const main = PlayerMgr.getInstance().getUserData();
  // The main world's figures from before the battle; they must be the same afterwards.
  const before = [main.getGoldNum(), main.getLevelMax()];
  tap(ctrl.btnStart);
  await runHeadless(8);
  // Both lists are counted, since a soldier may be in either of them at this moment.
  expect(ctrl.gameData.ourSideList.length + ctrl.gameData.transmitList.length).toBeGreaterThan(0);
  // A blow far beyond the base's life wins the battle without waiting for the soldiers.
  ctrl.gameData.enemyBase.attacked(1e9, false);
  // Goes on as soon as the result is shown, and gives up after 20 seconds of headless time.
  for (let second = 0; second < 20 && !show(UIBlockSquaresID.UIGameResult); second++) await runHeadless(1);
  const result = UIMgr.getInstance().getUIById(UIBlockSquaresID.UIGameResult) as unknown as { btnGet: Node };
  tap(result.btnGet);
  // The second tap is deliberate: a reward paid twice would show in the 5 diamonds expected below.
  tap(result.btnGet);
  await runHeadless(3);
  const { gold, diamonds } = { gold: user().getGoldNum(), diamonds: user().getDiamondNum() };
  expect([gold > 300, diamonds, user().getLevelMax(), level().getGearMuscle()]).toEqual([true, 5, 2, 0]);
  expect([main.getGoldNum(), main.getLevelMax()]).toEqual(before);
  // Writes out what is still waiting to be saved, so that the restart reads the new figures.
  CacheUtils.flush();
  await openBlocks(storage);
  expect([user().getGoldNum(), user().getDiamondNum(), user().getLevelMax()]).toEqual([gold, diamonds, 2]);
}, 60_000);

it('waits while the player chooses what a new level brings', async () => {
  const ctrl = (await openBlocks()).ndMain as BlockSquareGameCtrl;
  tap(ctrl.btnStart);
  await runHeadless(0.5);
  // Enough experience for a new level, which should lead to offerLevelUp and so to the suspended
  // stage.
  ctrl.gameData.dropGearExp(1000);
  await runHeadless(0.5);
  expect([ctrl.gameData.gameStage, show(UIBlockSquaresID.UISelectBuff)]).toEqual([EvoluGameStage.Suspend, 1]);
  // Leaves no open choice screen behind for the next test.
  UIMgr.getInstance().closeById(UIBlockSquaresID.UISelectBuff);
}, 60_000);

it('gives its buffs to those who live now, the better blows only to fighters', async () => {
  await start();
  const battle = new BlockSquareGameDatas();
  battle.initData();
  // In the first time line, soldier 1 fights at close range and soldier 2 shoots. All three must
  // be on the lane before the buffs, which reach only those present.
  const [fighter, shooter, enemy] = [
    battle.addTroop(1, OurSide)!,
    battle.addTroop(2, OurSide)!,
    battle.addTroop(1, Enemy)!,
  ];
  // Kept from before the buffs: a share of 0.5 must make it 1.5 times as much.
  const { attack } = fighter;
  battle.buffTroops(13, 0.5);
  battle.buffTroops(10, 0.4);
  battle.buffTroops(12, 0.5);
  // Buff 14 adds 1 to the critical damage and 0.1 to the chance; buff 19 adds 0.25 more, which
  // makes 0.35. The shooter gets neither.
  battle.buffTroops(14, 1);
  battle.buffTroops(19, 0.25);
  // Joins after the buffs and must have none of them.
  const late = battle.addTroop(1, OurSide)!;
  expect([fighter.attack, fighter.attackedDef, enemy.slowSpeed]).toEqual([1.5 * attack, 0.4, 0.5]);
  expect([fighter, shooter, late].map((one) => [one.criticalDamage, one.critical])).toEqual([
    [1, 0.35],
    [0, 0],
    [0, 0],
  ]);
  expect(late.attack).toBe(attack);
  const { ourSideBase: home } = battle;
  // A tenth of its life, plus the share of 0.5 that buff 17 restores, makes 0.6.
  home.hp = home.hpMax / 10;
  battle.buffTroops(17, 0.5);
  expect(home.hp / home.hpMax).toBeCloseTo(0.6);
  // No buff has this id; the call must pass without an error.
  battle.buffTroops(99, 1);
});

it('nobody is healed by blows or stands still for good, however often a buff is taken', async () => {
  await start();
  const battle = new BlockSquareGameDatas();
  battle.initData();
  const [own, enemy] = [battle.addTroop(1, OurSide)!, battle.addTroop(1, Enemy)!];
  // Plain sums would reach 1.2 for the defence and 1.5 for the slowing. The cap stops them at 0.9,
  // after 0.4 and 0.8 for the one and 0.5 for the other.
  for (let i = 0; i < 3; i++) {
    battle.buffTroops(10, 0.4);
    battle.buffTroops(12, 0.5);
  }
  own.attacked(10, false);
  expect([own.hp < own.hpMax, enemy.slowSpeed < 1]).toEqual([true, true]);
});

it('begins the battle against a boss with points, for he leaves none on the way', async () => {
  await start();
  // The battle itself isn't kept, because its points lie in the level manager, which is asked
  // below.
  new BlockSquareGameDatas().initBossData(DailyDungeonsID.Boss, 1);
  // Three times the lowest price means that three offers at that price can be paid.
  const cheapest = Math.min(...tables.RougeBuffCfg.map(({ Price }) => Price));
  expect(level().getScore()).toBeGreaterThanOrEqual(3 * cheapest);
});

it('what was chosen adds to the gold of the battle, not to the level’s reward', async () => {
  await start();
  const battle = new BlockSquareGameDatas();
  battle.initData();
  const [[, reward]] = level().data!.Reward!;
  battle.dropGold({ x: 0, y: 0 }, 100, 1);
  // Added after the gold has dropped, and still counted, as the share applies when the battle is
  // settled.
  level().addOverGoldAddition(0.2);
  // The 100 dropped become 120, while the reward stays outside the share.
  expect(battle.settle(true).gold).toBe(reward + 120);
});

it('bags stay open until the next age, and the wheel’s turns are never given again', async () => {
  await start();
  user().addUnlockBag(2);
  // Opening the same bag again must not list it twice.
  user().addUnlockBag(2);
  expect(user().getUnlockBags()).toEqual([2]);
  user().upAge();
  expect(user().getUnlockBags()).toEqual([]);
  const sign = player().getSignData();
  sign.addLuckyNum();
  // Moves the last login back by two days, in milliseconds, so that upTime meets a new day.
  player().getLoginData().data.loginInfo.loginTime -= 2 * 86_400_000;
  player().upTime(1);
  // The new day must leave the count at 1.
  expect(sign.getLuckyNumValue()).toBe(1);
});

it('takes the main world’s gift codes, and pays them here', async () => {
  await start();
  const code = { gift_num: 'BRICKS', gift_name: 'for builders', rewards: [[1002, 70]], exchange_time: 1 };
  // The code is put into the main world's tables alone, where the block world's getCode looks it
  // up.
  Object.assign(mainWorld.tables.getData(), { giftCfg: [code] });
  // Two spellings are tried, but the gold ends at 70 and not 140, so only one of the calls may
  // pay.
  redeemGift(blockProfile, 'bricks', { x: 0, y: 0 });
  redeemGift(blockProfile, 'BRICKS', { x: 0, y: 0 });
  expect([user().getGoldNum(), PlayerMgr.getInstance().getUserData().getGoldNum()]).toEqual([70, 0]);
});

it('a mission’s age counts in its own time line', async () => {
  await start();
  // The mission has no end time until the player moves up an age.
  user().setMainLineInfo(1);
  expect(user().UpgradeMainLineInfo()?.endTime).toBeUndefined();
  user().upAge();
  expect(user().UpgradeMainLineInfo()?.endTime).toBeDefined();
});

it('starts with any damaged field of its save', async () => {
  const storage = new Map<string, string>();
  const blocks = await start(storage);
  // Figures unlike those of a new player, so that a lost save can be told from a kept one.
  Object.assign(user().data, { goldNum: 4321, diamondNum: 99, level: 3, levelMax: 4 });
  user().addUnlockBag(2);
  user().setMainLineInfo(1);
  blocks.getCardData().addCard(1);
  blocks.getMedicineData().addVideo(1, 2);
  blocks.getDailyData().passDailyMaterials(1, 2);
  const records = [user(), blocks.getCardData(), blocks.getMedicineData(), blocks.getDailyData()];
  // Each record has to be in storage before the copy below is taken.
  for (const record of records) record.saveNow();
  // Only the block world's own entries are damaged; the rest of the save stays out of it.
  const own = new Map([...storage].filter(([key]) => key.includes('BlockSquare')));
  // Every damaged copy gets a start of its own. Reading the records shows whether they still work,
  // and gold tells whether the 4321 survived.
  const faults = await tryDamaged(own, 'BlockSquareUserData 1', async (damaged) => {
    await start(damaged);
    const seen = [user().data, player().getCardData().data, player().getDailyData().data, user().getUnlockBags()];
    return { seen, gold: user().getGoldNum() === 4321 };
  });
  expect(faults).toEqual([]);
}, 180_000);
