import { ClipPlayer, instantiate, Label, type Node, type Prefab, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { RSD_AudioId } from './RSD_Configs';
import type { Sword } from './rules/SwordRing';

/** On the sword, and where its broken half flies. */
const SPARK = { x: -15, y: 150, seconds: 0.3 };
const SPLINTER = { x: -15, y: 130, toX: -250, toY: -200, seconds: 0.3 };
const SOURCES = 10;

/** The ring of swords on the screen. */
export class WeaponCtrl extends BaseCtrl {
  static instance: WeaponCtrl;

  weapon!: Prefab;
  hit!: Prefab;
  hit_light!: Prefab;
  /** Carries the swords. */
  weaponLayout!: Node;
  addWeaponNode!: Node;
  private readonly looks = new Map<Sword, Node>();

  override onLoad(): void {
    WeaponCtrl.instance = this;
    GameSpawnCtrl.instance.game.ring.view = {
      added: (count) => this.showAdded(count),
      struck: (sword) => this.spark(sword),
      broke: (sword) => this.break(sword),
    };
  }

  override lateUpdate(): void {
    const { ring, role, weaponScale } = GameSpawnCtrl.instance.game;
    this.node.setPosition(role.x, role.y);
    this.weaponLayout.angle = -ring.accumulatedRotation;
    for (const [sword, look] of this.looks) {
      if (ring.weaponPool.includes(sword)) continue;
      look.destroy();
      this.looks.delete(sword);
    }
    ring.weaponPool.forEach((sword, i) => {
      const look = this.lookOf(sword);
      look.angle = ring.angleOf(i);
      look.scale = weaponScale;
    });
  }

  private lookOf(sword: Sword): Node {
    let look = this.looks.get(sword);
    if (!look) {
      look = this.weaponLayout.addChild(instantiate(this.weapon));
      this.looks.set(sword, look);
    }
    return look;
  }

  private showAdded(count: number): void {
    this.addWeaponNode.getComponentInChildren(Label)!.text = `+${count}`;
    this.addWeaponNode.getComponent(ClipPlayer)!.play();
  }

  private spark(sword: Sword): void {
    const spark = this.lookOf(sword).addChild(instantiate(this.hit_light));
    spark.setPosition(SPARK.x, SPARK.y);
    tween(spark)
      .delay(SPARK.seconds)
      .call(() => spark.destroy())
      .start();
  }

  /** The half flies on beside the ring: its sword may be gone at once. */
  private break(sword: Sword): void {
    AudioMgr.getInstance().playEffectFree(RSD_AudioId.diaodao, 1, SOURCES);
    const look = this.lookOf(sword);
    const splinter = look.addChild(instantiate(this.hit));
    splinter.setPosition(SPLINTER.x, SPLINTER.y);
    const goal = this.node.toLocal(look.toWorld({ x: SPLINTER.toX, y: SPLINTER.toY }));
    splinter.setParentKeepWorld(this.node);
    tween(splinter)
      .to(SPLINTER.seconds, goal)
      .call(() => splinter.destroy())
      .start();
  }
}
