import type { Picture } from '@tools/build/types';
import {
  dish,
  dropZone,
  enamel,
  fullBurst,
  gearBody,
  levelStars,
  MATERIAL,
  MATERIALS,
  mergeGlow,
  pin,
  pointerArrow,
  pointerHub,
  pointerWheel,
  socket,
  sparks,
  strengthBadge,
  TOOL,
  TOOLS,
  thickness,
  videoFlag,
} from '../draw/gears';
import { circle, fill, picture } from '../draw/svg';

const pictures: Record<string, Picture> = {
  'gear/energy': picture(66, 66, fill(circle(0, 0, 33), '#ffd23e'), { trim: false }),
  'gear/energy-tool': picture(60, 60, fill(circle(0, 0, 30), '#fff3d6'), { trim: false }),
  'gear/strength-on': picture(76, 76, strengthBadge(true)),
  'gear/strength-off': picture(76, 76, strengthBadge(false)),
  'gear/pointer-wheel': picture(100, 100, pointerWheel()),
  'gear/pointer-thickness': picture(100, 100, fill(circle(0, 0, 45), '#7a4a22', 'stroke="#3a2618" stroke-width="5"')),
  'gear/pointer-arrow': picture(130, 74, pointerArrow()),
  'gear/pointer-hub': picture(36, 36, pointerHub()),
  'gear/sparks': picture(84, 84, sparks()),
  'gear/pin': picture(44, 52, pin()),
  'gear/merge': picture(140, 140, mergeGlow()),
  'gear/burst': picture(100, 100, fullBurst()),
  'gear/video-flag': picture(134, 78, videoFlag()),
  'board/cell': picture(76, 78, socket(false)),
  'board/cell-free': picture(76, 78, socket(true)),
  'board/sell': picture(270, 96, dropZone(264, 90)),
};
for (const material of MATERIALS) {
  pictures[`gear/${material}`] = picture(128, 128, gearBody(material));
  pictures[`gear/${material}-thickness`] = picture(128, 128, thickness(material));
}
for (const material of ['wood', 'iron', 'gold'] as const) {
  pictures[`gear/${material}-dish`] = picture(76, 76, dish(MATERIAL[material].dish));
}
for (const level of [1, 2, 3]) pictures[`gear/stars-${level}`] = picture(16 * level + 10, 24, levelStars(level));
for (const tool of TOOLS) {
  pictures[`gear/tool-${tool}`] = picture(88, 88, enamel(TOOL[tool].enamel));
}
for (const made of Object.values(pictures)) made.page = 'battle';

export default pictures;
