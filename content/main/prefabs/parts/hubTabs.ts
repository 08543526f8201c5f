import type { IconName } from '@content/interface/draw/icons';
import { stretched, tab } from '@content/interface/kit';
import { type NodeDesc, node, part, ToggleGroup, Widget } from '@/engine';
import { HubTabBar } from '@/worlds/shared/hub/HubTabBar';
import { HubTab } from '@/worlds/shared/hub/HubWorld';

const TABS: [HubTab, IconName, string][] = [
  [HubTab.Soldiers, 'helmet', '士兵'],
  [HubTab.Dungeons, 'cave', '地牢'],
  [HubTab.Home, 'home', '主页'],
  [HubTab.Cards, 'cards', '卡牌'],
  [HubTab.Worlds, 'globe', '世界'],
];

/** The tab bar of a hub, "ndBottom". Its wood goes on below the window, so that nothing gapes when it swings up. */
export const hubTabs = (): NodeDesc =>
  node(
    'ndBottom',
    { w: 750, h: 130 },
    part(Widget, { bottom: 0, centerX: 0 }),
    part(ToggleGroup),
    part(HubTabBar),
    stretched('tabs/bar', { name: 'wood', w: 774, h: 230, y: -38 }),
    TABS.map(([name, icon, key]) => tab({ name, icon, key, checked: name === HubTab.Home })),
  );
