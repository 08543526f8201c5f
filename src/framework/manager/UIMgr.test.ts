/*
 * Drives UIMgr on a headless host whose prefabs are built in memory, and checks what players and
 * other code would notice. Screens and event listeners write into one shared journal, so the order
 * of lifecycle calls, events and touch blocking can be compared as a single list. Screens are
 * opened by id through a table of records, and time passes only through runHeadless or an explicit
 * step of the host. Each test begins with a new engine, new singletons and an empty root.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine, Node, node, part, prefab } from '@/engine';
import { HeadlessHost, runHeadless } from '@/host/HeadlessHost';
import { BaseEventName, OrderLayer } from '../Appcfg';
import { BaseUI } from '../base/BaseUI';
import { OpenAin } from '../base/OpenAin';
import { resetInstances } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { type UICnf, UINONE } from '../UICnf';
import { EventMgr } from './EventMgr';
import { UIMgr } from './UIMgr';

let journal: string[] = [];
let tips: string[] = [];
/**
 * Looks the variable up at each call, so tests may put a new array into journal while the
 * listeners stay registered.
 */
const note = (text: string): void => void journal.push(text);

class Screen extends BaseUI {
  override init(...params: unknown[]): void {
    super.init();
    note(`init ${this.node.name} ${params.join()}`.trim());
  }
  /**
   * Skips the three leading arguments and notes only the caller's own values, as in 'refresh A 7'.
   */
  override refreshUI(...[, , , ...params]: unknown[]): void {
    note(`refresh ${this.node.name} ${params.join()}`.trim());
  }
  override onLoad(): void {
    note(`load ${this.node.name}`);
  }
  override onEnable(): void {
    note(`enable ${this.node.name}`);
  }
  override onClose(): void {
    note(`close ${this.node.name}`);
  }
}
/**
 * The prefab loads well and the failure comes afterwards, while the screen is being set up.
 */
class Faulty extends Screen {
  override init(): void {
    throw new Error('broken init');
  }
}

/**
 * Closes itself during init, before it was ever shown. The opening has to end as failed, but
 * without a tip for the player.
 */
class Shy extends Screen {
  override init(): void {
    super.init();
    this.closeUI();
  }
}

/**
 * The child 'root' is the part whose scale the tests read after a Pop animation. The node's own
 * name gives way to the name in the record, which is why the journal says 'init A'.
 */
const screen = (type = Screen, fields: Partial<BaseUI> = {}) =>
  prefab(() => node('prefab', {}, part(type, fields), node('bg'), node('root')));
const prefabs = {
  plain: screen(),
  cached: screen(Screen, { cache: true }),
  pop: screen(Screen, { openAniType: OpenAin.Pop }),
  faulty: screen(Faulty),
  shy: screen(Shy),
  empty: prefab(() => node('empty')),
};

const record = (name: string, path: string, more: Partial<UICnf> = {}): UICnf => ({
  prefab: path,
  name,
  showTop: false,
  zIndex: OrderLayer.pop2,
  bundleName: 'test',
  ...more,
});
/**
 * Many records share the prefab 'plain' and differ in name, so names tell which one is open. The
 * id 0 is there on purpose: a falsy id must work like the others. 'missing' and 'pop3' point to a
 * path that is not among the prefabs.
 */
const table = {
  0: record('Home', 'plain', { zIndex: OrderLayer.main }),
  a: record('A', 'plain'),
  b: record('B', 'plain'),
  c: record('C', 'plain'),
  cached: record('Cached', 'cached'),
  pop: record('Pop', 'pop'),
  many: record('Many', 'plain', { showMult: true }),
  missing: record('Missing', 'nothing here'),
  faulty: record('Faulty', 'faulty'),
  shy: record('Shy', 'shy'),
  empty: record('Empty', 'empty'),
  pop1: record('Pop1', 'plain', { zIndex: OrderLayer.pop }),
  pop2: record('Pop2', 'plain', { zIndex: OrderLayer.pop }),
  pop3: record('Pop3', 'nothing here', { zIndex: OrderLayer.pop }),
  pop4: record('Pop4', 'faulty', { zIndex: OrderLayer.pop }),
  hub2: record('Hub2', 'plain', { zIndex: OrderLayer.main }),
};

let mgr: UIMgr;
let root: Node;
const open = (uid: string | number, ...params: unknown[]): void => mgr.openUI(uid, UINONE, ...params);
/**
 * Names from back to front, as they are drawn, which need not be the order of opening.
 */
const names = (): string[] => root.drawOrder.map((each) => each.name);
const opened = (): string[] => journal.filter((line) => line.startsWith('open'));

beforeEach(() => {
  // Engine and singletons are reset before getInstance is called below, or a manager with the
  // screens of the last test would answer.
  engine.reset();
  resetInstances();
  engine.log.level = 'off';
  engine.start(new HeadlessHost({ content: { test: { prefabs } } }));
  journal = [];
  tips = [];
  services.tip = (text) => void tips.push(text);
  root = new Node('uiRoot');
  engine.addPersistRoot(root);
  mgr = UIMgr.getInstance();
  mgr.Init(root);
  mgr.addUICnf(table);
  const bus = EventMgr.getInstance();
  bus.on(BaseEventName.OpenUI, journal, (uid: string) => note(`open ${uid}`));
  bus.on(BaseEventName.CloseUI, journal, (uid: string, value?: string) => note(`gone ${uid} ${value ?? ''}`.trim()));
  bus.on(BaseEventName.blocktouch, journal, (allowed: boolean) => note(allowed ? 'touch' : 'block'));
});

describe('opening', () => {
  it('sets a new screen up before it shows, and frees touches while its prefab loads', async () => {
    mgr.openUIOfCallback('a', 'b', (made) => note(`callback ${made.name} ${made.active}`), 1, 2);
    // Touches are blocked and freed again within the call itself, so a slow load does not freeze
    // the game.
    expect(journal).toEqual(['block', 'touch']);
    await runHeadless(0.1);
    // The callback meets a node that is set up but still inactive; onLoad and onEnable follow
    // after the open event.
    expect(journal.slice(2)).toEqual(['init A 1,2', 'touch', 'callback A false', 'open a', 'load A', 'enable A']);
    const a = mgr.getUIById('a')!;
    expect([a.uid, a.fromId, a.layer, a.node.parent, a.isclose]).toEqual(['a', 'b', OrderLayer.pop2, root, false]);
  });

  it('replays waiting requests last in, first out, one opening at a time', async () => {
    for (const uid of ['a', 'b', 'c']) open(uid);
    await runHeadless(0.2);
    // A starts at once while B and C wait. The last one to wait is taken first, hence A, C, B.
    expect(opened()).toEqual(['open a', 'open c', 'open b']);
  });

  it('refreshes a screen that is open, without callback or event, and goes on to the next request', async () => {
    open('a');
    open('b');
    // Asked while A is still loading. When its turn comes A is open, so it turns into a refresh,
    // and B must still follow.
    mgr.openUIOfCallback('a', UINONE, () => note('never'), 7);
    await runHeadless(0.2);
    expect(journal).toContain('refresh A 7');
    expect(journal).not.toContain('never');
    expect(opened()).toEqual(['open a', 'open b']);
  });

  // The number is how many tips the player sees: one when a known screen can't be made, none when
  // it closes itself or the id is unknown.
  it.each([
    ['missing', 1],
    ['faulty', 1],
    ['empty', 1],
    ['shy', 0],
    ['unknown id', 0],
  ])('ends the opening of a screen that fails (%s) and lets the others go', async (uid, told) => {
    let error = '';
    open('a');
    // B is asked for before the bad screen. As waiting requests are replayed last first, a failure
    // that got stuck would keep B from opening.
    open('b');
    mgr.openUIOfCallback(uid, UINONE, { done: () => note('never'), fail: (reason) => (error = reason) });
    await runHeadless(0.2);
    expect(opened()).toEqual(['open a', 'open b']);
    expect(error).not.toBe('');
    expect(tips).toHaveLength(told);
    // Whatever happened in between, the last word must be 'touch', or the player could no longer
    // press anything.
    expect(journal.filter((line) => line === 'touch' || line === 'block').at(-1)).toBe('touch');
    expect(names()).toEqual(['A', 'B']);
    expect(mgr.getUIById(uid)).toBeNull();
  });

  it('opens under another parent, and not under one that is gone', async () => {
    const panel = root.addChild(new Node('panel'));
    mgr.openUIOfParent('a', UINONE, panel, null);
    await runHeadless(0.1);
    expect(panel.children[0].name).toBe('A');
    mgr.openUIOfParent('b', UINONE, panel, { fail: () => note('failed') });
    // The parent goes while B is still loading, so B must fail. A was a child of the panel and is
    // forgotten with it.
    panel.destroy();
    await runHeadless(0.1);
    expect(journal).toContain('failed');
    expect(mgr.getUIById('a')).toBeNull();
  });

  it('opens a screen with showMult again and forgets the id with either', async () => {
    open('many');
    open('many');
    await runHeadless(0.2);
    expect(names()).toEqual(['Many', 'Many']);
    mgr.closeUI(root.children[0]);
    // Two were open and one was closed, yet the count is 0 and not 1: the id is forgotten as a
    // whole.
    expect(mgr.getUIShowNum('many')).toBe(0);
  });
});

describe('layers', () => {
  it('puts each screen above the others of its layer', async () => {
    for (const uid of ['a', 'b', 0]) {
      open(uid);
      await runHeadless(0.1);
    }
    const [a, b] = ['a', 'b'].map((uid) => mgr.getUIById(uid)!.node);
    // The first screen of a layer gets the layer's own number, 300, and the next one 301. Home is
    // opened last but belongs to a lower layer.
    expect([a.zIndex, b.zIndex]).toEqual([300, 301]);
    mgr.closeById('a');
    open('c');
    await runHeadless(0.1);
    // Closing A takes the layer's last order from 301 to 300, so C gets 301, the same as B. Equal
    // ones are drawn in the order of adding, which puts C on top.
    expect(mgr.getUIById('c')!.node.zIndex).toBe(301);
    expect(names()).toEqual(['Home', 'B', 'C']);
    mgr.closeById('b');
    mgr.closeById('c');
    open('a');
    await runHeadless(0.1);
    // The layer has become empty, so counting starts at 300 again.
    expect(mgr.getUIById('a')!.node.zIndex).toBe(300);
  });

  it('never opens a screen below one that is open, however many were closed between', async () => {
    for (const uid of ['a', 'b', 'c']) {
      open(uid);
      await runHeadless(0.1);
    }
    mgr.closeById('a');
    mgr.closeById('b');
    open('a');
    await runHeadless(0.1);
    // C stands at 302, and two closings bring the last order down to 300. The plain next value,
    // 301, would put A below C; the maximum with the open screens lifts it to 302.
    expect(names()).toEqual(['C', 'A']);
  });

  it('shows the main screen below when one closes', async () => {
    open(0);
    await runHeadless(0.1);
    open('hub2');
    await runHeadless(0.1);
    // Hidden by hand, so that only the closing of Hub2 can have made it active again.
    mgr.getUIById(0)!.node.active = false;
    mgr.closeById('hub2');
    expect(mgr.getUIById(0)!.node.active).toBe(true);
  });

  it('holds pop-ups back while their layer shows one at a time', async () => {
    mgr.addLayerShowOne(OrderLayer.pop);
    open('pop1');
    await runHeadless(0.1);
    open('pop2', 5);
    await runHeadless(0.1);
    expect(names()).toEqual(['Pop1']);
    mgr.closeById('pop1');
    await runHeadless(0.1);
    expect(names()).toEqual(['Pop2']);
    // The values given with a request wait along with it.
    expect(journal).toContain('init Pop2 5');
  });

  it.each(['pop3', 'pop4'])('a pop-up that fails (%s) lets the one behind it come', async (bad) => {
    mgr.addLayerShowOne(OrderLayer.pop);
    // The bad one is asked for last and is therefore tried first when Pop1 closes. Pop2 comes only
    // if that failure passes the turn on.
    for (const uid of ['pop1', 'pop2', bad]) {
      open(uid);
      await runHeadless(0.1);
    }
    mgr.closeById('pop1');
    await runHeadless(0.1);
    expect(names()).toEqual(['Pop2']);
  });
});

describe('closing', () => {
  it('tells the others, with the values given, and ignores screens that are not open', async () => {
    open('a');
    await runHeadless(0.1);
    const { node: closed } = mgr.getUIById('a')!;
    journal = [];
    mgr.closeUI(closed, 'won');
    mgr.closeUI(closed);
    mgr.closeById('a');
    mgr.closeUI(null);
    // onClose runs before the event, and the three later calls leave no trace.
    expect(journal).toEqual(['close A', 'gone a won']);
    expect(closed.isValid).toBe(false);
  });

  it('keeps a cached screen and sets it up again without a load', async () => {
    open('cached', 1);
    await runHeadless(0.1);
    const first = mgr.getUIById('cached')!;
    mgr.closeById('cached');
    // Taken off its parent and no longer found by id, but the node has not been destroyed.
    expect([first.isclose, first.node.parent, mgr.getUIById('cached')]).toEqual([true, null, null]);
    journal = [];
    open('cached', 2);
    // All of this happens inside the call, with no time passing. 'load' is missing because the
    // node is the same one and was loaded the first time.
    expect(journal).toEqual(['block', 'init Cached 2', 'touch', 'open cached', 'enable Cached', 'touch']);
    expect(mgr.getUIById('cached')).toBe(first);
    expect([first.isclose, first.node.touchesPaused]).toEqual([false, false]);
  });

  it('closes once and holds a new request while the closing animation runs', async () => {
    open('pop');
    // Long enough for the opening animation to end, so that the closing one starts from a screen
    // at rest.
    await runHeadless(0.5);
    const { node: closing } = mgr.getUIById('pop')!;
    journal = [];
    mgr.closeById('pop');
    mgr.closeById('pop');
    open('pop', 'again');
    // Neither the second close nor the new request may leave a mark while the animation runs.
    expect(journal).toEqual([]);
    await runHeadless(0.5);
    // One 'gone' for two closings, and an init rather than a refresh: the held request gets a new
    // screen after the old one is destroyed.
    expect(journal.filter((line) => /gone|init|refresh/.test(line))).toEqual(['gone pop', 'init Pop again']);
    expect(closing.isValid).toBe(false);
    expect(mgr.getUIById('pop')!.node.getChildByName('root')!.scale).toBe(1);
    mgr.closeById('pop');
    await runHeadless(1);
    expect(mgr.getUIById('pop')).toBeNull();
  });

  it('opens and closes animated screens while the engine is paused', async () => {
    open('pop');
    await runHeadless(0.1);
    engine.pause();
    await runHeadless(0.5);
    const { node: shown } = mgr.getUIById('pop')!;
    // The pause falls into the opening animation, and the screen must still reach its full size.
    expect(shown.getChildByName('root')!.scale).toBe(1);
    mgr.closeById('pop');
    // No time passes between the two lines, so the closing can't have waited for an animation.
    expect(mgr.getUIById('pop')).toBeNull();
  });

  it('forgets a screen whose node was destroyed by somebody else', async () => {
    open('a');
    await runHeadless(0.1);
    mgr.getUIById('a')!.node.destroy();
    open('a');
    await runHeadless(0.1);
    // A second event proves a new opening; a screen still taken for open would only have been
    // refreshed.
    expect(opened()).toEqual(['open a', 'open a']);
  });
});

it('preloads a screen, and says when it can not', async () => {
  mgr.preLoadUI('a', () => note('ready'));
  mgr.preLoadUI('missing', { fail: () => note('failed') });
  await runHeadless(0.1);
  expect(journal.sort()).toEqual(['failed', 'ready']);
});

it('lets the next screen go when one is never answered, and opens none too late', async () => {
  const { content } = engine.host;
  let bring = (): void => {};
  const { module } = content;
  // Holds back the answer for 'plain' until bring is called and passes the other paths through, so
  // A hangs while Cached can load.
  content.module = (bundle, path) =>
    path === 'plain' ? new Promise((done) => (bring = () => done(module(bundle, path)))) : module(bundle, path);
  mgr.openUIOfCallback('a', UINONE, { done: () => note('done'), fail: () => note('fail') });
  open('cached');
  await runHeadless(9);
  // After 9 seconds A still blocks the queue. Two seconds later it has been given up and Cached is
  // open.
  expect(mgr.getOpenIds()).toEqual([]);
  await runHeadless(2);
  // The prefab arrives after A has failed. It must neither open the screen nor call done after
  // fail.
  bring();
  await runHeadless(1);
  expect([mgr.getOpenIds(), journal.includes('fail'), journal.includes('done')]).toEqual([['cached'], true, false]);
});

it('opens what was asked for just before the game was hidden', async () => {
  open('a');
  // The clock jumps by a minute before the load could answer. Time spent hidden must not count as
  // waiting, or A would be given up.
  engine.host.advance!(60);
  await runHeadless(0.1);
  expect(mgr.getOpenIds()).toEqual(['a']);
});
