import { engine, instantiate, Node, type Prefab, Sprite, type Vec2 } from '@/engine';
import { AudioMgr, HEARD_ONCE, OVCMAudioEffectMgr } from '@/framework';
import { AudioId, EvoluParameter, type HomeRow } from '@/player';
import type { LaneArt } from '../LaneArt';
import type { Bullet } from '../rules/Bullet';
import { type GoldKind, LaneView } from '../rules/LaneView';
import type { SideBase } from '../rules/SideBase';
import type { Troop } from '../rules/Troop';
import { TroopBoss } from '../rules/TroopBoss';
import { EvoluCampType, EvoluGameStage, EvoluTroopBuffStateType, GameSkillType, opposite } from '../types';
import type { EvoluGameEffectCtrl } from './EvoluGameEffectCtrl';
import type { ItemBase } from './ItemBase';
import { ItemHp } from './ItemHp';
import { ItemTroop } from './ItemTroop';
import { ItemTroopBoss } from './ItemTroopBoss';
import { quake } from './quake';
import type { TroopResources } from './TroopResources';

const { OurSide } = EvoluCampType;
/** Heights of the files in which units stand, over the whole depth of the lane; neighbours are never born in a row. */
const FILES = [-530, -432, -481];
const JITTER = 8;
/** The order from back to front is looked after every so many frames. */
const SORT_FRAMES = 5;
/**
 * Distance of two units in a file, and of any two, so that nobody stands right behind another; and how far from its real place
 * a unit may be drawn: who finds no room isn't seen.
 */
const RANKS = { gap: 64, step: 22, deep: 330 };
/** Who stands so far behind the first one of his side isn't at the front. */
const FRONT = 120;
const WHITE = 0xffffff;
/** A shot's path bends up by this share of its length. */
const ARC = 0.16;
/** Where dust rises around a boss. */
const CLOUD = [-110, -70, -30, 30, 70, 110];
/** Height of the ruin out of which a base's coins leap. */
const RUIN = 70;
/** Buffs that change how a unit looks. */
const SEEN = [EvoluTroopBuffStateType.Sentiment, EvoluTroopBuffStateType.Freeze, EvoluTroopBuffStateType.Trick];
/** Seconds between two skills that are heard. */
const CALL_PAUSE = 0.3;

/** The controller whose lane is shown. */
export interface LaneStage {
  readonly ndTroop: Node;
  readonly ndRiders: Node | null;
  readonly ndBullet: Node;
  readonly ndOurSideBase: ItemBase;
  readonly ndEnemyBase: ItemBase;
  readonly ndEffectCtrl: EvoluGameEffectCtrl;
  readonly resources: TroopResources;
  readonly art: LaneArt;
  /** Seconds of battle per second. */
  readonly speed: number;
  bindBossBar(boss: TroopBoss, look: ItemTroop): void;
  onStage(stage: EvoluGameStage): void;
  onEnter(troop: Troop): void;
  onKill(): void;
  onFood(): void;
  onLevelUp(): void;
  onBaseStruck(base: SideBase): void;
  onAge(base: SideBase): void;
  onChargeSpent(type: GameSkillType): void;
  offerRevive(answer: (revived: boolean) => void): void;
  onFinished(win: boolean): void;
  scheduleOnce(fn: () => void, delay: number): void;
}

/** Shows the units, shots and bases of a battle. */
export class LaneShow extends LaneView {
  private nextCall = 0;
  /** Null while the figure is being loaded. */
  private readonly looks = new Map<Troop, ItemTroop | null>();
  /** Those that are loaded, for the walk in every frame. */
  private readonly shown: ItemTroop[] = [];
  private readonly shots = new Map<Bullet, Node>();
  private readonly idleShots: Node[] = [];
  private hpPrefab: Prefab | null = null;
  private files = 0;
  private sortIndexNum = SORT_FRAMES;
  private paused = false;

  constructor(
    battle: ConstructorParameters<typeof LaneView>[0],
    protected readonly stage: LaneStage,
  ) {
    super(battle);
  }

  useBar(prefab: Prefab): void {
    this.hpPrefab = prefab;
  }

  /** Brings every picture in line with its unit. */
  sync(dt: number): void {
    const { shown, shots } = this;
    for (let i = 0; i < shown.length; i++) shown[i].sync(dt);
    if (shots.size) for (const [bullet, node] of shots) placeShot(bullet, node);
    if (--this.sortIndexNum > 0) return;
    this.sortIndexNum = SORT_FRAMES;
    this.lineUp(OurSide);
    this.lineUp(EvoluCampType.Enemy);
    this.stage.ndTroop.sortChildren((one, other) => other.y - one.y);
  }

  /** Units that press towards the same place are drawn one behind the other, so that each can be seen. */
  private lineUp(camp: EvoluCampType): void {
    const line = this.battle().lineOf(camp);
    const isOwn = camp === OurSide;
    const free = FILES.map(() => Number.POSITIVE_INFINITY);
    const step = Math.min(RANKS.step, RANKS.deep / line.length);
    let next = Number.POSITIVE_INFINITY;
    let front = Number.NEGATIVE_INFINITY;
    for (let i = 0; i < line.length; i++) {
      const troop = line[isOwn ? line.length - 1 - i : i];
      const look = this.looks.get(troop);
      if (!look) continue;
      const ahead = troop.side * troop.x;
      const place = Math.min(ahead, free[look.file], next);
      look.isCrowdedOut = ahead - place > RANKS.deep;
      if (look.isCrowdedOut) continue;
      look.rank = ahead - place;
      free[look.file] = place - RANKS.gap;
      next = place - step;
      front = Math.max(front, place);
      look.colour = front - place > FRONT ? this.stage.art.behind : WHITE;
    }
  }

  pause(paused: boolean): void {
    this.paused = paused;
    for (const look of this.shown) look.setAniState(paused);
  }

  setSpeed(speed: number): void {
    for (const look of this.shown) look.setAniTimeScale(speed);
  }

  /** Whoever still stands at the end of a battle has a rest, a reason to cheer, or none to stand any longer. */
  private rest(winner?: EvoluCampType): void {
    for (const look of this.shown) {
      if (look.troop.isDie()) continue;
      const delay = 0.4 * engine.random();
      if (winner === undefined) look.rest();
      else if (look.troop.campType === winner) look.cheer(delay);
      else look.faint(delay);
    }
  }

  // ---------------------------------------------------------------------------------------------- course of the battle

  override stageChanged(stage: EvoluGameStage): void {
    // Whoever gave up in a pause left everybody standing.
    if (stage === EvoluGameStage.Start) this.pause(false);
    if (stage === EvoluGameStage.End) this.rest();
    this.stage.onStage(stage);
  }

  override killed(): void {
    this.stage.onKill();
  }

  override foodChanged(): void {
    this.stage.onFood();
  }

  override levelUp(): void {
    this.stage.onLevelUp();
  }

  override chargeSpent(type: GameSkillType): void {
    this.stage.onChargeSpent(type);
  }

  override offerRevive(answer: (revived: boolean) => void): void {
    this.stage.offerRevive(answer);
  }

  override afterwards(seconds: number, fn: () => void): void {
    const { round } = this.battle();
    this.stage.scheduleOnce(() => {
      if (round === this.battle().round) fn();
    }, seconds);
  }

  override finished(win: boolean): void {
    this.stage.onFinished(win);
  }

  // ---------------------------------------------------------------------------------------------- units

  override entered(troop: Troop): void {
    const { stage, looks } = this;
    const file = this.files++ % FILES.length;
    const row = troop instanceof TroopBoss ? troop.y : FILES[file] + (engine.random() - 0.5) * JITTER;
    looks.set(troop, null);
    stage.onEnter(troop);
    // They burst out of their gate.
    if (!troop.isRiding) stage.ndEffectCtrl.puff(troop.x, row);
    stage.resources.getNode(troop, (node, figure) => {
      const look = node.getComponent(ItemTroop);
      // The unit may be gone by now, or its battle over.
      if (!look || !looks.has(troop)) {
        stage.resources.freeNode(node);
        return;
      }
      looks.set(troop, look);
      this.shown.push(look);
      look.file = file;
      look.show(troop, figure, row, stage.speed);
      this.layerOf(troop).addChild(node);
      look.setAniState(this.paused);
      // What it got while its figure was on the way.
      for (const type of SEEN) if (troop.getBuff(type)) this.buffed(troop, type, true);
      if (look instanceof ItemTroopBoss) this.arrive(look);
      if (troop instanceof TroopBoss) stage.bindBossBar(troop, look);
      else this.showBar(troop, look);
    });
  }

  /** The ground shakes under a boss. */
  private arrive(look: ItemTroopBoss): void {
    look.arrive(() => {
      quake(14);
      this.cloud(look.node);
      AudioMgr.getInstance().playEffectFree(AudioId.bossLands, EvoluParameter.EffectVolume, HEARD_ONCE);
    });
  }

  private cloud({ x, y }: Vec2): void {
    for (const dx of CLOUD) this.stage.ndEffectCtrl.puff(x + dx, y + 12 - Math.abs(dx) / 8);
  }

  /** Soldiers on the belt are drawn in front of the machine. */
  private layerOf(troop: Troop): Node {
    return (troop.isRiding && this.stage.ndRiders) || this.stage.ndTroop;
  }

  override lastWave(): void {
    AudioMgr.getInstance().playEffectFree(AudioId.lastWave, EvoluParameter.EffectVolume, HEARD_ONCE);
  }

  override landed(troop: Troop): void {
    const look = this.looks.get(troop);
    if (look) this.stage.ndTroop.addChild(look.node);
    this.stage.ndEffectCtrl.puff(troop.x, troop.y);
  }

  override struck(troop: Troop, damage: number, crit: boolean): void {
    const look = this.looks.get(troop);
    if (!look) return;
    const { ndEffectCtrl } = this.stage;
    const head = look.headPoint();
    look.struck();
    this.showBar(troop, look);
    ndEffectCtrl.hit(troop, { x: troop.x + troop.side * 18, y: look.node.y + 45 }, head, damage, troop.side > 0, crit);
    if (crit) ndEffectCtrl.aniLab({ x: head.x, y: head.y + 45 }, 1);
  }

  override dodged(troop: Troop): void {
    const look = this.looks.get(troop);
    if (look) this.stage.ndEffectCtrl.aniLab(look.headPoint(), 2);
  }

  override blow(troop: Troop): void {
    const { cfg } = troop;
    this.looks.get(troop)?.strike();
    if (cfg.voice) OVCMAudioEffectMgr.getInstance().play(cfg.voice, this.stage.art.voices);
  }

  override died(troop: Troop): void {
    const look = this.looks.get(troop);
    if (look?.hpctrl) look.hpctrl.node.active = false;
    look?.drop();
    if (!(look instanceof ItemTroopBoss)) return;
    quake();
    this.cloud(look.node);
    AudioMgr.getInstance().playEffectFree(AudioId.bossFalls, EvoluParameter.EffectVolume, HEARD_ONCE);
  }

  override left(troop: Troop): void {
    const look = this.looks.get(troop);
    this.looks.delete(troop);
    if (!look) return;
    this.shown.splice(this.shown.indexOf(look), 1);
    if (this.battle().isRunning) this.stage.ndEffectCtrl.aniDie(look.node);
    if (troop instanceof TroopBoss) look.node.destroy();
    else this.stage.resources.freeNode(look.node);
  }

  /** Only the wounded carry a bar. */
  private showBar(troop: Troop, look: ItemTroop): void {
    if (!look.hpctrl && this.hpPrefab && troop.hp < troop.hpMax) {
      const bar = instantiate(this.hpPrefab);
      look.ndHp.addChild(bar);
      look.hpctrl = bar.getComponent(ItemHp);
    }
    look.hpctrl?.setHp(troop.hp, troop.hpMax, troop.campType);
  }

  override buffed(troop: Troop, type: EvoluTroopBuffStateType, on: boolean): void {
    const look = this.looks.get(troop);
    if (!look) return;
    // A picture that comes late may find another unit in this look.
    const put = (name: string, use: (prefab: Prefab) => void): void =>
      this.stage.ndEffectCtrl.withPrefab(name, (prefab) => {
        if (this.looks.get(troop) === look) use(prefab);
      });
    if (on && type === EvoluTroopBuffStateType.Freeze) this.call(AudioId.freeze);
    else if (on && type === EvoluTroopBuffStateType.Sentiment) this.call(AudioId.rage);
    if (type === EvoluTroopBuffStateType.Back) {
      look.lean(on);
      if (on) this.stage.ndEffectCtrl.puff(look.node.x, look.node.y);
    } else if (type === EvoluTroopBuffStateType.Sentiment) look.dye(on);
    else if (type === EvoluTroopBuffStateType.Freeze) put('Freeze', (ice) => look.freeze(on, ice));
    else if (type === EvoluTroopBuffStateType.Trick) put('Trick', (doll) => look.disguise(on, doll));
  }

  // ---------------------------------------------------------------------------------------------- shots

  override shot(bullet: Bullet): void {
    const frame = this.looks.get(bullet.shooter)?.shot;
    if (!frame) return;
    let node = this.idleShots.pop();
    if (!node) {
      node = this.stage.ndBullet.addChild(new Node('shot'));
      node.addComponent(Sprite);
    }
    node.getComponent(Sprite)!.frame = frame;
    node.active = true;
    this.shots.set(bullet, node);
    placeShot(bullet, node);
  }

  override shotGone(bullet: Bullet): void {
    const node = this.shots.get(bullet);
    if (!node) return;
    this.shots.delete(bullet);
    node.active = false;
    this.idleShots.push(node);
  }

  // ---------------------------------------------------------------------------------------------- bases

  private lookOf(base: SideBase): ItemBase {
    return base.campType === OurSide ? this.stage.ndOurSideBase : this.stage.ndEnemyBase;
  }

  override baseChanged(base: SideBase): void {
    this.lookOf(base).refresh();
  }

  override baseHealed(base: SideBase): void {
    this.lookOf(base).showHit(false);
  }

  override aged(base: SideBase, age: HomeRow): void {
    this.lookOf(base).initSkin(age);
    this.stage.onAge(base);
  }

  override baseStruck(base: SideBase, damage: number, crit: boolean): void {
    const look = this.lookOf(base);
    const { ndEffectCtrl, ndTroop } = this.stage;
    this.stage.onBaseStruck(base);
    const top = ndTroop.toLocal(look.getHpWpos());
    look.showHit();
    const side = base.campType === OurSide ? 1 : -1;
    const at = {
      x: base.gate.x + side * (60 + 30 * engine.random()),
      y: base.gate.y + 50 * engine.random(),
    };
    ndEffectCtrl.hit(base, at, { x: top.x + side * 40, y: top.y }, damage, side > 0, crit);
    if (crit) ndEffectCtrl.aniLab(top, 1);
  }

  override collapse(base: SideBase, done: () => void): void {
    const { goldNum, flyingGold } = this.battle();
    this.rest(opposite(base.campType));
    this.lookOf(base).fall(done);
    // The enemy's was counted with the blows. Who is beaten himself saves what he has earned.
    if (goldNum + flyingGold > 0) this.stage.ndEffectCtrl.treasure({ x: base.gate.x, y: base.gate.y + RUIN });
  }

  // ---------------------------------------------------------------------------------------------- drops and skills

  override gold(from: Vec2, amount: number, kind: GoldKind): void {
    this.stage.ndEffectCtrl.aniGold(from, amount, kind);
  }

  override meat(from: Vec2, amount: number): void {
    this.stage.ndEffectCtrl.aniMuscle(from, amount);
  }

  override diamond(from: Vec2): void {
    this.stage.ndEffectCtrl.aniDiam(from);
  }

  override score(from: Vec2, amount: number): void {
    this.stage.ndEffectCtrl.aniScore(from, amount);
  }

  /** Once for all whom one skill strikes. */
  private call(sound: AudioId): void {
    if (engine.time < this.nextCall) return;
    this.nextCall = engine.time + CALL_PAUSE;
    AudioMgr.getInstance().playEffectFree(sound, EvoluParameter.EffectVolume, HEARD_ONCE);
  }

  override skill(type: GameSkillType, at: Vec2, delay = 0): void {
    const { ndEffectCtrl } = this.stage;
    const place = { x: at.x, y: at.y };
    if (type === GameSkillType.ImpactWave) {
      this.call(AudioId.wave);
      ndEffectCtrl.showImpactWaveEffect(place);
    } else if (type === GameSkillType.Back) {
      this.call(AudioId.gust);
      ndEffectCtrl.showGust(place);
    } else if (type === GameSkillType.Star) {
      if (delay === 0) AudioMgr.getInstance().playEffectFree(AudioId.yunshi, EvoluParameter.EffectVolume);
      ndEffectCtrl.scheduleOnce(() => ndEffectCtrl.showStarEffect(place), delay);
    }
  }
}

/** Up and down on a bow, its point ahead. */
function placeShot({ from, to, progress }: Bullet, node: Node): void {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const height = 4 * ARC * Math.abs(dx);
  node.setPosition(from.x + dx * progress, from.y + dy * progress + height * progress * (1 - progress));
  node.angle = (Math.atan2(dy + height * (1 - 2 * progress), dx) * 180) / Math.PI;
}
