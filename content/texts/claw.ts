import type { Texts } from '../../tools/build/types';

/** The claw machine. */
export default {
  抓: { en: 'Grab!', jp: 'つかむ' },
  '爪子提前 {0} 秒': { en: 'Ready {0} s sooner', jp: '{0}秒早く\nつかめる' },
  '下次 {0} 机会升级时代': { en: 'Next gifts: {0} chance of a new age', jp: '次の新時代 {0}' },
} satisfies Texts;
