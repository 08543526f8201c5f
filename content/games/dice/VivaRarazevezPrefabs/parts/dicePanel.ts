import { EDGE, LIFT } from '@content/games/shared/lanegames/sizes';
import { box, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Skeleton, type SkeletonData, Sprite, skel } from '@/engine';
import { BaseButton } from '@/framework';
import { VivaRarazevezGameDownInfoCtrl } from '@/games/dice/VivaRarazevezGameDownInfoCtrl';
import { LANE } from '@/lane';

const picture = (path: string) => pic('VivaRarazevezPrefabs', path);
/** All dice of an age are alike. Those of later ages come when somebody gets there. */
const firstLooks = (): SkeletonData[] => [0, 0, 0].map(() => skel('VivaRarazevezPrefabs', 'dice/age1'));

const DICE = { x: [-236, 0, 236], y: -256 } as const;
const CLOCK = { x: 0, y: -522 };

const die = (x: number, i: number): NodeDesc =>
  node(
    `spDice${i + 1}`,
    { x, y: DICE.y },
    part(Skeleton, { data: firstLooks()[0], skin: 'touzi_skin_1', autoplay: 'sleep' }),
  );

/** The alarm clock: "sprPro" fills its dial, and a full one wakes everybody. */
const alarmClock = (): NodeDesc =>
  node(
    'btnDice',
    { ...CLOCK, w: 240, h: 260 },
    part(BaseButton, { transition: 'scale' }),
    node('ring', { y: 8, active: false }, part(Sprite, { frame: picture('clock/ring') })),
    node('body', {}, part(Sprite, { frame: picture('clock/body') })),
    node(
      'sprPro',
      { scaleX: -1 },
      part(Sprite, { frame: picture('clock/fill'), type: 'filled', fillDir: 'radial', fillStart: 0.25, fillRange: 1 }),
    ),
    node('ticks', {}, part(Sprite, { frame: picture('clock/ticks') })),
    text({ name: 'text', key: '起床', size: 40, w: 138 }),
  );

/** The bed under the lane: three dice, the alarm clock, what happens when three are alike. */
export const dicePanel = (): NodeDesc =>
  box(
    'ndBottom',
    {},
    part(VivaRarazevezGameDownInfoCtrl, {
      labTime: at('../enemyClock/labTime', Label),
      spDice1: at('spDice1', Skeleton),
      spDice2: at('spDice2', Skeleton),
      spDice3: at('spDice3', Skeleton),
      spDiceList: firstLooks(),
      spDiceEff: [at('spDiceEff', Skeleton)],
      sprPro: at('btnDice/sprPro', Sprite),
      btnDice: at('btnDice'),
      ring: at('btnDice/ring'),
      dents: [1, 2, 3].map((i) => at(`dent${i}`)),
      gate: { x: -LANE.gateX, y: LANE.gateY + LIFT },
    }),
    node('bed', { y: EDGE - 432 }, part(Sprite, { frame: picture('bed'), sizeMode: 'raw' })),
    DICE.x.map((x, i) => node(`dent${i + 1}`, { x, y: DICE.y - 88 }, part(Sprite, { frame: picture('dent') }))),
    alarmClock(),
    DICE.x.map(die),
    node('spDiceEff', { y: DICE.y }, part(Skeleton, { data: skel('VivaRarazevezPrefabs', 'triple') })),
  );
