/*
 * Checks that a bought product reaches the player's data, first by calling the delivery service
 * directly, then through a payment that the server can't confirm until the game is started again.
 */
import { afterEach, expect, it } from 'vitest';
import { engine, type HttpAnswer } from '@/engine';
import { services } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { PlatformManager, SdkMgr } from '@/platform';
import type { PlayerMgr } from './PlayerMgr';
import { fixture } from './testing/fixture';
import { startPlayer } from './testing/startPlayer';

/**
 * `GoodNum` decides the branch in `deliverGoods`: 'tickets' adds its second number, 10, and
 * 'pass', which has none, turns on the lasting purchase.
 */
const tables = {
  ...fixture(),
  AppShopCfg: [
    { Page: 1, ID: 'tickets', Price: 1, GoodID: 1001, GoodNum: [1005, 10] as const },
    { Page: 1, ID: 'pass', Price: 20, GoodID: 1007 },
  ],
  AccelerateFightCfg: [{ ID: 'speed', Price: 10 }],
};

// `services` is shared by the tests, so a handler left in place would still serve the previous
// test's player.
afterEach(() => {
  services.deliver = () => false;
});

it.each([
  ['tickets', true, [10, false, 1]],
  ['pass', true, [0, true, 1]],
  ['speed', true, [0, false, 1.5]],
  ['hat', false, [0, false, 1]],
])('gives what was bought as "%s": %s', async (productId, isKnown, owned) => {
  const player = await startPlayer({ tables });
  expect(services.deliver(productId)).toBe(isKnown);
  const user = player.getUserData();
  expect([user.getADNum(), user.getIsPastForever(), player.addSpeed]).toEqual(owned);
});

it('gives tickets once that were paid before the game was closed', async () => {
  const storage = new Map<string, string>();
  // Read anew at each request through the closure in `run`, so assigning it later changes the
  // answers.
  let server: HttpAnswer = { error: 'down' };
  // A new player on the same `storage` stands for a restart of the game.
  const run = async (): Promise<PlayerMgr> => {
    const player = await startPlayer({ tables, storage, http: () => server });
    PlatformManager.getInstance().init();
    return player;
  };
  await run();
  SdkMgr.getInstance().onPay('tickets', 1, 1);
  const { AndroidManager } = globalThis as never as { AndroidManager: { PayCall(...values: unknown[]): void } };
  AndroidManager.PayCall(1, 'tickets', '', '1', '', 'token');
  await settled();
  server = { status: 200, text: '{"code":0}' };
  // The second run must deliver the pending tickets; the third must still find 10, not 20.
  for (const _ of ['second run', 'third run']) {
    const player = await run();
    engine.host.advance?.(30);
    expect(player.getUserData().getADNum()).toBe(10);
  }
});
