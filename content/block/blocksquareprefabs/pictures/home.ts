import { toy } from '@content/block/blocksquaregrids/art/blocks';
import { SHAPES, sizeOf } from '@content/block/blocksquaregrids/sizes';
import { picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

/** The animals that wait on the start button, by their levels. */
export default Object.fromEntries(
  [1, 2, 3, 5].flatMap((level) => {
    const { w, h } = sizeOf(SHAPES[level - 1]!);
    const at = (mood: 'awake' | 'shout') => picture(w, h, toy(level, mood), { page: 'home' });
    return [
      [`home/toy${level}`, at('awake')],
      [`home/toy${level}-shout`, at('shout')],
    ];
  }),
) as Record<string, Picture>;
