import type { IconName } from '@content/interface/draw/icons';
import { badge, box, icon, priceButton, row, text } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, node, part, Widget } from '@/engine';
import { TopEdge } from '@/worlds/shared/hub/TopEdge';
import type { FacilityPanel } from '@/worlds/shared/soldiers/FacilityPanel';
import { FacilityRow } from '@/worlds/shared/soldiers/FacilityRow';
import { type Facility, facilities } from '@/worlds/shared/soldiers/facilities';
import { RecruitCard } from '@/worlds/shared/soldiers/RecruitCard';
import { SoldierHead } from '@/worlds/shared/soldiers/SoldierHead';
import { Spread } from '@/worlds/shared/soldiers/Spread';
import { panelGround } from './panelGround';
import { ageFields, ages, soldierHead } from './soldierPanel';

const TILE = { w: 343, h: 130 };
const BUTTON = { w: 200, x: 48, y: -22 };
const CARD = { w: 224, h: 214 };
const SIGNS: Record<Facility, IconName> = { food: 'meat', base: 'heart', coin: 'coin', diamond: 'gem' };
const SLOTS = [1, 2, 3];

const recruit = (slot: number): NodeDesc =>
  row(
    { name: `recruit${slot}`, ...CARD, x: (slot - 2) * 239 },
    soldierHead('head', 0, 1, true),
    text({ name: 'labName', size: 24, style: 'ink', y: -74, w: CARD.w - 24 }),
    box('ndLock', {}, priceButton({ name: 'btnLock', w: 172, y: -78, size: 28, height: 56 })),
    part(RecruitCard, {
      labName: at('labName', Label),
      head: at('head', SoldierHead),
      ndLock: at('ndLock'),
      btnLock: at('ndLock/btnLock'),
      labPrice: at('ndLock/btnLock/layout/text', Label),
    }),
  );

/** Two stand beside each other. */
const facility = (what: Facility, i: number): NodeDesc =>
  row(
    { name: what, ...TILE, x: i % 2 ? 179 : -179 },
    icon(SIGNS[what], { name: 'sign', size: 66, x: -118, y: -20 }),
    text({ name: 'labName', size: 24, style: 'ink', align: 'left', x: -154, y: 41, w: 206 }),
    text({ name: 'labInfo', size: 24, style: 'gain', align: 'right', x: 154, y: 41, w: 98 }),
    // At rest it would hear how a finger comes, but not how it goes.
    priceButton({ name: 'btnUp', ...BUTTON, size: 33, scale: 0.86, rest: 0 }),
    badge({ name: 'fulltag', colour: 'gold', w: 110, x: BUTTON.x, y: BUTTON.y, key: 'MAX', active: false }),
    part(FacilityRow, {
      what,
      labName: at('labName', Label),
      labInfo: at('labInfo', Label),
      btnUp: at('btnUp'),
      labPrice: at('btnUp/layout/text', Label),
      sign: at('sign'),
      fulltag: at('fulltag'),
    }),
  );

/** The soldier tab of a hub whose battles sell soldiers for food, "ndGearAgeInfo"; `more` stands below the rows. */
export const facilityPanel = (panel: ComponentClass<FacilityPanel>, ...more: NodeDesc[]): NodeDesc =>
  node(
    'ndGearAgeInfo',
    { w: 750, h: 1334, active: false },
    part(Widget, { left: 0, right: 0, top: 0, bottom: 0 }),
    panelGround(),
    node('top', {}, part(TopEdge, { distance: 112 })),
    ages(),
    box('recruits', { h: CARD.h }, SLOTS.map(recruit)),
    facilities.map(facility),
    more,
    part(Spread, {
      pieces: [at('ages'), at('recruits'), ...[...facilities, ...more.map(({ name }) => name)].map((name) => at(name))],
      above: at('top', TopEdge),
      below: 144,
      widest: 30,
    }),
    part(panel, {
      ...ageFields(),
      recruits: SLOTS.map((slot) => at(`recruits/recruit${slot}`, RecruitCard)),
      rows: facilities.map((what) => at(what, FacilityRow)),
    }),
  );
