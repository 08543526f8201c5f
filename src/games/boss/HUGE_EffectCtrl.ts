import { ClipAsset, ClipPlayer, type Node, type Skeleton, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { Platform, runsOn, SdkMgr } from '@/platform';
import { playOnce } from '../shared/playOnce';
import { emHUGEBundles } from './huge_configs';
import type { Motion } from './rules/FeastView';
import type { HUGE_EnemyCtrl } from './rules/HUGE_EnemyCtrl';

/** Where the king's clips come from, and how large they are meant to be shown. */
const LOOKS = {
  web: { idle: 'idle80', bundle: emHUGEBundles.ani80k, scale: 2 },
  other: { idle: 'idle30', bundle: emHUGEBundles.ani30k, scale: 3.35 },
} as const;
const CLIPS = ['attack1', 'attack2', 'crazy', 'die'];
/** Seconds from the start of a motion to its sound. */
const SOUNDS: Partial<Record<Motion, [sound: string, after: number]>> = {
  attack1: ['atk1', 1.5],
  attack2: ['atk2', 0],
  crazy: ['crazy', 0.5],
};
const CRACK = { stays: 3, fades: 1 };
const PURPLE = 0x7b206c;

/** The king's body. His clips call its methods when something happens: each call of a blow is one hit. */
export class HUGE_EffectCtrl extends BaseCtrl {
  ani!: ClipPlayer;
  /** His fork, and what warns of a blow. */
  hand_ani!: ClipPlayer;
  /** What falls on the party: the fork, and its shadow. */
  over!: Node;
  /** "attack1" and "attack2". */
  effects!: Node;
  lieheng!: Node;
  /** The roar: rings, steam that stays, and what was in his mouth. */
  paoxiao1!: Skeleton;
  paoxiao2!: Skeleton;
  paoxiao3!: Skeleton;
  skyBG!: Node;
  private king!: HUGE_EnemyCtrl;
  private readonly look = runsOn(Platform.WEB_LINK) ? LOOKS.web : LOOKS.other;
  private isStill = false;

  begin(king: HUGE_EnemyCtrl): void {
    const { ani, look } = this;
    const body = ani.node.children[0]!;
    this.king = king;
    body.scale *= ani.node.scale / look.scale;
    ani.node.scale = look.scale;
    ani.node.on('finished', () => king.finished(), this);
    for (const name of CLIPS)
      this.loadResFromBundle(look.bundle, name, ClipAsset, (clip) => {
        ani.clips = [...ani.clips, clip];
      });
  }

  /** What isn't there yet is over at once. */
  play(motion: Motion): void {
    const { king, ani, hand_ani } = this;
    const idle = this.look.idle + (king.isCrazy ? 'mad' : '');
    if (!ani.play(motion === 'idle' ? idle : motion)) {
      king.finished();
      return;
    }
    if (motion.startsWith('attack')) hand_ani.play(`${motion}_hand`);
    if (motion === 'die') hand_ani.node.active = false;
    const [sound, after] = SOUNDS[motion] ?? [];
    if (sound) this.scheduleOnce(() => AudioMgr.getInstance().playEffectFree(sound), after);
  }

  /** He stands still with everybody, but falls into his plate when all is over. */
  halt(isStill: boolean): void {
    if (isStill === this.isStill) return;
    this.isStill = isStill;
    for (const player of [this.ani, this.hand_ani]) {
      if (isStill && player.current !== 'die') player.pause();
      else player.resume();
    }
  }

  /** Nobody can step out of the shadow; once the fork falls, it falls. */
  follow(x: number): void {
    const [, fork] = this.over.children;
    if (!fork!.active) this.over.x = x;
  }

  /** The steam ends with the life. */
  calm(): void {
    this.paoxiao2.node.active = false;
  }

  // ------------------------------------------------------------------------------------------ called by his clips

  playAttack1(): void {
    this.effects.getChildByName('attack1')!.x = this.lieheng.x = this.over.x;
    this.strike(1);
  }
  playAttack2(): void {
    this.strike(2);
  }

  private strike(attack: 1 | 2): void {
    const effect = this.effects.getChildByName(`attack${attack}`)!;
    effect.active = true;
    effect.getComponent(ClipPlayer)!.play();
    SdkMgr.getInstance().shark();
    this.king.roleHurt(attack);
  }

  /** A crack in the table. */
  liehengAppear(): void {
    const { lieheng } = this;
    stopTweens(lieheng);
    tween(lieheng)
      .set({ active: true, opacity: 255 })
      .delay(CRACK.stays)
      .to(CRACK.fades, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  paoxiao(): void {
    playOnce(this.paoxiao1);
    playOnce(this.paoxiao3);
    this.paoxiao2.node.active = true;
    this.paoxiao2.setAnimation(0, 'animation2', true);
    tween(this.skyBG).to(0.16, { tint: PURPLE }).delay(0.3).to(0.16, { tint: 0xffffff }).start();
    SdkMgr.getInstance().shark();
  }
}
