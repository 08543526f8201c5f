/*
 * Plays the main world as a newcomer would, from the first lesson to the second age and a change
 * of language. The test reloads at awkward moments, then compares level, gold, soldier and age
 * with what was there before. Seeds differ from one start to the next.
 */
import { expect, onTestFinished, test } from 'vitest';
import { openGame } from '../openGame';
import { Player } from '../Player';

const PAUSE = 'EvoluGameCtrl/corner/btnPased';
const RESULT = 'UIGameResult/root';
const SOLDIER = 'ndGearAgeInfo/roles/RoleItem/ndFlag';
const AGE = 'ndGearAgeInfo/ages/ndLeft';
const DUNGEONS = 'ndDungeonsNew/item1';

test('a newcomer plays the first ten minutes, with a reload in the middle of everything', async () => {
  const page = await openGame({}, { width: 270, height: 480 });
  // Closes the page even when a step fails.
  onTestFinished(() => page.context().close());
  const player = new Player(page);
  await player.begin(1);

  // The first battle begins by itself, with its lessons, and once more after a reload.
  await player.goOn('UIVentrelGuide/hand');
  await player.reload(2);
  await player.goOn(`${RESULT}/btnGet`);
  const earned = await player.amount(`${RESULT}/rewards/ndItemGold`);
  // The reward's button is seen but not tapped before this reload, so the gold and the next level
  // have to be saved by then.
  await player.reload(3);
  await expect.poll(() => player.amount('UITop/bar/gold/text'), { timeout: 10_000 }).toBe(earned);
  expect(await player.level()).toBe(2);

  // The next one leads to the first upgrade. A battle that was left is there to be won again.
  await player.fight();
  await player.spend();
  while ((await player.level()) < 4) await player.fight();
  const soldier = await player.lookUp('ToggleGear', SOLDIER);
  expect(soldier).not.toBe('Lv.1');
  // Leaves a battle in the middle: the level has to stay 4, and the soldier as he was.
  await player.tap('EvoluGameCtrl/ndPreDown/btnStart');
  await player.goOn(PAUSE);
  await player.reload(4);
  expect(await player.level()).toBe(4);
  expect(await player.lookUp('ToggleGear', SOLDIER)).toBe(soldier);

  while ((await player.level()) < 5) await player.fight();
  // The first visit is cut off by a reload, the second is played until the dungeon's button is
  // back.
  for (const seed of [5, 6]) {
    await player.tap('ndBottom/Toggle1B');
    await player.tap(`${DUNGEONS}/btn`);
    await player.tap('UIDungeonSel/root/btnJoin');
    await player.goOn(PAUSE);
    if (seed === 5) await player.reload(seed);
    else await player.comeHome(`${DUNGEONS}/btn`);
  }
  // Both entries are used up by now: a label such as 0/2 passes, 1/2 doesn't.
  expect(await player.text(`${DUNGEONS}/Layout1/labNum`)).toMatch(/^0/);
  await player.tap('ndBottom/Toggle3');

  await player.evolve();
  const age = await player.text(AGE);
  await player.reload(7);
  expect(await player.lookUp('ToggleGear', AGE)).toBe(age);

  await player.tap('root/ndUI/right/btnSetting');
  await player.tap('UIVentrelSet/root/page/language/btnChangeLang');
  await player.tap('UIselectLang/root/btnZh');
  await player.reload(8);
  expect(await player.text('EvoluGameCtrl/ndPreDown/btnStart')).toBe('开始战斗');

  await player.expectNoErrors();
}, 200_000);
