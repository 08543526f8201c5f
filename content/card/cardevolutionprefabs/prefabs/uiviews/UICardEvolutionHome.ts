import { box, counter } from '@content/interface/kit';
import { CARDS } from '@content/interface/themes/cards';
import { dress } from '@content/interface/themes/dress';
import { battleView, corner } from '@content/main/prefabs/parts/battleView';
import { dungeonPanel } from '@content/main/prefabs/parts/dungeonPanel';
import { facilityPanel } from '@content/main/prefabs/parts/facilityPanel';
import { cardPanel } from '@content/main/prefabs/parts/gifts/cardPanel';
import { type HubButton, homeFields, homeScreen, hubButtons } from '@content/main/prefabs/parts/homeScreen';
import { at, Label, type NodeDesc, node, part, pic, prefab, Skeleton, Sprite } from '@/engine';
import { CardEvolutionGameCtrl } from '@/worlds/card/battle/CardEvolutionGameCtrl';
import { CardEvolutionGameTopInfoCtrl } from '@/worlds/card/battle/CardEvolutionGameTopInfoCtrl';
import { CardHouse } from '@/worlds/card/hub/CardHouse';
import { UICardEvolutionAgeInfoCtrl } from '@/worlds/card/hub/UICardEvolutionAgeInfoCtrl';
import { UICardEvolutionDrawCardCtrl } from '@/worlds/card/hub/UICardEvolutionDrawCardCtrl';
import { UICardEvolutionDungeonsNewCtrl } from '@/worlds/card/hub/UICardEvolutionDungeonsNewCtrl';
import { UICardEvolutionHome } from '@/worlds/card/hub/UICardEvolutionHome';
import { HubLandscape } from '@/worlds/shared/hub/HubLandscape';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import { felt, foodFields, foodPanel } from '../../parts/foodPanel';

const BATTLE = 'EvoluGameCtrl';
const LEFT = ['btnSign', 'btnTruntable', 'btnProp'] satisfies HubButton[];
const RIGHT = ['btnSetting', 'btnMainLine', 'btnOffLine'] satisfies HubButton[];
/** How much higher than in the main world the lane stands. */
const LIFT = 174;
/** Foot and top of the house of cards. */
const HOUSE = { foot: -287, height: 620, top: 502 };

const figure = (name: string, x: number, y: number): NodeDesc => node(name, { x, y, scale: 0.62 }, part(Skeleton));

/** The landscape, the house of cards, and soldiers who pass their time. */
const landscape = (): NodeDesc[] => [
  node('ndBg', {}, part(Sprite), part(HubLandscape)),
  node(
    'house',
    {},
    node(
      'tower',
      { y: HOUSE.foot },
      node(
        'cards',
        { y: HOUSE.height / 2 },
        part(Sprite, { frame: pic('cardevolutionprefabs', 'home/tower'), sizeMode: 'raw' }),
      ),
      figure('balancing', 8, HOUSE.top),
    ),
    box('idlers', {}, figure('left', -90, -468 + LIFT), figure('right', 90, -476 + LIFT)),
    part(CardHouse, {
      tower: at('tower'),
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
