import { BaseData } from '@/framework';

/** A purchase as the shell reports it. */
export interface PaidOrder {
  productId: string;
  price: string;
  info: string;
  /** Names the purchase in the store. */
  token: string;
}

interface OrdersState {
  open: PaidOrder[];
  delivered: string[];
}

/** The shell repeats an answer within minutes, if at all. */
const REMEMBERED = 50;

/** What was paid: kept until the goods are with the player, whatever happens to the program meanwhile. */
export class PaidOrders extends BaseData<OrdersState> {
  gameKey = 'paidOrders';

  protected override example(): object {
    return { open: [{ productId: '', price: '', info: '', token: '' }], delivered: [''] };
  }

  createData(): OrdersState {
    return { open: [], delivered: [] };
  }

  isOpen(token: string): boolean {
    return this.data.open.some((order) => order.token === token);
  }

  isDelivered(token: string): boolean {
    return this.data.delivered.includes(token);
  }

  keep(order: PaidOrder): void {
    this.data.open.push(order);
    this.saveNow();
  }

  /** Ends an order; `isDelivered` when its goods were given. */
  close({ token }: PaidOrder, isDelivered: boolean): void {
    this.data.open = this.data.open.filter((order) => order.token !== token);
    if (isDelivered) this.data.delivered = [...this.data.delivered, token].slice(-REMEMBERED);
    this.saveNow();
  }
}
