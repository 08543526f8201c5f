import { engine, type Node, type Tween, tween } from '@/engine';

const IN = 0.24;
const OUT = 0.12;
const SMALL = 0.7;

/** Opacity of each screen's darkened background, as its prefab has it. */
const darkness = new WeakMap<Node, number>();
/** Ends the animation that runs on a screen. */
const running = new WeakMap<Node, () => void>();

/** The background fades in while the panel pops up. */
export function popIn(screen: Node, done: () => void): void {
  running.get(screen)?.();
  const { bg, root } = partsOf(screen);
  bg.opacity = 0;
  root.scale = SMALL;
  root.opacity = 255;
  const opacity = darkness.get(bg) ?? 255;
  animate(
    screen,
    IN,
    [tween(bg).to(IN, { opacity }), tween(root).to(IN, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })],
    () => {
      bg.opacity = opacity;
      root.scale = 1;
      done();
    },
  );
}

export function popOut(screen: Node, done: () => void): void {
  running.get(screen)?.();
  const { bg, root } = partsOf(screen);
  animate(
    screen,
    OUT,
    [
      tween(bg).to(OUT, { opacity: 0 }),
      tween(root).to(OUT, { scaleX: SMALL, scaleY: SMALL, opacity: 0 }, { easing: 'quadIn' }),
    ],
    done,
  );
}

/** `end` runs once, also when the screen has paused the engine and no tween gets to its end. */
function animate(screen: Node, seconds: number, tweens: Tween[], end: () => void): void {
  const finish = (): void => {
    if (running.get(screen) !== finish) return;
    running.delete(screen);
    engine.host.clearTimeout(timer);
    for (const motion of tweens) motion.stop();
    end();
  };
  const timer = engine.host.setTimeout(finish, seconds * 1000 + 100);
  running.set(screen, finish);
  tweens[0].call(finish);
  for (const motion of tweens) motion.start();
  if (engine.paused) finish();
}

function partsOf(screen: Node): { bg: Node; root: Node } {
  const bg = screen.getChildByName('bg') ?? screen;
  const root = screen.getChildByName('root') ?? screen;
  if (!darkness.has(bg)) darkness.set(bg, bg.opacity);
  return { bg, root };
}
