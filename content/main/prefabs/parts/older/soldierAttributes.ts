import type { IconName } from '@content/interface/draw/icons';
import { button, icon, inLine, panel, picture, row, stretched, text } from '@content/interface/kit';
import { at, type ComponentClass, Layout, type NodeDesc, node, part } from '@/engine';
import { BaseButton } from '@/framework';
import type { AttributePanel } from '@/worlds/shared/soldiers/AttributePanel';
import { panelGround } from '../panelGround';
import { soldierHead } from '../soldierPanel';

const PIPS = 10;
const SLOTS = ['role1', 'role2', 'role3'];
const ROWS: [name: string, sign: IconName][] = [
  ['ndLevelHp', 'heart'],
  ['ndLevelAtt', 'sword'],
  ['ndLevelCri', 'star'],
  ['ndLevelDodge', 'hourglass'],
];

const soldier = (name: string, i: number): NodeDesc =>
  row(
    { name, w: 214, h: 300, x: (i - 1) * 226, y: 230 },
    stretched('frame/chosen', { name: 'ndSelect', w: 226, h: 312, active: false }),
    soldierHead('head', 0, 1.15, false),
    text({ name: 'labName', size: 26, style: 'ink', y: 122, w: 190 }),
    node(
      'ndLock',
      {},
      icon('lock', { size: 62, y: 12 }),
      button({ name: 'btnLock', w: 176, y: -106 }, price('Layout', 'coin')),
    ),
  );

const price = (name: string, sign: IconName, label = 'labNum', x = 0): NodeDesc =>
  inLine({ name, x, y: 4, gap: 6 }, icon(sign, { size: 40 }), text({ name: label, text: '0', size: 30 }));

const attribute = ([name, sign]: (typeof ROWS)[number], i: number): NodeDesc =>
  row(
    { name, w: 668, h: 116, y: -20 - 130 * i },
    icon(sign, { size: 62, x: -280 }),
    node(
      'Layout1',
      { w: 300, h: 20, x: -82, y: -24 },
      part(Layout, { type: 'horizontal', spacingX: 6 }),
      Array.from({ length: PIPS }, (_, pip) => picture('bar/white', { name: `pip${pip + 1}`, w: 24, h: 14 })),
    ),
    text({ name: 'labInfo', size: 25, style: 'ink', align: 'left', x: -232, y: 22, w: 400 }),
    price('Layout2', 'gem', 'labDiam', 250),
    part(BaseButton, { transition: 'scale', invertTime: 0.1 }),
  );

/** Soldiers, and what diamonds make of them. */
export const soldierAttributes = (name: string, controller: ComponentClass<AttributePanel>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    panelGround(),
    panel({ w: 716, h: 1000, y: -30, title: '士兵' }),
    SLOTS.map(soldier),
    ROWS.map(attribute),
    part(controller, {
      ndRoleInfo: SLOTS.map((slot) => at(slot)),
      ...(Object.fromEntries(ROWS.map(([row]) => [row, at(row)])) as object),
    }),
  );
