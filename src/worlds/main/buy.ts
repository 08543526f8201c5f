import { services } from '@/framework';
import { SdkMgr } from '@/platform';

/** Sells one piece of a product. When `bought` is called, the player has the goods already, and they are saved. */
export function buy(product: { ID: string; Price: number }, bought: () => void, failed?: () => void): void {
  const { ID, Price } = product;
  const deliver = (): void => {
    services.deliver(ID);
    bought();
  };
  SdkMgr.getInstance().onPay(ID, 1, Price, deliver, failed);
}

export const priceText = ({ Price }: { Price: number }): string => `$${Price}`;
