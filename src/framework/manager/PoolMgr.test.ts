/*
 * Takes nodes out of pools and gives them back, and checks which come again, which are destroyed
 * and how many are kept.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine, Node, tween } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { PoolMgr } from './PoolMgr';
import { PoolNode } from './PoolNode';

beforeEach(() => {
  engine.reset();
  engine.start(new HeadlessHost());
});

it('hands out copies, takes them back once, and knows no other pool', async () => {
  const pools = new PoolMgr();
  pools.creatrePool('bullet', new Node('bullet'), 1);
  const [first, second] = [pools.getNode('bullet')!, pools.getNode('bullet')!];
  expect([first.name, first === second, pools.getNode('blood')]).toEqual(['bullet', false, null]);
  engine.canvas.addChild(first);
  tween(first).to(1, { x: 50 }).start();
  pools.freeNode('bullet', first);
  // Given back twice, it must lie in the pool once, or two callers would get the same node.
  pools.freeNode('bullet', first);
  // Long enough for a tween still running to move the node; x stays 0.
  await runHeadless(0.5);
  expect([first.parent, first.x]).toEqual([null, 0]);
  expect([pools.getNode('bullet') === first, pools.getNode('bullet') === first]).toEqual([true, false]);
  pools.clearPool();
  // clearPool has forgotten the name, so the node is destroyed instead of kept.
  pools.freeNode('bullet', second);
  expect([pools.getNode('bullet'), second.isValid]).toEqual([null, false]);
});

it('keeps one node more than its water mark', () => {
  const template = new Node('tree');
  const pool = new PoolNode();
  pool.init(template, 52);
  const nodes = Array.from({ length: 52 }, () => pool.getNode()!);
  // Of the 52 given back, 51 stay and the last is destroyed.
  for (const node of nodes) pool.freeNode(node);
  expect([nodes[50].isValid, nodes[51].isValid, pool.createCount]).toEqual([true, false, 51]);
  template.destroy();
  // Destroyed already, so it isn't taken in: the pool hands out nodes[50], the last one kept, and
  // 50 remain.
  pool.freeNode(nodes[51]);
  expect([pool.getNode(), pool.createCount]).toEqual([nodes[50], 50]);
  pool.destory();
  expect([pool.getNode(), pool.createCount]).toEqual([null, 0]);
});
