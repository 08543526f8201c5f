/*
 * Checks that the offer to revive gives exactly one answer. ask() opens it with a callback that
 * collects the answers. The tests then let time pass and decide how each video ends.
 */
import { expect, it } from 'vitest';
import { runHeadless } from '@/host/HeadlessHost';
import { emVentrelUIID } from '@/player';
import { openScreen, startScreens } from '../testing/openScreens';
import type { UIVentrelRelive } from './UIVentrelRelive';

async function ask() {
  const test = await startScreens();
  const answers: boolean[] = [];
  const answer = (revived: boolean) => void answers.push(revived);
  const offer = await openScreen<UIVentrelRelive>(emVentrelUIID.UIVentrelRelive, answer);
  return { ...test, answers, offer };
}

it('runs out after ten seconds', async () => {
  const { answers, offer } = await ask();
  await runHeadless(9);
  expect(answers).toEqual([]);
  // Now 10.5 seconds have passed: the offer has answered no and closed itself.
  await runHeadless(1.5);
  expect([answers, offer.isValid]).toEqual([[false], false]);
});

it('waits while a video plays, and goes on after a failed one', async () => {
  const { answers, offer, videos } = await ask();
  offer.btnRelive.emit('touchend');
  // Three times the usual limit, yet no answer, as the countdown rests during the video.
  await runHeadless(30);
  expect(answers).toEqual([]);
  videos[0]!.failed();
  offer.btnRelive.emit('touchend');
  videos[1]!.watched();
  await runHeadless(20);
  // The 20 further seconds must not add a refusal.
  expect(answers).toEqual([true]);
});
