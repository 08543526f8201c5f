import { engine } from '@/engine';
import { Utils } from '@/framework';
import { DataMgr, PlayerMgr } from '@/player';

const QUALITIES = ['legendary', 'epic', 'rare', 'common'] as const;
const DIAMONDS = 3;

const player = () => PlayerMgr.getInstance();
const tables = () => DataMgr.getInstance();

/** Draws cards ten at a time, raises them and puts the best into battle. Returns how many were new. */
export function playCards(): number {
  const user = player().getUserData();
  if (!user.getCardLock()) return 0;
  openSlots();
  const { Num, Consume } = tables().getRaffleConsumeCfg(3)!;
  let news = 0;
  while (player().getCardData().canGetCard() && user.subDiamondNum(Consume[1]!)) {
    for (let i = 0; i < Num; i++) if (draw()) news++;
  }
  const cards = player().getCardData();
  for (const { id } of cards.getCardList()) while (cards.getCard(id)!.has > 1 && cards.upCard(id)) news += 0;
  equip();
  return news;
}

/** A slot for videos is opened at once, one for diamonds as soon as they are there. */
function openSlots(): void {
  const cards = player().getCardData();
  for (const { ID, Type, Consume } of tables().getData().SlotCfg) {
    if (cards.getBattleSlot(ID)?.isUnlocked) continue;
    if (Type === DIAMONDS && !player().getUserData().subDiamondNum(Consume[1]!)) return;
    cards.unlockBattle(ID);
  }
}

function draw(): boolean {
  const cards = player().getCardData();
  const all = tables().getCardsCfgList()!;
  const chances = tables().getSummonLevel(cards.getCardLevel())!;
  const open = all.filter(
    ({ id, quality }) => (cards.getCard(id)?.hasSum ?? 0) < tables().getCardMaxConsumption(quality),
  );
  if (!open.length) return false;
  const { id } = Utils.weight_rand(
    open.map(({ id, quality }) => ({
      id,
      weight: chances[QUALITIES[quality - 1]!] / all.filter((card) => card.quality === quality).length,
    })),
  );
  const isNew = !cards.getCard(id);
  cards.addCard(id);
  cards.addCardLevelEx(1);
  return isNew;
}

/** The sum of a card's bonuses tells well enough what it is worth. */
function equip(): void {
  const cards = player().getCardData();
  const worth = (id: number, level: number): number =>
    String(tables().getCardsCfg(id)?.[`level${level}`])
      .split(',')
      .reduce((sum, value) => sum + Number(value), 0);
  const best = [...cards.getCardList()].sort((a, b) => worth(b.id, b.level) - worth(a.id, a.level));
  const slots = tables()
    .getData()
    .SlotCfg.filter(({ ID }) => cards.getBattleSlot(ID)?.isUnlocked);
  for (const { ID } of slots) cards.unloadBattle(ID);
  slots.forEach(({ ID }, i) => best[i] && cards.goBattle(ID, best[i]!.id));
}

export const chance = (share: number): boolean => engine.random() < share;
