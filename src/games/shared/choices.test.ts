/*
 * Tests two screens on which the player picks one of several things: a `ChoicePage` put straight
 * onto the canvas, and a `GiftScreen` opened through `UIMgr`. Both report into variables of this
 * module: `taken` and `gone` are emptied by `openPage`, while `chest` is replaced by `openGifts`
 * before the screen reads it. Much depends on time, as taps count only after the cards have come
 * in, and a page leaves some time after the choice.
 */
import { choicePage } from '@content/games/shared/smallgames/parts/choice';
import { giftScreen } from '@content/games/shared/smallgames/parts/gifts';
import { expect, it } from 'vitest';
import { engine, instantiate, type Node, part, prefab } from '@/engine';
import { OrderLayer, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { openScreen, startScreens } from '@/worlds/main/testing/openScreens';
import type { CardFace } from './ChoiceCard';
import { ChoicePage } from './ChoicePage';
import { type GiftRow, GiftScreen, type GiftSource } from './GiftScreen';

const taken: number[] = [];
let gone = 0;

class TestPage extends ChoicePage<number> {
  rows: number[] = [];
  override start(): void {
    // The rows are handed over as a function and read from the field that `openPage` fills.
    this.offer(() => this.rows);
  }
  protected face = (row: number): CardFace => ({ words: `gift ${row}` });
  protected setbuff = (row: number): void => void taken.push(row);
  protected goOn = (): void => void gone++;
}

function openPage(rows: number[]): Node {
  const node = instantiate(prefab(() => choicePage('page', part(TestPage))));
  // Has to happen before the page joins the canvas, so that `start` finds its rows.
  node.getComponent(TestPage)!.rows = rows;
  engine.canvas.addChild(node);
  // Empties the list in place, since `TestPage` pushes into this same array.
  taken.length = gone = 0;
  return node;
}

it('takes the first of three cards, and goes on when it has been seen', async () => {
  await startScreens();
  const page = openPage([7, 8, 9]);
  const tap = (i: number) => page.getChildByName(`choice${i}`)!.emit('touchend');
  await runHeadless(0.3);
  // Nobody has read it yet.
  tap(1);
  await runHeadless(0.3);
  // Names count from 1, so `choice2` is the second row, 8. The early tap on `choice1` has left no
  // trace, and the one on `choice3` comes too late.
  tap(2);
  tap(3);
  expect([taken, gone]).toEqual([[8], 0]);
  await runHeadless(0.8);
  expect([taken, gone, page.isValid]).toEqual([[8], 1, false]);
});

it('lets a thumb steer that is back before the page has gone', async () => {
  await startScreens();
  let moves = 0;
  engine.canvas.steers = true;
  // Counts the moves that get through to the canvas; a page in front is expected to hold them
  // back.
  engine.canvas.on('touchmove', () => moves++);
  const page = openPage([7, 8, 9]);
  await runHeadless(0.6);
  const { x, y } = page.worldPosition;
  const layBack = async (): Promise<void> => {
    engine.touch('start', 1, x, y - 300);
    await runHeadless(0.1);
  };
  const push = async (): Promise<number> => {
    // The finger goes further right after each counted move: to x + 50 at first, to x + 100 after
    // one.
    engine.touch('move', 1, x + 50 * (moves + 1), y - 300);
    await runHeadless(0.1);
    return moves;
  };
  await layBack();
  expect(await push()).toBe(0);
  page.getChildByName('choice1')!.emit('touchend');
  // A new touch after the choice, while the page is still on its way out.
  await layBack();
  // Nothing is touched under the cards.
  expect(await push()).toBe(0);
  await runHeadless(0.8);
  // The finger was never lifted or put down again: the touch that began on the page steers once
  // the page has gone.
  expect([page.isValid, await push()]).toEqual([false, 1]);
});

it('never holds the game with nothing to choose from', async () => {
  await startScreens();
  const page = openPage([]);
  await runHeadless(0.1);
  // With no rows the page goes on by itself, without a tap.
  expect([gone, page.isValid]).toEqual([1, false]);
});

class Chest implements GiftSource {
  cardPoolQuality = 1;
  ourSideBaseID = 2;
  pools: Record<number, number[]> = { 1: [1, 2, 3], 2: [4, 5] };
  held: number[] = [];
  /**
   * A quality without a pool gives undefined, which is how a source says that there is no such
   * chest.
   */
  getBuffPool = (quality: number) => this.pools[quality] && { buffPool: this.pools[quality] };
  getBuffCfg = (id: number): GiftRow => ({
    ...{ id, buffQuality: 1, buffType: id === 1 ? 1 : 2, buffParametric: 0.25 },
    buffCopy2: '+{0}',
  });
  useless = () => this.held;
}
let chest: Chest;
class TestGifts extends GiftScreen {
  protected pictures = 'test';
  protected get source(): Chest {
    return chest;
  }
}
const content = { test: { prefabs: { gifts: prefab(() => giftScreen('gifts', TestGifts, [])) } } };

async function openGifts(change: Partial<Chest> = {}): Promise<{ screen: GiftScreen; answers: number[][] }> {
  await startScreens({ content });
  // Each test gets a new chest with its changes, in place before the screen asks `source` for it.
  chest = Object.assign(new Chest(), change);
  const row = { prefab: 'gifts', name: 'gifts', showTop: false, zIndex: OrderLayer.pop2, bundleName: 'test' };
  UIMgr.getInstance().addUICnf({ gifts: row });
  const answers: number[][] = [];
  // The function goes along as the screen's argument and collects the ids it answers with.
  const screen = await openScreen<GiftScreen>('gifts', (ids: number[]) => answers.push(ids));
  return { screen, answers };
}
const shown = (screen: GiftScreen) => screen.ndItemList.filter(({ active }) => active).length;

it('offers a chest’s gifts once they have hopped in, and tells which was taken', async () => {
  const { screen, answers } = await openGifts({ held: [1] });
  // Pool 1 holds 1, 2 and 3; without the held 1 two cards are left. Pool 2 would be better, so the
  // player may close.
  expect([shown(screen), screen.btnClose.active]).toEqual([2, true]);
  screen.ndItemList[0]!.emit('touchend');
  // The gifts are still hopping in, so the tap before this takes none.
  expect(screen.isAni).toBe(true);
  await runHeadless(0.5);
  const [gift] = screen.selInfo;
  screen.ndItemList[0]!.emit('touchend');
  // Comes after the choice and must not add a second answer.
  screen.ndItemList[1]!.emit('touchend');
  await runHeadless(0.5);
  expect([answers, screen.isValid]).toEqual([[[gift]], false]);
});

// Quality 2 has no pool 3 above it: both gifts show and closing is not offered. With 4 and 5 held
// no card is left, and without the button the player could not get out.
it.each([
  ['there is no better chest', { cardPoolQuality: 2 }, 2, false],
  ['nothing in the best one is of use', { cardPoolQuality: 2, held: [4, 5] }, 0, true],
])('closes without a gift unless %s', async (_, change, cards, canClose) => {
  const { screen } = await openGifts(change);
  expect([shown(screen), screen.btnClose.active]).toEqual([cards, canClose]);
});
