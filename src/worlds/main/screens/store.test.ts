/*
 * Buys ticket packs, the pass and faster battles through their screens and checks what the player
 * owns afterwards. start() sets up a run with a chosen answer to payments, initialises the
 * platform and records each SpeedUp event with its arguments in speedUps. A second start() with
 * the same storage map plays the part of a restart. What was delivered is read from the player's
 * data, what was said from the recorded tips.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { engine, type HttpAnswer, Label, type Node } from '@/engine';
import { CacheUtils, EventMgr, type UIID as Id, services, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlatformManager } from '@/platform';
import { EvoluEventName, UIID } from '@/player';
import { installStandIns } from '@/standins';
import { openScreen, startScreens, type TestScreens } from '../testing/openScreens';
import type { UIPassForever } from './UIPassForever';
import type { UISpeedUp } from './UISpeedUp';
import type { UIStore } from './UIStore';

type Pay = 'yes' | 'no' | 'silent' | 'twice';

let test: TestScreens;
let speedUps: unknown[][];

/** A run of the game with the store's shell around it, and with its servers unless `http` stands for them. */
async function start(pay: Pay, options: Parameters<typeof startScreens>[0] = {}): Promise<void> {
  test = await startScreens(options);
  if (!options.http) installStandIns({ pay });
  PlatformManager.getInstance().init();
  speedUps = [];
  EventMgr.getInstance().on(EvoluEventName.SpeedUp, speedUps, (...news: unknown[]) => speedUps.push(news));
}
const user = () => test.player.getUserData();
/**
 * Exactly one: a screen that was opened twice does not count as open.
 */
const isOpen = (id: Id) => UIMgr.getInstance().getUIShowNum(id) === 1;
const text = (node: Node, path: string) => node.getChildByPath(path)!.getComponent(Label)!.text;
/**
 * Tickets, pass and paid speed, in this order; the expected lists below rely on it.
 */
const owned = () => [user().getADNum(), user().getIsPastForever(), user().getIsPaySpeedUp()];

afterEach(() => {
  // deliver is a global service that the last run has bound to its own player. It is set back to
  // refusing before the expect, which may throw.
  services.deliver = () => false;
  expect(engine.errors).toEqual([]);
});

describe('the store', () => {
  it('shows the packs of the table and sells each of them once a tap', async () => {
    await start('twice');
    const { rootAd, toggle1 } = await openScreen<UIStore>(UIID.UIStore);
    const packs = rootAd.children.map((item) => [text(item, 'num'), text(item, 'btnGet/price')]);
    expect(packs).toEqual([
      ['x10', '$0.99'],
      ['x35', '$2.99'],
      ['x150', '$9.99'],
    ]);
    // Its own tab again: nothing may be bound twice.
    toggle1.children[0]!.emit('click');
    // The sums run on: 10, then 10 + 35 = 45, then 45 + 150 = 195. The host reports each payment
    // twice here, so a pack credited for each report would show at once as 20 instead of 10.
    for (const [i, sum] of [10, 45, 195].entries()) {
      rootAd.children[i]!.getChildByName('btnGet')!.emit('click');
      await runHeadless(1);
      expect(user().getADNum()).toBe(sum);
    }
    expect(isOpen(UIID.UIStore)).toBe(true);
  });

  it('stays with the tickets: the other shelves are empty', async () => {
    await start('yes');
    const { rootAd, rootDia, rootGold, toggle1 } = await openScreen<UIStore>(UIID.UIStore);
    // The first tab is the open one and says nothing. The other two only give a tip and leave both
    // the shelf and the light where they were.
    for (const tab of toggle1.children) tab.emit('click');
    expect(test.tips).toEqual(['敬请期待', '敬请期待']);
    expect([rootAd, rootDia, rootGold].map(({ active }) => active)).toEqual([true, false, false]);
    expect(toggle1.children.map((tab) => tab.getChildByName('light')!.active)).toEqual([true, false, false]);
  });

  it.each<Pay>(['no', 'silent'])('gives nothing when the answer is "%s"', async (pay) => {
    await start(pay);
    const { rootAd } = await openScreen<UIStore>(UIID.UIStore);
    rootAd.children[0]!.getChildByName('btnGet')!.emit('click');
    // Long enough for a late answer: silence must lead neither to tickets nor to a message.
    await runHeadless(20);
    expect([user().getADNum(), test.tips]).toEqual([0, []]);
  });

  it('delivers once what was paid while the check server was down, also to a closed store and after a restart', async () => {
    const storage = new Map<string, string>();
    let server: HttpAnswer = { error: 'down' };
    // The callback reads server at each request, so assigning the variable later changes the
    // answers of a run that is already going.
    await start('silent', { storage, http: () => server });
    const store = await openScreen<UIStore>(UIID.UIStore);
    store.rootAd.children[1]!.getChildByName('btnGet')!.emit('click');
    store.closeUI();
    const { AndroidManager } = globalThis as never as { AndroidManager: { PayCall(...values: unknown[]): void } };
    // The payment is reported by hand through the global object, after the store has been closed.
    // The check server gives an error, so the purchase has to be kept, not credited and not lost.
    AndroidManager.PayCall(1, 'tickets_35', '', '2.99', '', 'token');
    await runHeadless(1);
    expect(user().getADNum()).toBe(0);
    server = { status: 200, text: '{"code":0}' };
    // The second run finds the kept purchase, gets it confirmed and credits 35. The third would
    // show 70 if the purchase were still waiting after its delivery.
    for (const _ of ['second run', 'third run']) {
      await start('silent', { storage, http: () => server });
      await runHeadless(30);
      expect(user().getADNum()).toBe(35);
    }
  });
});

describe('the pass', () => {
  it('is sold once, and closes its offer when the player has seen the news', async () => {
    await start('yes');
    const { btnPay, Price } = await openScreen<UIPassForever>(UIID.UIPassForever);
    expect(Price.text).toBe('$19.99');
    btnPay.emit('click');
    await runHeadless(0.1);
    // The pass is already the player's after 0.1 s, but the screen stays for a moment so that the
    // tip can be read.
    expect([owned(), test.tips, isOpen(UIID.UIPassForever)]).toEqual([
      [0, true, false],
      ['已经获得永久免广告特权'],
      true,
    ]);
    await runHeadless(1);
    expect(isOpen(UIID.UIPassForever)).toBe(false);

    const again = await openScreen<UIPassForever>(UIID.UIPassForever);
    // For an owner the button only repeats the message: a second tip, and the screen stays open
    // because nothing was sold.
    again.btnPay.emit('click');
    await runHeadless(1);
    expect([test.tips.length, isOpen(UIID.UIPassForever)]).toEqual([2, true]);
  });
});

describe('faster battles', () => {
  const open = () => openScreen<UISpeedUp>(UIID.UISpeedUp);

  it('asks the hub for a video, once', async () => {
    await start('yes');
    const { btnVideo } = await open();
    btnVideo.emit('click');
    btnVideo.emit('click');
    // One event without arguments means one request for a video, though there were two clicks. The
    // screen closes a little later, not in the click itself.
    expect([speedUps, isOpen(UIID.UISpeedUp)]).toEqual([[[]], true]);
    await runHeadless(1);
    expect(isOpen(UIID.UISpeedUp)).toBe(false);
  });

  it('are the player’s in the moment of the purchase, without a hub and after a restart', async () => {
    const storage = new Map<string, string>();
    await start('yes', { storage });
    const { btnPay } = await open();
    expect(text(btnPay, 'price')).toBe('$9.99');
    btnPay.emit('click');
    await runHeadless(0.1);
    // The speed of 1.5 is already set although no hub is running to act on the event. In the
    // event, the first true marks a purchase and the second its success; a failed one sends true
    // and false.
    expect([owned(), test.player.addSpeed, speedUps]).toEqual([[0, false, true], 1.5, [[true, true]]]);
    CacheUtils.flush();
    await start('yes', { storage });
    expect([owned(), test.player.addTime, test.player.addSpeed]).toEqual([[0, false, true], 9999, 1.5]);
  });

  it('tells the hub that a purchase came to nothing', async () => {
    await start('no');
    const { btnPay } = await open();
    btnPay.emit('click');
    await runHeadless(1);
    expect([owned(), speedUps, isOpen(UIID.UISpeedUp)]).toEqual([[0, false, false], [[true, false]], false]);
  });

  // The functions run only after start(), because test and services.deliver belong to the current
  // run. Delivering directly credits the speed without this screen and sends no SpeedUp event, so
  // any entry in speedUps would come from the button.
  it.each([
    ['btnVideo', 'a video', () => test.player.setSpeedTime(engine.now())],
    ['btnVideo', 'a purchase', () => services.deliver('battle_speed')],
    ['btnPay', 'a purchase', () => services.deliver('battle_speed')],
  ] as const)('%s only says so while one runs from %s', async (button, _, before) => {
    await start('yes');
    before();
    const screen = await open();
    screen[button].emit('click');
    await runHeadless(1);
    expect([test.tips, speedUps, isOpen(UIID.UISpeedUp)]).toEqual([['已经获取了加速效果'], [], false]);
  });
});
