/*
 * Runs sequences of events through a small rule table and compares the values that reach the
 * platform's `track`, which is replaced by a list. Each test starts with a new record, because the
 * rules depend on counters left by earlier events.
 */
import { beforeEach, expect, it } from 'vitest';
import { engine } from '@/engine';
import { HeadlessHost } from '@/host/HeadlessHost';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { TrackDataBase } from './TrackDataBase';

class Counters extends TrackDataBase {
  gameKey = 'counters';
  /**
   * The rules refer to each other through counter keys. `once` with suffix 1 is stored as `o_1`,
   * which is what `after` looks up; `capped` is summed under `kv`, which then blocks `never`.
   */
  eventCF = {
    free: { eventKey: 'k', eventValue: 'free' },
    capped: { eventKey: 'k', eventValue: 'v', maxNum: 2 },
    cappedAlias: { eventKey: 'k', eventValue: 'w', alias: 'w', maxNum: 2 },
    once: { eventKey: 'k', eventValue: 'once', alias: 'o', onlyOne: true },
    after: { eventKey: 'k', eventValue: 'after', preEvent: 'o_' },
    never: { eventKey: 'k', eventValue: 'never', condition: 'kv' },
  };
}

let counters: Counters;
let sent: string[];

beforeEach(() => {
  engine.reset();
  resetInstances();
  engine.start(new HeadlessHost());
  sent = [];
  services.platform.track = (_key, _group, value) => void sent.push(value);
  counters = new Counters();
  counters.getData();
});

// With `maxNum` 2, `capped` is sent twice but `cappedAlias` three times, as a sum under an alias
// is compared before the new event is added.
it.each<[string, [string, number?, string?][], string[]]>([
  ['any number of times', [['free'], ['free', 1, 'x']], ['_free', '_free1_x']],
  ['up to its number', [['capped'], ['capped'], ['capped']], ['_v', '_v']],
  ['once more with an alias', [['cappedAlias'], ['cappedAlias'], ['cappedAlias'], ['cappedAlias']], ['_w', '_w', '_w']],
  [
    'once for each suffix',
    [
      ['once', 1],
      ['once', 1],
      ['once', 2],
    ],
    ['_once1', '_once2'],
  ],
  [
    'after another event only',
    [
      ['after', 1],
      ['once', 1],
      ['after', 1],
    ],
    ['_once1', '_after1'],
  ],
  ['until another event came', [['never'], ['capped'], ['never']], ['_never', '_v']],
])('reports an event %s', (_, events, expected) => {
  for (const event of events) counters.youmengTrack(...event);
  expect(sent).toEqual(expected);
});

// `kv` stays because `capped` has no alias; the second call finds `needConvert` set and changes
// nothing.
it('moves old counters to their aliases, once', () => {
  counters.data = { needConvert: 0, konce: 1, konce3: 1, kv: 2 };
  for (let i = 0; i < 2; i++) counters.convertData();
  expect(counters.data).toEqual({ needConvert: 1, o: 1, o3: 1, kv: 2 });
});
