/*
 * Runs a second game world on the same board code and checks that the two don't mix. MoonBoard
 * inherits from the test world but has renamed events and altered tables, and the prefabs are
 * built from classes that point to it. The test loads the view, starts a battle and listens under
 * both event names, so a soldier announced in the wrong world breaks the expected list of calls.
 */
import { box } from '@content/interface/kit';
import { gear, gearRole } from '@content/main/prefabs/parts/gear';
import * as parts from '@content/main/prefabs/parts/gearBoard';
import { expect, it, vi } from 'vitest';
import { engine, instantiate, type Node, Prefab, prefab, prefabRef } from '@/engine';
import { EventMgr, ResourceMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluGameStage } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import type { GearEvents, GearWorld } from './GearWorld';
import { GearBoard } from './rules/GearBoard';
import { TestBoard, testWorld } from './testing/TestBoard';
import { emGridBornState } from './VentrelGameStu';
import { VentrelGrid } from './VentrelGrid';

// A world of its own: other events, other gears, the same board.

const events = Object.fromEntries(Object.entries(testWorld.events).map(([name]) => [name, `moon_${name}`]));
class MoonBoard extends GearBoard {
  readonly world: GearWorld = Object.create(testWorld, {
    events: { value: events as unknown as GearEvents },
    tables: {
      // As a getter this reads testWorld.tables at each use. The spread copies the row, so the
      // changed EnergyPerStep stays out of the shared table.
      get: () => {
        const tables = Object.create(testWorld.tables);
        tables.getGearCfg = (id: number) => ({ ...testWorld.tables.getGearCfg(id), EnergyPerStep: 1 });
        return tables;
      },
    },
  });
}

it('carries another world with its own events, tables and classes', async () => {
  const classes = { ...parts.MAIN_BOARD, Board: MoonBoard, gear: () => prefabRef('moon', 'gear') };
  const prefabs = {
    gear: prefab(() => gear(MoonBoard, prefabRef('moon', 'badge'))),
    badge: prefab(() => gearRole(MoonBoard)),
    view: prefab(() =>
      box('view', {}, parts.shopShade(), parts.gearGrid(classes), parts.gearShop(classes), parts.dragLayer()),
    ),
  };
  await startPlayer({ content: { moon: { prefabs } } });
  let view!: Node;
  ResourceMgr.getInstance().loadRes('moon', 'view', Prefab, (loaded) => {
    view = instantiate(loaded);
  });
  // The load callback sets view, so time has to pass before it is used.
  await runHeadless(0.1);
  engine.scene.addChild(view);
  const bus = EventMgr.getInstance();
  const heard = vi.fn();
  bus.on(events.SendSoldierOut, heard, heard);
  // Both listeners share one spy: a soldier sent under the test world's name would add a call and
  // fail the exact comparison below.
  bus.on(testWorld.events.SendSoldierOut, heard, () => heard('on earth'));

  const grid = view.getComponentInChildren(VentrelGrid)!;
  MoonBoard.getInstance().soldiers.initSoldiers();
  grid.initGame();
  grid.addGear(1, 9, 0, emGridBornState.Normal);
  grid.addGear(6, 10, 0, emGridBornState.Normal);
  bus.emit(events.GameStateChange, EvoluGameStage.Start);
  await runHeadless(2.6);
  expect(heard.mock.calls).toEqual([[expect.objectContaining({ soldierId: 1 }), undefined]]);
  expect(testWorld.tables.getGearCfg(6)!.EnergyPerStep).toBeLessThan(1);
  // The battle ran on MoonBoard's own instance; TestBoard's grid was never set up.
  expect(TestBoard.getInstance().grid.gridMap).toBe(null);
});
