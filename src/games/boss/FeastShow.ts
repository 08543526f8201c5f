/*
 * Turns the events of a boss battle into pictures, sounds and bars. After `begin` has registered
 * this object with the battle, news of the king, the party and the chests arrives through the
 * methods below, which mostly pass it on to the king's figure, the two bars or the guests.
 * Positions are not reported but read from the battle in `sync`. Flying chests are the only things
 * created here, and a map ties each one to its node.
 */
import { type ClipPlayer, type Node, Sprite, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl, labelOf } from '@/framework';
import type { HUGE_EffectCtrl } from './HUGE_EffectCtrl';
import type { HUGE_UIGameView } from './HUGE_UIGameView';
import { emHUGEBundles } from './huge_configs';
import type { KingBar } from './KingBar';
import type { PartyBar } from './PartyBar';
import type { BossBattle } from './rules/BossBattle';
import type { FeastView, Motion } from './rules/FeastView';
import type { HUGE_FlyBoxCtrl } from './rules/HUGE_FlyBoxCtrl';
import type { Marker } from './rules/Marker';

/** Shows what happens on the king's table. */
export class FeastShow extends BaseCtrl implements FeastView {
  /**
   * The parts down to `flyBox` have no defaults and must be set before `begin` and any event use
   * them.
   */
  king!: HUGE_EffectCtrl;
  kingBar!: KingBar;
  partyBar!: PartyBar;
  guests!: HUGE_UIGameView;
  /** Over the party, when a blow goes wide. */
  missNode!: Node;
  miss!: ClipPlayer;
  flyBoxNode!: Node;
  /** Template of a chest with wings. */
  flyBox!: Node;
  openCards: (pools: readonly number[], guest?: number) => void = () => {};
  private battle!: BossBattle;
  /**
   * Holds a chest from `boxCame` until `boxGone`; the methods in between rely on finding its node
   * here.
   */
  private readonly boxes = new Map<HUGE_FlyBoxCtrl, Node>();

  begin(battle: BossBattle): void {
    this.battle = battle;
    battle.feast = this;
    this.king.begin(battle.king);
    this.kingBar.begin(battle.king);
    this.partyBar.begin(battle.party);
  }

  sync(): void {
    this.king.halt(this.battle.isPaused);
    this.missNode.x = this.battle.x;
    this.king.follow(this.battle.x);
    const [chest] = this.battle.boxes;
    // Only the first chest matters, as an offset from the battle's x: a chest at 130 with the
    // battle at 100 gives 30. Without a chest it is 0.
    this.guests.point(chest ? chest.x - this.battle.x : 0);
    for (const [box, node] of this.boxes) node.setPosition(box.x, box.y);
  }

  step(): void {}

  kingPlays(motion: Motion): void {
    this.king.play(motion);
    if (motion === 'die') this.kingBar.die();
  }
  kingHurt(): void {
    this.kingBar.hurt();
  }
  kingRoars(share: number): void {
    this.kingBar.roar(share);
  }
  kingHealed(): void {
    this.kingBar.heal();
  }
  kingLives(): void {
    this.king.calm();
    this.kingBar.nextLife();
  }
  markerPassed(marker: Marker): void {
    this.kingBar.pass(marker);
  }

  partyHurt(): void {
    this.partyBar.hurt();
    for (const guest of this.guests.guests) guest.hurt();
  }
  partyHealed(): void {
    this.partyBar.show();
    for (const guest of this.guests.guests) guest.heal();
  }
  partyGrew(): void {
    this.partyBar.grow();
  }
  missed(): void {
    this.miss.play();
  }

  boxCame(box: HUGE_FlyBoxCtrl): void {
    const node = this.flyBoxNode.addChild(this.flyBox.clone());
    node.active = true;
    if (box.guest) this.showGuest(node.getChildByName('guest')!, box.guest);
    node.setPosition(box.x, box.y);
    this.boxes.set(box, node);
    // Has to come after the map entry, through which `showHp` finds the node.
    this.showHp(box);
  }
  /** He waves out of it. */
  private showGuest(guest: Node, hero: number): void {
    this.loadSpriteFrame(emHUGEBundles.imgs, `js_b/${hero}`, (face) => {
      // The picture may arrive after the chest has gone and its node has been destroyed. The guest
      // is made active only once his face is set.
      if (!guest.isValid) return;
      guest.getChildByName('face')!.getComponent(Sprite)!.frame = face;
      guest.active = true;
      AudioMgr.getInstance().playEffectFree('guest');
    });
  }
  boxHurt(box: HUGE_FlyBoxCtrl): void {
    const chest = this.boxes.get(box)!.getChildByName('chest')!;
    this.showHp(box);
    // Hits can follow faster than the 0.17 s of this swelling, so the running one is stopped
    // first. The swelling acts on the child and leaves the scale of the chest's own node to
    // `boxGone`.
    stopTweens(chest);
    tween(chest).to(0.05, { scale: 1.2 }).to(0.12, { scale: 1 }).start();
  }
  boxGone(box: HUGE_FlyBoxCtrl): void {
    const node = this.boxes.get(box)!;
    // Leaves the map before fading, so `sync` no longer moves the node; it stays where it was for
    // 0.25 s and is then destroyed.
    this.boxes.delete(box);
    tween(node)
      .to(0.25, { scale: 1.6, opacity: 0 }, { easing: 'quadOut' })
      .call(() => node.destroy())
      .start();
  }

  private showHp(box: HUGE_FlyBoxCtrl): void {
    const label = labelOf(this.boxes.get(box)!, 'hpText');
    // Hit points can be fractions or fall below zero: 12.7 reads 12, and -3 reads 0.
    label.text = String(Math.max(0, Math.floor(box.hp)));
  }

  cards(pools: readonly number[], guest?: number): void {
    this.openCards(pools, guest);
  }
}
