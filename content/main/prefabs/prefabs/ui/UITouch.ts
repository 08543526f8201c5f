import { box, iconPath, picture } from '@content/interface/kit';
import { at, node, part, pic, prefab, Sprite, Widget } from '@/engine';
import { UITouch } from '@/worlds/main/screens/UITouch';

const SPARKS = 6;
const touch = (name: string, size: number) =>
  node(name, { w: size, h: size }, part(Sprite, { frame: pic('foult', `touch/${name}`), sizeMode: 'custom' }));

export default prefab(() =>
  node(
    'UITouch',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    part(UITouch, { ndBg: at('ndBg'), touchNode: at('touch'), ndWait: at('wait') }),
    picture('bar/white', { name: 'ndBg', w: 750, h: 3000, opacity: 0 }),
    picture(iconPath('cog', 110), { name: 'wait', w: 110, h: 110, active: false }),
    box(
      'touch',
      { active: false },
      touch('ring', 120),
      Array.from({ length: SPARKS }, () => touch('spark', 34)),
    ),
  ),
);
