import type { ContentView } from '@tools/build/types';
import { ageLevels, cheapest, replayGold, unreachable } from '@tools/economy/economy';
import { describe, expect, it } from 'vitest';
import { Gear } from '@/player/config/rowIds';
import { emVentrelGameDataKeys } from '@/player/config/VentrelGameData';
import { enumVentrelGearParameterCfg } from '@/player/config/VentrelGameEnumData';
import { checkGearSet, checkMainSet } from './checks';
import { levelGold, longAge } from './curves';
import { gearCfg, guideCfg } from './gears';
import { food } from './growth';
import { LEVELS, levelCfg } from './levels';
import { gearSet, mainSet } from './sets';

const gear = gearSet(true);
const main = mainSet();

describe('pace', () => {
  it('brings the first new age with the sixth win at the latest, and a new one every seventh', () => {
    const levels = ageLevels() as number[];
    expect(levels[0]).toBeLessThanOrEqual(6);
    expect(Math.max(...levels.slice(1).map((level, i) => level - levels[i]!))).toBeLessThanOrEqual(7);
  });

  it('always leaves something to buy after one win', () => {
    const reached = ageLevels();
    for (let level = 1; level <= LEVELS; level++) {
      const age = 1 + reached.filter((at) => at! < level).length;
      expect(replayGold(level), `level ${level}`).toBeGreaterThanOrEqual(cheapest(age));
    }
  });

  it('has no row beyond reach', () => {
    expect([...unreachable()]).toEqual([]);
  });

  it('pays what the curve says', () => {
    for (const row of levelCfg) {
      const kills = Object.entries(row).flatMap(([column, wave]) =>
        column.startsWith('battle')
          ? String(wave)
              .split(';')
              .map((group) => group.split(',').map(Number))
          : [],
      );
      const killed = kills.reduce((sum, [id, count]) => sum + gear.EnemyCfg[id! - 1]!.gold * count!, 0) * row.CoinUp;
      const total = killed + row.basehp * row.baseCoin + row.Reward[0]![1]!;
      expect(total / levelGold(row.id), `level ${row.id}`).toBeCloseTo(1, 1);
    }
  });
});

describe('soldiers and gears', () => {
  it('sells a ready gear dearer than the two that it can be made of, and is no profit to resell', () => {
    for (const { ID, Price, CRB } of gearCfg) {
      const merged = gearCfg.find((row) => row.ID === CRB);
      if (merged) expect(merged.Price, `gear ${ID}`).toBeGreaterThan(2 * Price);
      if (merged) expect(merged.SellPrice, `gear ${ID}`).toBeLessThan(2 * Price);
    }
  });

  it('makes soldiers stronger with every level, and half as strong again with every age', () => {
    for (const [i, { Age, Level, ...row }] of gear.SoldierLevelCfg.entries()) {
      const next = gear.SoldierLevelCfg[i + 1];
      // In the last age of a short line levels go on where others have a new age.
      if (!next || (next.Age > Age && Age === longAge.age)) continue;
      const least = next.Age > Age ? 1.5 : 1;
      for (const key of ['ATK1', 'ATK2', 'ATK3', 'HP1', 'HP2', 'HP3'] as const)
        expect(next[key] / row[key], `age ${Age}, level ${Level}: ${key}`).toBeGreaterThan(least);
    }
  });

  it('lets the tutorial pay its gears', () => {
    const price = (id: number) => gearCfg.find(({ ID }) => ID === id)!.Price;
    const { GuideDefaultMeatNum, LevelUPMeatReward } = enumVentrelGearParameterCfg;
    const meat = (id: number) => (gear.GearParameterCfg[id] as { value: number }).value;
    expect(guideCfg[0]!.ShopGears).toEqual([Gear.Rate1, Gear.Melee, 0]);
    expect(price(Gear.Rate1) + price(Gear.Melee)).toBeLessThanOrEqual(meat(GuideDefaultMeatNum));
    for (const next of [Gear.Melee, Gear.Rate1]) expect(price(next)).toBeLessThanOrEqual(meat(LevelUPMeatReward));
  });
});

describe('tables', () => {
  /** Each value is larger than the one before. */
  const rises = (values: readonly number[]) => values.every((value, i) => !i || value > values[i - 1]!);

  it('ask and give more with every step', () => {
    for (const { line, ages } of gear.AgeLockSpendCfg) {
      expect(rises(ages.slice(0, -1).map(({ spend }) => spend)), `ages of line ${line}`).toBe(true);
    }
    const archers = gear.SoldierLevelCfg.filter(({ Age }) => Age === 1);
    for (const column of ['ATK2', 'HP2'] as const) expect(rises(archers.map((row) => row[column])), column).toBe(true);
    expect(rises(gear.BossLevelCfg.map(({ luck }) => luck))).toBe(true);
    expect(rises(food.food1!.map(({ speed }) => speed))).toBe(true);
    expect(food.food1!.at(-1)).not.toHaveProperty('spend');
  });

  it('are all there', () => {
    const missing = Object.values(emVentrelGameDataKeys).filter((name) => !(name in gear));
    expect(missing).toEqual([]);
  });

  const view = (tables: object): ContentView => ({
    has: () => true,
    table: () => tables,
    skeleton: () => ({ skins: new Proxy({}, { get: () => ({}) }) }) as ReturnType<ContentView['skeleton']>,
    text: (chinese) => chinese in gear.TextCfg,
  });

  it('refer only to what exists', () => {
    expect([...checkGearSet(view(gear), 'ventlrecfgsGoogle'), ...checkMainSet(view(main), 'configs')]).toEqual([]);
  });

  it('are reported when they do not', () => {
    const [first, ...others] = gear.LevelCfg;
    const broken = {
      ...gear,
      LevelCfg: [{ ...first, GearPos: [[99, 1]], battle1: '37,2', name: '没有翻译' }, ...others],
    };
    const faults = [...checkGearSet(view(broken), 'ventlrecfgsGoogle')].join('\n');
    expect(faults).toMatch(/gear 99 on cell 1/);
    expect(faults).toMatch(/no pointer gear/);
    expect(faults).toMatch(/battle1 sends "37,2"/);
    expect(faults).toMatch(/没有翻译/);
  });
});
