import { engine } from '@/engine';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { UIID } from '@/player';
import { openHome } from '../../main/testing/openHome';
import { QQUIID } from '../config/QQConfig';
import type { QQUIHome } from '../hub/QQUIHome';
import { QQWorldApp } from '../QQWorldApp';

export interface TestGeese {
  home: QQUIHome;
  app: QQWorldApp;
  /** What the player was told. */
  tips: string[];
}

/** A new run of the program in which the player goes straight on to the geese. */
export async function enterGeese(onExit = () => {}, storage?: Map<string, string>): Promise<TestGeese> {
  const { tips } = await openHome({ storage });
  const screens = UIMgr.getInstance();
  for (const screen of [UIID.UIHome, UIID.UITop]) screens.closeById(screen);
  const app = QQWorldApp.getInstance();
  let isOpen = false;
  const entered = (): void => {
    isOpen = true;
  };
  app.enter(entered, onExit);
  for (let frame = 0; frame < 600 && !isOpen; frame++) await runHeadless(1 / 60);
  const home = screens.getUIById<QQUIHome>(QQUIID.UIHome);
  if (!home) throw new Error(`the goose world stays closed: ${engine.errors.join('; ')}`);
  return { home, app, tips };
}
