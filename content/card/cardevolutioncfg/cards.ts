import { Bonus, CARDS, type Card, cardTable, type Deck } from '@content/main/configs/cards';

/** What can be eaten makes food grow faster here. A fifth more attack is worth as much as 15 % more food. */
const FOOD: Record<string, number> = {
  永不熄灭的烧烤架: 0.15,
  四叶草三明治: 0.1,
  铁头盔汤锅: 0.06,
  冰镇西瓜: 0.06,
  早餐煎蛋: 0.04,
};

const here = ([name, info, bonus]: Card): Card => [name, info, FOOD[name] ? [[Bonus.Food, FOOD[name]]] : bonus];

/** The main world's deck, with its meals. */
export const cardsCfg = cardTable(
  Object.fromEntries(Object.entries(CARDS).map(([quality, cards]) => [quality, cards.map(here)])) as Deck,
);
