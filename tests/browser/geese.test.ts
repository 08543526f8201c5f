/*
 * Plays the world of the geese to its second age in a browser. A save is first made in the test
 * process with the game's own player code, then put into the page's storage. Two players drive the
 * same page: one knows the main world's screens, the other those with the prefix QQ.
 */
import { expect, test } from 'vitest';
import { startPlayer } from '@/player/testing/startPlayer';
import { openGame } from '../openGame';
import { Player } from '../Player';

const RESULT = 'QQUIGameResult/root';
const AGE = 'ndGearAgeInfo/ages/ndLeft';

/** The save of somebody who has come far enough for other worlds. */
async function traveller(): Promise<string> {
  const storage = new Map<string, string>();
  const player = await startPlayer({ storage, now: Date.now() });
  const user = player.getUserData();
  Object.assign(user.data, { level: 24, levelMax: 24 });
  const guide = player.getGearGuideData();
  guide.finishedGuide();
  guide.saveShowDungeonUnlockTip();
  guide.saveShowCardUnLockTip();
  user.passLevel(0);
  user.unlockWorldLock();
  user.setMainLineInfo(1);
  user.tellChapter();
  // Writes the player into the map, which the next line turns into the save's texts.
  user.saveNow();
  return JSON.stringify({ revision: 1, texts: Object.fromEntries(storage) });
}

test('a player leads the geese into their second age, and twice finds all as it was after a reload', async () => {
  const save = await traveller();
  const page = await openGame({}, { width: 270, height: 480 }, (page) =>
    page.addInitScript((save) => {
      // This script runs at every load. Without the check, a reload would put the first save over
      // all that was won since.
      if (!localStorage.getItem('gear-ages')) localStorage.setItem('gear-ages', save);
    }, save),
  );
  const player = new Player(page);
  const geese = new Player(page, 'QQ');
  // Starts in the main world, also after a reload, and ends with the geese's hub and top bar open
  // and the speed back at 60.
  const visit = async (): Promise<void> => {
    await player.comeHome();
    // Content comes at its own pace, so patience may not run faster either.
    await page.evaluate(() => window.game.speed(1));
    await player.tap('ndBottom/Toggle6');
    await player.tap('world/UIEvolutionWorld/list/world4/btnEnter');
    await page.waitForFunction(() => {
      const open = window.game.screens();
      return open.includes('QQUIHome') && open.includes('QQUITop') && !open.includes('QQLoad');
    });
    await page.evaluate(() => window.game.speed(60));
  };
  await player.begin(1);
  await visit();

  await geese.tap('EvoluGameCtrl/ndPreDown/btnStart');
  await geese.goOn(`${RESULT}/btnGet`);
  const earned = await geese.amount(`${RESULT}/rewards/ndItemGold`);
  // The reward is still on the screen, untapped, so its gold has to be saved already.
  await page.reload();
  await player.begin(2);
  await visit();
  await expect.poll(() => geese.amount('QQUITop/bar/gold/text'), { timeout: 10_000 }).toBe(earned);

  await geese.comeHome();
  const first = await geese.lookUp('ToggleGear', AGE);
  await geese.evolve();
  // The age on the screen may change a while after the tap; it is read for the comparison only
  // once it differs.
  await expect.poll(() => geese.text(AGE), { timeout: 30_000 }).not.toBe(first);
  const age = await geese.text(AGE);
  await page.reload();
  await player.begin(3);
  await visit();
  await geese.comeHome();
  expect(await geese.lookUp('ToggleGear', AGE)).toBe(age);
  await page.context().close();
}, 300_000);
