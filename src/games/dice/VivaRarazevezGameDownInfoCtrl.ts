import { Node, type Skeleton, SkeletonData, Sprite, stopTweens, tween, type Vec2 } from '@/engine';
import { AudioMgr } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId } from '@/player';
import type { Faces } from '../lanegame/rules/Throw';
import { Face } from '../lanegame/rules/Throw';
import { hop } from '../lanegame/view/hop';
import { laneSound } from '../lanegame/view/laneSound';
import { LOOKS, RollPanel } from '../lanegame/view/RollPanel';
import { diceGame } from './diceGame';

/** Seconds from a throw until the die lies still. */
const LANDS = 0.6;
/** How those who have to get up hop to the gate. */
const HOP = { seconds: 0.35, high: 120, apart: 0.07 };
/** An alarm clock that wants to be heard. */
const RINGING = { seconds: 0.4, turn: 5 };
const BREATH = 0.6;
/** Degrees to both sides. */
const REFUSING = 3;
/** Seconds before the alarm in which they stir. */
const STIRS = 1;
/** Seconds in an age until the dice of the next one are fetched. */
const AHEAD = 5;

/** Three dice on a bed, and an alarm clock. */
export class VivaRarazevezGameDownInfoCtrl extends RollPanel {
  protected readonly profile = diceGame;
  /** Around a clock that rings. */
  ring!: Node;
  /** What the dice press into the quilt. */
  dents: Node[] = [];
  /** Our gate, where everybody has to go. */
  gate: Vec2 = { x: 0, y: 0 };
  private isReady = false;
  private isStirring = false;
  /** Of the clock at rest: whoever is quick taps it in the middle of a hop. */
  private height = 0;

  override start(): void {
    super.start();
    this.height = this.btnDice.y;
  }

  override updateExpInfo(): void {
    super.updateExpInfo();
    const { diceTime } = this.gameData;
    if (diceTime <= STIRS !== this.isStirring) this.stir(!this.isStirring);
    const isReady = diceTime <= 0;
    if (isReady === this.isReady) return;
    this.isReady = isReady;
    stopTweens(this.btnDice);
    Object.assign(this.btnDice, { y: this.height, scale: 1, angle: 0 });
    if (isReady) this.wake();
  }

  override upLevel(): void {
    const age = this.gameData.ourSideBaseID;
    this.fetchLook(age, () => super.upLevel());
    this.scheduleOnce(() => this.fetchLook(age + 1), AHEAD);
  }

  /** The dice of an age, when the game's first download hasn't brought them. */
  private fetchLook(age: number, use = () => {}): void {
    const first = LOOKS * (age - 1);
    if (this.spDiceList[first]) use();
    else if (age <= this.profile.tables.getTimeLineAgeMax(1))
      this.loadResFromBundle('VivaRarazevezPrefabs', `dice/age${age}`, SkeletonData, (look) => {
        for (let i = 0; i < LOOKS; i++) this.spDiceList[first + i] = look;
        use();
      });
  }

  /** Everybody feels it coming. */
  private stir(isStirring: boolean): void {
    this.isStirring = isStirring;
    if (!isStirring) return;
    laneSound('stir');
    for (const die of this.dice) {
      die.setAnimation(0, 'stirs');
      die.addAnimation(0, 'waits', true);
    }
  }

  private wake(): void {
    const { btnDice: clock, height: y } = this;
    laneSound('alarm');
    this.shake();
    tween(clock)
      .to(0.12, { y: y + 24 }, { easing: 'quadOut' })
      .to(0.12, { y }, { easing: 'quadIn' })
      .delay(RINGING.seconds)
      .call(() => this.breathe())
      .start();
  }

  private shake(): void {
    const { ring } = this;
    ring.active = true;
    stopTweens(ring);
    tween(ring)
      .repeat(
        4,
        tween<Node>()
          .to(RINGING.seconds / 8, { angle: RINGING.turn })
          .to(RINGING.seconds / 8, { angle: -RINGING.turn }),
      )
      .set({ active: false, angle: 0 })
      .start();
  }

  /** Until somebody takes pity. */
  private breathe(): void {
    tween(this.btnDice)
      .repeatForever(tween<Node>().to(BREATH, { scale: 1.045 }).to(BREATH, { scale: 1 }))
      .start();
  }

  protected override doDice(faces: Faces): void {
    laneSound('springs');
    this.shake();
    super.doDice(faces);
  }

  protected override greetAge(die: Skeleton): void {
    die.setAnimation(0, 'animation2');
    die.addAnimation(0, this.isStirring ? 'waits' : 'sleep', true);
  }

  /** Nobody gets up before it is time. */
  protected override refuse(): void {
    const { btnDice: clock } = this;
    laneSound('dull');
    stopTweens(clock);
    tween(clock).to(0.05, { angle: REFUSING }).to(0.1, { angle: -REFUSING }).to(0.05, { angle: 0 }).start();
  }

  protected override reveal(die: Skeleton, face: number): void {
    super.reveal(die, face);
    die.addAnimation(0, 'sleep', true);
    this.scheduleOnce(() => {
      AudioMgr.getInstance().playEffectFree(AudioId.Place);
      SdkMgr.getInstance().shark();
      const dent = this.dents[this.dice.indexOf(die)]!;
      tween(dent).set({ scale: 1.15, opacity: 90 }).to(0.3, { scale: 1, opacity: 255 }).start();
    }, LANDS);
  }

  protected override showDice(faces: Faces): void {
    if (this.throws.isTriple) {
      AudioMgr.getInstance().playEffectFree(AudioId.winSlot);
      SdkMgr.getInstance().shark();
    }
    super.showDice(faces);
    for (const die of this.dice) die.addAnimation(0, 'sleep', true);
    const up = faces.flatMap((face, i) => (face < Face.Home ? [i] : []));
    up.forEach((die, place) => {
      this.scheduleOnce(() => this.hop(this.dice[die]!.node, faces[die]!), place * HOP.apart);
    });
  }

  /** Whoever lay on top runs to the gate. */
  private hop({ x, y }: Node, face: number): void {
    const { ourSideBaseID } = this.gameData;
    const { tables } = this.profile;
    const soldier = tables.getSoldierCfgById(3 * (ourSideBaseID - 1) + face);
    const art = soldier && tables.getTroopTimeResCfg(1, soldier.id);
    if (!art) return;
    const [bundle, folder] = art.iconInfo;
    this.loadSpriteFrame(bundle, `${folder}${art.iconName}`, (frame) => {
      const head = this.node.addChild(new Node('head'));
      Object.assign(head.addComponent(Sprite), { frame, sizeMode: 'custom' });
      head.setSize(84, 84);
      head.setPosition(x, y);
      hop(head, this.gate, HOP);
    });
  }
}
