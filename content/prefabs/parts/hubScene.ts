import { at, BlockInput, Label, type NodeDesc, node, part, Skeleton, Sprite } from '@/engine';
import { HomeGear } from '@/worlds/main/hub/HomeGear';
import { SpeechBubble } from '@/worlds/main/hub/SpeechBubble';
import { VentrelMainAni } from '@/worlds/main/hub/VentrelMainAni';
import { VentrelMainSoldierWalker } from '@/worlds/main/hub/VentrelMainSoldierWalker';
import { box, type Place, picture, stretched, text } from '../../interface/kit';
import { cloud, sky } from '../../load/ageWheel';

// What lives on the home screen while nobody fights. Every factory takes the path of the node that it will be added to.

const inside = (parent: string) => (path: string) => [parent, path].filter(Boolean).join('/');

/** What somebody says; the node's place is the tip of the tail. */
function speech(parent: string, name: string, options: Place & { offset?: number } = {}): NodeDesc {
  const path = inside(inside(parent)(name));
  return node(
    name,
    options,
    stretched(
      'bubble/body',
      { name: 'body', w: 200, h: 62, y: 52 },
      text({ name: 'words', size: 24, style: 'ink', y: 3 }),
    ),
    picture('bubble/tail', { w: 44, h: 38, x: 2, y: 16 }),
    part(SpeechBubble, {
      label: at(path('body/words'), Label),
      body: at(path('body')),
      offset: options.offset ?? 0,
    }),
  );
}

const GEAR = 356;
/** The great gear and whoever walks on it. */
export function greatGear(parent = ''): NodeDesc {
  const path = inside(inside(parent)('greatGear'));
  return node(
    'greatGear',
    {},
    picture('home/gear', { name: 'gear', w: GEAR, h: GEAR }),
    node('walker', { x: -4, scale: 0.66 }, part(Skeleton)),
    speech(inside(parent)('greatGear'), 'speech', { x: 14, y: 282, offset: 60 }),
    part(HomeGear, {
      gear: at(path('gear')),
      walker: at(path('walker'), Skeleton),
      bubble: at(path('speech')),
      words: at(path('speech/body/words'), Label),
      lines: ['这轮子到底通向哪儿？', '三千年了还是这座山', '谁能让它停一下？', '今天走了一万步！'],
    }),
  );
}

const WALKER = 0.8;
/** "animation": the soldiers on the path. */
export function walkers(parent = ''): NodeDesc {
  const path = inside(inside(parent)('animation'));
  const walker = path('ndSoldier');
  return node(
    'animation',
    {},
    box('ndRoots'),
    node(
      'ndSoldier',
      { active: false },
      picture('effect/shadow', { w: 74, h: 17 }),
      node('skeAni', { scale: WALKER }, part(Skeleton)),
      speech(walker, 'nodeTips', { active: false }),
      part(VentrelMainSoldierWalker, {
        skeAni: at(`${walker}/skeAni`, Skeleton),
        nodeTips: at(`${walker}/nodeTips`),
        lblText: at(`${walker}/nodeTips/body/words`, Label),
      }),
    ),
    part(VentrelMainAni, { ndSoldier: at(walker), ndRoots: at(path('ndRoots')) }),
  );
}

/** The quiet ground of the panels; it covers the home screen and keeps touches from it. */
export const panelGround = (): NodeDesc =>
  node(
    'ground',
    { w: 750, h: 3000 },
    box('air', { y: -300, scale: 1.5 }, sky()),
    box('clouds', { opacity: 120 }, cloud('cloud', -290, 500, 0.9), cloud('cloud', 270, 560, 1.1)),
    part(BlockInput),
  );

/** The landscape, which the age of the level gives its picture. */
export const landscape = (name: string): NodeDesc => node(name, {}, part(Sprite));
