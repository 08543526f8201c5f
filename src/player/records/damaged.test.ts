import { expect, it } from 'vitest';
import { engine } from '@/engine';
import { UseInfoKey } from '../config/EvoluEnum';
import type { PlayerMgr } from '../PlayerMgr';
import { fixture } from '../testing/fixture';
import { startPlayer } from '../testing/startPlayer';

type Json = Record<string, unknown>;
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
  for (const record of [player.getCardData(), player.getMedicineData(), player.getDailyData(), user]) record.saveNow();
  return storage;
}

/** Every place in a value that holds something. */
function* places(value: unknown, path: string[] = []): Generator<string[]> {
  if (path.length) yield path;
  if (typeof value === 'object' && value) {
    for (const key of Object.keys(value)) yield* places((value as Json)[key], [...path, key]);
  }
}

function damage(text: string, path: string[], wrong: unknown): string {
  const state = JSON.parse(text) as Json;
  const parent = path.slice(0, -1).reduce((value, key) => value[key] as Json, state);
  parent[path.at(-1)!] = wrong;
  return JSON.stringify(state);
}

const numbers = (value: unknown): number[] =>
  typeof value === 'number' ? [value] : typeof value === 'object' && value ? Object.values(value).flatMap(numbers) : [];

/** What a player sees first, from every record. */
function look(player: PlayerMgr): unknown[] {
  const user = player.getUserData();
  const [cards, daily] = [player.getCardData(), player.getDailyData()];
  return [user.data, user.getTask(), user.getMainLineInfo(), cards.data, cards.getUnlockBattleNum(), daily.data];
}

it('any field of a save may be damaged: the game starts, and the rest is as it was', async () => {
  const save = await playedSave();
  const faults: string[] = [];
  for (const [key, text] of save) {
    if (key.includes('#') || !text.startsWith('{')) continue;
    for (const path of places(JSON.parse(text))) {
      for (const wrong of ['x', -7, null, {}]) {
        const place = `${key} ${path.join('.')} = ${JSON.stringify(wrong)}`;
        const damaged = damage(text, path, wrong);
        // The last good copy is as bad.
        const storage = new Map(save).set(key, damaged).set(`${key}#copy`, damaged);
        try {
          const player = await startPlayer({ tables: fixture(), storage });
          if (numbers(look(player)).some((n) => !Number.isFinite(n) || n < -1)) faults.push(`${place}: senseless`);
          const isGold = key.endsWith('udata') && path[0] === 'a';
          if (!isGold && player.getUserData().getGoldNum() !== GOLD) faults.push(`${place}: the gold is gone`);
          // Of a record with two fields a wrong one is too much: all of it counts as damaged.
          const errors = engine.errors.filter((error) => !error.includes('存档损坏'));
          if (errors.length) faults.push(`${place}: ${errors[0]}`);
        } catch (error) {
          faults.push(`${place}: ${error}`);
        }
      }
    }
  }
  expect(faults).toEqual([]);
}, 120_000);
