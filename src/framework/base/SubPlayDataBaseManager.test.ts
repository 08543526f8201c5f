/*
 * Checks where a table manager reads its tables from and how it answers a load, with a bundle held
 * in memory and an HTTP stub that replies at once. A load test picks the route with `start`, then
 * calls `load` and looks at `answers`. That list is emptied before each test, so comparing it
 * whole also proves that a load was answered exactly once.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { SubPlayDataBaseManager } from './SubPlayDataBaseManager';

class BlockTables extends SubPlayDataBaseManager {}
class CardTables extends SubPlayDataBaseManager {}

const content = { blockcfg: { tables: { GameJsonCfg: { from: 'bundle' } } } };
const source = { cfgbundleName: 'blockcfg', cfgFileName: 'GameJsonCfg', httpDir: 'a/b', httpFileName: 'x.json' };
let answers: unknown[];

/**
 * Without `reply` the request itself fails: the callback gets false and no text.
 */
function start(isEditor: boolean, param: string, reply?: string): void {
  engine.start(new HeadlessHost({ content, query: { isReadRemoteCfg: param } }));
  Object.assign(services.platform, { isEditor });
  services.httpGet = (_url, _params, callback) => callback(reply !== undefined, reply);
}

const load = async (wanted = source): Promise<BlockTables> => {
  const tables = BlockTables.getInstance();
  tables.loadData(wanted, { done: (data) => answers.push(data), fail: () => answers.push('failed') });
  await runHeadless(0.1);
  return tables;
};

// Instances outlive a load and keep their `data`, so they are dropped between tests.
beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  answers = [];
});

it('has one instance for each world', () => {
  expect(CardTables.getInstance()).toBe(CardTables.getInstance());
  expect(CardTables.getInstance()).not.toBe(BlockTables.getInstance());
});

// A server reply is ready in every row; the parameter must be exactly 1, so `true` still reads the
// bundle.
it.each([
  [false, '1', { from: 'bundle' }],
  [true, 'true', { from: 'bundle' }],
  [true, '1', { from: 'server' }],
])('reads from the server only in an editor build that was told so (%s, %s)', async (isEditor, param, data) => {
  start(isEditor, param, JSON.stringify({ code: 0, data: '{"from":"server"}' }));
  expect((await load()).data).toEqual(data);
  expect(answers).toEqual([data]);
});

describe('a failed load is answered', () => {
  // In turn: a code other than 0, no JSON, JSON without a code, table text cut short, a failed
  // request.
  it.each([['{"code":1}'], ['<html>'], ['[]'], ['{"code":0,"data":"{"}'], [undefined]])('%s', async (reply) => {
    start(true, '1', reply);
    expect((await load()).data).toBeNull();
    expect(answers).toEqual(['failed']);
  });

  it('for a missing bundle', async () => {
    start(false, '0');
    await load({ ...source, cfgbundleName: 'nowhere' });
    expect(answers).toEqual(['failed']);
  });
});
