/*
 * Draws the multiplier when the screen opens and then lets a reel of labels roll down to it, so
 * the animation has no influence on the result. Closing pays the plain amounts, a watched video
 * pays them times the drawn number, and both end in the same method, which pays once. The video
 * button does nothing until the reel has come to rest.
 */
import { Label, type Node, tween } from '@/engine';
import { BaseUI, Utils } from '@/framework';
import { EvoluParamsType, edition, type GameShareData, type WorldPlayerMgr } from '@/player';
import { watchVideo } from '../PlayedWorld';
import { payResult } from './payResult';
import type { ResultWorld } from './ResultWorld';
import { showAmount } from './showAmount';

/** Labels that roll by before the multiplier comes. */
const ROLLING = 9;
const TOP = 90;
/** Seconds between two, and for the way of the first; each next one is a little slower. */
const EVERY = 0.22;
const WAY = 0.25;
const SLOWER = 0.035;

/** A battle's pay-out whose video multiplies by what a reel shows. */
export abstract class RollingResult extends BaseUI {
  ndItemGold!: Node;
  ndItemDiamond!: Node;
  btnClose!: Node;
  /** Its first child holds "labName". */
  btnVideoMul!: Node;
  btnShare!: Node;
  goldNum = 0;
  diaNum = 0;
  isAni = false;
  mulNum = 2;
  private isPaid = false;

  protected abstract readonly world: ResultWorld & {
    readonly player: WorldPlayerMgr & { getShareData(): GameShareData };
  };
  /** What follows on the greatest number of the reel; the smallest one without it. */
  protected readonly reelStart?: number;

  override init(gold: number, diamonds: number): void {
    super.init();
    this.goldNum = gold;
    this.diaNum = diamonds;
  }

  override start(): void {
    const share = this.world.player.getShareData();
    showAmount(this.ndItemGold, this.goldNum);
    showAmount(this.ndItemDiamond, this.diaNum);
    // Wrapped, so that take gets 1 and not the click event as its factor.
    this.btnClose.on('click', () => this.take(1), this);
    this.btnVideoMul.on('click', this.watch, this);
    this.btnShare.on('click', () => share.toShare(false, () => {}), this);
    share.stopRecord(true);
    this.roll();
    this.armAutoPlay();
  }

  private watch(): void {
    // Nothing is locked while the video runs, so after a failure the button works again.
    if (!this.isAni && !this.isPaid) watchVideo(this.world, 'result', () => this.take(this.mulNum));
  }

  private take(times: number): void {
    if (this.isPaid) return;
    this.isPaid = true;
    const from = { gold: this.ndItemGold.worldPosition, diamonds: this.ndItemDiamond.worldPosition };
    payResult(this.world, { gold: this.goldNum, diamonds: this.diaNum }, times, from);
    this.world.player.getShareData().createData();
    this.closeUI();
  }

  private roll(): void {
    const [min, max] = this.world.tables.getParamsNumbers(EvoluParamsType.SettlementMultiple);
    const draw = (): number => Utils.randomRang(min, max + 1);
    const label = this.btnVideoMul.children[0].getChildByName('labName')!;
    this.isAni = true;
    this.mulNum = draw();
    // Drawn apart from the multiplier: the labels rolling by needn't lead up to the final number.
    let shown = draw();
    for (let k = 0; k < ROLLING; k++) {
      // Cloned before the label itself gets its final text and place; each copy is destroyed at
      // the bottom.
      const copy = label.parent!.addChild(label.clone());
      copy.getComponent(Label)!.text = `x${shown}`;
      copy.y = TOP;
      // With a range of 2 to 5 and no other start, 4 is followed by 5, 2, 3.
      shown = shown < max ? shown + 1 : (this.reelStart ?? min);
      tween(copy)
        .delay(EVERY * k)
        .to(WAY + SLOWER * k, { y: -TOP })
        .call(() => copy.destroy())
        .start();
    }
    label.getComponent(Label)!.text = `x${this.mulNum}`;
    label.y = TOP;
    // Sets off after 1.98 seconds and needs 0.565 for the way to the middle, so the button wakes
    // after about 2.5 seconds.
    tween(label)
      .delay(EVERY * ROLLING)
      .to(WAY + SLOWER * ROLLING, { y: 0 })
      .call(() => {
        this.isAni = false;
      })
      .start();
  }

  private armAutoPlay(): void {
    const { player } = this.world;
    const { isopen } = player.autoInfo;
    if (!edition.isWebLink() || !isopen) return;
    // The multiplier is read when this runs, not when it is armed.
    player.autoInfo = { isopen, type: 2, time: Utils.randomRang(5, 8), fun: () => this.take(this.mulNum) };
  }
}
