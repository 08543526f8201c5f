import { engine } from '@/engine';
import { LanguageMgr, services, UIMgr, UINONE } from '@/framework';
import { Platform, PlatformSetting } from '@/platform';
import { UIID } from '@/player';
import { editionRights } from './editions';
import { loadGame } from './games';
import { rememberLanguage, startLanguage } from './language';
import { firstTexts } from './texts';

interface PageServices {
  /** Loads the fonts of a language. */
  useLanguage(language: string): Promise<void>;
}

/** Opens the loading scene of an engine that runs. Rejected when not even that can be loaded. */
export function startGame(page: PageServices): Promise<void> {
  choosePlatform();
  services.tip = (text) => UIMgr.getInstance().openUI(UIID.UITips, UINONE, text);
  services.rightsLine = editionRights();
  services.games = { load: loadGame };
  services.languageChanged = (language) => {
    rememberLanguage(engine.host, language);
    page.useLanguage(language).catch((error) => engine.log.error('the fonts:', error));
  };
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

/** Builds for people who work on the game run as any host's edition; a released one is what it was built for. */
function choosePlatform(): void {
  const wanted = Object.values(Platform).find((platform) => platform === engine.host.query('platform'));
  if (wanted && import.meta.env.MODE !== 'production') PlatformSetting.currentPlatform = wanted;
}
