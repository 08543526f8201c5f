/*
 * Translates what happens on a world's screens into task types and passes them to the given `add`,
 * so the screens needn't know the tasks.
 */
import { EvoTaskType } from '@/player';
import type { Facility } from './soldiers/facilities';

const FACILITIES: Partial<Record<Facility, EvoTaskType>> = { food: EvoTaskType.Task12, base: EvoTaskType.Task11 };

/** What the screens of a world with tasks tell them. */
export const taskReports = (add: (task: EvoTaskType) => void) => ({
  onSpeedUp: () => add(EvoTaskType.Task09),
  onStepPaid: () => add(EvoTaskType.Task10),
  onEvolved: () => add(EvoTaskType.Task07),
  onRecruited: () => add(EvoTaskType.Task08),
  onFacilityRaised(what: Facility) {
    const task = FACILITIES[what];
    // Coin and diamond have no entry in the table, so raising them reports nothing.
    if (task !== undefined) add(task);
  },
});
