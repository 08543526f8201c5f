import { expect, test } from 'vitest';
import { engine } from '@/engine';
import { UIMgr } from '@/framework';
import { VentrelGuideStu } from '@/gearboard';
import { runHeadless } from '@/host/HeadlessHost';
import { AttributeDrugType } from '@/player';
import { GOOSE_CACHE, QQUICF, QQUIID } from './config/QQConfig';
import { emQQVentrelUIID, QQUIVentrelCF } from './config/QQVentrelConfig';
import { QQPlayerMgr } from './QQPlayerMgr';
import { enterGeese } from './testing/enterGeese';

const screens = () => UIMgr.getInstance();

test('whoever plays among the geese keeps his other save as it was, and finds his bread again', async () => {
  const storage = new Map<string, string>();
  let exits = 0;
  const { app } = await enterGeese(() => exits++, storage);
  const others = () => [...storage].filter(([key]) => !key.startsWith(GOOSE_CACHE)).sort();
  const user = QQPlayerMgr.getInstance().getUserData();
  // Also writes what the main world still had to.
  user.saveNow();
  const before = others();
  user.addGoldNum(1234);
  user.saveNow();
  expect(others()).toEqual(before);
  app.exit();
  await runHeadless(1);
  const open = [QQUIID.UIHome, QQUIID.UITop].filter((screen) => screens().getUIById(screen));
  expect([exits, open]).toEqual([1, []]);

  await enterGeese(undefined, storage);
  expect(QQPlayerMgr.getInstance().getUserData().getGoldNum()).toBe(1234);
});

/** Screens that the tables name but nobody has. */
const UNBUILT = new Set<string>([QQUIID.UIMain, QQUIID.UIRealName, QQUIID.UIGameExist, QQUIID.UICacheExample]);
const OPEN = new Set<string>([QQUIID.UIHome, QQUIID.UITop, QQUIID.Load]);

test('every screen opens and closes, also for a player who owns nothing', async () => {
  const { home } = await enterGeese();
  const params: Record<string, unknown[]> = {
    [QQUIID.UIPause]: [() => {}, () => {}],
    [QQUIID.UIGuide]: [{ tipstring: 'here', distNode: home.btnSetting }],
    [QQUIID.UILock]: [home.btnSetting],
    [QQUIID.UITipsTimeLine]: [{ x: 0, y: 0 }, () => {}],
    [QQUIID.UIGameResult]: [10, 1, true],
    [QQUIID.UIGameResultNew]: [10, 1],
    [QQUIID.UIDrawCardInfo]: [1],
    [QQUIID.UISkillInfo]: [1],
    [QQUIID.UILotteryReward]: [[1]],
    [QQUIID.UIMainLine]: [1],
    [QQUIID.UIOffLineNew]: [7200],
    [emQQVentrelUIID.UIVentrelGuide]: [new VentrelGuideStu()],
  };
  QQPlayerMgr.getInstance().getCardData().addCard(1);
  QQPlayerMgr.getInstance().getCardData().addSkill(1);
  QQPlayerMgr.getInstance().getUserData().setMainLineInfo(1);
  const stuck: string[] = [];
  for (const screen of [...Object.keys(QQUICF), ...Object.keys(QQUIVentrelCF)]) {
    if (UNBUILT.has(screen) || OPEN.has(screen)) continue;
    const errors = engine.errors.length;
    screens().openUI(screen, QQUIID.UIHome, ...(params[screen] ?? []));
    for (let i = 0; i < 30 && !screens().getUIById(screen); i++) await runHeadless(1 / 60);
    const isShown = !!screens().getUIById(screen);
    await runHeadless(0.5);
    screens().closeById(screen);
    await runHeadless(0.4);
    if (!isShown || engine.errors.length > errors) stuck.push(`${screen}: ${engine.errors.slice(errors).join('; ')}`);
  }
  expect(stuck).toEqual([]);
});

test('potions that run at the same time help each other', async () => {
  await enterGeese();
  const player = QQPlayerMgr.getInstance();
  const { buffType01, buffType02, buffType03, buffType04, buffType05, buffType06 } = AttributeDrugType;
  const help = () => [buffType01, buffType04, buffType05, buffType06].map((type) => player.getBuffValue(type));
  player.addBuff(buffType01, 60);
  expect(help()).toEqual([0.3, 0, 0, 0]);
  for (const type of [buffType02, buffType03, buffType04]) player.addBuff(type, 30);
  expect(help()).toEqual([0.5, 0.3, 0.1, 0.5]);
  player.upTime(30);
  expect(help()).toEqual([0.3, 0, 0, 0]);
});
