import { engine } from '@/engine';
import { AudioMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { laneContent, openLane } from '@/lane/testing/laneFixture';
import { AudioCF } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { EvoluGameCtrl } from '../battle/EvoluGameCtrl';
import { crowdedBattle } from './crowdedBattle';

const LEVEL = 20;
const SECONDS = 20;
const ROUNDS = 5;

/** Times real time at which the battle view plays on, without a picture, with so many units on both sides. */
export async function battleSpeed(own: number, foe: number): Promise<number> {
  const player = await startPlayer({ content: laneContent() });
  AudioMgr.getInstance().init(AudioCF);
  player.getUserData().passLevel(LEVEL - 1);
  const { ctrl } = openLane(EvoluGameCtrl);
  await runHeadless(0.1);
  ctrl.btnStart.emit('click');
  const keep = crowdedBattle(ctrl, own, foe);
  await runHeadless(0.3);
  const play = (): number => {
    const start = process.cpuUsage();
    for (let frame = 0; frame < SECONDS * 60; frame++) {
      keep();
      engine.step(1 / 60);
    }
    const { user, system } = process.cpuUsage(start);
    return (SECONDS * 1e6) / (user + system);
  };
  play();
  // Other work on the same machine costs caches: the best of a few rounds tells.
  const speeds = Array.from({ length: ROUNDS }, play);
  if (ctrl.gameData.killNum < own + foe) throw new Error('nobody fought');
  return Math.max(...speeds);
}
