import { expect, it } from 'vitest';
import { services } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { PlatformManager } from '@/platform';
import { type PlayerMgr, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { installStandIns } from '@/standins';
import { goldOffer } from '../../shared/offers/GoldOffer';
import type { VideoOffer } from '../../shared/offers/VideoOffer';
import { mountScreens } from '../testing/openScreens';

let player: PlayerMgr;

async function open(id: UIID, video: 'yes' | 'no' | 'twice'): Promise<VideoOffer> {
  player = await startPlayer();
  services.tip = () => {};
  installStandIns({ video });
  PlatformManager.getInstance().init();
  const screens = mountScreens();
  screens.openUI(id, UIID.UINONE);
  await runHeadless(0.5);
  return screens.getUIById<VideoOffer>(id)!;
}
const purse = () => [player.getUserData().getGoldNum(), player.getUserData().getDiamondNum()];

// Each level is worth a fifth more: 300 × 1.2 = 360, × 1.2 = 432, and level 11 gives 300 × 1.2^10
// ≈ 1857.5, expected as 1858.
it.each([
  [1, 300],
  [2, 360],
  [3, 432],
  [11, 1858],
])('more gold for those who have won more: level %i', (level, gold) => {
  expect(goldOffer(200, level)).toBe(gold);
});

it.each([
  [UIID.UIBusinessGold, [1, 0]],
  [UIID.UIBusinessDiam, [0, 1]],
])('screen %i pays once what it offers, whatever the host answers and the player taps', async (id, kind) => {
  const offer = await open(id, 'twice');
  const before = purse();
  const amount = Number(offer.labNum.text.slice(1));
  expect(amount).toBeGreaterThan(0);
  // A level won after the label was read must not change the payment: the amount shown is the
  // amount owed.
  player.getUserData().passLevel();
  for (let taps = 0; taps < 3; taps++) offer.btnVideo.emit('click');
  await runHeadless(3);
  expect(purse()).toEqual(before.map((had, i) => had + amount * kind[i]!));
  expect(offer.isValid).toBe(false);
});

it('stays open after a video that was not watched, and the next one counts', async () => {
  const offer = await open(UIID.UIBusinessGold, 'no');
  const before = purse();
  offer.btnVideo.emit('click');
  await runHeadless(2);
  expect([purse(), offer.isclose]).toEqual([before, false]);
  // With a pass no video has to run, so the gold is expected right after the click, without
  // runHeadless.
  services.tickets.hasPass = () => true;
  offer.btnVideo.emit('click');
  expect(purse()[0]).toBeGreaterThan(before[0]!);
});
