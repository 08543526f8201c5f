import { engine, instantiate, Node, type Vec2 } from '@/engine';
import { AudioMgr, BaseCtrl, CacheUtils, hangBelowTop } from '@/framework';
import { AudioId, EvoluParameter } from '@/player';
import { LANE_ART, type LaneArt } from '../LaneArt';
import type { LaneHost } from '../LaneHost';
import type { LaneBattle } from '../rules/LaneBattle';
import type { SideBase } from '../rules/SideBase';
import type { Troop } from '../rules/Troop';
import type { TroopBoss } from '../rules/TroopBoss';
import { EvoluCampType, EvoluGameStage, type GameSkillType } from '../types';
import type { EvoluGameEffectCtrl } from './EvoluGameEffectCtrl';
import type { ItemBase } from './ItemBase';
import { ItemHpBoss } from './ItemHpBoss';
import type { ItemTroop } from './ItemTroop';
import { LaneShow } from './LaneShow';
import type { TroopResources } from './TroopResources';

const SHARK_PAUSE = 0.3;
const RESOURCES = 'battle_res_mgr';
const LAYER = 'ndTroop';

/** Names on the event bus. */
export interface LaneEvents {
  readonly pausedGame: string;
  readonly changeSpeed: string;
  /** Asks for a stage. */
  readonly GameStateToggle: string;
  /** Tells the present one. */
  readonly GameStateChange: string;
}

/**
 * The component of a battle view: it gives its battle time, shows it, and stops it. What a battle is about and what comes
 * after it is the business of the classes that extend this one.
 */
export abstract class LaneCtrl<B extends LaneBattle = LaneBattle> extends BaseCtrl implements LaneHost {
  /** The lane that runs now. Whoever starts a battle takes it. */
  static instance: LaneHost | null = null;

  ndOurSideBase!: ItemBase;
  ndEnemyBase!: ItemBase;
  ndTroopRoot!: Node;
  /** For soldiers on the belt, in front of the machine. */
  ndRiders: Node | null = null;
  ndBullet!: Node;
  ndEffectCtrl!: EvoluGameEffectCtrl;
  ndBossHp!: ItemHpBoss;
  btnPased!: Node;

  gameData!: B;
  isCanShark = true;
  /** Marks on this lane, for whoever wants to treat a battle differently. */
  tagList: string[] = [];
  protected show!: LaneShow;
  private layer: Node | null = null;
  private nextShark = 0;

  protected abstract readonly events: LaneEvents;
  protected abstract createBattle(): B;
  protected abstract readonly resourcesClass: new () => TroopResources;
  /** A short vibration. */
  protected shark(): void {}

  get art(): LaneArt {
    return LANE_ART;
  }

  /** Seconds of battle per second. */
  get speed(): number {
    return 1;
  }

  override onLoad(): void {
    this.gameData = this.createBattle();
    const { gameData, events } = this;
    this.show = new LaneShow(() => gameData, this);
    gameData.view = this.show;
    this.ndOurSideBase.bind(gameData.ourSideBase, this.ndTroopRoot, this.art);
    this.ndEnemyBase.bind(gameData.enemyBase, this.ndTroopRoot, this.art);
    this.ndEffectCtrl.host = this;
    this.ndBossHp.node.active = false;
    hangBelowTop(this.ndBossHp.node, this.ndBossHp.below);
    this.addEvent(events.GameStateToggle, this.setStage);
    this.addEvent(events.pausedGame, (paused: boolean) => this.show.pause(paused));
    this.addEvent(events.changeSpeed, () => this.show.setSpeed(this.speed));
  }

  hasTag(tag: string): boolean {
    return this.tagList.includes(tag);
  }

  /** The lane belongs to whoever was shown last: a small game may have had it meanwhile. */
  override onEnable(): void {
    LaneCtrl.instance = this;
  }

  override onDestroy(): void {
    super.onDestroy();
    if (LaneCtrl.instance === this) LaneCtrl.instance = null;
  }

  override update(dt: number): void {
    const { gameData } = this;
    if (gameData.isRunning) this.advance(dt);
    if (gameData.gameStage === EvoluGameStage.Start || gameData.gameStage === EvoluGameStage.Suspend)
      this.show.sync(dt);
  }

  /** A frame of a running battle. */
  protected advance(dt: number): void {
    this.gameData.step(dt * this.speed);
  }

  // ---------------------------------------------------------------------------------------------- nodes

  /** The layer of the units, in lane space. */
  get ndTroop(): Node {
    if (!this.layer?.isValid) {
      this.layer = new Node(LAYER);
      this.ndTroopRoot.addChild(this.layer);
    }
    return this.layer;
  }

  get resources(): TroopResources {
    const holder = this.node.getChildByName(RESOURCES) ?? this.node.addChild(new Node(RESOURCES));
    return holder.getComponent(this.resourcesClass) ?? holder.addComponent(this.resourcesClass);
  }

  /** Everything that a battle needs to be shown, whatever it is about. */
  protected openLane(): void {
    LaneCtrl.instance = this;
    this.isCanShark = CacheUtils.canPlayShock();
    this.resources.checkCycle();
    this.loadPrefab(...this.art.hpBar, (bar) => this.show.useBar(bar));
    const audio = AudioMgr.getInstance();
    audio.playEffectFree(AudioId.zhandou, EvoluParameter.EffectVolume);
    audio.playMusic(AudioId.fightBGM, EvoluParameter.BGMusic, true, audio.getMusicVolume());
  }

  // ---------------------------------------------------------------------------------------------- stages

  /** Sets the stage, and lets everybody know whether the battle stands still. */
  setStage(stage: EvoluGameStage): void {
    this.gameData.gameStage = stage;
    if (this.gameData.gameStage === stage) this.sendEvent(this.events.pausedGame, stage !== EvoluGameStage.Start);
  }

  onStage(stage: EvoluGameStage): void {
    this.sendEvent(this.events.GameStateChange, stage);
  }

  onEndGame(): void {
    this.gameData.onEndGame();
  }

  onEndGame1(win = true): void {
    this.gameData.onEndGame1(win);
  }

  gameOver(answer: (revived: boolean) => void): void {
    this.gameData.gameOver(answer);
  }

  /** The battle is decided; this comes once. */
  onFinished(_win: boolean): void {
    AudioMgr.getInstance().stopMusic(EvoluParameter.BGMusic);
    this.ndEffectCtrl.onEndGame();
  }

  offerRevive(answer: (revived: boolean) => void): void {
    answer(false);
  }

  /** A unit has joined the battle. */
  onEnter(_troop: Troop): void {}
  onKill(): void {}
  onFood(): void {}
  onLevelUp(): void {}
  onChargeSpent(_type: GameSkillType): void {}

  onAge(_base: SideBase): void {}

  /** The phone shivers with the own base, but not all the time. */
  onBaseStruck(base: SideBase): void {
    if (base.campType !== EvoluCampType.OurSide || !this.isCanShark || engine.time < this.nextShark) return;
    this.nextShark = engine.time + SHARK_PAUSE;
    this.shark();
  }

  // ---------------------------------------------------------------------------------------------- gold

  earn(gold: number): void {
    this.gameData.landGold(gold);
  }

  getGameGoldWpos(): Vec2 {
    return this.ndTroop.toLocal({ x: engine.view.width / 2, y: engine.view.height });
  }

  upGameInfo(): void {}

  // ---------------------------------------------------------------------------------------------- bosses

  /** The enemy's bosses share the bar at the top, each of the player's has one over its head. */
  bindBossBar(boss: TroopBoss, look: ItemTroop): void {
    if (boss.campType === EvoluCampType.OurSide) {
      this.loadPrefab(...this.art.bossBar, (prefab) => {
        if (look.troop !== boss || !look.isValid) return;
        const bar = look.ndHp.addChild(instantiate(prefab)).getComponent(ItemHpBoss)!;
        this.fillBossBar(boss, look, bar);
      });
      return;
    }
    this.fillBossBar(boss, look, this.ndBossHp);
  }

  private fillBossBar(boss: TroopBoss, look: ItemTroop, bar: ItemHpBoss): void {
    look.hpctrl = bar;
    bar.setHp(boss.hp, boss.hpMax, boss.campType);
    bar.node.active = true;
    // The last boss looks out of it.
    bar.sprIcon.frame = null;
    const [bundle, folder] = this.art.portraits;
    this.loadSpriteFrame(bundle, `${folder}/${boss.cfg.icon}`, (frame) => {
      if (bar.isValid) bar.sprIcon.frame = frame;
    });
  }
}
