import type { Checks } from '@tools/build/types';
import type { laneGameTables } from './tables';

type Content = Parameters<Checks>[0];

/** Every gift can be drawn, seen and read. */
export function* checkLaneGame(content: Content, game: ReturnType<typeof laneGameTables>, pictures: string) {
  const { buffTypeCfg, buffPoolCfg } = game;
  for (const [id, row] of Object.entries(buffTypeCfg) as [string, Record<string, unknown>][]) {
    for (let age = 1; age <= 6; age++) {
      const [icon, text] = [String(row[`icon${age}`]), String(row[`buffCopy${age}`])];
      if (!content.has('frame', pictures, icon)) yield `gift ${id} has no picture '${icon}'`;
      if (!content.text(text)) yield `gift ${id}: '${text}' isn't translated`;
    }
  }
  for (const [pool, { buffPool }] of Object.entries(buffPoolCfg)) {
    for (const id of buffPool) if (!(id in buffTypeCfg)) yield `pool ${pool} has no gift ${id}`;
    const looks = buffPool.map((id) => buffTypeCfg[id]?.icon1);
    const twice = buffPool.filter((_, i) => looks.indexOf(looks[i]) !== i);
    if (twice.length) yield `pool ${pool}: ${twice} are no choice beside a better one of their kind`;
  }
}
