import { button } from '@content/interface/kit';
import { type NodeDesc, node } from '@/engine';
import { HERO_NAMES } from '../names';

/** Commands for testers: more of something for all heroes, or one more hero. Each button is named after its command. */
export const gmPanel = (last = 'fire', more: readonly string[] = []): NodeDesc =>
  node(
    'gmNode',
    { active: false },
    ['attack', 'speed', 'penerate', last, ...Object.keys(HERO_NAMES), ...more].map((word, i) =>
      button({
        name: word,
        colour: 'grey',
        height: 56,
        w: 130,
        text: word,
        x: (i % 5) * 145 - 290,
        y: 70 * Math.floor(i / 5),
      }),
    ),
  );
