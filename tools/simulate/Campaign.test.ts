/*
 * Plays a simulated player through the first time line, then starts the game again from the same
 * storage and compares what was saved with what the campaign recorded on the way. The storage map
 * is the only link between the two, and play() saves into it before it returns. The last part
 * balances the diamonds: income less spending must equal the purse.
 */
import { expect, test } from 'vitest';
import { DataMgr, enumVentrelGoodsCfg } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { Campaign } from './Campaign';

const TEN_CARDS = 3;
const sum = (list: readonly number[]): number => list.reduce((total, value) => total + value, 0);

test('a player goes through a whole time line into the next one, over some days, and all records agree', async () => {
  const storage = new Map<string, string>();
  const { incomes, battles, dungeons, days, stuck } = await new Campaign(
    { style: 'average', seed: 4, lines: 1 },
    storage,
  ).play();
  expect(stuck).toBeUndefined();
  expect(days).toBeGreaterThan(2);
  const won = battles.filter(({ win }) => win).map(({ level }) => level);
  // Defeats are filtered out, so this demands that levels 1 to 101 were each won once and in
  // order.
  expect(won).toEqual(Array.from({ length: 101 }, (_, i) => i + 1));

  // What the storage holds, as the next start finds it.
  const player = await startPlayer({ storage, now: Date.UTC(2025, 0, 1) });
  const tables = DataMgr.getInstance();
  const user = player.getUserData();
  expect(user.data).toMatchObject({
    ...{ timeLineNum: 2, ageNum: 1, level: 1, levelMax: 1, goldNum: 0, levelBase: 1 },
    ...{ dungeonLock: true, cardLock: true, soldierLock: true, signLock: true },
  });
  expect(user.data.owed).toBeUndefined();
  expect(user.getRoleInfoList().map(({ isLock, oldAge }) => [isLock, oldAge])).toEqual([
    [true, 0],
    [false, 0],
    [false, 0],
  ]);
  expect(player.getGearGuideData().isInGuideGameShop()).toBe(false);
  // The start itself is one more day.
  expect(player.getLoginData().getLoginDay()).toBe(days + 1);
  for (const dungeon of [1, 4]) {
    const levels = dungeons.filter((one) => one.dungeon === dungeon && one.diamonds).map(({ level }) => level);
    // The save keeps the highest level won in each dungeon; the 0 covers a dungeon without any
    // win.
    expect(player.getDailyData().getDailyMaterialsPass(dungeon)).toBe(Math.max(0, ...levels));
    expect(player.getDailyData().getDailyMaterials(dungeon)).toBe(0);
  }

  // Every diamond that ever came in is in the purse, or was paid for something that is there.
  const rewards = tables.getData().LevelCfg.flatMap(({ Reward }) => Reward ?? []);
  const firstWins = sum(rewards.map(([good, count]) => (good === enumVentrelGoodsCfg.Diamond ? count : 0)));
  const wins = sum(battles.map(({ win, diamonds }) => (win ? diamonds : 0)));
  expect(wins).toBeGreaterThanOrEqual(firstWins);
  const task = user.getTask()!;
  // Tasks are done in order of their ids, so with task 4 at hand the rewards of 1, 2 and 3 were
  // paid.
  const tasks = sum(Array.from({ length: task.id - 1 }, (_, i) => tables.getTaskCfgById(i + 1)!.luck));
  // The source "playing" is left out, because battles, dungeons and tasks are added on their own
  // below and would count twice.
  const gifts = incomes.flatMap(({ playing, ...others }) => Object.values(others));
  const income = sum([...battles, ...dungeons, ...gifts].map(({ diamonds }) => diamonds)) + tasks;
  const cards = player.getCardData();
  const { Num, Consume } = tables.getRaffleConsumeCfg(TEN_CARDS)!;
  // Cards are counted back into draws: each paid draw brings Num cards and costs Consume[1]
  // diamonds.
  const draws = sum(cards.getCardList().map(({ hasSum }) => hasSum)) / Num;
  const slots = tables.getData().SlotCfg.filter(({ ID }) => cards.getBattleSlot(ID)?.isUnlocked);
  expect(draws).toBeGreaterThan(0);
  expect(user.getDiamondNum()).toBe(income - draws * Consume[1] - sum(slots.map((slot) => slot.Consume[1])));
}, 60_000);
