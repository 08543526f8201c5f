import { engine } from '@/engine';
import { AudioMgr, type UIID as ScreenId, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { AudioCF, UIID } from '@/player';
import { openHome } from '@/worlds/main/testing/openHome';
import type { WorldHome } from '../hub/WorldHome';
import type { WorldEntry } from '../WorldEntry';

/** Goes from the main world's hub, or from nowhere, into another world. */
export async function enterWorld<H extends WorldHome>(app: WorldEntry, hub: ScreenId, onExit = () => {}): Promise<H> {
  const screens = UIMgr.getInstance();
  for (const screen of [UIID.UIHome, UIID.UITop]) screens.closeById(screen);
  let isOpen = false;
  const entered = (): void => {
    isOpen = true;
  };
  app.enter(entered, onExit);
  for (let frame = 0; frame < 600 && !isOpen; frame++) await runHeadless(1 / 60);
  const home = screens.getUIById<H>(hub);
  if (!home) throw new Error(`the world stays closed: ${engine.errors.join('; ')}`);
  return home;
}

/** A new run of the program with the hub of a world open. */
export async function openWorld<H extends WorldHome>(
  app: () => WorldEntry,
  hub: ScreenId,
  storage?: Map<string, string>,
): Promise<H> {
  await openHome({ storage });
  AudioMgr.getInstance().init(AudioCF);
  return enterWorld<H>(app(), hub);
}
