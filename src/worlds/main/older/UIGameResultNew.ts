import { Label, type Node, tween } from '@/engine';
import { BaseUI, Utils } from '@/framework';
import { EvoluParamsType, edition, PlayerMgr } from '@/player';
import { watchVideo } from '../../shared/PlayedWorld';
import { payResult } from '../../shared/result/payResult';
import { showAmount } from '../../shared/result/showAmount';
import { mainProfile } from '../mainProfile';

/** Labels that roll by before the multiplier comes. */
const ROLLING = 9;
const TOP = 90;
/** Seconds between two, and for the way of the first; each next one is a little slower. */
const EVERY = 0.22;
const WAY = 0.25;
const SLOWER = 0.035;

/** A battle's pay-out whose video multiplies by what a reel shows. */
export class UIGameResultNew extends BaseUI {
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

  override init(gold: number, diamonds: number): void {
    super.init();
    this.goldNum = gold;
    this.diaNum = diamonds;
  }

  override start(): void {
    const share = PlayerMgr.getInstance().getShareData();
    showAmount(this.ndItemGold, this.goldNum);
    showAmount(this.ndItemDiamond, this.diaNum);
    this.btnClose.on('click', () => this.take(1), this);
    this.btnVideoMul.on('click', this.watch, this);
    this.btnShare.on('click', () => share.toShare(false, () => {}), this);
    share.stopRecord(true);
    this.roll();
    this.armAutoPlay();
  }

  private watch(): void {
    if (!this.isAni && !this.isPaid) watchVideo(mainProfile, 'result', () => this.take(this.mulNum));
  }

  private take(times: number): void {
    if (this.isPaid) return;
    this.isPaid = true;
    const from = { gold: this.ndItemGold.worldPosition, diamonds: this.ndItemDiamond.worldPosition };
    payResult(mainProfile, { gold: this.goldNum, diamonds: this.diaNum }, times, from);
    PlayerMgr.getInstance().getShareData().createData();
    this.closeUI();
  }

  private roll(): void {
    const [min, max] = mainProfile.tables.getParamsNumbers(EvoluParamsType.SettlementMultiple);
    const draw = (): number => Utils.randomRang(min, max + 1);
    const label = this.btnVideoMul.children[0].getChildByName('labName')!;
    this.isAni = true;
    this.mulNum = draw();
    let shown = draw();
    for (let k = 0; k < ROLLING; k++) {
      const copy = label.parent!.addChild(label.clone());
      copy.getComponent(Label)!.text = `x${shown}`;
      copy.y = TOP;
      shown = shown < max ? shown + 1 : 2;
      tween(copy)
        .delay(EVERY * k)
        .to(WAY + SLOWER * k, { y: -TOP })
        .call(() => copy.destroy())
        .start();
    }
    label.getComponent(Label)!.text = `x${this.mulNum}`;
    label.y = TOP;
    tween(label)
      .delay(EVERY * ROLLING)
      .to(WAY + SLOWER * ROLLING, { y: 0 })
      .call(() => {
        this.isAni = false;
      })
      .start();
  }

  private armAutoPlay(): void {
    const player = PlayerMgr.getInstance();
    const { isopen } = player.autoInfo;
    if (!edition.isWebLink() || !isopen) return;
    player.autoInfo = { isopen, type: 2, time: Utils.randomRang(5, 8), fun: () => this.take(this.mulNum) };
  }
}
