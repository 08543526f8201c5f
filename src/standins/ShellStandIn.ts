/*
 * Answers the calls that a game makes to its Android app by calling global functions back by path.
 * A payment takes several steps: `onPay` stores the order and then reports it, `ResumePayData`
 * reports whatever is still stored, and `AdjustPurse` removes an order by its token. An order that
 * the game didn't finish is therefore reported again.
 */
import { pageLanguage } from '@/host/PageNotice';
import type { SdkManager } from '@/platform/adapters/SdkManager';
import { PaidList } from './PaidList';
import { ask } from './pages';
import type { Stage } from './Stage';

const PLAYING = 0;
const DONE = 1;
const CLOSED = 2;
/** Where the page's reader most likely lives. */
const COUNTRIES = { zh: 'CN', zh_tw: 'TW', en: 'US', jp: 'US' };

/** The Android app around the game, for a game that runs without one. */
export class ShellStandIn implements SdkManager {
  private orders = 0;
  private readonly paid = new PaidList();

  constructor(private readonly stage: Stage) {}

  showVideoAd(callback: string): void {
    const { stage } = this;
    if (stage.answering('video') === 'silent') return;
    // Queued before the outcome, so a broken video reports 0 and then 2. 'silent' has returned
    // already and reports nothing.
    stage.outside.setTimeout(() => call(callback, PLAYING), 0);
    stage.video((isWatched) => call(callback, isWatched ? DONE : CLOSED));
  }

  onPay(productId: string, _count: string, price: string): void {
    const { say, outside } = this.stage;
    // The counter keeps tokens apart when two purchases fall into the same millisecond:
    // `gold-1000-1`, `gold-1000-2`.
    const token = `${productId}-${outside.now()}-${++this.orders}`;
    const answer = async (isPaid: boolean): Promise<void> => {
      // Stored before the game hears of it, so a game that stops in between can still get the
      // order.
      if (isPaid) await this.paid.add(token, JSON.stringify({ productId, price, info: 'stand-in', token }));
      call('AndroidManager.PayCall', isPaid ? DONE : CLOSED, productId, '', price, 'stand-in', token);
    };
    const question = { title: say('purchase'), text: say('pretendMoney'), no: say('cancel'), yes: `$${price}` };
    this.stage.ask(question, answer, undefined, 'pay');
  }

  score(): void {
    const { say, options } = this.stage;
    if (options.page) void ask(options.page, say, { title: say('thanks'), text: say('storePage'), yes: say('back') });
  }

  setLanguage(): string {
    const { options, outside } = this.stage;
    return options.country ?? outside.query('country') ?? COUNTRIES[pageLanguage(outside.language())];
  }

  ResumePayData(): void {
    // Each order is a JSON text, and the template joins them with commas into one JSON array. No
    // orders give an empty text, not `[]`.
    void this.paid.all().then((orders) => call('AndroidManager.ResumeCall', orders.length ? `[${orders}]` : ''));
  }

  /** The goods are with the player. */
  AdjustPurse(_productId: string, _price: number, _info: string, token: string): void {
    void this.paid.remove(token);
  }

  showBanner(): void {}
  showInsertAd(): void {}
  AdjustPurse2(): void {}
  onEventObject(): void {}
  onEventObject2(): void {}
}

/** Calls a method by its path from the global object, as the shell does. */
export function call(path: string, ...values: unknown[]): void {
  // `AndroidManager.PayCall` finds `AndroidManager` on the global object and calls `PayCall` with
  // it as `this`. If a name on the way is missing, nothing happens.
  const names = path.replace(/^window\./, '').split('.');
  const method = names.pop()!;
  const target = names.reduce<Record<string, unknown> | undefined>(
    (object, name) => object?.[name] as Record<string, unknown> | undefined,
    globalThis as never,
  );
  (target?.[method] as ((...values: unknown[]) => void) | undefined)?.call(target, ...values);
}
