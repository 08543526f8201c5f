import { openHome } from '../../main/testing/openHome';
import { enterWorld } from '../../shared/testing/enterWorld';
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
  const app = QQWorldApp.getInstance();
  return { home: await enterWorld<QQUIHome>(app, QQUIID.UIHome, onExit), app, tips };
}
