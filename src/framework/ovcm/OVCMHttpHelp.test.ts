/*
 * Runs postJsonDataResult against a headless host that gives one prepared answer per case, and
 * compares what the promise resolves to. Failures have to end in null, not in a rejection.
 */
import { expect, it } from 'vitest';
import { engine, type HttpAnswer } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { OVCMHttpHelp } from './OVCMHttpHelp';

const ok = (reply: unknown): HttpAnswer => ({ status: 200, text: JSON.stringify(reply) });

// The first case shows both that data goes before datas and that text is parsed; code '0' gives
// null because the comparison with 0 is strict.
it.each<[string, HttpAnswer, unknown]>([
  ['data as text', ok({ code: 0, data: '{"a":1}', datas: 2 }), { a: 1 }],
  ['datas', ok({ code: 0, datas: [1] }), [1]],
  ['neither', ok({ code: 0, x: 1 }), { code: 0, x: 1 }],
  ['text that is no JSON', ok({ code: 0, data: 'done' }), 'done'],
  ['another code', ok({ code: '0', data: 1 }), null],
  ['a page', { status: 200, text: '<html>' }, null],
  ['a refusal', { status: 500, text: '{"code":0}' }, null],
  ['nothing', { error: 'no network' }, null],
])('answers a reply with %s', async (_, answer, result) => {
  engine.reset();
  engine.log.level = 'off';
  engine.start(new HeadlessHost({ http: () => answer }));
  // Collected in a list, so a promise that does not settle in time fails as an empty one.
  const answers: unknown[] = [];
  new OVCMHttpHelp().postJsonDataResult('http://here', { a: 1 }).then((value) => answers.push(value));
  await runHeadless(0.1);
  expect(answers).toEqual([result]);
});
