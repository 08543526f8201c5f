import { prefabs } from '../.build/content/prefabs';
import { engine } from './engine';
import { PixiRenderer } from './engine/render/PixiRenderer';
import { BrowserHost } from './host/BrowserHost';
import { pageLanguage, showNotice } from './host/PageNotice';

const page = document.getElementById('game')!;

addEventListener('error', (event) => engine.log.error('uncaught:', event.error ?? event.message));
addEventListener('unhandledrejection', (event) => engine.log.error('uncaught:', event.reason));

async function start(): Promise<void> {
  const host = new BrowserHost(page, 'content', prefabs);
  host.storage.onError = (error) => engine.log.error('the save:', error);
  host.save.onLost = () => {
    engine.pause();
    void showNotice(page, 'elsewhere', 'playHere').then(() => location.reload());
  };
  if (!(await host.save.take())) {
    await showNotice(page, 'elsewhere', 'playHere');
    await host.save.takeOver();
  }

  const renderer = await PixiRenderer.create(host.window.canvas);
  host.fonts.onChange = (families) => renderer.useFonts(families);
  const fonts = host.useLanguage(pageLanguage()).catch((error) => engine.log.error('the fonts:', error));
  await Promise.all([host.openStorage(), fonts]);
  engine.start(host, { renderer });
  if (import.meta.env.MODE !== 'production') {
    const { Driver } = await import('./driver/Driver');
    Object.assign(window, { game: new Driver(host, renderer, () => []) });
  }
  const { startDemo } = await import('./demo');
  startDemo();
}

start().catch((error) => {
  engine.log.error('the game could not start:', error);
  void showNotice(page, 'noGraphics', 'tryAgain').then(() => location.reload());
});
