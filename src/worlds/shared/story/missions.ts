import { engine } from '@/engine';
import { isForTests } from '@/platform';
import type { MissionInfo, MissionRow } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

export enum MissionStage {
  Waiting = 1,
  Failed,
  /** The reward can be taken. */
  Ready,
}

export interface MissionState {
  readonly stage: MissionStage;
  /** Seconds left. */
  readonly left: number;
}

const DAY = 86_400;

/** A reached goal is paid when the mission's time is over; testers don't have to wait. */
export function missionState({ startTine, endTime }: MissionInfo, { taskTime }: MissionRow): MissionState {
  const limit = taskTime * DAY;
  const seconds = (until: number): number => Math.floor((until - startTine) / 1000);
  const left = limit - seconds(engine.now());
  const isInTime = endTime !== undefined && seconds(endTime) <= limit;
  if (left <= 0) return { stage: isInTime ? MissionStage.Ready : MissionStage.Failed, left: 0 };
  if (isInTime && isForTests()) return { stage: MissionStage.Ready, left: 0 };
  return { stage: MissionStage.Waiting, left };
}

/** The running mission with its row; nothing before the story begins and after it has ended. */
export function runningMission({ player, tables }: PlayedWorld): { info: MissionInfo; row: MissionRow } | undefined {
  const info = player.getUserData().getMainLineInfo();
  const row = info && tables.getStoryMissionCfgById(info.id);
  return row ? { info, row } : undefined;
}

/** Something is to be decided: a reward, or a new start. */
export function hasMissionNews(world: PlayedWorld): boolean {
  const mission = runningMission(world);
  return !!mission && missionState(mission.info, mission.row).stage !== MissionStage.Waiting;
}
