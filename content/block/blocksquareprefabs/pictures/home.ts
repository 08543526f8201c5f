import { toy } from '@content/block/blocksquaregrids/art/blocks';
import { SHAPES, sizeOf } from '@content/block/blocksquaregrids/sizes';
import { picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

/** The animals that wait on the start button. */
export default Object.fromEntries(
  SHAPES.flatMap((shape, i) => {
    const { w, h } = sizeOf(shape);
    const at = (mood: 'awake' | 'shout') => picture(w, h, toy(i + 1, mood), { page: 'home' });
    return [
      [`home/toy${i + 1}`, at('awake')],
      [`home/toy${i + 1}-shout`, at('shout')],
    ];
  }),
) as Record<string, Picture>;
