import { prefabs } from '../.build/content/prefabs';
import { startLanguage } from './app/language';
import { openScreens, startGame } from './app/startGame';
import { engine } from './engine';
import { PixiRenderer } from './engine/render/PixiRenderer';
import { LanguageMgr } from './framework';
import { BrowserHost } from './host/BrowserHost';
import { type NoticeText, showNotice } from './host/PageNotice';

const page = document.getElementById('stage')!;
/** What the player hears when the start fails now. */
let fault: NoticeText = 'noGraphics';

addEventListener('error', (event) => engine.log.error('uncaught:', event.error ?? event.message));
addEventListener('unhandledrejection', (event) => engine.log.error('uncaught:', event.reason));

async function start(): Promise<void> {
  const host = new BrowserHost(page, 'content', prefabs);
  host.storage.onError = (error) => engine.log.error('the save:', error);

  // All of this is on its way while the save is opened. Without a shell around it the game brings one along.
  const owned = ownSave(host);
  const standIns = 'SdkManager' in window ? null : import('./standins');
  void prefabs.scenes?.Loading?.().catch(() => {});
  const drawing = PixiRenderer.create(host.window.canvas);
  drawing.catch(() => {});
  host.fonts.onChange = (families) => void drawing.then((renderer) => renderer.useFonts(families));
  await owned;
  await host.openStorage();
  host.useLanguage(startLanguage(host)).catch((error) => engine.log.error('the fonts:', error));
  const renderer = await drawing;
  fault = 'notLoaded';

  engine.start(host, { renderer });
  const language = () => LanguageMgr.getInstance().getCurrentLanguage();
  (await standIns)?.installStandIns({ page, language });
  if (import.meta.env.MODE !== 'production') {
    const { Driver } = await import('./driver/Driver');
    Object.assign(window, { game: new Driver(host, renderer, openScreens) });
  }
  await startGame(host);
  page.querySelector('.first')?.remove();
}

/** Of several open pages only one may write the save. */
async function ownSave(host: BrowserHost): Promise<void> {
  const { save } = host;
  const tell = (text: NoticeText, button: NoticeText): Promise<void> => {
    const language = startLanguage(host);
    host.useLanguage(language).catch(() => {});
    return showNotice(page, text, button, language);
  };
  host.onSaveLost = (why) => {
    engine.pause();
    void tell(why, why === 'elsewhere' ? 'playHere' : 'goOn').then(() => location.reload());
  };
  if (await save.take()) return;
  await tell('elsewhere', 'playHere');
  await save.takeOver();
}

start().catch((error) => {
  engine.log.error('the game could not start:', error);
  void showNotice(page, fault, 'tryAgain').then(() => location.reload());
});
