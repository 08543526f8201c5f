import { prefabs } from '../.build/content/prefabs';
import { startLanguage } from './app/language';
import { openScreens, startGame } from './app/startGame';
import { engine } from './engine';
import { PixiRenderer } from './engine/render/PixiRenderer';
import { LanguageMgr } from './framework';
import { BrowserHost } from './host/BrowserHost';
import { type NoticeText, showNotice } from './host/PageNotice';
import { reload } from './host/reload';

const page = document.getElementById('stage')!;
/** Browsers give a lost drawing context back within moments, or never. */
const DARK = 5000;
/** What the player hears when the start fails now. */
let fault: NoticeText = 'noGraphics';

addEventListener('error', (event) => engine.log.error('uncaught:', event.error ?? event.message));
addEventListener('unhandledrejection', (event) => engine.log.error('uncaught:', event.reason));

async function start(): Promise<void> {
  const host = new BrowserHost(page, 'content', prefabs);
  host.storage.onError = (error) => engine.log.error('the save:', error);

  // All of this is on its way while the save is opened.
  host.content.catalog().catch(() => {});
  const standIns = loadStandIns();
  void prefabs.scenes?.Loading?.().catch(() => {});
  const drawing = PixiRenderer.create(host.window.canvas);
  drawing.catch(() => {});
  host.fonts.onChange = (families) => void drawing.then((renderer) => renderer.useFonts(families));
  await ownSave(host);
  await host.openStorage();
  if (host.storage.isNewer) {
    await showNotice(page, 'newerSave', 'tryAgain', startLanguage(host));
    reload();
    return;
  }
  host.useLanguage(startLanguage(host)).catch((error) => engine.log.error('the fonts:', error));
  const renderer = await drawing;
  /** Behind the loading screen nothing waits for the drawing memory: the hub shows itself when all of it is there. */
  let isCovered = false;
  host.content.prepare = (file) => {
    const ready = renderer.prepare(file);
    return isCovered ? Promise.resolve() : ready;
  };
  watchPicture(host);
  fault = 'notLoaded';

  engine.start(host, { renderer });
  const language = () => LanguageMgr.getInstance().getCurrentLanguage();
  (await standIns)?.installStandIns({ page, language });
  if (import.meta.env.MODE !== 'production') {
    const { Driver } = await import('./driver/Driver');
    Object.assign(window, { game: new Driver(host, renderer, openScreens) });
  }
  await startGame({ useLanguage: (language) => host.useLanguage(language), offerRelease: () => offerRelease(host) });
  isCovered = true;
  page.querySelector('.first')?.remove();
  await hubIsOpen();
  isCovered = false;
  void host.content.keepOpened();
}

const hubIsOpen = (): Promise<void> =>
  new Promise((resolve) => {
    const marks = new PerformanceObserver((list) => {
      if (!list.getEntriesByName('hub').length) return;
      marks.disconnect();
      resolve();
    });
    marks.observe({ type: 'mark', buffered: true });
  });

/** A browser has no shell around the game, so the game brings one along. A build for a platform never does. */
function loadStandIns(): Promise<typeof import('./standins')> | null {
  if (import.meta.env.VITE_PLATFORM || 'SdkManager' in window) return null;
  return import('./standins');
}

/** How often something was missing although the server answered. */
let misses = 0;

/**
 * Whoever stays with the old release can play on with all that it has loaded. What is missing twice may stay so until the
 * page is new: Firefox never asks again for code that failed once, and no browser while a first request hangs.
 */
async function offerRelease(host: BrowserHost): Promise<boolean> {
  const isReplaced = await host.content.isReplaced();
  if (!isReplaced && ++misses < 2) return false;
  engine.pause();
  const text = isReplaced ? 'newRelease' : 'notLoaded';
  const isWanted = await showNotice(page, text, 'restart', startLanguage(host), 'later');
  if (isWanted) reload();
  else engine.resume();
  misses = 0;
  return true;
}

/** Of several open pages only one may write the save. */
async function ownSave(host: BrowserHost): Promise<void> {
  const { save } = host;
  const tell = async (text: NoticeText, button: NoticeText): Promise<void> => {
    const language = startLanguage(host);
    host.useLanguage(language).catch(() => {});
    await showNotice(page, text, button, language);
  };
  host.onSaveLost = (why) => {
    engine.pause();
    void tell(why, why === 'elsewhere' ? 'playHere' : 'goOn').then(() => {
      // It outlives the reload, so that the player is asked only once.
      history.replaceState({ playHere: true }, '');
      reload();
    });
  };
  const isWanted = history.state?.playHere === true;
  history.replaceState(null, '');
  if (await save.take()) return;
  if (!isWanted) await tell('elsewhere', 'playHere');
  await save.takeOver();
}

/** A drawing context that is lost for good leaves an empty page. */
function watchPicture({ window: { canvas } }: BrowserHost): void {
  let timer = 0;
  canvas.addEventListener('webglcontextlost', () => {
    timer = window.setTimeout(() => {
      engine.pause();
      void showNotice(page, 'noPicture', 'tryAgain', startLanguage(engine.host)).then(() => reload());
    }, DARK);
  });
  canvas.addEventListener('webglcontextrestored', () => clearTimeout(timer));
}

start().catch((error) => {
  engine.log.error('the game could not start:', error);
  void showNotice(page, fault, 'tryAgain').then(() => reload());
});
