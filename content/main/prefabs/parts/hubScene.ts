import { box, type Place, picture, stretched, text } from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  type Item,
  Label,
  type NodeDesc,
  node,
  type PartDesc,
  part,
  Skeleton,
  Sprite,
} from '@/engine';
import { HomeGear } from '@/worlds/main/hub/HomeGear';
import { HubLandscape } from '@/worlds/shared/hub/HubLandscape';
import { SpeechBubble } from '@/worlds/shared/hub/SpeechBubble';
import type { Stroller } from '@/worlds/shared/hub/Stroller';
import type { Strollers } from '@/worlds/shared/hub/Strollers';

// The home screen's stage. Its nodes stand in the root of the hub's prefab.

const GEAR = 356;
/** How large the soldiers are who walk on the gear, and on the path. */
const FAR = 0.66;
const NEAR = 0.8;
const LINES = ['这轮子到底通向哪儿？', '三千年了还是这座山', '谁能让它停一下？', '今天走了一万步！'];

/** What somebody says; the node's place is the tip of the tail. `offset`: where the words would like to stand. */
const speech = (name: string, { offset = 0, ...place }: Place & { offset?: number } = {}): NodeDesc =>
  node(
    name,
    place,
    stretched(
      'bubble/body',
      { name: 'body', w: 200, h: 62, y: 52 },
      text({ name: 'words', size: 24, style: 'ink', y: 3 }),
    ),
    picture('bubble/tail', { w: 44, h: 38, x: 2, y: 16 }),
    part(SpeechBubble, { label: at('body/words', Label), body: at('body'), offset }),
  );

/** Whom "bg2" shows beside what passes by: a figure that stands at `y` and talks. */
export const homeFigure = (bubble: Place & { offset?: number }, figure: PartDesc, y = 0): Item[] => [
  node('walker', { x: -4, y, scale: FAR }, part(Skeleton)),
  speech('speech', bubble),
  figure,
];
/** What every such figure binds. */
export const figureFields = (lines: string[]) => ({
  figures: [at('walker', Skeleton)],
  bubble: at('speech'),
  words: at('speech/body/words', Label),
  lines,
});

/** The main world's great gear with its walker. */
export const gearInTheHills = (): Item[] => [
  picture('home/gear', { name: 'gear', w: GEAR, h: GEAR }),
  homeFigure({ x: 14, y: 272, offset: 60 }, part(HomeGear, { gear: at('gear'), ...figureFields(LINES) })),
];

/**
 * "ndBg", the age's landscape. The highest windows look over its edges: there its sky goes on mirrored, and its lowest
 * part comes again.
 */
export const backdrop = (fields: Partial<HubLandscape> = {}): NodeDesc =>
  node(
    'ndBg',
    {},
    part(Sprite),
    part(HubLandscape, fields),
    node('above', { y: 1649, scaleY: -1 }, part(Sprite)),
    node('below', { y: -156 }, part(Sprite, { type: 'filled', fillDir: 'vertical', fillRange: 157 / 1650 })),
  );

/** "ndBg" and, over it, "bg2": the age's landscape, what passes by in it, and what a world puts there. */
export const landscape = (...things: Item[]): NodeDesc[] => [
  backdrop({ life: at('../bg2', Skeleton) }),
  node('bg2', {}, part(Skeleton), things),
];

/** "animation": the soldiers on the path. */
export const walkers = (all: ComponentClass<Strollers>, one: ComponentClass<Stroller>, scale = NEAR): NodeDesc =>
  node(
    'animation',
    {},
    box('ndRoots'),
    node(
      'ndSoldier',
      { active: false },
      picture('effect/shadow', { w: 74, h: 17 }),
      node('skeAni', { scale }, part(Skeleton)),
      speech('nodeTips', { active: false }),
      part(one, {
        skeAni: at('skeAni', Skeleton),
        nodeTips: at('nodeTips'),
        lblText: at('nodeTips/body/words', Label),
      }),
    ),
    part(all, { ndSoldier: at('ndSoldier'), ndRoots: at('ndRoots') }),
  );
