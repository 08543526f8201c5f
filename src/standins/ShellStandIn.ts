import { engine } from '@/engine';
import { pageLanguage } from '@/host/PageNotice';
import type { SdkManager } from '@/platform/adapters/SdkManager';
import { PaidList } from './PaidList';
import { ask, showVideo } from './pages';
import { type Say, wordsIn } from './texts';

/** How the player answers: a shown page decides, or one of these at once. 'twice' says yes and repeats it. */
export type Answering = 'ask' | 'yes' | 'no' | 'silent' | 'twice';

export interface StandInOptions {
  /** Where to show videos and boxes. Without one the player says yes to everything. */
  page?: HTMLElement;
  /** The game's language. */
  language?: () => string;
  country?: string;
  video?: Answering;
  pay?: Answering;
}

const PLAYING = 0;
const DONE = 1;
const CLOSED = 2;
const REPEATED_AFTER = 200;
/** Where the page's reader most likely lives. */
const COUNTRIES = { zh: 'CN', zh_tw: 'TW', en: 'US', jp: 'US' };

/** The Android app around the game, for a game that runs without one. */
export class ShellStandIn implements SdkManager {
  private orders = 0;
  private readonly paid = new PaidList();

  constructor(private readonly options: StandInOptions = {}) {}

  showVideoAd(callback: string): void {
    const video = this.answering('video');
    if (video === 'silent') return;
    later(() => call(callback, PLAYING));
    this.answer(
      video,
      (page) => showVideo(page, this.say),
      (isWatched) => call(callback, isWatched ? DONE : CLOSED),
    );
  }

  onPay(productId: string, _count: string, price: string): void {
    const token = `${productId}-${engine.host.now()}-${++this.orders}`;
    this.answer(
      this.answering('pay'),
      (page) => ask(page, this.say, { title: 'purchase', text: 'pretendMoney', no: 'cancel', yes: `$${price}` }),
      async (isPaid) => {
        if (isPaid) await this.paid.add(token, JSON.stringify({ productId, price, info: 'stand-in', token }));
        call('AndroidManager.PayCall', isPaid ? DONE : CLOSED, productId, '', price, 'stand-in', token);
      },
    );
  }

  score(): void {
    const { page } = this.options;
    const { say } = this;
    if (page) void ask(page, say, { title: 'thanks', text: 'storePage', yes: say('back') });
  }

  setLanguage(): string {
    return this.options.country ?? engine.host.query('country') ?? COUNTRIES[pageLanguage(engine.host.language())];
  }

  ResumePayData(): void {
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

  private get say(): Say {
    return wordsIn(this.options.language?.() ?? '');
  }

  private answering(what: 'video' | 'pay'): Answering {
    return this.options[what] ?? (engine.host.query(what) as Answering | null) ?? 'ask';
  }

  private answer(how: Answering, show: (page: HTMLElement) => Promise<boolean>, done: (isYes: boolean) => void): void {
    const { page } = this.options;
    if (how === 'silent') return;
    if (how === 'ask' && page) void show(page).then(done);
    else later(() => done(how !== 'no'));
    if (how === 'twice') engine.host.setTimeout(() => done(true), REPEATED_AFTER);
  }
}

const later = (fn: () => void): void => void engine.host.setTimeout(fn, 0);

/** Calls a method by its path from the global object, as the shell does. */
function call(path: string, ...values: unknown[]): void {
  const names = path.replace(/^window\./, '').split('.');
  const method = names.pop()!;
  const target = names.reduce<Record<string, unknown> | undefined>(
    (object, name) => object?.[name] as Record<string, unknown> | undefined,
    globalThis as never,
  );
  (target?.[method] as ((...values: unknown[]) => void) | undefined)?.call(target, ...values);
}
