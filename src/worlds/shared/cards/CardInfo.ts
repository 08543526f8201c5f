/*
 * Shows one owned card with its bonuses, and lets the player upgrade it or move it into and out of
 * battle. `init` has to set the card's id before `start` draws anything. Changes go to the
 * player's card data first and are then announced by events, on which the card tab redraws itself.
 * The screen stays open after an upgrade or after leaving battle, but closes once the card goes to
 * battle or needs a place.
 */
import { type Label, type Node, stopTweens, tween } from '@/engine';
import { AudioMgr, BaseUI } from '@/framework';
import { AudioId, EvoluParameter, type OwnedCard, TextConfig } from '@/player';
import { cardBonuses } from './bonusText';
import type { CardWorld } from './CardWorld';
import { copiesOf, showCard } from './cardTile';
import { writeLines } from './writeLines';

/** By quality - 1. */
const QUALITIES = [
  { name: TextConfig.Name01, color: 0xffcb2e },
  { name: TextConfig.Name02, color: 0x9b64fa },
  { name: TextConfig.Name03, color: 0x54bdfa },
  { name: TextConfig.Name04, color: 0xc7c7c7 },
];

/** One card: what it gives, its next level, and its place in battle. */
export abstract class CardInfo extends BaseUI {
  ndCard!: Node;
  labName!: Label;
  labQuality!: Label;
  labInfo!: Label;
  ndBuff!: Node;
  /** A line of `ndBuff`. */
  ndBuffItem!: Node;
  btnUpgrade!: Node;
  btnBattle!: Node;
  btnUnBattle!: Node;
  btnClose!: Node;
  drawCardID = 0;
  /**
   * The scale that `ndCard` has in the scene, read once in `start`. Read during a pulse, it would
   * make the card grow with repeated upgrades.
   */
  private size = 1;

  protected abstract readonly world: CardWorld;

  override init(card: number): void {
    super.init();
    this.drawCardID = card;
  }

  override start(): void {
    this.size = this.ndCard.scale;
    this.btnClose.on('click', this.closeUI, this);
    this.btnUpgrade.on('click', this.upgrade, this);
    this.btnBattle.on('click', this.goBattle, this);
    this.btnUnBattle.on('click', this.leaveBattle, this);
    this.show();
    this.updateBattleBtns();
    // Later they stay beside the place of the upgrade: somebody may still be tapping there.
    if (!this.btnUpgrade.active) this.btnBattle.x = this.btnUnBattle.x = 0;
  }

  private get card(): OwnedCard {
    // The card must be owned; there is no fallback for an unknown id. It is fetched anew at every
    // use, so `show` sees the new level after an upgrade.
    return this.world.player.getCardData().getCard(this.drawCardID)!;
  }

  private show(): void {
    const { world, card } = this;
    const row = world.tables.getCardsCfg(card.id)!;
    const { isReady } = copiesOf(world, card);
    // Quality runs from 1 to 4: 1 takes the first entry, 4 the last.
    const { name, color } = QUALITIES[row.quality - 1];
    showCard(this, world, this.ndCard, card);
    this.labName.text = this.T(row.name);
    this.labQuality.text = this.T(name);
    this.labQuality.color = color;
    this.labInfo.text = this.T(row.info);
    // The same `isReady` decides on the button and is handed to the bonus lines below.
    this.btnUpgrade.active = isReady;
    writeLines(this.ndBuffItem, cardBonuses(row, card.level, isReady));
  }

  private upgrade(): void {
    const { world, ndCard, size } = this;
    // `upCard` changes the data, so it is called last and just when there are enough copies. If it
    // refuses, nothing is announced or played.
    if (!copiesOf(world, this.card).isReady || !world.player.getCardData().upCard(this.drawCardID)) return;
    this.sendEvent(world.events.upCardView);
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    this.show();
    // Quick upgrades would otherwise leave two pulses pulling at the same scale.
    stopTweens(ndCard);
    tween(ndCard)
      .set({ scale: size })
      .to(0.1, { scale: size * 1.12 }, { easing: 'quadOut' })
      .to(0.14, { scale: size }, { easing: 'backOut' })
      .start();
  }

  updateBattleBtns(): void {
    const isInBattle = this.world.player.getCardData().isInBattle(this.drawCardID);
    this.btnBattle.active = !isInBattle;
    this.btnUnBattle.active = isInBattle;
  }

  /** When every slot is full, the tab asks which card has to make room. */
  private goBattle(): void {
    const { world, drawCardID } = this;
    const cards = world.player.getCardData();
    const slot = cards.getEmptyBattleId();
    // A card that is in battle already must not take a second slot.
    if (cards.isInBattle(drawCardID)) return;
    // Zero or less means that no slot is empty. The id then goes out with `SelectBattlePos`, and
    // the screen closes so that the slots can be tapped.
    if (slot > 0) {
      cards.goBattle(slot, drawCardID);
      this.sendEvent(world.events.GoBattle);
      this.updateBattleBtns();
    } else this.sendEvent(world.events.SelectBattlePos, drawCardID);
    this.closeUI();
  }

  private leaveBattle(): void {
    this.world.player.getCardData().unloadBattleByCardId(this.drawCardID);
    // The same event as for entering battle: the tab does a full refresh either way.
    this.sendEvent(this.world.events.GoBattle);
    this.updateBattleBtns();
  }
}
