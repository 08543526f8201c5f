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
  /** How often a loss cuts the reward's gold by the share of beaten enemies. */
  cuts: number;
}

export interface PayOut {
  gold: number;
  diamonds: number;
}

/** A lost battle pays its reward by the share of beaten enemies. */
export function payOut({ gold, diamonds, reward, bonus, win, kills, enemies, cuts }: Spoils): PayOut {
  const share = win ? 1 : enemies > 0 ? Math.min(kills / enemies, 1) : 0;
  const sum = (good: number) => reward.reduce((total, [id, count]) => total + (id === good ? count : 0), 0);
  return {
    gold: Math.floor(sum(enumVentrelGoodsCfg.Coin) * share ** cuts + gold * (1 + bonus)),
    diamonds: Math.floor(sum(enumVentrelGoodsCfg.Diamond) * share + diamonds),
  };
}
