import { afterAll, beforeAll, expect, it } from 'vitest';
import { engine } from '@/engine';
import { http } from '@/host/http';
import { IAppManager } from '@/platform';
import { checkPayOrder } from '@/platform/adapters/checkPayOrder';
import { buildSettings } from '@/platform/buildSettings';
import { startPlatform } from '@/platform/testing/startPlatform';
import { startServices } from './startServices';

let services: Awaited<ReturnType<typeof startServices>>;

beforeAll(async () => {
  services = await startServices({ port: 0, switchValue: 5 });
  buildSettings.overseasSwitchServer = buildSettings.purchaseServer = services.address;
  startPlatform();
  engine.host.http = http;
});
afterAll(() => services.stop());

it('answers the game about its switches', async () => {
  await new Promise<void>((done) => IAppManager.requestCheckVersion(done));
  // The 5 is the switch value that the server was started with.
  expect(IAppManager.getABVersion(IAppManager.getABDConf()!.switchId)).toBe(5);
});

it.each([
  ['token', true],
  ['', false],
])('decides about an order with the token "%s": %s', async (token, isValid) => {
  const verdict = new Promise((done) => checkPayOrder('game', 'no_ads', token, done));
  expect(await verdict).toBe(isValid);
});

it('lets a page of another server ask, and knows nothing else', async () => {
  const headers = { 'Access-Control-Request-Headers': 'content-type,access-control-allow-origin' };
  const asked = await fetch(`${services.address}/getPlatformInfo4`, { method: 'OPTIONS', headers });
  // The server repeats the header names it was asked about, so the answer equals the question.
  expect(asked.headers.get('access-control-allow-headers')).toBe(headers['Access-Control-Request-Headers']);
  expect((await fetch(`${services.address}/none`, { method: 'POST', body: 'x' })).status).toBe(404);
});
