/** How something turns: it speeds up to `maxAngleSpeed` and keeps that. Degrees and seconds. */
export interface Turning {
  readonly angleSpeed: number;
  readonly maxAngleSpeed: number;
  readonly angleAcc: number;
}

const timeToSpeedUp = ({ angleSpeed, maxAngleSpeed, angleAcc }: Turning): number =>
  angleAcc > 0 ? Math.max(0, (maxAngleSpeed - angleSpeed) / angleAcc) : 0;

export function speedAfter(time: number, turning: Turning): number {
  const { angleSpeed, angleAcc } = turning;
  return angleSpeed + angleAcc * Math.min(time, timeToSpeedUp(turning));
}

/**
 * The distance while speeding up plus the rest at constant speed. From 0 to 100 at 50 per second,
 * 3 seconds give 100 degrees in the first 2 and 100 in the last.
 */
export function turnedAfter(time: number, turning: Turning): number {
  const { angleSpeed, angleAcc } = turning;
  const rising = Math.min(time, timeToSpeedUp(turning));
  const speed = angleSpeed + angleAcc * rising;
  return angleSpeed * rising + (angleAcc * rising * rising) / 2 + speed * (time - rising);
}

/** The time that a turn by `angle` takes. */
export function timeFor(angle: number, turning: Turning): number {
  // With the same numbers, 200 degrees leave a rest of 100 after speeding up: 2 + 100 / 100 = 3
  // seconds. 25 degrees end earlier, so the quadratic is solved: sqrt(2 * 50 * 25) / 50 = 1
  // second.
  const { angleSpeed, angleAcc } = turning;
  const rising = timeToSpeedUp(turning);
  const rest = angle - turnedAfter(rising, turning);
  if (rest >= 0) return rising + rest / speedAfter(rising, turning);
  return (Math.sqrt(angleSpeed * angleSpeed + 2 * angleAcc * angle) - angleSpeed) / angleAcc;
}
