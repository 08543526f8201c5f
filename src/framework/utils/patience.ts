import { engine } from '@/engine';

const SECOND = 1000;

/**
 * Calls `end` when the player has waited for so many milliseconds in which nothing has come; what it returns calls that
 * off. While the game is hidden nobody waits. A play test that hurries the game doesn't hurry the network.
 */
export function patience(milliseconds: number, end: () => void): () => void {
  let left = milliseconds;
  const arrivals = () => engine.host.content.line?.arrivals;
  let heard = arrivals();
  let frame = engine.frameCount;
  const callOff = (): void => engine.host.clearInterval(timer);
  const timer = engine.host.setInterval(() => {
    if (engine.frameCount !== frame && arrivals() === heard) left -= SECOND / (engine.host.speed ?? 1);
    frame = engine.frameCount;
    heard = arrivals();
    if (left > 0) return;
    callOff();
    end();
  }, SECOND);
  return callOff;
}
