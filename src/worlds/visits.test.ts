import { expect, test } from 'vitest';
import { engine, type Node } from '@/engine';
import { runHeadless } from '@/host/HeadlessHost';
import { BlockSquaresApp } from './block/BlockSquaresApp';
import { enterBlocks, openBlocks } from './block/testing/openBlocks';
import { CardEvolutionApp } from './card/CardEvolutionApp';
import { enterCards, openCards } from './card/testing/openCards';

const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);

test.each([
  { world: 'cards', app: () => CardEvolutionApp.getInstance(), open: openCards, enter: enterCards },
  { world: 'blocks', app: () => BlockSquaresApp.getInstance(), open: openBlocks, enter: enterBlocks },
])(
  'leaves nothing behind, however often somebody comes and goes: $world',
  async ({ app, open, enter }) => {
    await open();
    const visits = async (times: number): Promise<number> => {
      for (let i = 0; i < times; i++) {
        app().exit();
        await runHeadless(0.1);
        await enter();
      }
      await runHeadless(0.5);
      return count(engine.scene) + count(engine.canvas);
    };
    const nodes = await visits(3);
    expect(await visits(200)).toBe(nodes);
    expect(engine.errors).toEqual([]);
  },
  180_000,
);
