import type { Checks } from '@tools/build/types';
import { bedtime } from '../bedtime';

export default { GameJsonCfg: bedtime };

/** Every gift can be drawn, seen and read. */
export const checks: Checks = function* (content) {
  const { buffTypeCfg, buffPoolCfg, levelCfg } = bedtime;
  for (const { id, icon, qualityBezel, buffName, buffCopy } of buffTypeCfg) {
    for (const path of [`buff/${icon}`, `board/${qualityBezel}`])
      if (!content.has('frame', 'rsd_picture', path)) yield `gift ${id} has no picture '${path}'`;
    for (const text of [buffName, buffCopy]) if (!content.text(text)) yield `gift ${id}: '${text}' isn't translated`;
  }
  const known = new Set(buffTypeCfg.map(({ id }) => id));
  for (const { id, buffPool } of buffPoolCfg)
    for (const gift of buffPool) if (!known.has(gift)) yield `pool ${id} has no gift ${gift}`;
  for (const { id, treasureType } of levelCfg)
    for (const pool of treasureType?.split(',') ?? [])
      if (!buffPoolCfg.some((row) => String(row.id) === pool)) yield `piece ${id} names pool ${pool}, which is missing`;
};
