import { LEVELS, levelTitle } from '@content/main/configs/levels';
import type { Texts } from '../../tools/build/types';

/** Texts that count. */
const DAYS = ['一', '二', '三', '四', '五', '六', '七'];

const levels = Array.from({ length: LEVELS }, (_, i) => [
  levelTitle(i + 1),
  { en: `Level ${i + 1}`, jp: `ステージ${i + 1}` },
]);
const days = DAYS.map((day, i) => [`第${day}天`, { en: `Day ${i + 1}`, jp: `${i + 1}日目` }]);

export default Object.fromEntries([...levels, ...days]) as Texts;
