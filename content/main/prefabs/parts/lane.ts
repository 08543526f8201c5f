import type { IconName } from '@content/interface/draw/icons';
import { bar, box, icon, kitPicture, text } from '@content/interface/kit';
import {
  at,
  type Item,
  Label,
  type NodeDesc,
  node,
  PolygonCollider,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
} from '@/engine';
import { EvoluCampType, EvoluGameEffectCtrl, ItemBase, LANE } from '@/lane';

// The battle lane without anything around it. Its two nodes stand beside each other, and wherever a view puts them: all
// places on the lane are seen from there. A machine may stand between them, so that soldiers come out in front of it.

const FOOT = -433;
const BASE = 0.96;

/** The building stands behind the lane, its name tells whose it is. */
const building = (side: 'own' | 'foe', homes: string): NodeDesc =>
  node(
    side,
    { x: side === 'own' ? -LANE.gateX : LANE.gateX, y: FOOT, scaleX: side === 'own' ? BASE : -BASE, scaleY: BASE },
    node('house', {}, part(Skeleton, { data: skel(homes, side === 'own' ? 'base' : 'baseEnemy') })),
    node('top', {}, part(Sprite)),
    node('cracks', { y: 88, active: false }, part(Sprite)),
  );

function base(side: 'own' | 'foe'): NodeDesc {
  const name = side === 'own' ? 'ndOurSideBase' : 'ndEnemyBase';
  const house = (child: string) => `../buildings/${side}/${child}`;
  const x = side === 'own' ? -LANE.gateX : LANE.gateX;
  const [half, low, high] = [LANE.baseHalf, LANE.baseBottom - FOOT, LANE.baseTop - FOOT];
  const outline = (width: number, height: number) => ({
    points: [
      { x: -width, y: low },
      { x: width, y: low },
      { x: width, y: height },
      { x: -width, y: height },
    ],
  });
  return node(
    name,
    { x, y: FOOT },
    node('ndAtted', {}, part(PolygonCollider, outline(half, high))),
    node('ndDoor', {}, part(PolygonCollider, outline(half * 0.4, 90))),
    node('ndOut', { y: LANE.gateY - FOOT }),
    part(ItemBase, {
      campType: side === 'own' ? EvoluCampType.OurSide : EvoluCampType.Enemy,
      sprDown: at(house('house'), Skeleton),
      sprTop: at(house('top'), Sprite),
      cracks: at(house('cracks'), Sprite),
      crackPictures: [pic('effect', 'crack1'), pic('effect', 'crack2')],
      ndAtted: at('ndAtted', PolygonCollider),
      ndDoor: at('ndDoor', PolygonCollider),
      ndOut: at('ndOut'),
      sprPro: at(`../../laneFront/hp/${side}/bar`, Sprite),
      labHp: at(`../../laneFront/hp/${side}/labHp`, Label),
    }),
  );
}

const baseHp = (side: 'own' | 'foe'): NodeDesc =>
  bar({
    name: side,
    x: side === 'own' ? -281 : 281,
    y: -144,
    w: 146,
    colour: side === 'own' ? 'blue' : 'red',
    label: 'labHp',
    active: false,
  });

const effectPicture = (name: string) => kitPicture(`effect/${name}`);
const flying = (name: string, what: IconName): NodeDesc => icon(what, { name, size: 64, active: false });

const effects = (Effects: typeof EvoluGameEffectCtrl): NodeDesc =>
  node(
    'ndEffectCtrl',
    {},
    flying('ndGoldAni', 'coin'),
    flying('ndDiamAni', 'gem'),
    flying('ndMuscleAni', 'meat'),
    flying('ndFoodAni', 'meat'),
    flying('ndScoreAni', 'star'),
    text({ name: 'ndLabAni', size: 58, active: false }),
    box('ndDieAni', { active: false }),
    part(Effects, {
      ndGoldAni: at('ndGoldAni'),
      ndDiamAni: at('ndDiamAni'),
      ndMuscleAni: at('ndMuscleAni'),
      ndFoodAni: at('ndFoodAni'),
      ndScoreAni: at('ndScoreAni'),
      ndLabAni: at('ndLabAni'),
      ndDieAni: at('ndDieAni'),
      pictures: {
        hit: effectPicture('hit'),
        crit: effectPicture('crit'),
        dust: effectPicture('dust'),
        ghost: effectPicture('ghost'),
      },
    }),
  );

/** Bases, units, shots and effects. `lift`: how much higher than in the main world the lane stands; `homes`: their bundle. */
export const lane = (lift = 0, homes = 'map', Effects = EvoluGameEffectCtrl): NodeDesc =>
  box(
    'lane',
    { y: lift },
    box('buildings', {}, building('own', homes), building('foe', homes)),
    base('own'),
    base('foe'),
    box('ndTroop'),
    box('ndBullet'),
    effects(Effects),
  );

/** Soldiers on their way to the lane, what covers them, and the hit points of the bases. */
export const laneFront = (lift = 0, ...cover: Item[]): NodeDesc =>
  box('laneFront', { y: lift }, box('ndRiders'), cover, box('hp', {}, baseHp('own'), baseHp('foe')));

/** Binds a `LaneCtrl` on the node to which both are added. */
export const laneFields = () => ({
  ndOurSideBase: at('lane/ndOurSideBase', ItemBase),
  ndEnemyBase: at('lane/ndEnemyBase', ItemBase),
  ndTroopRoot: at('lane/ndTroop'),
  ndBullet: at('lane/ndBullet'),
  ndEffectCtrl: at('lane/ndEffectCtrl', EvoluGameEffectCtrl),
  ndRiders: at('laneFront/ndRiders'),
});
