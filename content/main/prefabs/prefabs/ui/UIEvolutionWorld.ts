import { box, button, icon, kitPicture, plate, text } from '@content/interface/kit';
import { EvolutionWorld } from '@/app/EvolutionWorld';
import { at, Layout, type NodeDesc, node, part, pic, prefab, Sprite } from '@/engine';

const WORLDS = [1, 2, 3, 4];
const picture = (name: string) => pic('prefabs', `world/${name}`);
const LEFT = -316;

const item = (): NodeDesc =>
  node(
    'item',
    { w: 694, h: 224 },
    part(Sprite, { frame: picture('1'), sizeMode: 'custom' }),
    node('seltag', { w: 720, h: 234, y: 2.5 }, part(Sprite, { frame: picture('here'), sizeMode: 'custom' })),
    text({ name: 'name', size: 42, align: 'left', x: LEFT, y: 52, w: 280 }),
    text({ name: 'lbltime', size: 28, align: 'left', x: LEFT, y: 2, w: 250 }),
    text({ name: 'lblage', size: 28, align: 'left', x: LEFT, y: -38, w: 250 }),
    plate({ name: 'btnWorld', look: 'own', w: 172, x: 234, y: -40, key: '当前世界' }),
    button({ name: 'btnEnter', w: 160, x: 240, y: -34, key: '进入' }),
    node(
      'lock',
      { h: 50, x: LEFT, y: -40, ax: 0 },
      part(Sprite, { frame: kitPicture('plate/counter-small'), type: 'sliced', sizeMode: 'custom' }),
      part(Layout, { type: 'horizontal', spacingX: 6, padLeft: 10, padRight: 22, resize: 'container' }),
      icon('lock', { size: 40 }),
      text({ size: 25 }),
    ),
  );

export default prefab(() =>
  node(
    'UIEvolutionWorld',
    { w: 750, h: 1000 },
    part(EvolutionWorld, { ndList: at('list'), bgImg: WORLDS.map((id) => picture(String(id))) }),
    box('list', { w: 694, h: 968, y: -18 }, part(Layout, { type: 'vertical', spacingY: 14 }), item()),
  ),
);
