import {
  at,
  CircleCollider,
  ClipPlayer,
  type ComponentClass,
  clip,
  type NodeDesc,
  node,
  part,
  pic,
  Skeleton,
  Sprite,
  type SpriteFrame,
} from '@/engine';
import { type ItemTroop, ItemTroopBoss, ItemTroopLong, ItemTroopSkin, ItemTroop as Melee } from '@/lane';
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
  /** Its body, if it isn't a figure; named "skin". */
  skin?: NodeDesc;
}

/** What stands on the lane: the figure is put in by the battle, which knows the art cycle and the side. */
function unit({ name, type, size, reach, body, disc = 1, shot, skin }: Unit): NodeDesc {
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
      ...(skin && { skinAni: at('skin', ItemTroopSkin) }),
    }),
    node('disc', { scale: size * disc }, part(Sprite)),
    node('parachute', { scale: 0.9, active: false }, part(Sprite, { frame: battlePic('parachute') })),
    node('body', { scale: size }, part(Skeleton)),
    skin,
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
    disc: fighter === 'heavy' || fighter === 'gun' ? 1.9 : 1.35,
    shot: shoots ? pic(effects, `bullet/role${id}`) : undefined,
    ...SHAPES[fighter],
  });
}

/** Drawn picture by picture: a model for units that are no figures. */
export const ghostUnit = (): NodeDesc =>
  unit({
    name: 'ghost',
    type: Melee,
    size: LANE.figure,
    ...SHAPES.melee,
    skin: node(
      'skin',
      { y: 52, scale: 1.3 },
      part(Sprite, { frame: battlePic('ghost') }),
      part(ClipPlayer, {
        clips: ['idle', 'move', 'attack', 'die'].map((name) => clip('Troop', `ghost/${name}`)),
        autoplay: true,
      }),
      part(ItemTroopSkin, { pictures: [battlePic('ghost'), battlePic('puff')], skinAniTimeSpeed: { attack: 1.2 } }),
    ),
  });

export const bossUnit = (id: number): NodeDesc =>
  unit({ name: `boss${id}`, type: ItemTroopBoss, size: LANE.boss, disc: 3, ...SHAPES.boss });
