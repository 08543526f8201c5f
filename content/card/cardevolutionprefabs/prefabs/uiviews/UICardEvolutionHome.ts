import { box, counter, kitPicture } from '@content/interface/kit';
import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { battleView, corner } from '@content/main/prefabs/parts/battleView';
import { dungeonPanel } from '@content/main/prefabs/parts/dungeonPanel';
import { facilityPanel } from '@content/main/prefabs/parts/facilityPanel';
import { cardPanel } from '@content/main/prefabs/parts/gifts/cardPanel';
import { type HubButton, homeFields, homeScreen, hubButtons } from '@content/main/prefabs/parts/homeScreen';
import { backdrop } from '@content/main/prefabs/parts/hubScene';
import { at, Label, type NodeDesc, node, Particles, part, pic, prefab, Skeleton, Sprite } from '@/engine';
import { CardEvolutionGameCtrl } from '@/worlds/card/battle/CardEvolutionGameCtrl';
import { CardEvolutionGameTopInfoCtrl } from '@/worlds/card/battle/CardEvolutionGameTopInfoCtrl';
import { CardHouse } from '@/worlds/card/hub/CardHouse';
import { LooseCard } from '@/worlds/card/hub/LooseCard';
import { UICardEvolutionAgeInfoCtrl } from '@/worlds/card/hub/UICardEvolutionAgeInfoCtrl';
import { UICardEvolutionDrawCardCtrl } from '@/worlds/card/hub/UICardEvolutionDrawCardCtrl';
import { UICardEvolutionDungeonsNewCtrl } from '@/worlds/card/hub/UICardEvolutionDungeonsNewCtrl';
import { UICardEvolutionHome } from '@/worlds/card/hub/UICardEvolutionHome';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { felt, foodFields, foodPanel } from '../../parts/foodPanel';
import { footOf, LEAF, type Leaning, LOOSE } from '../../sizes';

const BATTLE = 'EvoluGameCtrl';
const LEFT = ['btnSign', 'btnTruntable', 'btnProp'] satisfies HubButton[];
const RIGHT = ['btnSetting', 'btnMainLine', 'btnOffLine'] satisfies HubButton[];
/** How much higher than in the main world the lane stands. */
const LIFT = 174;
/** Foot and top of the house of cards. */
const HOUSE = { foot: -287, height: 620, top: 502 };

const figure = (name: string, x: number, y: number): NodeDesc => node(name, { x, y, scale: 0.62 }, part(Skeleton));

const frame = (name: string) => pic('cardevolutionprefabs', `home/${name}`);

const loose = (card: Leaning, i: number): NodeDesc => {
  const foot = footOf(card);
  const middle = LEAF.middle(card.way);
  return node(
    `loose${i + 1}`,
    { x: foot.x + middle.x, y: foot.y + middle.y },
    part(Sprite, { frame: frame(`loose${i + 1}`), sizeMode: 'raw' }),
    part(LooseCard, { way: card.way, ground: at('../../../ground'), dust: at('../../../ground/dust', Particles) }),
  );
};
const dust = (): NodeDesc =>
  node(
    'dust',
    {},
    part(Particles, {
      frame: kitPicture('confetti/white'),
      ...{ burst: 14, duration: 0.1, capacity: 14, life: [0.35, 0.7], speed: [40, 130], direction: [10, 170] },
      ...{ spin: [-90, 90], scale: [0.9, 1.7], alpha: [0.8, 0], colors: [0xfff0da, 0xe9cfa4], area: { x: 110, y: 10 } },
      gravity: { x: 0, y: -120 },
    }),
  );

/** The landscape, the house of cards, and soldiers who pass their time. */
const landscape = (): NodeDesc[] => [
  backdrop(),
  node(
    'house',
    {},
    node(
      'tower',
      { y: HOUSE.foot },
      box('loose', {}, LOOSE.map(loose)),
      node('cards', { y: HOUSE.height / 2 }, part(Sprite, { frame: frame('tower'), sizeMode: 'raw' })),
      figure('balancing', 8, HOUSE.top),
    ),
    box('ground', { y: HOUSE.foot - 6 }, dust()),
    box('idlers', {}, figure('left', -90, -468 + LIFT), figure('right', 90, -476 + LIFT)),
    part(CardHouse, {
      tower: at('tower'),
      balancing: at('tower/balancing', Skeleton),
      cards: LOOSE.map((_, i) => at(`tower/loose/loose${i + 1}`, LooseCard)),
      battle: at(`../${BATTLE}`, CardEvolutionGameCtrl),
      figures: ['idlers/left', 'tower/balancing', 'idlers/right'].map((path) => at(path, Skeleton)),
    }),
  ),
];

const infoBar = (): NodeDesc =>
  node(
    'info',
    {},
    counter({ name: 'gold', icon: 'coin', x: -264, w: 133, small: true, names: { icon: 'icon', text: 'text' } }),
    part(CardEvolutionGameTopInfoCtrl, { lblGold: at('gold/text', Label), ndGoldIcon: at('gold/icon') }),
  );

const battle = (): NodeDesc =>
  battleView({
    name: BATTLE,
    Ctrl: CardEvolutionGameCtrl,
    lift: LIFT,
    start: -424,
    bosses: { hasNumber: true },
    machine: felt(),
    panels: [infoBar(), foodPanel()],
    corners: corner(part(TopEdge, { distance: 70 })),
    fields: { ...foodFields(), GameTopInfoCtrl: at('info', CardEvolutionGameTopInfoCtrl) },
  });

export default prefab(() =>
  dress(
    CARDS,
    homeScreen(
      'UICardEvolutionHome',
      {
        landscape: landscape(),
        battle: battle(),
        left: LEFT,
        right: RIGHT,
        panels: [
          dungeonPanel(UICardEvolutionDungeonsNewCtrl),
          facilityPanel(UICardEvolutionAgeInfoCtrl),
          cardPanel(UICardEvolutionDrawCardCtrl),
        ],
      },
      part(UICardEvolutionHome, {
        ...homeFields(BATTLE, CardEvolutionGameCtrl),
        ndDrawCard: at('ndDrawCard'),
        bg2: at('house/idlers'),
        ...hubButtons('left', LEFT),
        ...hubButtons('right', RIGHT),
      }),
    ),
  ),
);
