/*
 * Checks the guide that leads over the hub, on a hub built by hand from just the nodes the guide
 * looks for. The game screen is closed first, since this guide belongs outside a battle.
 */
import { beforeEach, expect, it } from 'vitest';
import { Button, engine, Node, Toggle, ToggleGroup } from '@/engine';
import { EventMgr, UIMgr } from '@/framework';
import { GuideGearHome } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { emVentrelEvent, emVentrelUIID, type PlayerMgr } from '@/player';
import { openBoard, tap } from '../testing/openBoard';
import { MainBoard } from './MainBoard';

let player: PlayerMgr;
beforeEach(async () => {
  ({ player } = await openBoard());
  UIMgr.getInstance().closeById(emVentrelUIID.game);
});

it('leads from the soldiers to the next battle', async () => {
  const hub = UIMgr.getInstance().getUIRoot().addChild(new Node('hub'));
  // Walks along the path and creates what is missing, so the two toggles end up under the same
  // ndBottom and its ToggleGroup. Size and height are set on the last node alone.
  const place = (parent: Node, path: string, y: number): Node => {
    const node = path.split('/').reduce((at, name) => at.getChildByName(name) ?? at.addChild(new Node(name)), parent);
    node.setSize(100, 60);
    node.y = y;
    return node;
  };
  const seen: string[] = [];
  place(hub, 'ndBottom', 0).addComponent(ToggleGroup);
  const soldiers = place(hub, 'ndBottom/ToggleGear', -500).addComponent(Toggle);
  const battle = place(hub, 'ndBottom/Toggle3', -300).addComponent(Toggle);
  const upgrade = place(hub, 'root/ndGearAgeInfo/roles/RoleItem/btn', 100).addComponent(Button);
  const start = place(hub, 'EvoluGameCtrl/ndPreDown/btnStart', 300).addComponent(Button);
  for (const button of [upgrade, start]) button.node.on('click', () => seen.push(button.node.name));
  // The component is added while the hub is off, so Board is set before it loads.
  hub.active = false;
  hub.addComponent(GuideGearHome).Board = MainBoard;
  hub.active = true;
  player.getGearGuideData().data.guides = [1, 2, 3, 4, 5, 6];

  EventMgr.getInstance().emit(emVentrelEvent.Guide_Home, 8);
  for (const button of [soldiers, upgrade, battle, start]) {
    await runHeadless(0.3);
    // A tap beside the shown button must neither click anything nor move the guide on; the tap on
    // the button itself does both.
    await tap({ x: 20, y: 1300 });
    await tap(button.node.worldPosition);
  }
  expect([soldiers.isChecked, battle.isChecked, seen]).toEqual([false, true, ['btn', 'btnStart']]);
  expect(UIMgr.getInstance().getUIById(emVentrelUIID.UIVentrelGuide)).toBe(null);

  // Asked for again after its end, the same guide must not come back.
  EventMgr.getInstance().emit(emVentrelEvent.Guide_Home, 8);
  await runHeadless(0.3);
  expect(UIMgr.getInstance().getUIById(emVentrelUIID.UIVentrelGuide)).toBe(null);
  expect(engine.errors).toEqual([]);
});
