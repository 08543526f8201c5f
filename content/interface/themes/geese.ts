import type { Theme } from './Theme';

/** A picnic: straw for wood, green cloth, biscuits for gears. "QQventrelimgs/pictures/theme.ts" draws it. */
export const PICNIC: Theme = {
  bundle: 'QQventrelimgs',
  pictures: new Set([
    ...['board/cell', 'board/cell-free', 'gear/gold', 'gear/gold-dish'],
    ...['gear/gold-thickness', 'gear/iron', 'gear/iron-dish', 'gear/iron-thickness'],
    ...['gear/pointer-arrow', 'gear/pointer-hub', 'gear/pointer-wheel', 'gear/strength'],
    ...['gear/strength-off', 'gear/strength-on', 'gear/strength-thickness', 'gear/strengthOff'],
    ...['gear/strengthOff-thickness', 'gear/tool', 'gear/tool-thickness'],
    ...['gear/wood', 'gear/wood-dish', 'gear/wood-thickness'],
    ...['icon/meat', 'icon/meat-large', 'machine/belt', 'machine/case'],
    ...['machine/chevron', 'panel/blueprint', 'panel/foot', 'panel/frame'],
    ...['panel/plain', 'plate/own', 'plate/sign', 'ribbon/blue-112'],
    ...['ribbon/blue-74', 'ribbon/stitch', 'tabs/bar'],
    ...['tabs/cell'],
  ]),
};
