import { engine } from '@/engine';
import { GameConfig } from '../config/Config';
import { mainWorld } from '../mainWorld';
import type { GiftRow } from '../tables/rows';
import type { WorldTables } from '../tables/WorldTables';
import { type Counters, countUp } from './counters';
import { PlayerRecord } from './PlayerRecord';

/** How often each gift code was used. */
export class VentrelExchangeCodeData extends PlayerRecord<{ exchangeCodes: Counters }> {
  gameKey = `${GameConfig.AppCacheName}ExchangeCodeData`;
  override aliseMap: Record<string, string> = { exchangeCodes: 'i' };

  createData(): { exchangeCodes: Counters } {
    return { exchangeCodes: {} };
  }

  getTimeByKey(key: string): number {
    return this.data.exchangeCodes[key] ?? 0;
  }

  addTimeByKey(key: string, n = 1): void {
    countUp(this.data.exchangeCodes, key, n);
    this.saveNow();
  }

  /**
   * Uses up a code of a world as typed. Answers with the gift, which the caller pays, or with the text that tells why not.
   */
  redeem(typed: string, tables: WorldTables = mainWorld.tables): GiftRow | string {
    const code = typed.trim();
    if (!code) return '礼包码不能为空';
    const gift = tables.getCode(code);
    if (!gift) return '礼包码不存在';
    const now = engine.now();
    if (gift.begin_time && now < timeOf(gift.begin_time)) return '礼包码暂不可用';
    if (gift.end_time && now > timeOf(gift.end_time)) return '礼包码已过期';
    const key = codeKey(code);
    if (gift.exchange_time && this.getTimeByKey(key) >= gift.exchange_time) return '礼包码已达到最大领取次数';
    this.addTimeByKey(key);
    return gift;
  }
}

export const codeKey = (code: string): string => `gift_${code.toLowerCase()}`;

/** The player's own time; with dashes a date alone would count as universal time. */
const timeOf = (text: string): number => new Date(text.replaceAll('-', '/')).getTime();
