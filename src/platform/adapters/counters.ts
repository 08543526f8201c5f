import { hostObject, type MiniGameHost } from './MiniGameHost';

interface MakersCounter {
  OvTrackData: { instance: { trackEvent(event: string, group?: string, value?: string): void } };
}

/** Counts an event for the makers; their counter is loaded outside of the game. */
export const countForMakers = (event: string, group?: string, value?: string): void =>
  hostObject<MakersCounter>('ovdata').OvTrackData?.instance.trackEvent(event, group, value);

/** The same for Umeng, where the host carries it. */
export function countForUmeng({ uma }: MiniGameHost, event: string, group?: string, value?: string): void {
  if (group && value) uma?.trackEvent(event, { [group]: value });
  else uma?.trackEvent(event);
}
