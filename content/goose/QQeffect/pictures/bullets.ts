import { boxAround } from '@content/figures/bounds';
import { gooseSoldierLook } from '@content/figures/geese/index';
import { put } from '@content/figures/paint';
import type { Picture } from '@tools/build/types';

/** Figures on the lane are drawn at this share of their size. */
const ON_LANE = 0.62;

const bullets: Record<string, Picture> = {};
for (let n = 1; n <= 18; n++) {
  const look = gooseSoldierLook(n);
  if (!look.bullet) continue;
  const art = put(look.bullet(look), 0, 0, 0, ON_LANE);
  const { w, h } = boxAround(art);
  bullets[`bullet/role${n}`] = { svg: put(art, w / 2, h / 2), w, h, scale: 1 / ON_LANE };
}
export default bullets;
