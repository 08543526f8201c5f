import { text } from '@content/interface/kit';
import { at, Label, node, PolygonCollider, part, prefab, Sprite } from '@/engine';
import { DigEvolutionGoldItem } from '@/games/dig/DigEvolutionGoldItem';

export default prefab(() =>
  node(
    'goldItem',
    {},
    part(PolygonCollider),
    part(DigEvolutionGoldItem, {
      coll: at('', PolygonCollider),
      itemSprite: at('picture', Sprite),
      itemLabel: at('itemLabel', Label),
    }),
    node('picture', {}, part(Sprite, { sizeMode: 'raw' })),
    text({ name: 'itemLabel', size: 34, y: -2 }),
  ),
);
