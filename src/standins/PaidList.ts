/** What the pretend shop has sold and the game hasn't handed over yet, as a real store remembers it. */
export class PaidList {
  private readonly orders = new Map<string, string>();

  /** Ends when the order stands on the disk; in a browser without a database when the page holds it. */
  async add(token: string, order: string): Promise<void> {
    this.orders.set(token, order);
    await this.use((store) => store.put(order, token));
  }

  async remove(token: string): Promise<void> {
    this.orders.delete(token);
    await this.use((store) => store.delete(token));
  }

  async all(): Promise<string[]> {
    const stored = await this.use((store) => store.getAll());
    return stored ?? [...this.orders.values()];
  }

  private use<T>(job: (store: IDBObjectStore) => IDBRequest<T>): Promise<T | null> {
    const used = new Promise<T | null>((resolve) => {
      const request = globalThis.indexedDB?.open('pretend-shop');
      if (!request) return resolve(null);
      request.onupgradeneeded = () => request.result.createObjectStore('orders');
      request.onerror = () => resolve(null);
      request.onsuccess = () => {
        const transaction = request.result.transaction('orders', 'readwrite', { durability: 'strict' });
        const answer = job(transaction.objectStore('orders'));
        transaction.oncomplete = () => resolve(answer.result);
        transaction.onabort = () => resolve(null);
      };
    });
    // Firefox throws where site data is blocked.
    return used.catch(() => null);
  }
}
