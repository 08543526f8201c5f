/*
 * Plays the first lessons as a player would, following the step that the guide screen shows. step
 * reads that step, obey carries it out and finish repeats this until the lessons are over, so the
 * other tests can disturb the course anywhere and still check that it goes on. They cover taps
 * instead of drags, inexact drops, a second finger, a changed window and a long random walk with
 * restarts.
 */
import { describe, expect, it } from 'vitest';
import { engine, seededRandom, type Vec2 } from '@/engine';
import { CacheUtils, UIMgr } from '@/framework';
import { emVentrelGuideType, type UIVentrelGuide, type VentrelGuideStu } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { EvoluGameStage, emVentrelUIID } from '@/player';
import { AT, drag, idAt, lift, openBoard, stage, type TestBoard, tap } from '../testing/openBoard';

/**
 * Undefined while the guide screen is closed. The cast reaches a field that the type of the screen
 * does not offer.
 */
const step = (): VentrelGuideStu | undefined =>
  (
    UIMgr.getInstance().getUIById<UIVentrelGuide>(emVentrelUIID.UIVentrelGuide) as unknown as {
      _guideStu: VentrelGuideStu;
    }
  )?._guideStu;

/** Does what the hand shows; without a hand the battle runs, and the board gets its next level. */
async function obey({ game }: TestBoard): Promise<void> {
  // No step has three causes. A running battle needs its next board level, which showing the shop
  // brings; an open shop that is not teaching is left with Play; one that is teaching just needs
  // time, since its hand is still to come.
  const shown = step();
  if (!shown) {
    if (stage() === EvoluGameStage.Start) game.gearShop.showShop(false);
    else if (!game.gearShop.isTeaching) await tap(AT.play);
    await runHeadless(0.6);
  } else if (shown.clickType === emVentrelGuideType.Guide_Move) await drag(shown.moveStartPos, shown.moveEndPos, 0.6);
  else await tap(shown.holePos, 0.6);
}

async function finish(board: TestBoard): Promise<number> {
  let steps = 0;
  // Both conditions are needed: the saved progress may already be finished while a last step is
  // still on the screen.
  for (; board.player.isInGuideGameShop() || step(); steps++) {
    // Turns an endless lesson into an error that tells where it hangs, instead of a timeout that
    // says nothing.
    if (steps > 20)
      throw new Error(
        `stuck at step ${board.player.getGearGuideData().getGameShopGuideID()} ${JSON.stringify([step()?.clickType, step()?.moveStartPos, step()?.moveEndPos, stage(), board.game.gearShop.isTeaching, board.game.gearShop.showList.map((o) => o?.cfg.ID), board.game.ventrelGrid.touchID, board.game.ventrelGrid.dragGrid?.ctrlData.cfg.ID, engine.errors])}`,
      );
    await obey(board);
  }
  return steps;
}

describe('the first lessons', () => {
  it('lead from an empty board to the first merged gear', async () => {
    const board = await openBoard({ lesson: true });
    await finish(board);
    // Cell 7 has the first gear, cell 1 the strength gear, and cell 2 the gear 7 that the last
    // lesson has merged.
    expect([7, 1, 2].map(idAt)).toEqual([6, 2, 7]);
    expect(board.game.gearShop.btnRemove.active).toBe(true);
    expect(engine.errors).toEqual([]);
  });

  it.each([0, 30])('take a tap on the price as well, %i px above its middle', async (above) => {
    const board = await openBoard({ lesson: true });
    // The hand needs a moment to appear; this waits up to 10 times 0.2 s and stops as soon as it
    // is there.
    for (let i = 0; i < 10 && !step(); i++) await runHeadless(0.2);
    const prices = board.game.gearShop.gearList.children.map((slot) => slot.getChildByName('buyinfo')!.worldPosition);
    const { moveStartPos } = step()!;
    // The hand starts at the offer, and the price less than 40 px to its side is that of the same
    // slot.
    const { x, y } = prices.find((price) => Math.abs(price.x - moveStartPos.x) < 40)!;
    await tap({ x, y: y + above }, 0.6);
    // Cell 1 is still empty: the tap has done one lesson and not run on into the next.
    expect([7, 1].map(idAt)).toEqual([6, undefined]);
  });

  it.each([-40, 40])('take a gear when the finger ends anywhere in the cell, %i px off its middle', async (off) => {
    const board = await openBoard({ lesson: true });
    for (let i = 0; i < 10 && !step(); i++) await runHeadless(0.2);
    const { moveStartPos, moveEndPos } = step()!;
    await drag(moveStartPos, { x: moveEndPos.x, y: moveEndPos.y + off }, 0.6);
    expect(board.game.ventrelGrid.dragGrid).toBeNull();
    expect(idAt(7)).toBe(6);
  });

  it('leave the gear to the finger that has taken it, whatever another one does', async () => {
    const board = await openBoard({ lesson: true });
    for (let i = 0; i < 10 && !step(); i++) await runHeadless(0.2);
    const { moveStartPos, moveEndPos } = step()!;
    // Finger 2 is down before finger 1 takes the gear, so neither the order of the touches nor the
    // end of the other one may decide who holds it.
    engine.touch('start', 2, 20, 300);
    await lift(moveStartPos, moveEndPos);
    engine.touch('move', 2, 22, 300);
    await runHeadless(0.02);
    engine.touch('end', 2, 22, 300);
    await runHeadless(0.2);
    expect(board.game.ventrelGrid.dragGrid).not.toBeNull();
    // Dropped 50 px below the middle, which is still inside the cell.
    engine.touch('end', 1, moveEndPos.x, moveEndPos.y - 50);
    await runHeadless(0.6);
    expect(idAt(7)).toBe(6);
  });

  it('show the way from the shop, also when the window has changed with the gear in the hand', async () => {
    await openBoard({ lesson: true });
    for (let i = 0; i < 10 && !step(); i++) await runHeadless(0.2);
    const beside = { x: 375, y: 700 };
    await lift(step()!.moveStartPos, beside);
    engine.touch('cancel', 1, beside.x, beside.y);
    // A taller window moves the shop and the board, so the step is read again below; the old
    // positions would miss them.
    engine.host.view = () => ({ width: 750, height: 1700 });
    engine.resize();
    await runHeadless(0.6);
    const { moveStartPos, moveEndPos } = step()!;
    await drag(moveStartPos, moveEndPos, 0.6);
    expect(idAt(7)).toBe(6);
  });

  it('can be finished from wherever a player has strayed, in any battle', async () => {
    // A fixed seed makes the walk the same in each run, so a failure can be repeated.
    const random = seededRandom(11);
    const any = (): Vec2 => ({ x: random() * 750, y: random() * 1334 });
    const places = [
      AT.slot(1),
      AT.slot(2),
      AT.slot(3),
      AT.price(1),
      AT.price(2),
      AT.refresh,
      AT.bin,
      AT.meatVideo,
      AT.play,
    ];
    // Four in ten go to a button or slot; of the rest, 0.6 go to a cell, which is 36 % of all, and
    // 24 % land anywhere on the screen.
    const somewhere = (): Vec2 =>
      random() < 0.4
        ? places[Math.floor(random() * places.length)]
        : random() < 0.6
          ? AT.cell(Math.floor(random() * 18))
          : any();
    for (let round = 0; round < 25; round++) {
      // One storage per round: a restart inside the round goes on from the saved progress, while
      // the next round starts from nothing.
      const storage = new Map<string, string>();
      const level = 1 + Math.floor(random() * 7);
      let board = await openBoard({ lesson: true, storage, level });
      for (let i = 0; i < 12; i++) {
        const dice = random();
        if (dice < 0.3) await obey(board);
        else if (dice < 0.55) await drag(somewhere(), somewhere(), random() * 0.5);
        else if (dice < 0.85) await tap(somewhere(), random() * 0.3);
        else if (dice < 0.92) {
          // The battle ends, and the next one begins.
          board.game.ventrelGrid.endClear();
          // The guide is closed along with the battle, so that the next start has to bring up the
          // right step by itself.
          UIMgr.getInstance().closeById(emVentrelUIID.UIVentrelGuide);
          board.game.start();
        } else {
          // Flushed before reopening, so that the new game finds the progress made so far in the
          // storage.
          CacheUtils.flush();
          board = await openBoard({ lesson: true, storage, level });
        }
      }
      await finish(board);
      expect(board.player.getGearGuideData().getGameShopGuideID()).toBe(0);
    }
  }, 120_000);
});
