/*
 * Draws the battle slots of the card tab and lets the player open more of them. `show` walks the
 * slot table and gives row i the child i of `ndBattles`; `fill` then sets that child to filled,
 * empty, on offer or locked. A tap on an offer goes through `unlock`, which takes videos or
 * diamonds and reports back to the owner. `ask` and `stopAsking` are a pair around the choice of a
 * slot whose card gives way, and they rely on the same match of child and row.
 */
import { type Node, stopTweens, tween } from '@/engine';
import { type BaseCtrl, CacheUtils, labelOf } from '@/framework';
import { BtnInfo, type SlotRow } from '@/player';
import { watchVideo } from '../PlayedWorld';
import type { CardWorld } from './CardWorld';
import { showCard } from './cardTile';

/**
 * Values of `Type` in the slot table. They aren't those of the draw table: there, videos are 1.
 */
enum SlotType {
  Videos = 2,
  Diamonds = 3,
}

export interface SlotOwner extends BaseCtrl {
  readonly ndBattles: Node;
  readonly ndtemp: Node;
  makeTile(): Node;
  /**
   * Can come at the end of a video, when the owner may be gone, so the owner has to check that it
   * is still valid.
   */
  onSlotOpened(): void;
  openOffer(): void;
}

/** The places from which cards act in battle. One opens after the other. */
export class BattleSlots {
  /** What the last slot on offer costs in diamonds. */
  price = Number.POSITIVE_INFINITY;

  constructor(
    private readonly owner: SlotOwner,
    private readonly world: CardWorld,
  ) {}

  /**
   * Without a table there are no rows, and `show` leaves the places as they are.
   */
  private get rows(): readonly SlotRow[] {
    return this.world.tables.getData().SlotCfg ?? [];
  }

  show(): void {
    const { owner, world, rows } = this;
    const open = world.player.getCardData().getUnlockBattleNum();
    const { ndBattles } = owner;
    // Back to infinity first, as `offer` sets it just for a slot that isn't paid with videos.
    // Otherwise the price of a slot bought meanwhile would stay.
    this.price = Number.POSITIVE_INFINITY;
    rows.forEach((row, i) => {
      // One slot beyond the unlock number is shown as a preview. With a number of 3, the row with
      // `SlotNum` 4 appears locked, and the row with 5 is passed over.
      if (row.SlotNum > open + 1) return;
      while (ndBattles.children.length <= i) this.addPlace();
      this.fill(ndBattles.children[i], row, open);
    });
  }

  /** Cards in slots have changed. */
  updateCards(): void {
    const cards = this.world.player.getCardData();
    for (const slot of this.owner.ndBattles.children) {
      // The tile carries its card's id, so it can be redrawn where it is. Tiles are neither added
      // nor removed here; that takes `show`.
      const [tile] = slot.getChildByName('card')!.children;
      const card = tile && cards.getCard(Number(tile.data[BtnInfo.Info1]));
      if (card) showCard(this.owner, this.world, tile, card);
    }
  }

  /**
   * Copies the first place, so the scene must contain at least one. The copy may bring along that
   * place's tile, which has to go.
   */
  private addPlace(): void {
    const { ndBattles } = this.owner;
    const slot = ndBattles.addChild(ndBattles.children[0].clone());
    slot.getChildByName('card')!.destroyAllChildren();
  }

  private fill(slot: Node, row: SlotRow, open: number): void {
    const { player } = this.world;
    const part = (path: string): Node => slot.getChildByPath(path)!;
    const record = player.getCardData().getBattleSlot(row.ID);
    const isOpen = record?.isUnlocked === true;
    const card = isOpen ? player.getCardData().getCard(record.cardId) : undefined;
    // With an unlock number of 3, a closed slot with `SlotNum` 3 is on offer (`lock1`), while 4
    // has `lock2` and its text.
    const isNext = !isOpen && row.SlotNum <= open;
    slot.active = true;
    part('empty').active = isOpen && !card;
    part('lock1').active = isNext;
    part('lock2').active = !isOpen && !isNext;
    if (!card) part('card').destroyAllChildren();
    else {
      // A tile that is already there is used again, so that repeated calls don't stack tiles in
      // one slot.
      const tile = part('card').children[0] ?? part('card').addChild(this.owner.makeTile());
      tile.active = true;
      tile.setPosition(0, 0);
      showCard(this.owner, this.world, tile, card);
    }
    if (isNext) this.offer(slot, row, record?.videoNum ?? 0);
    else labelOf(slot, 'lock2/text').text = this.owner.T(row.Text);
  }

  private offer(slot: Node, row: SlotRow, videos: number): void {
    const button = slot.getChildByPath('lock1/btn')!;
    const [line] = button.children;
    const isForVideos = row.Type === SlotType.Videos;
    if (!isForVideos) this.price = row.Consume[1];
    line.getChildByName('videoIcon')!.active = isForVideos;
    line.getChildByName('goodIcon')!.active = !isForVideos;
    labelOf(line, 'text').text = isForVideos ? `${videos}/${row.VideoNum}` : String(row.Consume[1]);
    // The same button is filled again at every `show`. Without this, handlers would pile up and
    // one tap would run `unlock` several times.
    button.off('click');
    button.on('click', () => this.unlock(row), this.owner);
  }

  private unlock(row: SlotRow): void {
    const { world, owner } = this;
    const cards = world.player.getCardData();
    // The button may be older than the record, so this is asked again before anything is paid.
    if (cards.getBattleSlot(row.ID)?.isUnlocked) return;
    if (row.Type === SlotType.Videos)
      watchVideo(world, 'slot', () => {
        // The video counts even if the tab has been closed meanwhile; just the redrawing depends
        // on the owner.
        if (cards.addBattleVideoNum(row.ID, row.VideoNum)) owner.onSlotOpened();
        else if (owner.isValid) this.show();
      });
    else if (row.Type === SlotType.Diamonds) {
      if (!world.player.getUserData().subDiamondNum(row.Consume[1])) {
        owner.openOffer();
        return;
      }
      // Reached after the diamonds are taken. The slot is unlocked before the flush, so that both
      // changes go out together.
      cards.unlockBattle(row.ID);
      CacheUtils.flush();
      owner.onSlotOpened();
    }
  }

  /** Marks the cards that can make room; `choose` hears the slot that was tapped. */
  ask(choose: (slot: number) => void): void {
    // Call `stopAsking` before asking again, or a mark gets a second handler and its slot a second
    // tween.
    this.owner.ndBattles.children.forEach((slot, i) => {
      const [tile] = slot.getChildByName('card')!.children;
      if (!slot.active || !tile) return;
      const mark = slot.getChildByName('toggle')!;
      mark.active = true;
      // Child i belongs to row i, which is where the slot's ID comes from.
      mark.on('touchend', () => choose(this.rows[i].ID), this.owner);
      tween(slot).to(0.2, { angle: 2 }).to(0.4, { angle: -2 }).to(0.2, { angle: 0 }).repeatForever().start();
    });
  }

  stopAsking(): void {
    for (const slot of this.owner.ndBattles.children) {
      const mark = slot.getChildByName('toggle')!;
      // An active mark is the record of which slots `ask` has touched.
      if (!mark.active) continue;
      mark.active = false;
      mark.off('touchend');
      stopTweens(slot);
      // The sway can be stopped at any angle between -2 and 2, so the slot is put straight by
      // hand.
      slot.angle = 0;
    }
  }
}
