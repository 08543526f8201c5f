import {
  at,
  CircleCollider,
  type ComponentClass,
  type NodeDesc,
  node,
  part,
  pic,
  Skeleton,
  Sprite,
  type SpriteFrame,
} from '@/engine';
import { type ItemTroop, ItemTroopBoss, ItemTroopLong, ItemTroop as Melee } from '@/lane';
import { type Fighter, LANE, SHAPES } from '@/lane/layout';

const battlePic = (name: string): SpriteFrame => pic('interface', `effect/${name}`);

interface Unit {
  name: string;
  type: ComponentClass<ItemTroop>;
  size: number;
  reach: number;
  body: number;
  /** Width of the disc under the feet beside a person's. */
  disc?: number;
  /** What it shoots. */
  shot?: SpriteFrame;
}

/** What stands on the lane: the figure is put in by the battle, which knows the art cycle and the side. */
function unit({ name, type, size, reach, body, disc = 1, shot }: Unit): NodeDesc {
  return node(
    name,
    { w: 100, h: 100 },
    part(type, {
      spAni: at('body', Skeleton),
      ndHp: at('ndHp'),
      ndAtt: at('ndAtt', CircleCollider),
      ndAtted: at('ndAtted', CircleCollider),
      disc: at('disc', Sprite),
      discs: [battlePic('disc-own'), battlePic('disc-foe')],
      parachute: at('parachute'),
      ...(shot && { ndBullut: at('ndBullet') }),
    }),
    node('disc', { scale: size * disc }, part(Sprite)),
    node('parachute', { scale: 0.9, active: false }, part(Sprite, { frame: battlePic('parachute') })),
    node('body', { scale: size }, part(Skeleton)),
    node('ndAtt', {}, part(CircleCollider, { radius: reach })),
    node('ndAtted', {}, part(CircleCollider, { radius: body })),
    node('ndHp'),
    shot && node('ndBullet', { active: false }, part(Sprite, { frame: shot })),
  );
}

/** `effects`: the bundle of what it shoots. */
export function soldierUnit(id: number, fighter: Fighter, effects = 'effect'): NodeDesc {
  const shoots = fighter === 'ranged' || fighter === 'gun';
  return unit({
    name: `role${id}`,
    type: shoots ? ItemTroopLong : Melee,
    size: LANE.figure,
    disc: fighter === 'heavy' || fighter === 'gun' ? 1.7 : 1,
    shot: shoots ? pic(effects, `bullet/role${id}`) : undefined,
    ...SHAPES[fighter],
  });
}

export const bossUnit = (id: number): NodeDesc =>
  unit({ name: `boss${id}`, type: ItemTroopBoss, size: LANE.boss, disc: 3, ...SHAPES.boss });
