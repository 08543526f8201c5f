import { type Node, type Skeleton, SkeletonData, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl, HEARD_ONCE } from '@/framework';
import { AudioId, EvoluParameter } from '@/player';
import type { PlayedWorld } from '../PlayedWorld';

/** Degrees a second. */
const TURN = 10;
/** Seconds. */
const OPENING = 0.2;
const POP = 0.26;
const BETWEEN = 0.08;
/** The part of a blow at which the weapon is up. */
const RAISED = 0.36;
const HOP = { height: 34, seconds: 0.17, rest: 0.5 };
/** Where a beaten soldier lies. */
const FALLEN = -110;
const DIZZY = { width: 46, height: 13, speed: 3.2 };

/** What surrounds the news of a battle's end: soldiers who cheer in the light, or one who has seen stars. */
export class ResultScene extends BaseCtrl {
  /** The first stands in the middle. */
  heroes: Skeleton[] = [];
  /** Light and confetti. */
  joy: Node[] = [];
  rays!: Node;
  /** Circle over the head of a beaten soldier. */
  stars: Node | null = null;
  private turn = 0;

  celebrate(from: PlayedWorld, rewards: readonly Node[]): void {
    this.setJoy(true);
    AudioMgr.getInstance().playEffectFree(AudioId.won, EvoluParameter.EffectVolume, HEARD_ONCE);
    this.heroes.forEach((hero, i) => {
      // Those at the sides are of one kind, the next.
      this.dress(from, hero, i ? 2 : 1, () => cheer(hero, i));
    });
    popUp(rewards);
  }

  comfort(from: PlayedWorld, rewards: readonly Node[]): void {
    this.setJoy(false);
    AudioMgr.getInstance().playEffectFree(AudioId.lost, EvoluParameter.EffectVolume, HEARD_ONCE);
    const [hero] = this.heroes;
    if (hero) {
      hero.node.x = FALLEN;
      this.dress(from, hero, 1, () => hero.setAnimation(0, 'die'));
    }
    popUp(rewards);
  }

  private setJoy(isShown: boolean): void {
    for (const node of this.joy) node.active = isShown;
    if (this.stars) this.stars.active = !isShown;
  }

  /** Puts a soldier of the present age into a place. */
  private dress({ player, tables }: PlayedWorld, hero: Skeleton, slot: number, done: () => void): void {
    const line = player.getUserData().getTimeLineNum(true);
    const figure = tables.getTroopTimeResCfg(line, player.getRealRoleId(slot))?.spineRes;
    if (!figure) return;
    this.loadResFromBundle(...figure, SkeletonData, (data) => {
      hero.data = data;
      done();
    });
  }

  override update(dt: number): void {
    this.turn += dt;
    this.rays.angle = this.turn * TURN;
    this.stars?.children.forEach((star, i, { length }) => {
      const a = this.turn * DIZZY.speed + (i / length) * 2 * Math.PI;
      star.setPosition(DIZZY.width * Math.cos(a), DIZZY.height * Math.sin(a));
      star.zIndex = Math.sin(a) > 0 ? 0 : 1;
    });
  }
}

/** One after the other, when the panel is there. */
function popUp(rewards: readonly Node[]): void {
  rewards
    .filter(({ active }) => active)
    .forEach((reward, i) => {
      stopTweens(reward);
      tween(reward)
        .set({ scale: 0 })
        .delay(OPENING + i * BETWEEN)
        .to(POP, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
        .start();
    });
}

/** Jumps for joy with the weapon up. */
function cheer(hero: Skeleton, place: number): void {
  const { node } = hero;
  const { y } = node;
  const up = hero.duration('attack') * RAISED;
  const hop = tween(node)
    .to(HOP.seconds, { y: y + HOP.height }, { easing: 'quadOut' })
    .to(HOP.seconds, { y }, { easing: 'quadIn' })
    .delay(HOP.rest);
  hero.setAnimation(0, 'attack');
  tween(node)
    .delay(up)
    .call(() => {
      hero.paused = true;
    })
    .delay(place * BETWEEN)
    .repeatForever(hop)
    .start();
}
