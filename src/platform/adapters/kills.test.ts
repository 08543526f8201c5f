/*
 * Checks that purchases survive a program that dies at random moments. The simulated phone keeps
 * the store's side, its sales and unfinished orders, from run to run, while each start works on a
 * copy of the disk with a new bag. The test buys, waits, switches the server and restarts by
 * seeded chance, then grants two quiet runs with a working server and compares the bag with the
 * sales.
 */
import { expect, it } from 'vitest';
import { engine, seededRandom } from '@/engine';
import { BaseData, services } from '@/framework';
import { settled } from '@/host/HeadlessHost';
import { SdkMgr } from '../SdkMgr';
import { pass, startPlatform } from '../testing/startPlatform';
import type { AndroidManager } from './AndroidManager';
import type { PaidOrder } from './PaidOrders';

const PRODUCTS = ['tickets_10', 'tickets_35', 'pass'];

class Bag extends BaseData<Record<string, number>> {
  gameKey = 'bag';
  createData = () => ({});
  gain(productId: string): void {
    this.data[productId] = (this.data[productId] ?? 0) + 1;
    this.saveData();
  }
}

/** A phone and its store. What the program had not written when it died is lost, and so is every answer to it. */
class Phone {
  readonly sold: string[] = [];
  bag = new Bag();
  hasServer = true;
  private readonly unfinished = new Map<string, PaidOrder>();
  private disk = new Map<string, string>();
  /**
   * Number of the current run. Each timer remembers its own, so what a dead run had pending does
   * nothing.
   */
  private run = 0;

  constructor(private readonly random: () => number) {}

  start(): void {
    const run = ++this.run;
    const storage = new Map(this.disk);
    const later = (seconds: number, job: () => void): void =>
      void engine.host.setTimeout(() => run === this.run && job(), this.random() * seconds * 1000);
    const shell = {
      onPay: (productId: string, _count: string, price: string) =>
        later(2, () => {
          if (this.random() < 0.25) {
            android.PayCall(2, productId, '', price, '', '');
            return;
          }
          const token = `token-${this.sold.push(productId)}`;
          this.unfinished.set(token, { productId, price, info: '', token });
          const tell = (): void => android.PayCall(1, productId, '', price, '', token);
          // The two draws are independent: a sale may be told once, twice or not at all. With 0.15
          // × 0.8 = 12% neither comes, and the order is known only from the list that
          // ResumePayData brings.
          if (this.random() < 0.85) later(1, tell);
          if (this.random() < 0.2) later(30, tell);
        }),
      ResumePayData: () => later(2, () => android.ResumeCall(JSON.stringify([...this.unfinished.values()]))),
      AdjustPurse: (_product: string, _price: number, _info: string, token: string) =>
        later(3, () => this.unfinished.delete(token)),
    };
    const prepare = (): void => {
      engine.host.storage.flush = () => {
        // Copied at the call, so later writes need another flush. If the run dies during the
        // delay, the disk keeps its earlier content and the promise stays open.
        const written = new Map(storage);
        return new Promise((done) =>
          later(0.1, () => {
            this.disk = written;
            done();
          }),
        );
      };
    };
    const http = () => (this.hasServer ? { status: 200, text: '{"code":0}' } : { error: 'down' });
    const android = startPlatform({ shell, http, storage, prepare }).currentPaltform as AndroidManager;
    this.bag = new Bag();
    this.bag.getData();
    let isPlayerReady = false;
    later(5, () => {
      isPlayerReady = true;
    });
    services.deliver = (productId) => {
      // Until the player is ready nothing is gained and the answer is false, so an order can't
      // pass for delivered.
      if (isPlayerReady) this.bag.gain(productId);
      return isPlayerReady;
    };
  }

  buy(productId: string): void {
    SdkMgr.getInstance().onPay(productId, 1, 1, () => this.bag.gain(productId));
  }

  async wait(seconds: number): Promise<void> {
    for (let left = seconds; left > 0; left -= 0.5) {
      pass(Math.min(left, 0.5));
      await settled();
    }
  }
}

it('brings everything that was paid exactly once, whenever the program is killed', async () => {
  for (let seed = 1; seed <= 100; seed++) {
    const random = seededRandom(seed);
    const phone = new Phone(random);
    phone.start();
    for (let i = 0; i < 25; i++) {
      const what = random();
      if (what < 0.4) phone.buy(PRODUCTS[Math.floor(random() * PRODUCTS.length)]);
      else if (what < 0.5) phone.hasServer = !phone.hasServer;
      else await phone.wait(random() * 4);
      // Values above 0.85 lie in the waiting branch too, so a kill follows a wait of up to 4
      // seconds, with answers possibly still under way.
      if (what > 0.85) phone.start();
    }
    phone.hasServer = true;
    // Sixty seconds outlast the longest delay above, which is 30.
    for (let i = 0; i < 2; i++) {
      phone.start();
      await phone.wait(60);
    }
    const sold = PRODUCTS.map((id) => phone.sold.filter((one) => one === id).length);
    expect(
      PRODUCTS.map((id) => phone.bag.data[id] ?? 0),
      `seed ${seed}`,
    ).toEqual(sold);
  }
});
