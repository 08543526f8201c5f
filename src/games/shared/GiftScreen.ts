import { type Node, type SpriteFrame, tween } from '@/engine';
import { BaseUI, Utils } from '@/framework';
import { ChoiceCard } from './ChoiceCard';
import { drawSome } from './draw';

/** A row of "buffTypeCfg"; "icon" and "buffCopy" have a column for each age. */
export interface GiftRow {
  id: number;
  /** From 1 on. */
  buffQuality: number;
  /** 1: `buffParametric` is a number, else a share. */
  buffType: number;
  buffParametric: number;
  [column: string]: unknown;
}

/** What the choice asks of its game. */
export interface GiftSource {
  /** Quality of the present chest. */
  readonly cardPoolQuality: number;
  /** Age of our base. */
  readonly ourSideBaseID: number;
  getBuffPool(quality: number): { buffPool: readonly number[] } | undefined;
  getBuffCfg(id: number): GiftRow;
  /** Gifts that would do nothing now. */
  useless(): readonly number[];
}

const CARDS = 3;

/**
 * A lane game's chest: one of up to three gifts, or a better chest next time. `callBace` hears of the gift that was taken,
 * or of none.
 */
export abstract class GiftScreen extends BaseUI {
  /** Template of the cards. */
  ndItem!: Node;
  ndParent!: Node;
  /** Boards by quality. */
  sprfBgList: SpriteFrame[] = [];
  btnClose!: Node;
  ndItemList: Node[] = [];
  canOutBuff: number[] = [];
  selInfo: number[] = [];
  /** Taps don't count yet, or no more. */
  isAni = false;
  private callBace: (ids: number[]) => void = () => {};

  protected abstract readonly source: GiftSource;
  /** Bundle of the gifts' pictures. */
  protected abstract readonly pictures: string;

  override init(callBace: (ids: number[]) => void): void {
    super.init();
    this.callBace = callBace;
  }

  override start(): void {
    const { source } = this;
    const useless = source.useless();
    const pool = source.getBuffPool(source.cardPoolQuality)?.buffPool ?? [];
    this.canOutBuff = pool.filter((id) => !useless.includes(id));
    this.selInfo = this.draw(this.canOutBuff);
    this.ndItem.active = false;
    for (let i = 0; i < CARDS; i++) this.addCard(i);
    this.btnClose.on('click', () => this.answer([]), this);
    this.showAni();
  }

  protected draw(candidates: readonly number[]): number[] {
    return drawSome(candidates, CARDS);
  }

  /** The game may have another chest waiting. */
  protected onAnswered(): void {}

  protected showAni(): void {
    const { source, btnClose } = this;
    this.isAni = true;
    this.ndItemList.forEach((card, i) => {
      card.getComponent(ChoiceCard)!.appear(0.06 + 0.18 * i);
    });
    const ready = (): void => {
      this.isAni = false;
    };
    // Who has nothing to choose from must be able to leave.
    btnClose.active = !!source.getBuffPool(source.cardPoolQuality + 1) || !this.selInfo.length;
    if (!btnClose.active) ready();
    else
      tween(btnClose)
        .set({ scale: 0 })
        .delay(0.53)
        .to(0.06, { scale: 1 })
        .to(0.06, { scale: 1.2 })
        .to(0.06, { scale: 1 })
        .call(ready)
        .start();
  }

  private addCard(i: number): void {
    const card = this.ndParent.addChild(this.ndItem.clone());
    this.ndItemList.push(card);
    card.active = this.selInfo[i] !== undefined;
    if (!card.active) return;
    const row = this.source.getBuffCfg(this.selInfo[i]!);
    const age = this.source.ourSideBaseID;
    card.getComponent(ChoiceCard)!.show({
      bundle: this.pictures,
      board: this.sprfBgList[row.buffQuality - 1],
      picture: row[`icon${age}`] as string,
      words: Utils.StringFormat(strong(this.T(row[`buffCopy${age}`] as string)), amountOf(row)),
    });
    card.on('touchend', () => this.clickItem(i), this);
  }

  private clickItem(taken: number): void {
    if (this.isAni) return;
    this.isAni = true;
    this.ndItemList.forEach((card, i) => {
      if (i !== taken) card.getComponent(ChoiceCard)!.vanish();
    });
    tween(this.ndItemList[taken]!)
      .to(0.1, { scale: 1.2 })
      .delay(0.1)
      .call(() => this.answer([this.selInfo[taken]!]))
      .start();
  }

  private answer(ids: number[]): void {
    if (this.isclose) return;
    this.callBace(ids);
    this.onAnswered();
    this.closeUI();
  }
}

/** What a gift is worth catches the eye. */
const strong = (text: string): string => text.replace(/\+?\{0\}/, '<color=#3f9a1f>$&</c>');

const amountOf = ({ buffType, buffParametric }: GiftRow): string =>
  buffType === 1 ? String(buffParametric) : `${Math.ceil((buffParametric * 10000) / 100)}%`;
