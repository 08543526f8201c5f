import { expect, test } from 'vitest';
import { engine, seededRandom } from '@/engine';
import { AudioMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluCampType } from '@/lane';
import { laneContent, openLane } from '@/lane/testing/laneFixture';
import { AudioCF } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { EvoluGameCtrl } from './EvoluGameCtrl';

const { OurSide, Enemy } = EvoluCampType;
const SECONDS = 20;

/** Times real time at which the whole battle view plays on while both sides are kept at these numbers. */
async function speedOf(own: number, foe: number): Promise<number> {
  const player = await startPlayer({ content: laneContent() });
  AudioMgr.getInstance().init(AudioCF);
  player.getUserData().passLevel(19);
  const { ctrl, shop } = openLane(EvoluGameCtrl);
  await runHeadless(0.1);
  ctrl.btnStart.emit('click');
  for (let id = 1; id <= 9; id++) ctrl.resources.preload(id);
  await runHeadless(0.3);
  const { gameData } = ctrl;
  gameData.ourSideBase.setHp(1e9);
  gameData.enemyBase.setHp(1e9);
  const random = seededRandom(3);
  const fill = (camp: EvoluCampType, list: readonly unknown[], count: number): void => {
    while (list.length < count) {
      const troop = gameData.addTroop(1 + Math.floor(9 * random()), camp)!;
      troop.x = (camp === OurSide ? -1 : 1) * (40 + 200 * random());
      troop.hp = troop.hpMax = 20 * troop.attack;
    }
  };
  const play = (): number => {
    const start = process.cpuUsage();
    for (let frame = 0; frame < SECONDS * 60; frame++) {
      if (shop.node.active) shop.close();
      fill(OurSide, gameData.ourSideList, own);
      fill(Enemy, gameData.enemyList, foe);
      engine.step(1 / 60);
    }
    const { user, system } = process.cpuUsage(start);
    return (SECONDS * 1e6) / (user + system);
  };
  play();
  // Other work on the same machine costs caches: the best of a few rounds tells.
  const speeds = Array.from({ length: 5 }, play);
  expect(gameData.killNum).toBeGreaterThan(50);
  return Math.max(...speeds);
}

test.each([
  ['an ordinary battle', 20, 20, 200],
  ['a crowd', 100, 60, 100],
])('%s of %i against %i plays more than %i times as fast as real time', async (_, own, foe, times) => {
  expect(await speedOf(own, foe)).toBeGreaterThan(times);
});
