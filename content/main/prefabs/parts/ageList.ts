import {
  backdrop,
  box,
  button,
  icon,
  kitPicture,
  listView,
  panel,
  picture,
  plate,
  ribbon,
  stretched,
  text,
  well,
} from '@content/interface/kit';
import {
  at,
  type ComponentClass,
  Label,
  type NodeDesc,
  node,
  Particles,
  part,
  Skeleton,
  Sprite,
  VirtualList,
} from '@/engine';
import { OpenAin } from '@/framework';
import { AgeCard } from '@/worlds/shared/soldiers/AgeCard';
import type { AgeList } from '@/worlds/shared/soldiers/AgeList';
import { AgeView } from '@/worlds/shared/soldiers/AgeView';
import { ageView } from './ageView';
import { confetti, sunbeams } from './resultScene';

const CARD = { w: 450, h: 780 };
/** From card to card; half of it hangs on each side of an item. */
const GAP = 70;
const WIDTH = CARD.w + GAP;
const VIEW = 392;
/** Where the soldiers stand. */
const STAGE = { w: 394, h: 196, y: -262 };

const connector = (name: string, x: number, isLit: boolean): NodeDesc =>
  node(
    name,
    { x, w: 58, h: isLit ? 24 : 34 },
    part(Sprite, {
      frame: kitPicture(isLit ? 'bar/yellow-24' : 'bar/track-24'),
      type: isLit ? 'filled' : 'sliced',
      sizeMode: 'custom',
    }),
  );
const LINES = [1, 2, 3, 4].map((n) => `ndLine${n}`);
const SIDE = WIDTH / 2 - 26;

const hero = (name: string, x: number): NodeDesc =>
  box(name, { x, y: -334 }, picture('effect/shadow', { w: 96, h: 20, y: 2 }), node('figure', {}, part(Skeleton)));
const HEROES = ['hero1', 'hero2', 'hero3'];

/** An age that is still to come: a gate in the dark. */
const gate = (): NodeDesc =>
  stretched(
    'row/sand',
    { name: 'ndLock', w: CARD.w + 9, h: CARD.h + 9 },
    stretched('panel/dark', { name: 'gate', w: VIEW, h: VIEW * 0.8, y: 205 }, icon('lock', { size: 116, y: 4 })),
    text({ key: '未解锁', size: 32, style: 'soft', y: -2, w: VIEW }),
  );

const age = (): NodeDesc =>
  box(
    'ndPass',
    {},
    panel({ ...CARD, bolts: false }),
    ageView({ name: 'ageView', w: VIEW, y: 205, size: 31 }),
    text({ name: 'labAge', size: 25, style: 'soft', y: -4, w: VIEW }),
    text({ name: 'labInfo', size: 27, style: 'ink', y: -78, w: VIEW - 10, h: 84, wrap: true }),
    well(STAGE),
  );

const item = (): NodeDesc =>
  node(
    'item',
    { w: WIDTH, h: 900 },
    connector('ndLine1', SIDE, false),
    connector('ndLine2', -SIDE, false),
    connector('ndLine3', SIDE, true),
    connector('ndLine4', -SIDE, true),
    gate(),
    age(),
    HEROES.map((name, i) => hero(name, (i - 1) * 130)),
    part(AgeCard, {
      ndLock: at('ndLock'),
      ndPass: at('ndPass'),
      view: at('ndPass/ageView', AgeView),
      labAge: at('ndPass/labAge', Label),
      labInfo: at('ndPass/labInfo', Label),
      heroes: HEROES.map((name) => at(`${name}/figure`, Skeleton)),
      lines: LINES.map((name) => at(name, Sprite)),
    }),
  );

/** The ages of a time line, side by side. */
export const ageList = (name: string, screen: ComponentClass<AgeList>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, {
      openAniType: OpenAin.Pop,
      btnClose: at('root/btnClose'),
      labTimeLine: at('root/ribbon/labTimeLine', Label),
      labLine: at('root/plate/labLine', Label),
      ndList: at('root/ndList', VirtualList),
      rays: at('root/rays'),
      confetti: at('root/burst/confetti', Particles),
    }),
    backdrop({ darkness: 214 }),
    box(
      'root',
      {},
      sunbeams({ active: false }),
      listView({ name: 'ndList', w: 750, h: 900, y: 6, direction: 1, gap: 0, pad: (750 - WIDTH) / 2 }, item()),
      ribbon({ w: 320, y: 505, textName: 'labTimeLine', key: '时代' }),
      plate({ textName: 'labLine', look: 'own', w: 210, y: 442 }),
      box(
        'burst',
        { y: -430 },
        confetti('confetti', {
          autoPlay: false,
          burst: 64,
          duration: 0.1,
          life: [1.6, 2.8],
          speed: [320, 820],
          direction: [30, 150],
          gravity: { x: 0, y: -760 },
          area: { x: 380, y: 20 },
        }),
      ),
      button({ name: 'btnClose', colour: 'blue', w: 250, y: -462, key: '返回' }),
    ),
  );
