import {
  engine,
  instantiate,
  Label,
  type Node,
  type Prefab,
  Skeleton,
  type SpriteFrame,
  stopTweens,
  tween,
  type Vec2,
} from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { AudioId, BtnInfo, EvoluParameter, TextConfig } from '@/player';
import type { LaneArt } from '../LaneArt';
import { HitNumbers } from './HitNumbers';
import { type PopStyle, Pops, pictureNode } from './Pops';

/** More gold counts without flying. */
const COINS = 20;
const LABELS = 6;
/** The coins that leap out of a fallen base, `wide` on either side; the last one is at the counter when all dust has settled. */
const TREASURE = { coins: 9, wide: 95, high: 150, begin: 0.2, pause: 0.05, leap: 0.28, flight: 0.42 };
/** Seconds between two coins that ring, and how many of the shared sources they may take. */
const RING_PAUSE = 0.6;
const TREASURE_PAUSE = 0.16;
const RING_SOURCES = 2;
/** Skeletons at once. */
const EFFECTS = 12;
/** How far coins and diamonds bounce. */
const len1 = 80;
const len2 = 20;
const len3 = 20;

const HIT: PopStyle = { life: 0.22, scale: [0.3, 0.9, 0.6], grows: 0.3, spin: 40 };
const DUST: PopStyle = { life: 0.45, rise: 8, scale: [0.4, 0.9, 1.1], grows: 0.3 };
const GHOST: PopStyle = { life: 1.1, rise: 80, scale: [0.3, 0.7, 0.6], grows: 0.25 };

/** The pictures that pop up on the lane. */
export interface EffectPictures {
  hit: SpriteFrame;
  crit: SpriteFrame;
  dust: SpriteFrame;
  ghost: SpriteFrame;
}

/** What the effects ask of the lane that they belong to. */
export interface EffectHost {
  readonly art: LaneArt;
  /** In front of the machine. */
  readonly ndRiders: Node | null;
  /** Lane place of the gold counter. */
  getGameGoldWpos(): Vec2;
  upGameInfo(): void;
  /** Gold arrives at the counter. */
  earn(gold: number): void;
  /** Seconds of battle per second. */
  readonly speed: number;
}

/** Everything that flies, pops up or bursts over the lane. All places are those of lane space. */
export class EvoluGameEffectCtrl extends BaseCtrl {
  /** Copied for each fly-out. */
  ndGoldAni!: Node;
  ndDiamAni!: Node;
  ndMuscleAni!: Node;
  ndLabAni!: Node;
  ndDieAni!: Node;
  ndFoodAni!: Node;
  /** For lanes on which enemies leave points. */
  ndScoreAni: Node | null = null;
  pictures!: EffectPictures;
  host: EffectHost | null = null;

  private readonly idle = new Map<Node, Node[]>();
  private goldList1: Node[] = [];
  private nextRing = 0;
  private labels = 0;
  private playing = 0;
  /** Counts the battles; an effect that loads longer than its battle lasts isn't shown. */
  private round = 0;
  private readonly prefabs = new Map<string, Prefab>();
  private numbers!: HitNumbers;
  private hits!: Pops;
  private dust!: Pops;
  private ghosts!: Pops;

  override onLoad(): void {
    const { node, pictures } = this;
    const pops = (name: keyof EffectPictures, most: number) => new Pops(node, pictureNode(name, pictures[name]), most);
    this.dust = pops('dust', 12);
    this.hits = pops('hit', 10);
    this.ghosts = pops('ghost', 8);
    this.numbers = new HitNumbers(node, pictures.crit);
    for (const template of [this.ndGoldAni, this.ndDiamAni, this.ndMuscleAni, this.ndLabAni, this.ndDieAni]) {
      template.active = false;
    }
    this.ndFoodAni.active = false;
    if (this.ndScoreAni) this.ndScoreAni.active = false;
  }

  override update(dt: number): void {
    this.dust.update(dt);
    this.hits.update(dt);
    this.ghosts.update(dt);
    this.numbers.update(dt);
  }

  // ---------------------------------------------------------------------------------------------- gold, meat, diamonds

  /** A coin drops, bounces and flies to the counter, which moves when it arrives. */
  aniGold(pos: Vec2, amount: number, _kind = 1): void {
    const { host, goldList1 } = this;
    if (!host) return;
    if (goldList1.length >= COINS) {
      host.earn(amount);
      return;
    }
    const coin = this.take(this.ndGoldAni, pos);
    coin.data[BtnInfo.Info1] = amount;
    goldList1.push(coin);
    const goal = host.getGameGoldWpos();
    tween(coin)
      .set({ scale: 0 })
      .to(0.5, { scale: 0.5, y: pos.y - 100 })
      .parallel(tween<Node>().by(0.5, { y: -len3 }, { easing: 'bounceOut' }), tween<Node>().by(0.5, { x: -len2 }))
      .to(0.5, { x: goal.x, y: goal.y }, { easing: 'quadIn' })
      .call(() => {
        goldList1.splice(goldList1.indexOf(coin), 1);
        const gold = this.amountOf(coin);
        host.earn(gold);
        if (gold > 0) this.ring();
        this.put(this.ndGoldAni, coin);
        host.upGameInfo();
      })
      .start();
  }

  /** What a base has held, or saves, goes to the counter, which knows of it already. */
  treasure({ x, y }: Vec2): void {
    const { host, goldList1 } = this;
    if (!host) return;
    const { coins, wide, high, begin, pause, leap, flight } = TREASURE;
    const goal = host.getGameGoldWpos();
    for (let i = 0; i < coins; i++) {
      const coin = this.take(this.ndGoldAni, { x, y }, host.ndRiders ?? this.node);
      goldList1.push(coin);
      const side = wide * (2 * engine.random() - 1);
      tween(coin)
        .set({ scale: 0 })
        .delay(begin + pause * i)
        .to(leap, { x: x + side, y: y + high * (0.7 + 0.3 * engine.random()), scale: 0.6 }, { easing: 'quadOut' })
        .to(flight, { x: goal.x, y: goal.y, scale: 0.5 }, { easing: 'quadIn' })
        .call(() => {
          goldList1.splice(goldList1.indexOf(coin), 1);
          this.put(this.ndGoldAni, coin);
          this.ring(TREASURE_PAUSE);
        })
        .start();
    }
  }

  /** A siege brings coins without end: they are heard now and then, and never cover a fight. */
  private ring(pause = RING_PAUSE): void {
    if (engine.time < this.nextRing) return;
    this.nextRing = engine.time + pause;
    AudioMgr.getInstance().playEffectFree(AudioId.gold, EvoluParameter.EffectVolume, RING_SOURCES);
  }

  /** What is still in the air. It never lands. */
  stopAllGold(): number {
    let sum = 0;
    for (const coin of this.goldList1.splice(0)) {
      sum += this.amountOf(coin);
      this.put(this.ndGoldAni, coin);
    }
    return sum;
  }

  private amountOf(coin: Node): number {
    const amount = Number(coin.data[BtnInfo.Info1]) || 0;
    coin.data[BtnInfo.Info1] = 0;
    return amount;
  }

  aniMuscle(pos: Vec2, amount: number): void {
    if (amount <= 0) return;
    const meat = this.take(this.ndMuscleAni, pos);
    tween(meat)
      .set({ scale: 0.7, opacity: 255 })
      .by(0.35, { y: 120 })
      .to(0.15, { opacity: 0 })
      .call(() => this.put(this.ndMuscleAni, meat))
      .start();
  }

  /** A point rises out of a beaten enemy. */
  aniScore(pos: Vec2, amount: number): void {
    if (amount <= 0 || !this.ndScoreAni) return;
    const point = this.take(this.ndScoreAni, pos);
    tween(point)
      .set({ scale: 0.4, opacity: 255 })
      .by(0.25, { y: 135 })
      .to(0.1, { opacity: 0 })
      .call(() => this.put(this.ndScoreAni!, point))
      .start();
  }

  /** Kind 1 pops anywhere, 2 to the upper left, others to the lower left. */
  aniDiam(pos: Vec2, kind = 1): void {
    const way = kind === 1 ? Math.floor(engine.random() * 4) : kind === 2 ? 1 : 0;
    const isDown = way === 0 || way === 3;
    const side = way < 2 ? -1 : 1;
    const far = 100 + Math.floor(engine.random() * 20);
    const gem = this.take(this.ndDiamAni, pos);
    AudioMgr.getInstance().playEffectFree(AudioId.zuanshi, EvoluParameter.EffectVolume);
    tween(gem)
      .set({ scale: 0 })
      .to(0.5, { scale: 0.5, x: pos.x + side * len1, y: pos.y + (isDown ? -far : far) })
      .parallel(tween<Node>().by(0.5, { y: -len3 }, { easing: 'bounceOut' }), tween<Node>().by(0.5, { x: side * len2 }))
      .call(() => this.put(this.ndDiamAni, gem))
      .start();
  }

  // ---------------------------------------------------------------------------------------------- words, numbers, dust

  /** Kind 1: a critical hit, others: a dodge. */
  aniLab(pos: Vec2, kind: number): void {
    if (this.labels >= LABELS) return;
    this.labels++;
    const word = this.take(this.ndLabAni, pos);
    const label = word.getComponent(Label)!;
    label.text = this.T(kind === 1 ? TextConfig.Tips23 : TextConfig.Tips24);
    label.color = kind === 1 ? 0xfc3500 : 0x64d5ff;
    tween(word)
      .set({ scale: 0, opacity: 255 })
      .to(0.2, { scale: 0.5 })
      .delay(0.5)
      .by(0.5, { y: 50, opacity: -255 })
      .call(() => {
        this.labels--;
        this.put(this.ndLabAni, word);
      })
      .start();
  }

  /** What is left of a beaten unit goes up. */
  aniDie(pos: Vec2): void {
    this.ghosts.show(pos.x, pos.y + 20, GHOST);
  }

  /** `owner` is the unit or base that was hit, `isLoss` says that it was an own one. */
  hit(owner: object, at: Vec2, top: Vec2, damage: number, isLoss: boolean, crit: boolean): void {
    this.hits.show(at.x, at.y, HIT);
    this.numbers.show(owner, top.x, top.y, damage, isLoss, crit);
  }

  puff(x: number, y: number): void {
    this.dust.show(x, y, DUST);
  }

  // ---------------------------------------------------------------------------------------------- skills

  showImpactWaveEffect(pos: Vec2): void {
    this.playEffect('ImpactWave', 'skill_1', pos);
  }

  /** A gust that blows towards the enemy's end. */
  showGust(pos: Vec2): void {
    this.playEffect('Back', 'skill_3', pos);
  }

  /** `onHit` comes when the meteor strikes. */
  showStarEffect(pos: Vec2, onHit?: (size: number) => void): void {
    this.playEffect('Star', 'skill_2', pos, () => onHit?.(80));
  }

  private playEffect(name: string, clip: string, pos: Vec2, onEvent?: () => void): void {
    const { round } = this;
    this.withPrefab(name, (prefab) => {
      if (round !== this.round || this.playing >= EFFECTS) return;
      const effect = this.node.addChild(instantiate(prefab));
      effect.setPosition(pos);
      const skeleton = effect.getComponentInChildren(Skeleton);
      if (!skeleton?.setAnimation(0, clip)) {
        effect.destroy();
        return;
      }
      this.playing++;
      skeleton.timeScale = this.host?.speed ?? 1;
      if (onEvent) skeleton.onEvent(onEvent);
      skeleton.onComplete(() => {
        this.playing--;
        effect.destroy();
      });
    });
  }

  /** A prefab of the effects; at once when it is here already. */
  withPrefab(name: string, use: (prefab: Prefab) => void): void {
    const known = this.prefabs.get(name);
    if (known) {
      use(known);
      return;
    }
    if (!this.host) return;
    this.loadPrefab(this.host.art.effects, name, (prefab) => {
      this.prefabs.set(name, prefab);
      use(prefab);
    });
  }

  onEndGame(): void {
    this.round++;
  }

  // ---------------------------------------------------------------------------------------------- nodes

  private take(template: Node, { x, y }: Vec2, layer = this.node): Node {
    const node = this.idle.get(template)?.pop() ?? template.clone();
    if (node.parent !== layer) layer.addChild(node);
    node.setPosition(x, y);
    node.zIndex = 1;
    node.active = true;
    return node;
  }

  private put(template: Node, node: Node): void {
    stopTweens(node);
    node.active = false;
    const idle = this.idle.get(template);
    if (idle) idle.push(node);
    else this.idle.set(template, [node]);
  }
}
