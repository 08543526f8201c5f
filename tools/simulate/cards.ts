import type { CardWorld } from '@/worlds/shared/cards/CardWorld';
import { drawCards } from '@/worlds/shared/cards/drawCards';

/** Slots of this type cost diamonds. */
const DEAR_SLOT = 3;
/** The button that draws ten cards. */
const TEN = 3;

/** Draws cards ten at a time, raises them and puts the best into battle. */
export function playCards(world: CardWorld): void {
  const { player, tables } = world;
  const user = player.getUserData();
  if (!user.getCardLock()) return;
  const cards = player.getCardData();
  openSlots(world);
  const { Num, Consume } = tables.getRaffleConsumeCfg(TEN)!;
  while (cards.canGetCard() && user.subDiamondNum(Consume[1]!)) drawCards(world, Num);
  for (const { id } of cards.getCardList()) while (canRaise(world, id)) cards.upCard(id);
  equip(world);
}

/** Those that ask for a few videos at once, the dear ones as soon as there are diamonds. */
function openSlots({ player, tables }: CardWorld): void {
  const cards = player.getCardData();
  for (const { ID, Type, Consume } of tables.getData().SlotCfg) {
    if (cards.getBattleSlot(ID)?.isUnlocked) continue;
    if (Type === DEAR_SLOT && !player.getUserData().subDiamondNum(Consume[1])) return;
    cards.unlockBattle(ID);
  }
}

/** The card itself stays; only further copies pay. */
function canRaise({ player, tables }: CardWorld, id: number): boolean {
  const { level, has } = player.getCardData().getCard(id)!;
  const price = tables.getCardLevelUpPrice(tables.getCardsCfg(id), tables.getCardConsumption(level));
  return price !== undefined && has - 1 >= price;
}

/** The sum of its bonuses tells well enough what a card is worth. */
function equip({ player, tables }: CardWorld): void {
  const cards = player.getCardData();
  const worth = ({ id, level }: { id: number; level: number }): number =>
    tables
      .getCardsCfg(id)!
      [`level${level}`]!.split(',')
      .reduce((sum, bonus) => sum + Number(bonus), 0);
  const best = [...cards.getCardList()].sort((a, b) => worth(b) - worth(a));
  const slots = tables.getData().SlotCfg.filter(({ ID }) => cards.getBattleSlot(ID)?.isUnlocked);
  for (const { ID } of slots) cards.unloadBattle(ID);
  for (const [i, { id }] of best.slice(0, slots.length).entries()) cards.goBattle(slots[i]!.ID, id);
}
