/*
 * Keeps skins, power and progress in memory, behind small readers and writers. getData lays the
 * stored record over fresh defaults, and everything else works on that merged object. As the save
 * methods do nothing, changes last only as long as the object does. Upper limits are applied where
 * values are added, not where they are set or read.
 */
import { BaseData, CacheUtils } from '@/framework';
import { GameConfig } from '@/player';

export type SkinKind = 'Hop' | 'Body' | 'Mounts';

export class VudUzSkinData {
  id = 0;
  type: SkinKind = 'Hop';
  videoCount = 0;
}

/**
 * A function, so that each state gets arrays of its own; addSkinData pushes into them and would
 * otherwise alter the defaults.
 */
const firstSkins = (): Record<SkinKind, VudUzSkinData[]> => ({
  Hop: [{ id: 1, type: 'Hop', videoCount: 0 }],
  Body: [{ id: 1, type: 'Body', videoCount: 0 }],
  Mounts: [{ id: 1, type: 'Mounts', videoCount: 0 }],
});

const firstState = () => ({
  goldNum: 1300,
  skinList: firstSkins(),
  curHopSkin: 1,
  curBodySkin: 1,
  curMountsSkin: 1,
  quickPassTime: 0,
  mostHight_player: 0,
  firstGame: true,
  gameLevelNum: 1,
  powerNum: 100,
  firstMountainModel: true,
  firstFerruleModel: true,
  firstKnockOff: true,
  goMountainModelCount: 0,
  goMountainModelCountList: [0, 0],
});

type State = ReturnType<typeof firstState>;
type FirstTime = 'firstMountainModel' | 'firstFerruleModel' | 'firstKnockOff';

const MOST_POWER = 100;
const MOST_LEVEL = 20;
const MOST_CLIMBS = 10;

/**
 * The climber's own state. Its entry is that of the player's main record, which has another form: so it is read once,
 * never written, and unknown to the save queue.
 */
export class VudUzUserData extends BaseData<State> {
  gameKey = `${GameConfig.AppCacheName}udata`;

  override createData(): State {
    return firstState();
  }

  override getData(): void {
    // The merge is shallow: a stored powerNum of 40 leaves the gold at 1300, but a stored skinList
    // replaces the default one whole. A stored null also wins over its default, which is why some
    // readers fall back once more.
    this.data = { ...this.createData(), ...this.stored() };
  }

  override saveData(): void {}

  override saveNow(): void {}

  override write(): void {}

  private stored(): Partial<State> {
    const text = CacheUtils.getData(this.gameKey);
    // Two characters or fewer, such as {}, hold no field worth parsing.
    if (!text || text.length <= 2) return {};
    try {
      return JSON.parse(text);
    } catch {
      // Text that cannot be parsed counts as no record, and the defaults stand.
      return {};
    }
  }

  // ---------------------------------------------------------------------------------------- skins

  getSkinData(kind: SkinKind): VudUzSkinData[] {
    this.data.skinList ??= firstSkins();
    return this.data.skinList[kind];
  }

  getSingleSkinData(kind: SkinKind, id: number): VudUzSkinData | undefined {
    return this.getSkinData(kind).find((skin) => skin.id === id);
  }

  addSkinData(kind: SkinKind, skin: VudUzSkinData): void {
    // A skin already owned is left alone and keeps its video count. A new one is stored as the
    // object that was passed in, so later counts show up in the caller's copy too.
    if (!this.isOwnSkin(kind, skin.id)) this.getSkinData(kind).push(skin);
  }

  setSkinData(kind: SkinKind, id: number, videos: number): void {
    const skin = this.getSingleSkinData(kind, id);
    // Adds to the count rather than replacing it; a skin that is not owned is ignored.
    if (skin) skin.videoCount += videos;
  }

  getCurSkinData(kind: SkinKind): number {
    return this.data[`cur${kind}Skin`] ?? 1;
  }

  setCurSkinData(kind: SkinKind, id: number): void {
    this.data[`cur${kind}Skin`] = id;
  }

  isOwnSkin(kind: SkinKind, id: number): boolean {
    return this.getSingleSkinData(kind, id) !== undefined;
  }

  isCurSkin(kind: SkinKind, id: number): boolean {
    return this.getCurSkinData(kind) === id;
  }

  // ---------------------------------------------------------------------------------------- progress

  getQuickPassTime(): number {
    return this.data.quickPassTime;
  }

  setQuickPassTime(time: number): void {
    this.data.quickPassTime = time;
  }

  getMostHight_player(): number {
    return this.data.mostHight_player;
  }

  setMostHight_player(height: number): void {
    this.data.mostHight_player = height;
  }

  isFirstGame(): boolean {
    return this.data.firstGame;
  }

  setFirstGame(isFirst: boolean): void {
    this.data.firstGame = isFirst;
  }

  getGameLevelNum(): number {
    return this.data.gameLevelNum ?? 1;
  }

  addGameLevelNum(): void {
    this.data.gameLevelNum = Math.min(this.getGameLevelNum() + 1, MOST_LEVEL);
  }

  getPowerNum(): number {
    return this.data.powerNum ?? MOST_POWER;
  }

  setPowerNum(power: number): void {
    this.data.powerNum = power;
  }

  addPowerNum(amount: number): void {
    // The limit applies before the amount is added, so a gift may go above it: 95 and 20 make 115,
    // and another 20 then makes 120, not 135.
    this.data.powerNum = Math.min(this.getPowerNum(), MOST_POWER) + amount;
  }

  subPowerNum(amount: number): void {
    // Asks only whether some power is left, not whether it is enough: 3 less 10 leaves -7, and
    // further calls then change nothing.
    if (this.getPowerNum() > 0) this.data.powerNum = this.getPowerNum() - amount;
  }

  isFirst(mode: FirstTime): boolean {
    return this.data[mode] ?? true;
  }

  /** What has been seen stays seen. */
  setFirst(mode: FirstTime, isFirst = false): void {
    // Passing true keeps a true but cannot bring it back after a false.
    this.data[mode] = this.isFirst(mode) && isFirst;
  }

  getGoMountainModelCount(): number {
    return this.data.goMountainModelCount;
  }

  addGoMountainModelCount(amount = 1): void {
    this.data.goMountainModelCount = Math.min(this.data.goMountainModelCount + amount, MOST_CLIMBS);
  }

  getCurrentGoMountainModelCount(mode: 1 | 2): number {
    // Mode 1 is kept at place 0, mode 2 at place 1.
    return this.data.goMountainModelCountList[mode - 1]!;
  }

  addCurrentGoMountainModelCount(mode: 1 | 2, amount = 1): void {
    const counts = this.data.goMountainModelCountList;
    // Each mode stops at 10 by itself, and the overall count is not touched here.
    counts[mode - 1] = Math.min(counts[mode - 1]! + amount, MOST_CLIMBS);
  }
}
