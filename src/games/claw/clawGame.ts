/*
 * Tells the shared lane game code what is special about the claw machine: where its data comes
 * from, which events, screens and pictures it uses, and which gift ids play which part.
 */
import { diceGifts } from '../lanegame/gifts';
import type { LaneGameProfile } from '../lanegame/LaneGameProfile';
import { emClawMachineEvent, emClawMachineUIID } from './ClawMachineConfig';
import { ClawMachineDataMgr } from './ClawMachineDataMgr';
import { ClawMachineLevelDataMgr } from './ClawMachineLevelDataMgr';

/**
 * Only these groups are taken over from the dice games; the other ids are set below.
 */
const { soldiers, army, bosses, more, times, bossLuck } = diceGifts;

/** The claw machine. */
export const clawGame: LaneGameProfile = {
  // A getter, so the manager is fetched at each use and not while the modules still load.
  get tables() {
    return ClawMachineDataMgr.getInstance();
  },
  get progress() {
    return ClawMachineLevelDataMgr.getInstance();
  },
  events: emClawMachineEvent,
  screens: emClawMachineUIID,
  pictures: 'ClawMachineImgs',
  endsAtGap: true,
  gifts: {
    ...{ soldiers, army, bosses, more, times, bossLuck },
    few: [10801, 10802, 10803, 10804],
    behind: [10501],
    coolDown: [10901, 10902],
    home: 10601,
    homeLuck: [10701, 10702, 10703, 10704],
    skillPower: [11001, 11002],
    triple: 11101,
    once: [11201, 180001],
  },
};
