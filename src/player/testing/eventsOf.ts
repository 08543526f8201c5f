import { mainWorld } from '../mainWorld';
import type { WorldEvents } from '../World';

/** The events of another world: every name with a prefix. */
export const eventsOf = (prefix: string): WorldEvents =>
  Object.fromEntries(Object.keys(mainWorld.events).map((name) => [name, prefix + name])) as unknown as WorldEvents;
