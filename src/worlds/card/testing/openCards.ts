import { AudioMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { AudioCF, UIID } from '@/player';
import { openHome } from '@/worlds/main/testing/openHome';
import { CardEvolutionApp } from '../CardEvolutionApp';
import { UICardEvolultionID } from '../config/CardEvolutionConfig';
import type { UICardEvolutionHome } from '../hub/UICardEvolutionHome';

/** Goes from the main world's hub into the card world. */
export async function enterCards(): Promise<UICardEvolutionHome> {
  const screens = UIMgr.getInstance();
  for (const screen of [UIID.UIHome, UIID.UITop]) screens.closeById(screen);
  let isOpen = false;
  const entered = (): void => {
    isOpen = true;
  };
  CardEvolutionApp.getInstance().enter(entered, () => {});
  for (let frame = 0; frame < 600 && !isOpen; frame++) await runHeadless(1 / 60);
  const home = screens.getUIById<UICardEvolutionHome>(UICardEvolultionID.UIHome);
  if (!home) throw new Error('the card world stays closed');
  return home;
}

/** A new run of the program with the card world's hub open. */
export async function openCards(storage?: Map<string, string>): Promise<UICardEvolutionHome> {
  await openHome({ storage });
  AudioMgr.getInstance().init(AudioCF);
  return enterCards();
}
