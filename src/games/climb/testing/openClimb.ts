import { engine } from '@/engine';
import { runHeadless, settled } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { CommonData } from '../VudUzCommonData';
import { VudUzEvolutionApp } from '../VudUzEvolutionApp';
import { VudUzQiuShengMountainMain } from '../VudUzQiuShengMountainMain';
import type { Climb } from './Hand';

/** Enters the game as the launcher does, and waits for the climber. */
export async function openClimb(onExit: (code: number) => void = () => {}): Promise<VudUzQiuShengMountainMain> {
  await startScreens();
  return enterClimb(onExit);
}

export async function enterClimb(onExit: (code: number) => void = () => {}): Promise<VudUzQiuShengMountainMain> {
  VudUzEvolutionApp.instance.enter_App(() => {}, onExit);
  for (let i = 0; i < 60 && !VudUzQiuShengMountainMain.instance?.isLoad_player; i++) await runHeadless(0.1);
  return VudUzQiuShengMountainMain.instance!;
}

/** The running game for a `Hand`. */
export const climbOf = (core: VudUzQiuShengMountainMain): Climb => ({
  get body() {
    return core.playerNode!.position;
  },
  get hop() {
    return core.hopNode.position;
  },
  get speed() {
    const { x, y } = core.velocity;
    return Math.hypot(x, y);
  },
  get hasHold() {
    return CommonData.getInstance().hopSupport;
  },
  touchStart: (touch) => core.touchStart(touch),
  touchMove: (touch) => core.touchMove(touch),
  touchEnd: (touch) => core.touchEnd(touch),
  step: () => engine.step(1 / 60),
  breathe: settled,
});
