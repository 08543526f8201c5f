import { engine } from '@/engine';
import { GameConfig } from '../config/Config';
import { mainWorld } from '../mainWorld';
import type { World } from '../World';
import { PlayerRecord } from './PlayerRecord';

export interface Potion {
  id: number;
  level: number;
  /** When the effect began; 0 for none. */
  time: number;
  /** Videos watched for the next level. */
  video: number;
}

/** A potion and the whole seconds that its effect still lasts. */
export interface PotionTimer {
  data: Potion;
  time: number;
}

const DEFAULT_DURATION = 300;

/** Potions: each video starts the effect anew, and enough of them raise its level. */
export class VentrelMedicineData extends PlayerRecord<{ medicines: Potion[] }> {
  gameKey = `${GameConfig.AppCacheName}MedicineData`;
  override aliseMap: Record<string, string> = {
    id: 'e',
    level: 'f',
    time: 'g',
    medicines: 'h',
    video: 'j',
    addSpeedStartTime: 'k',
  };
  private readonly timers = new Map<number, PotionTimer>();

  constructor(protected readonly world: World = mainWorld) {
    super();
  }

  protected override example(): object {
    return { medicines: [{ id: 1, level: 1, time: 0, video: 0 }] };
  }

  createData(): { medicines: Potion[] } {
    return { medicines: [] };
  }

  protected override repair(): void {
    this.calculateTime();
  }

  getMedicineData(id: number): Potion | null {
    return this.data.medicines.find((potion) => potion.id === id) ?? null;
  }

  getMedicine(id: number): PotionTimer | undefined {
    return this.timers.get(id);
  }

  addVideo(id: number, n: number): number {
    const potion = this.start(id);
    potion.video += n;
    this.saveData();
    return potion.video;
  }

  addLevel(id: number): void {
    const potion = this.start(id);
    potion.video = 0;
    potion.level++;
    this.saveData();
  }

  private start(id: number): Potion {
    let potion = this.getMedicineData(id);
    if (!potion) {
      potion = { id, level: 1, time: 0, video: 0 };
      this.data.medicines.push(potion);
    }
    potion.time = engine.now();
    this.calculateTime();
    return potion;
  }

  /** Seconds that one video keeps a potion working. */
  getDuration(id: number): number {
    return this.world.tables.getMedicineCfg(id)?.Duration || DEFAULT_DURATION;
  }

  /** Works out all timers from the stored starts, so that effects also run while the game is closed. */
  calculateTime(): void {
    const now = engine.now();
    for (const potion of this.data.medicines) {
      const timer = this.timers.get(potion.id) ?? { data: potion, time: 0 };
      timer.data = potion;
      this.timers.set(potion.id, timer);
      const duration = this.getDuration(potion.id);
      // A clock that was set back must not prolong the effect.
      potion.time = Math.min(potion.time, now);
      const passed = (now - potion.time) / 1000;
      // One that works on after the game has slept isn't taken away when the player drinks another.
      if (passed > duration) potion.time = 0;
      else timer.time = Math.floor(duration - passed);
    }
    this.saveData();
  }

  /** To be called every second. */
  updateMedicinesTime(seconds: number): void {
    for (const timer of this.timers.values()) {
      if (timer.time <= 0) continue;
      timer.time -= seconds;
      if (timer.time >= 0) continue;
      timer.time = 0;
      timer.data.time = 0;
      this.saveData();
    }
  }
}
