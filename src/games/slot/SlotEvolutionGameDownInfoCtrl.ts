/*
 * Runs the panel where the player picks a bet, feeds the machine and watches the reels. `start`
 * builds the reels and must come before `init`, which hands over the battle and fills them with
 * symbols. A click asks the rules for a spin; they take the meat and draw the faces at once, and
 * the reels merely play that result. When the last reel stops, `showDice` shows the win and then
 * lets the rules pay it. The rules hold the state of the spin, so a second click in between is
 * refused there.
 */
import {
  Button,
  type ClipPlayer,
  type Label,
  type Node,
  type Skeleton,
  type Sprite,
  type SpriteFrame,
  stopTweens,
  tween,
} from '@/engine';
import { AudioMgr } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId } from '@/player';
import { Face, type Faces } from '../lanegame/rules/Throw';
import { showClock } from '../lanegame/view/clock';
import type { Machine } from '../lanegame/view/LaneGameCtrl';
import { LanePanel } from '../lanegame/view/LanePanel';
import { laneSound } from '../lanegame/view/laneSound';
import { playOnce } from '../shared/playOnce';
import { Reel } from './Reel';
import { isSlow, isThrilling, type ReelTimes, reelTimes } from './reels';
import type { Bet, SlotEvoluGameData } from './SlotEvoluGameData';
import { emSlotEvolutionEvent } from './SlotEvolutionConfig';
import type { SpriteFlipper } from './SpriteFlipper';
import { slotGame } from './slotGame';

/**
 * In the order of the buttons in `bets` and of the picture pairs in `spMultipleList`.
 */
const BETS: readonly Bet[] = [1, 5, 10];
const REELS = [0, 1, 2] as const;
/**
 * Cells of one reel. Reel 2 owns the entries 8 to 11 of `rollNodeList` and `rollSpriteList`.
 */
const CELLS = 4;
/** Symbols of an age, and the ages that have one of their home. */
const SOLDIERS = 3;
/**
 * Up to this age the symbols include a home; later ages do without.
 */
const HOMES = 5;
/** The reels look like drums. */
const ROUND = 6;
const DEPTH = 0.3;
/**
 * Seconds the flash stays on the plate before the meal replaces it.
 */
const FLASH = 0.3;
/** How the great win looks: soldiers, an age, a boss, a skill. */
const WINS: Partial<Record<number, string>> = { [Face.Home]: 'z1', [Face.Boss]: 'z2', [Face.Skill]: 'z3' };
/**
 * For each face that `WINS` doesn't name.
 */
const SOLDIER_WIN = 'z4';
const JAW = 8;
const BITE = 0.22;
/** A meal for which there is meat now, and one for which there is too little. */
const SERVED = { scale: 1.14, seconds: 0.12 };
/**
 * An opacity, as against 255 for a meal that can be paid.
 */
const TOO_DEAR = 140;
const DEBUG_MEAT = 1000;

/** A hungry tiger: who feeds him gets what his three reels show. */
export class SlotEvolutionGameDownInfoCtrl extends LanePanel implements Machine<SlotEvoluGameData> {
  protected readonly profile = slotGame;
  labTime!: Label;
  labNeedFood!: Label;
  labCurFood!: Label;
  btnDice!: Node;
  btnMultiple1!: Node;
  btnMultiple5!: Node;
  btnMultiple10!: Node;
  /** What lies on the plate: of each bet a flash and the meal. */
  multipleSprite!: Sprite;
  spMultipleList: SpriteFrame[] = [];
  /** Four cells for each reel, with what is drawn on them. */
  rollNodeList: Node[] = [];
  rollSpriteList: SpriteFlipper[] = [];
  spHumanList: SpriteFrame[] = [];
  spSideList: SpriteFrame[] = [];
  spBossList: SpriteFrame[] = [];
  spBuffList: SpriteFrame[] = [];
  /** The great win; a light for each reel; the light of the slow one; leaves. */
  spSlotEff!: Skeleton;
  spSlotSingleEff: Skeleton[] = [];
  spSlotSpecialEff: Skeleton[] = [];
  spSlotLeafEff!: Skeleton;
  leafNode: Node[] = [];
  completeShowItemSprite: Sprite[] = [];
  completeShowItemSpriteAnimation: ClipPlayer[] = [];
  /** For testers: a new age, gifts, meat. */
  btnEvo!: Node;
  btnBuff!: Node;
  btnMeat!: Node;
  /** His teeth snap when he is fed. */
  teeth: Node | null = null;
  /** Flies into his mouth. */
  morsel: Node | null = null;

  gameData!: SlotEvoluGameData;
  curMultiple: Bet = 1;
  canClickDebug = false;
  /**
   * The symbols of the present age in the order of the faces: three soldiers, the home if there is
   * one, the boss, the skill.
   */
  canUseSpArr: SpriteFrame[] = [];
  /**
   * Empty until `start` has run.
   */
  private reels: Reel[] = [];
  private times!: ReelTimes;

  override start(): void {
    this.btnDice.on('touchend', this.onClickDice, this);
    // The buttons can be touched before `init` has brought a battle, hence the check.
    // `onClickMultiple` counts them from 1.
    this.bets.forEach((button, i) => {
      button.on('touchend', () => this.gameData && this.onClickMultiple(i + 1), this);
    });
    const debug = (button: Node, act: () => void) => button.on('touchend', () => this.canClickDebug && act(), this);
    debug(this.btnEvo, () => this.gameData.doUpgradeBase());
    debug(this.btnBuff, () => this.gameData.offerGifts());
    debug(this.btnMeat, () => this.gameData.dropMeat({ x: 0, y: 0 }, DEBUG_MEAT));
    for (const light of [this.spSlotEff, ...this.spSlotSingleEff, ...this.spSlotSpecialEff, this.spSlotLeafEff])
      light.node.active = false;
    // When the leaves have flown, the bushes come back.
    this.spSlotLeafEff.onComplete(() => this.showLeaves(false));
    for (const { node } of this.completeShowItemSpriteAnimation) Object.assign(node, { scale: 0, active: false });
    this.setDebug(false);
    this.reels = REELS.map((reel) => this.makeReel(reel));
  }

  private get bets(): readonly Node[] {
    return [this.btnMultiple1, this.btnMultiple5, this.btnMultiple10];
  }

  /**
   * A `Reel` counts its cells from 0, while the lists hold those of all reels in a row; `first`
   * leads from one to the other.
   */
  private makeReel(reel: number): Reel {
    const first = CELLS * reel;
    const cells = this.rollNodeList.slice(first, first + CELLS);
    return new Reel(cells, {
      show: (cell, face) => this.showFace(this.rollSpriteList[first + cell]!, face),
      place: (cell) => {
        const sprite = this.rollSpriteList[first + cell]!;
        sprite.obDisRatio = DEPTH;
        // A cell at y 140 tilts by about 23 degrees backwards in sign, -23.3, and the one at 0 on
        // the pay line lies flat.
        sprite.angle = -cells[cell]!.y / ROUND;
      },
      tick: () => AudioMgr.getInstance().playEffectFree(AudioId.singleSlot, 1),
    });
  }

  init(gameData: SlotEvoluGameData): void {
    // Must be set first: the symbols, the prices and the clock are all read from the battle.
    this.gameData = gameData;
    this.times = reelTimes(gameData.profile.tables);
    this.upLevel();
    this.addEvent(emSlotEvolutionEvent.UpdateDiceMuscle, this.showMeat);
    // Instant, so that the panel opens with the meal on the plate and no flash.
    this.onClickMultiple(1, true);
    this.updateExpInfo();
    this.showMeat();
  }

  get isSpining(): boolean {
    return this.gameData?.isSpining ?? false;
  }

  /** The player chooses a gift. */
  get isOpeningBuff(): boolean {
    return !this.gameData.canadd;
  }

  get needFood(): number {
    return this.gameData.costOf(this.curMultiple);
  }

  override update(dt: number): void {
    // The callbacks of reels that stop run inside this loop, and with the last one the payout.
    for (const reel of this.reels) reel.update(dt);
  }

  updateExpInfo(): void {
    showClock(this.labTime, this.gameData.baseUpgradeTime);
  }

  private showMeat(): void {
    const meat = slotGame.progress.getDiceMuscle();
    this.labCurFood.text = String(meat);
    const isEnough = meat >= this.needFood;
    // This only greys out the button; whether a spin starts is decided in
    // `SlotEvoluGameData.spin`.
    this.btnDice.getComponent(Button)!.interactable = isEnough;
    this.labNeedFood.color = isEnough ? 0xffffff : 0xff8a7a;
    for (const [i, button] of this.bets.entries()) this.showBet(button, BETS[i]!, meat);
  }

  /** A larger meal than the chosen one hops as soon as there is enough for it: feeding him more is worth it. */
  private showBet(button: Node, bet: Bet, meat: number): void {
    const opacity = meat < this.gameData.costOf(bet) ? TOO_DEAR : 255;
    // The button's old opacity tells whether the bet could be paid before. It rises from 140 to
    // 255 just once when the meat becomes enough, so the hop isn't repeated with each change of
    // the meat. That is why the new opacity is set only after this test.
    if (opacity > button.opacity && bet > this.curMultiple) {
      const { scale, seconds } = SERVED;
      stopTweens(button);
      tween(button).set({ scale: 1 }).to(seconds, { scale }).to(seconds, { scale: 1 }).start();
    }
    button.opacity = opacity;
    button.getChildByName('chosen')!.active = bet === this.curMultiple;
  }

  // ---------------------------------------------------------------------------------------------- symbols

  upLevel(): void {
    // Has to be called again when our home reaches a new age, because the symbols are picked here
    // and kept.
    const { gameData, spHumanList, spSideList, spBossList, spBuffList } = this;
    const age = gameData.ourSideBaseID;
    // Ages count from 1: age 2 begins at picture 3 and takes 3 to 5.
    const first = SOLDIERS * (age - 1);
    this.canUseSpArr = [
      ...spHumanList.slice(first, first + SOLDIERS),
      ...(age <= HOMES ? [spSideList[age - 1]!] : []),
      ...[spBossList[0]!, spBuffList[0]!],
    ];
    // Reels that turn bring the new symbols by themselves.
    for (const reel of REELS) if (!this.reels[reel]!.isTurning) this.initRollNode(reel);
  }

  private initRollNode(reel: number): void {
    // After a reset cell 1 lies on the pay line. It shows face 2, the second soldier; the other
    // cells show random symbols.
    this.reels[reel]!.reset();
    for (let cell = 0; cell < CELLS; cell++)
      this.showFace(this.rollSpriteList[CELLS * reel + cell]!, cell === 1 ? 2 : null);
  }

  private frameOf(face: number): SpriteFrame {
    // Faces count from 1, the list from 0: with six symbols face 6 is at index 5. When the top age
    // has only five, the home's place is gone and `last` is 4, so face 5 moves to index 3 and face
    // 6 to index 4.
    const { canUseSpArr: symbols } = this;
    const last = symbols.length - 1;
    const index = this.gameData.isTopAge && face - 1 >= last ? face - 2 : face - 1;
    // The limit keeps a face beyond the list on the last symbol.
    return symbols[Math.min(index, last)]!;
  }

  private showFace(sprite: SpriteFlipper, face: number | null): void {
    // Cells that merely run past get a random symbol of the present age; only a drawn face is
    // looked up.
    sprite.spriteFrame = face === null ? this.gameData.oneOf(this.canUseSpArr) : this.frameOf(face);
  }

  // ---------------------------------------------------------------------------------------------- feeding

  onClickMultiple(button: number, instant = false): void {
    // Two pictures belong to each bet: button 3 has index 2, with the flash at 4 and the meal at
    // 5.
    const index = button - 1;
    this.curMultiple = BETS[index]!;
    const [flash, meal] = [this.spMultipleList[2 * index]!, this.spMultipleList[2 * index + 1]!];
    this.multipleSprite.frame = instant ? meal : flash;
    // Otherwise the timer of an earlier click would cut the new flash short.
    this.unschedule(this.endFlash);
    if (!instant) this.scheduleOnce(this.endFlash, FLASH);
    this.labNeedFood.text = String(this.needFood);
    // The price has changed, so the feed button and the marks on the bets must follow.
    this.showMeat();
  }

  /**
   * An arrow function in a field, so that `this` is bound and `unschedule` gets the very function
   * that was scheduled. It reads the bet when it runs, not when it was planned.
   */
  private readonly endFlash = (): void => {
    this.multipleSprite.frame = this.spMultipleList[2 * BETS.indexOf(this.curMultiple) + 1]!;
  };

  onClickDice(): void {
    // Kept for the whole spin: the player may pick another bet while the reels turn, but the
    // payout must match what was paid.
    const bet = this.curMultiple;
    const faces = this.gameData?.spin(bet);
    if (!faces) {
      // A click during a spin is passed over in silence; the dull sound is for the other refusals,
      // such as too little meat.
      if (!this.isSpining) laneSound('dull');
      return;
    }
    AudioMgr.getInstance().playEffectFree(AudioId.clickSlot, 1);
    this.feed();
    this.spin(faces, bet);
  }

  private feed(): void {
    const { morsel, btnDice } = this;
    // Without a morsel the teeth don't snap either, since `snap` is called at the end of its
    // flight.
    if (!morsel) return;
    // The light of the middle reel marks the place of the mouth.
    const { x, y } = this.spSlotSingleEff[1]!.node;
    stopTweens(morsel);
    Object.assign(morsel, { active: true, x: btnDice.x, y: btnDice.y, scale: 1 });
    tween(morsel)
      .to(BITE, { x, y, scale: 0.6 }, { easing: 'quadOut' })
      .set({ active: false })
      .call(() => {
        SdkMgr.getInstance().shark();
        this.snap();
      })
      .start();
  }

  private snap(): void {
    const { teeth } = this;
    if (!teeth) return;
    // The resting height, to which the teeth return after dropping by `JAW`.
    const { y } = teeth;
    tween(teeth)
      .to(0.06, { y: y - JAW })
      .to(0.06, { y })
      .start();
  }

  /**
   * All three reels start together. The growing third argument gives later reels more turns, so
   * they stop from left to right, and only the last one carries `paid`.
   */
  private spin(faces: Faces, bet: Bet): void {
    const { reels, times } = this;
    const stopped = (then = () => {}) => {
      AudioMgr.getInstance().playEffectFree(AudioId.completeOneSlot, 1);
      then();
    };
    const paid = () => this.showDice(faces, bet);
    const [light] = this.spSlotSpecialEff;
    reels[0]!.spin(faces[0], times, 0, () => stopped());
    if (!isSlow(faces)) {
      reels[1]!.spin(faces[1], times, 1, () => stopped());
      reels[2]!.spin(faces[2], times, 2, () => stopped(paid));
      return;
    }
    // The light comes on when the second reel stops, while the third still runs slowly; its clip
    // depends on how much is at stake.
    reels[1]!.spin(faces[1], times, 1, () =>
      stopped(() => fadeIn(light!, isThrilling(faces, bet) ? 'animation' : 'curious')),
    );
    reels[2]!.spinSlowly(faces[2], times, () => {
      fadeOut(light!);
      stopped(paid);
    });
  }

  // ---------------------------------------------------------------------------------------------- what he gives

  private showDice(faces: Faces, bet: Bet): void {
    AudioMgr.getInstance().playEffectFree(AudioId.winSlot, 1);
    // The win is shown before it is paid, so its symbols are those from before the payout changes
    // the battle.
    if (this.gameData.reels.isTriple) this.showTriple(faces[0]);
    else this.showSingles(faces);
    this.gameData.showDice(faces, bet);
  }

  private showTriple(face: number): void {
    const { spSlotEff, completeShowItemSprite: sprites, completeShowItemSpriteAnimation: shows } = this;
    SdkMgr.getInstance().shark();
    // Three equal faces, so the first one stands for all.
    for (const sprite of sprites) sprite.frame = this.frameOf(face);
    for (const show of shows) {
      Object.assign(show.node, { scale: 0, active: true });
      show.play('showItem');
    }
    // The skin must be chosen before the animation plays.
    spSlotEff.skin = WINS[face] ?? SOLDIER_WIN;
    playOnce(spSlotEff);
    this.showLeaves(true);
  }

  /** They burst out of the bushes. */
  private showLeaves(isFlying: boolean): void {
    const { spSlotLeafEff: leaves, leafNode } = this;
    leaves.node.active = isFlying;
    if (isFlying) leaves.setAnimation(0, 'animation');
    for (const node of leafNode) node.active = !isFlying;
  }

  private showSingles(faces: Faces): void {
    // The lights are in the order of the reels, so `i` finds the face of each. Reels that show a
    // home or a boss stay unlit.
    const lights = this.spSlotSingleEff.filter((_, i) => ![Face.Home, Face.Boss].includes(faces[i]!));
    for (const light of lights) fadeIn(light);
    this.scheduleOnce(() => {
      for (const light of lights) fadeOut(light);
    }, 0.5);
  }

  // ---------------------------------------------------------------------------------------------- for testers

  setDebug(on = true): void {
    // Called with true it toggles, so a second call hides the buttons again; with false it
    // switches them off in either state.
    this.canClickDebug = on && !this.canClickDebug;
    for (const button of [this.btnEvo, this.btnBuff, this.btnMeat]) button.active = this.canClickDebug;
  }
}

function fadeIn(light: Skeleton, clip = 'animation'): void {
  // A fade-out that still runs would otherwise switch the light off again at its end.
  stopTweens(light.node);
  light.node.active = true;
  light.setAnimation(0, clip, true);
  tween(light.node).set({ opacity: 0 }).to(0.1, { opacity: 255 }).start();
}

function fadeOut(light: Skeleton): void {
  stopTweens(light.node);
  // Starts from whatever opacity the light has, so a fade-in that was cut short doesn't jump.
  tween(light.node).to(0.5, { opacity: 0 }).set({ active: false }).start();
}
