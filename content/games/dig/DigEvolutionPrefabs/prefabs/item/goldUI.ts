import { stretched, text } from '@content/interface/kit';
import { at, Label, node, part, prefab, Sprite } from '@/engine';
import { DigEvolutionGoldUI } from '@/games/dig/DigEvolutionGoldUI';

export default prefab(() =>
  stretched(
    'panel/dark',
    { name: 'goldUI', w: 112, h: 52 },
    part(DigEvolutionGoldUI, { label: at('label', Label), sp: at('sp', Sprite) }),
    node('sp', { x: -30, w: 50, h: 50 }, part(Sprite, { sizeMode: 'custom' })),
    text({ name: 'label', size: 25, x: 20, w: 62 }),
  ),
);
