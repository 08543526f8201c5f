import { engine } from '@/engine';
import { FrameworkText, LanguageMgr, services, UIMgr } from '@/framework';
import { fillServices, type PageServices } from './fillServices';
import { startLanguage } from './language';
import { firstTexts } from './texts';

/** Opens the loading scene of an engine that runs. Rejected when not even that can be loaded. */
export function startGame(page: PageServices): Promise<void> {
  fillServices(page);
  engine.on('offline', () => services.tip(FrameworkText.offline));
  LanguageMgr.getInstance().addTexts(firstTexts);
  LanguageMgr.getInstance().setCurrentLanguage(startLanguage(engine.host));
  return new Promise((resolve, reject) => {
    engine.loadScene('Loading', (error) => (error ? reject(error) : resolve()));
  });
}

/** Names of the screens that are open, for play tests. */
export function openScreens(): string[] {
  const screens = UIMgr.getInstance();
  return screens.getOpenIds().map((id) => screens.getUICnf(id)?.name ?? String(id));
}
