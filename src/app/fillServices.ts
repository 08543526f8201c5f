import { engine } from '@/engine';
import { services, UIMgr, UINONE } from '@/framework';
import { buildSettings, platformServices } from '@/platform';
import { playerServices, UIID } from '@/player';
import { editionRights } from './editions';
import { loadGame } from './games';
import { rememberLanguage } from './language';
import { loadFault } from './loadFault';
import { Main } from './Main';

export interface PageServices {
  /** Loads the fonts of a language. */
  useLanguage(language: string): Promise<void>;
  /** Offers the newer release that has taken this one's place on the server; false when there is none. */
  offerRelease?(): Promise<boolean>;
}

/** The one place where lower rooms get what they ask of higher ones; before the first scene, since records read it. */
export function fillServices(page: PageServices): void {
  Object.assign(services, platformServices(), playerServices());
  services.tip = (text) => UIMgr.getInstance().openUI(UIID.UITips, UINONE, text);
  services.notLoaded = () => {
    const tell = (isOffered = false): void => {
      if (!isOffered) services.tip(loadFault());
    };
    if (page.offerRelease && !buildSettings.isDevelopment) page.offerRelease().then(tell, () => tell());
    else tell();
  };
  services.rightsLine = editionRights();
  services.games = { load: loadGame };
  services.main = {
    enterWorld: (id) => Main.instance.enterWorld(id),
    hideLoading: () => Main.instance.hideLoading(),
    isFitHeight: () => Main.instance.getFitHeight(),
  };
  services.languageChanged = (language) => {
    rememberLanguage(engine.host, language);
    page.useLanguage(language).catch((error) => engine.log.error('the fonts:', error));
  };
}
