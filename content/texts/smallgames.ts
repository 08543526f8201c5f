import type { Texts } from '../../tools/build/types';

/** What all small games say. */
export default {
  '选一个！': { en: 'Pick one!', jp: 'ひとつ選ぼう！' },
  '用时 {0}': { en: 'Done in {0}', jp: 'タイム {0}' },
  下次更好: { en: 'Wait for better', jp: '次に期待！' },
} satisfies Texts;
