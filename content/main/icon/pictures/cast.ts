import { CAST } from '@content/figures/cast';
import type { Picture } from '@tools/build/types';

/** Who speaks in the story. */
export default Object.fromEntries(CAST.map((picture, i) => [`story/speaker${i}`, picture])) as Record<string, Picture>;
