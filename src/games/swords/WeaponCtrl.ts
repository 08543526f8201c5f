/*
 * Draws the swords around the child from the game's ring, which it leaves as it is apart from
 * hooking in as its view. News of added, struck and broken swords arrives through that view at
 * once, while place, turn, size and rank are copied afresh in lateUpdate. A map joins the two
 * sides: a look is made when first asked for and destroyed once its sword has left the ring.
 */
import { ClipPlayer, instantiate, Label, type Node, type Prefab } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { RSD_AudioId } from './RSD_Configs';
import type { Sword } from './rules/SwordRing';
import { Weapon } from './Weapon';

const SOURCES = 10;
/** No more than ten turn at a time: what they look like tells of those in reserve. */
const RANKS = [20, 40, 80];

/** The ring of swords on the screen. */
export class WeaponCtrl extends BaseCtrl {
  static instance: WeaponCtrl;

  weapon!: Prefab;
  hit!: Prefab;
  hit_light!: Prefab;
  /** Carries the swords. */
  weaponLayout!: Node;
  addWeaponNode!: Node;
  private readonly looks = new Map<Sword, Weapon>();

  override onLoad(): void {
    WeaponCtrl.instance = this;
    GameSpawnCtrl.instance.game.ring.view = {
      added: (count) => this.showAdded(count),
      struck: (sword) => this.lookOf(sword).spark(this.hit_light),
      broke: (sword) => this.break(sword),
    };
  }

  override lateUpdate(): void {
    const { ring, role, weaponScale } = GameSpawnCtrl.instance.game;
    this.node.setPosition(role.x, role.y);
    // The ring counts clockwise and node angles run the other way, hence the minus.
    this.weaponLayout.angle = -ring.accumulatedRotation;
    this.weaponLayout.scale = ring.scale;
    for (const [sword, look] of this.looks) {
      // A sword refilled from the reserve is still the same object, so it keeps its look.
      if (ring.weaponPool.includes(sword)) continue;
      look.node.destroy();
      this.looks.delete(sword);
    }
    // Counts the ranks reached: 45 swords pass 20 and 40, which gives 2.
    const rank = RANKS.filter((least) => ring.weaponNum >= least).length;
    ring.weaponPool.forEach((sword, i) => {
      const look = this.lookOf(sword);
      look.node.angle = ring.angleOf(i);
      look.setScale(weaponScale);
      look.setRank(rank);
    });
  }

  private lookOf(sword: Sword): Weapon {
    let look = this.looks.get(sword);
    if (!look) {
      look = this.weaponLayout.addChild(instantiate(this.weapon)).getComponent(Weapon)!;
      this.looks.set(sword, look);
    }
    return look;
  }

  private showAdded(count: number): void {
    this.addWeaponNode.getComponentInChildren(Label)!.text = `+${count}`;
    this.addWeaponNode.getComponent(ClipPlayer)!.play();
  }

  private break(sword: Sword): void {
    AudioMgr.getInstance().playEffectFree(RSD_AudioId.diaodao, 1, SOURCES);
    this.lookOf(sword).break(this.hit, this.node);
  }
}
