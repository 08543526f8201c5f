import type { Texts } from '../../tools/build/types';

/** What all small games say. */
export default {
  '选一个！': { en: 'Pick one!', jp: 'ひとつ選ぼう！' },
  下次更好: { en: 'Better one later', jp: '次はもっと良い' },
} satisfies Texts;
