import { box } from '@content/interface/kit';
import { lane, laneFields, laneFront } from '@content/main/prefabs/parts/lane';
import { bossBar } from '@content/main/Troop/bossBar';
import {
  at,
  type ComponentClass,
  type Item,
  Label,
  type NodeDesc,
  node,
  part,
  pic,
  Skeleton,
  Sprite,
  skel,
  Widget,
} from '@/engine';
import type { BaseCtrl } from '@/framework';
import type { LaneGameCtrl, Machine } from '@/games/lanegame/view/LaneGameCtrl';
import type { LaneGameScreen } from '@/games/lanegame/view/LaneGameScreen';
import type { LaneGameTop } from '@/games/lanegame/view/LaneGameTop';
import { TopRow } from '@/games/lanegame/view/TopRow';
import { type EvoluGameEffectCtrl, ItemHpBoss, LANE } from '@/lane';
import { LIFT } from '../sizes';
import { bossBanner, skillBanner } from './banners';
import { enemyClock, topRow } from './top';

const BANNER = 484;

const flash = (name: string, side: 1 | -1, lift: number): NodeDesc =>
  node(
    name,
    { x: side * LANE.gateX, y: lift - 320, active: false },
    part(Skeleton, { data: skel('lanegames', 'homeUp') }),
  );

export interface LaneGameParts {
  /** Its node, and the classes of screen, battle and top bar. */
  readonly name: string;
  readonly Screen: ComponentClass<LaneGameScreen>;
  readonly Ctrl: ComponentClass<LaneGameCtrl>;
  readonly Top: ComponentClass<LaneGameTop>;
  /** The landscape behind the lane. */
  readonly age: number;
  /** "ndBottom" with its component, and what belongs to it. */
  readonly machine: Item;
  readonly Machine: ComponentClass<BaseCtrl & Machine<never>>;
  readonly over?: Item;
  /** Stands beside the battle's node, in front of it. */
  readonly beside?: Item;
  /** How much higher than in the main world the lane stands. */
  readonly lift?: number;
  readonly Effects?: typeof EvoluGameEffectCtrl;
  /** What the battle's own class needs besides. */
  readonly fields?: object;
  /** "topRow" and what belongs to it, for games without levels and a clock. */
  readonly top?: readonly NodeDesc[];
}

const levelTop = (Top: ComponentClass<LaneGameTop>): NodeDesc[] => [
  // High enough for a boss of ours to stand below it.
  enemyClock({ y: 514 }),
  topRow(part(TopRow), part(Top, { lblExp: at('lblExp', Label), spExpBar: at('exp/bar', Sprite), ndBox: at('ndBox') })),
];

/** The screen of a small game: its lane above, its own machine below. */
export const laneGame = ({ lift = LIFT, ...parts }: LaneGameParts): NodeDesc => {
  const { name, Screen, Ctrl, Top, age, machine, Machine, over, beside, fields, top = levelTop(Top) } = parts;
  return node(
    name,
    { w: 750, h: 1334 },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    part(Screen, { ndMain: at('ndMain', Ctrl), ndTips: at('ndMain/ndTips'), ndTipsBoss: at('ndMain/ndTipsBoss') }),
    node(
      'ndMain',
      { w: 750, h: 1334 },
      part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
      part(Ctrl, {
        ...laneFields(),
        aniOurUp: at('aniOurUp', Skeleton),
        aniEnemyUp: at('aniEnemyUp', Skeleton),
        ndBossHp: at('ndBossHp', ItemHpBoss),
        btnPased: at('topRow/btnPased'),
        ndGame: at('ndBottom', Machine),
        GameTopInfoCtrl: at('topRow/top', Top),
        ...fields,
      }),
      node('ndBg', { y: lift }, part(Sprite, { frame: pic('map', `BG${age}`), sizeMode: 'raw' })),
      lane(lift, 'map', parts.Effects),
      laneFront(lift),
      flash('aniOurUp', -1, lift),
      flash('aniEnemyUp', 1, lift),
      machine,
      bossBar('ndBossHp', 480),
      top,
      skillBanner(BANNER),
      bossBanner(BANNER),
      box('over', {}, over),
    ),
    beside,
  );
};
