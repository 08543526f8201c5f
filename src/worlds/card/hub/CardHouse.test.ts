/*
 * Plays a headless battle and compares the house's cards with the places they had before it began.
 */
import { expect, it } from 'vitest';
import { runHeadless } from '@/host/HeadlessHost';
import type { CardEvolutionGameCtrl } from '../battle/CardEvolutionGameCtrl';
import { openCards } from '../testing/openCards';
import { CardHouse } from './CardHouse';

it('the house of cards loses a card with each quarter of the health, and is whole again after the battle', async () => {
  const home = await openCards();
  const { btnStart, gameData } = home.ndMain as CardEvolutionGameCtrl;
  const [house] = home.node.getComponentsInChildren(CardHouse);
  const places = () => house!.cards.map(({ node }) => [node.parent!.name, Math.round(node.x), Math.round(node.y)]);
  const whole = places();
  // A card stands only if its parent's name and its rounded position both match the start.
  const standing = () => places().filter((place, i) => String(place) === String(whole[i])).length;
  btnStart.emit('click');
  await runHeadless(0.5);
  const { ourSideBase: base, enemyBase } = gameData;
  // Of four cards, 0.3 of the health takes floor(1.2) = 1; the next blow makes it 0.8, so
  // floor(3.2) = 3.
  base.attacked(0.3 * base.hpMax, false);
  await runHeadless(2);
  expect(standing()).toBe(3);
  base.attacked(0.5 * base.hpMax, false);
  await runHeadless(2);
  expect(standing()).toBe(1);
  // The battle ends with health left in the own base, so no card counts as lost any more.
  enemyBase.attacked(enemyBase.hpMax, false);
  await runHeadless(2);
  expect(standing()).toBe(4);
});
