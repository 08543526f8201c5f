import { AudioMgr, UIMgr } from '@/framework';
import { AudioId } from '@/player';
import type { WorldLaneCtrl } from './WorldLaneCtrl';

/** Seconds between two figures. */
const PAUSE = 0.01;
/** Seconds after which a battle has all that it begins with. */
const SETTLED = 3;

/** What a battle will need, fetched while there is time. */
export class LaneSupplies {
  constructor(private readonly ctrl: WorldLaneCtrl) {}

  /** The figures of the chosen level: the network may be gone when the battle begins. */
  forLevel(): void {
    this.ctrl.scheduleOnce(this.getLevel);
  }

  /** While the player looks at the shop: the figures of both sides, one after the other, and later how it may end. */
  forBattle(): void {
    const { ctrl } = this;
    const { resources } = ctrl;
    ctrl.scheduleOnce(this.getEnd, SETTLED);
    ctrl.profile.world.soldiers.getSoldierList().forEach((id, i) => {
      ctrl.scheduleOnce(() => resources.getTroop(id), PAUSE * i);
    });
  }

  private readonly getLevel = (): void => {
    const { gameData, profile, resources } = this.ctrl;
    if (gameData.isOpen) return;
    const { tables, player, soldiers } = profile.world;
    const row = tables.getLevelCfgById(player.getUserData().getLevel());
    const enemies = row ? tables.getWaves(row).flatMap(({ units }) => units.map(([id]) => id)) : [];
    soldiers.initSoldiers();
    resources.prepare(new Set([...enemies, ...soldiers.getSoldierList()]));
  };

  private readonly getEnd = (): void => {
    const { revive, result, dungeonResult } = this.ctrl.profile.screens;
    for (const screen of [revive, result, dungeonResult]) UIMgr.getInstance().preLoadUI(screen);
    AudioMgr.getInstance().prepare([AudioId.crack, AudioId.base, AudioId.won, AudioId.lost]);
  };
}
