import { AudioMgr, type UIID as ScreenId, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { AudioCF, UIID } from '@/player';
import { QQUIID } from '@/worlds/goose/config/QQConfig';
import { QQWorldApp } from '@/worlds/goose/QQWorldApp';
import { openHome } from '@/worlds/main/testing/openHome';
import type { WorldHome } from '@/worlds/shared/hub/WorldHome';
import type { WorldName } from '../simulate/World';

interface Hub {
  home: WorldHome;
  /** Screens that stay while a battle is played. */
  alwaysOpen: ReadonlySet<ScreenId>;
}

async function openMain(): Promise<Hub> {
  const { home } = await openHome();
  AudioMgr.getInstance().init(AudioCF);
  UIMgr.getInstance().openUI(UIID.UITouch, UIID.UINONE);
  return { home, alwaysOpen: new Set([UIID.UIHome, UIID.UITop, UIID.UITouch, UIID.UITips]) };
}

async function openGeese(): Promise<Hub> {
  await openMain();
  const screens = UIMgr.getInstance();
  for (const screen of [UIID.UIHome, UIID.UITop]) screens.closeById(screen);
  let isOpen = false;
  const entered = (): void => {
    isOpen = true;
  };
  QQWorldApp.getInstance().enter(entered, () => {});
  for (let frame = 0; frame < 600 && !isOpen; frame++) await runHeadless(1 / 60);
  const home = screens.getUIById<WorldHome>(QQUIID.UIHome);
  if (!home) throw new Error('the goose world stays closed');
  return { home, alwaysOpen: new Set([QQUIID.UIHome, QQUIID.UITop, QQUIID.UITips, UIID.UITouch, UIID.UITips]) };
}

/** Opens a world's home screen in a new run of the program. */
export const HUBS: Record<WorldName, () => Promise<Hub>> = { main: openMain, geese: openGeese };
