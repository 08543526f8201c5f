/*
 * Loads a drawn unit on a headless host, steps its clips by hand and checks picture and speed,
 * first running, then paused.
 */
import { expect, test } from 'vitest';
import { assets, ClipPlayer, engine, instantiate, Prefab, Sprite } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { ItemTroop } from './ItemTroop';

test('a unit that is drawn picture by picture plays its clips at their own speeds', async () => {
  engine.start(new HeadlessHost());
  let prefab: Prefab | null = null;
  assets.loadBundle('Troop', (_, bundle) =>
    bundle!.load('drawn/ghost', Prefab, (_, loaded) => {
      prefab = loaded;
    }),
  );
  // The prefab arrives in a callback, so each poll runs another 0.05 seconds until it is there.
  await expect.poll(() => runHeadless(0.05).then(() => !!prefab)).toBe(true);
  const unit = engine.canvas.addChild(instantiate(prefab!)).getComponent(ItemTroop)!;
  const skin = unit.skinAni!.node;
  const picture = () => skin.getComponent(Sprite)!.frame?.name;
  const play = (name: string, seconds: number) => {
    unit.playAnimation(name, false);
    // At 60 updates a second, 0.1 seconds gives 6 and 0.3 gives 18.
    for (let i = 0; i < seconds * 60; i++) skin.getComponent(ClipPlayer)!.update(1 / 60);
    return [picture(), skin.getComponent(ClipPlayer)!.speed];
  };
  expect([play('attack', 0.1), play('die', 0.3)]).toEqual([
    ['ghost', 1.2],
    ['puff', 1],
  ]);
  unit.setAniState(true);
  const { y } = skin;
  // Elements are evaluated in order, so the height is read after the updates.
  expect([play('die', 0.3), skin.y]).toEqual([['puff', 1], y]);
});
