import { box } from '@content/interface/kit';
import { gear, gearRole } from '@content/prefabs/parts/gear';
import * as parts from '@content/prefabs/parts/gearBoard';
import { expect, it, vi } from 'vitest';
import { engine, instantiate, type Node, Prefab, prefab, prefabRef } from '@/engine';
import { EventMgr, ResourceMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluGameStage } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import type { GearBoard } from './BoardPart';
import type { GearEvents, GearWorld } from './GearWorld';
import { GuideGearGameGrid } from './guide/GuideGearGameGrid';
import { mainGears } from './mainGears';
import { emGridBornState } from './VentrelGameStu';
import { VentrelGameTopInfoCtrl } from './VentrelGameTopInfoCtrl';
import { VentrelGearCtrl } from './VentrelGearCtrl';
import { VentrelGearRole } from './VentrelGearRole';
import { VentrelGrid } from './VentrelGrid';
import { VentrelGridMgr } from './VentrelGridMgr';
import { VentrelLevelDataMgr } from './VentrelLevelDataMgr';
import { VentrelShop } from './VentrelShop';
import { VentrelSoldierMgr } from './VentrelSoldierMgr';
import { VentrelTapeCtrl } from './VentrelTapeCtrl';

// A world of its own: other events, other gears, the same board.

const events = Object.fromEntries(Object.entries(mainGears.events).map(([name]) => [name, `moon_${name}`]));
const moon: GearWorld = Object.create(mainGears, {
  events: { value: events as unknown as GearEvents },
  tables: {
    get: () => {
      const tables = Object.create(mainGears.tables);
      tables.getGearCfg = (id: number) => ({ ...mainGears.tables.getGearCfg(id), EnergyPerStep: 1 });
      return tables;
    },
  },
});
class MoonSoldiers extends VentrelSoldierMgr {
  protected override get world(): GearWorld {
    return moon;
  }
}
class MoonLevel extends VentrelLevelDataMgr {
  protected override get world(): GearWorld {
    return moon;
  }
  protected override get soldiers(): MoonSoldiers {
    return MoonSoldiers.getInstance();
  }
}
class MoonCells extends VentrelGridMgr {}
const board: GearBoard = {
  world: moon,
  get level() {
    return MoonLevel.getInstance();
  },
  get grid() {
    return MoonCells.getInstance();
  },
  get soldiers() {
    return MoonSoldiers.getInstance();
  },
};
/** The class of a component, at home on the moon. */
function moonly<T extends new () => object>(Base: T): T {
  const Moon = class extends (Base as new () => object) {};
  Object.defineProperty(Moon.prototype, 'board', { get: () => board });
  return Moon as T;
}

it('carries another world with its own events, tables and classes', async () => {
  const classes: parts.BoardClasses = {
    Grid: moonly(VentrelGrid),
    Shop: moonly(VentrelShop),
    TopInfo: moonly(VentrelGameTopInfoCtrl),
    Tape: moonly(VentrelTapeCtrl),
    Guide: moonly(GuideGearGameGrid),
    gear: () => prefabRef('moon', 'gear'),
  };
  const Gear = moonly(VentrelGearCtrl);
  const Badge = moonly(VentrelGearRole);
  const prefabs = {
    gear: prefab(() => gear(Gear, prefabRef('moon', 'badge'))),
    badge: prefab(() => gearRole(Badge)),
    view: prefab(() =>
      box('view', {}, parts.shopShade(), parts.gearGrid(classes), parts.gearShop(classes), parts.dragLayer()),
    ),
  };
  await startPlayer({ content: { moon: { prefabs } } });
  let view!: Node;
  ResourceMgr.getInstance().loadRes('moon', 'view', Prefab, (loaded) => {
    view = instantiate(loaded);
  });
  await runHeadless(0.1);
  engine.scene.addChild(view);
  const bus = EventMgr.getInstance();
  const heard = vi.fn();
  bus.on(events.SendSoldierOut, heard, heard);
  bus.on(mainGears.events.SendSoldierOut, heard, () => heard('on earth'));

  const grid = view.getComponentInChildren(VentrelGrid)!;
  board.soldiers.initSoldiers();
  grid.initGame();
  grid.addGear(1, 9, 0, emGridBornState.Normal);
  grid.addGear(6, 10, 0, emGridBornState.Normal);
  bus.emit(events.GameStateChange, EvoluGameStage.Start);
  await runHeadless(2.6);
  expect(heard.mock.calls).toEqual([[expect.objectContaining({ soldierId: 1 }), undefined]]);
  expect(mainGears.tables.getGearCfg(6)!.EnergyPerStep).toBeLessThan(1);
  expect(VentrelGridMgr.getInstance().gridMap).toBe(null);
});
