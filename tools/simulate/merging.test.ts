/*
 * Fights battles with the same eight seeds for two sets of gears, four melee ones and the same
 * with two merged into a ranged one, and compares the shares of enemies beaten. No gear board
 * takes part: `beaten` charges each gear by the clock and sends its soldier when it is full.
 */
import { expect, test } from 'vitest';
import { engine } from '@/engine';
import { EvoluCampType } from '@/lane';
import { PlayerMgr, VentrelDataMgr } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { EvoluGameData } from '@/worlds/main/battle/EvoluGameData';

const [MELEE, RANGED] = [6, 7];
/** Turn steps a minute of a board with two gears at its pointer. */
const STEPS = 42;
const SECONDS = 150;
const LEVEL = 10;

/** Share of a level's enemies that the soldiers of these gears beat, over some battles. */
function beaten(gears: readonly number[]): number {
  let kills = 0;
  let enemies = 0;
  for (let seed = 1; seed <= 8; seed++) {
    engine.seed(seed);
    const battle = new EvoluGameData();
    battle.initData();
    // Staggers the gears so that equal ones don't send their soldiers together: four start at 0,
    // 0.25, 0.5 and 0.75.
    const energy = gears.map((_, i) => i / gears.length);
    for (let frame = 0; frame < SECONDS * 60; frame++) {
      for (const [i, id] of gears.entries()) {
        // Energy of a step times steps a minute, spread over the 3600 frames of a minute.
        energy[i] += (VentrelDataMgr.getInstance().getGearCfg(id)!.EnergyPerStep! * STEPS) / 3600;
        if (energy[i] < 1) continue;
        // Takes 1 off instead of setting 0, so what is left over counts for the next soldier.
        energy[i]--;
        battle.addTroop(PlayerMgr.getInstance().getRealRoleId(id - 5), EvoluCampType.OurSide);
      }
      battle.step(1 / 60);
    }
    kills += battle.killNum;
    enemies += battle.troopMax;
    battle.endGame();
  }
  return kills / enemies;
}

test('merging pays: two gears become one whose soldiers beat more', async () => {
  const player = await startPlayer();
  Object.assign(player.getUserData().data, { level: LEVEL, levelMax: LEVEL, ageNum: 2 });
  const single = beaten([MELEE, MELEE, MELEE, MELEE]);
  const merged = beaten([MELEE, MELEE, RANGED]);
  expect(merged).toBeGreaterThan(1.5 * single);
});
