import { node, part, pic, prefab } from '@/engine';
import { DigEvolutionRichText } from '@/games/dig/DigEvolutionRichText';

/** Every code once; no screen needs it yet. */
const SAMPLE = '\\b1 + 8\\0 = 9\\n\\cff9a92\\cx2\\0\\t\\iruby\\i \\u18\\0 \\d9\\0\\n\\fserif\\f= 18';

export default prefab(() =>
  node(
    'richText',
    { w: 420, h: 250 },
    part(DigEvolutionRichText, {
      ...{ string: SAMPLE, strokeWidth: 6, strokeColor: 0x3a2618, fontName: 'sans-serif' },
      pictures: { ruby: pic('DigEvolutionImgs', 'ore/ruby') },
    }),
  ),
);
