import { engine } from '@/engine';
import { BaseData } from '@/framework';
import { GameConfig } from '@/player';

interface Stamp {
  id: number;
  /** When the player came back from the game, in milliseconds; 0 when it has rested since. */
  time: number;
}

interface SubGameState {
  /** Empty; older versions read it. */
  subgameTime: unknown[];
  gemeTimes: Stamp[];
}

interface CoolDown {
  /** Whole seconds. */
  left: number;
  constTime: number;
}

/** How long each small game still rests. The stamps outlive the run, the count-downs follow its clock. */
export class commonSubData extends BaseData<SubGameState> {
  gameKey = `${GameConfig.AppCacheName}subgame_udata`;
  override aliseMap = { level: '1', id: '2', time: '3', subgameTime: '4', gemeTimes: '5' };
  override protoId = 1;
  private readonly coolDowns = new Map<number, CoolDown>();

  createData(): SubGameState {
    return { subgameTime: [], gemeTimes: [] };
  }

  override initData(isNew: boolean): void {
    this.isNewUser = isNew;
    this.data.subgameTime ??= [];
    this.data.gemeTimes ??= [];
    this.saveData();
  }

  addSubGameContTime(id: number, constTime: number): void {
    const coolDown = this.coolDowns.get(id);
    if (coolDown) coolDown.constTime = constTime;
    else this.coolDowns.set(id, { left: this.getTimeData(id)?.time ? constTime : 0, constTime });
  }

  getTimeData(id: number): Stamp | undefined {
    return this.data.gemeTimes.find((stamp) => stamp.id === id);
  }

  /** -1 for a game that was never played. */
  getSubgameTimeByIndex(id: number): number {
    return this.getTimeData(id)?.time ?? -1;
  }

  /** The player comes back from a game, which rests from now on. */
  setSubgameTimeByIndex(id: number): void {
    const coolDown = this.coolDowns.get(id);
    if (coolDown) coolDown.left = coolDown.constTime;
    this.stamp(id, engine.now());
  }

  /** The game can be entered again at once. */
  endCoolDown(id: number): void {
    const coolDown = this.coolDowns.get(id);
    if (!coolDown?.left) return;
    coolDown.left = 0;
    this.stamp(id, 0);
  }

  private stamp(id: number, time: number): void {
    const stamp = this.getTimeData(id);
    if (stamp) stamp.time = time;
    else this.data.gemeTimes.push({ id, time });
    this.saveData();
  }

  /** Takes the time into account that passed while the game was closed. What is left never grows. */
  calculateTime(): void {
    const now = engine.now();
    for (const stamp of this.data.gemeTimes) {
      if (!stamp.time) continue;
      const coolDown = this.coolDowns.get(stamp.id);
      const passed = Math.max(0, now - stamp.time) / 1000;
      const left = coolDown ? Math.min(coolDown.left, Math.floor(coolDown.constTime - passed)) : 0;
      if (coolDown) coolDown.left = Math.max(0, left);
      if (left <= 0) stamp.time = 0;
      // The clock was set back: the rest counts from now, or it would wait for the old time to come again.
      else if (stamp.time > now) stamp.time = now - (coolDown!.constTime - left) * 1000;
      else continue;
      this.saveData();
    }
  }

  /** The clock of the running game. */
  updateSubGamesTime(seconds: number): void {
    for (const [id, coolDown] of this.coolDowns) {
      if (coolDown.left <= 0) continue;
      coolDown.left = Math.max(0, coolDown.left - seconds);
      if (coolDown.left === 0) this.stamp(id, 0);
    }
  }

  /** Seconds that the game still rests. */
  getCurrentTime(id: number): number {
    return this.coolDowns.get(id)?.left ?? 0;
  }
}
