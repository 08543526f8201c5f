import { enumVentrelGoodsCfg, type Goods } from '@/player';

export interface Spoils {
  /** Collected on the lane. */
  gold: number;
  diamonds: number;
  /** What the level pays for its first win. */
  reward: readonly Goods[];
  /** Multiplies the collected gold. */
  bonus: number;
  win: boolean;
  kills: number;
  enemies: number;
}

export interface PayOut {
  gold: number;
  diamonds: number;
}

/** A lost battle pays by the share of beaten enemies; the reward's gold is cut by it twice. */
export function payOut({ gold, diamonds, reward, bonus, win, kills, enemies }: Spoils): PayOut {
  const share = win ? 1 : enemies > 0 ? Math.min(kills / enemies, 1) : 0;
  const sum = (good: number) => reward.reduce((total, [id, count]) => total + (id === good ? count : 0), 0) * share;
  return {
    gold: Math.floor(sum(enumVentrelGoodsCfg.Coin) * share + gold * (1 + bonus)),
    diamonds: Math.floor(sum(enumVentrelGoodsCfg.Diamond) + diamonds),
  };
}
