import { type Node, Sprite } from '@/engine';
import { type BaseCtrl, LanguageMgr, labelOf, TweenMgr } from '@/framework';
import { BtnInfo, type OwnedCard, TextConfig } from '@/player';
import type { CardWorld } from './CardWorld';

/** What a card still needs for its next level; no price on the top level. */
export function copiesOf({ tables }: CardWorld, card: OwnedCard): { spare: number; price?: number; isReady: boolean } {
  const price = tables.getCardLevelUpPrice(tables.getCardsCfg(card.id), tables.getCardConsumption(card.level));
  // The card itself can't be spent.
  const spare = card.has - 1;
  return { spare, price, isReady: !!price && spare >= price };
}

/** Shows an owned card on a tile of the kit. Tiles serve again, so a picture may arrive when another card is there. */
export function showCard(owner: BaseCtrl, world: CardWorld, tile: Node, card: OwnedCard): void {
  const row = world.tables.getCardsCfg(card.id);
  if (!row) return;
  if (tile.data[BtnInfo.Info1] !== card.id) {
    tile.data[BtnInfo.Info1] = card.id;
    tile.getChildByName('sprIcon')!.active = false;
    showPicture(owner, world, tile, `bg${row.quality}`, tile);
    showPicture(owner, world, tile, row.icon, tile.getChildByName('sprIcon')!);
  }
  labelOf(tile, 'labLevel').text = `LV.${card.level}`;
  showCopies(tile.getChildByName('ndPro')!, copiesOf(world, card));
}

/** The progress to the next level on a card: "spr1" on the way, "spr2" and "ndArr" when it can be raised. */
export function showCopies(
  progress: Node,
  { spare, price, isReady }: { spare: number; price?: number; isReady: boolean },
): void {
  const [partly, full, arrow] = ['spr1', 'spr2', 'ndArr'].map((name) => progress.getChildByName(name)!);
  partly.active = !isReady;
  partly.getComponent(Sprite)!.fillRange = price ? Math.min(1, Math.max(0, spare / price)) : 1;
  full.active = isReady;
  if (isReady !== arrow.active) {
    arrow.active = isReady;
    if (isReady) TweenMgr.getInstance().foltAniForever(arrow);
    else TweenMgr.getInstance().stopTween(arrow);
  }
  labelOf(progress, 'labPro').text = price ? `${spare}/${price}` : LanguageMgr.getInstance().T(TextConfig.Name05);
}

function showPicture(owner: BaseCtrl, world: CardWorld, tile: Node, path: string, place: Node): void {
  const card = tile.data[BtnInfo.Info1];
  owner.loadSpriteFrame(world.art.cards, path, (frame) => {
    if (!place.isValid || tile.data[BtnInfo.Info1] !== card) return;
    place.active = true;
    place.getComponent(Sprite)!.frame = frame;
  });
}
