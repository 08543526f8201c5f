/*
 * Fills a storage by playing, then has tryDamaged start the game on storages made from it and
 * collects the faults. Both starts use the same fixture tables. For each start the callback
 * reports what the records show and whether the gold is unchanged, and the list of faults has to
 * stay empty.
 */
import { expect, it } from 'vitest';
import { UseInfoKey } from '../config/EvoluEnum';
import type { PlayerMgr } from '../PlayerMgr';
import { tryDamaged } from '../testing/damage';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';

/**
 * Must not be -1, which checkData replaces with the starting amount.
 */
const GOLD = 4321;

/** A player who has something in every record. */
async function playedSave(): Promise<Map<string, string>> {
  const storage = new Map<string, string>();
  const player = await startPlayer({ tables: fixture(), storage });
  const user = player.getUserData();
  Object.assign(user.data, { goldNum: GOLD, diamondNum: 99, level: 3, levelMax: 4, playerName: 'Gerda' });
  user.setMainLineInfo(1);
  user.addTimeByKey(UseInfoKey.LockTime);
  user.AddVideoTime(4);
  player.getCardData().addCard(1);
  player.getMedicineData().addVideo(1, 2);
  player.getDailyData().addDailyMaterials(1);
  player.getDailyData().passDailyMaterials(1, 2);
  player.getDailyData().addCardVideo(2);
  player.getGearGuideData().finishedGuide();
  // The map is handed over right after this, so the changes have to be written by now.
  for (const record of [player.getCardData(), player.getMedicineData(), player.getDailyData(), user]) record.saveNow();
  return storage;
}

/** What a player sees first, from every record. */
function look(player: PlayerMgr): unknown[] {
  const user = player.getUserData();
  const [cards, daily] = [player.getCardData(), player.getDailyData()];
  // The getters matter as much as the raw data: they run over the loaded fields.
  return [user.data, user.getTask(), user.getMainLineInfo(), cards.data, cards.getUnlockBattleNum(), daily.data];
}

it('any field of a save may be damaged: the game starts, and the rest is as it was', async () => {
  const faults = await tryDamaged(await playedSave(), 'udata a', async (storage) => {
    const player = await startPlayer({ tables: fixture(), storage });
    return { seen: look(player), gold: player.getUserData().getGoldNum() === GOLD };
  });
  expect(faults).toEqual([]);
}, 120_000);
