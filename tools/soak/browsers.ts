import { Player } from '../../tests/Player';
import { findProgram, installPackages } from '../browser';
import { openSite } from '../site';
import { Firefox } from './Firefox';
import { openDesk } from './openDesk';
import type { SteeredPage } from './SteeredPage';
import { WebKit } from './WebKit';

/** Programs, and the Debian packages that they and their sound need. */
const PROGRAMS = {
  'firefox-esr': ['firefox-esr', 'ffmpeg'],
  WebKitWebDriver: ['webkit2gtk-driver', 'gstreamer1.0-libav'],
  Xvfb: ['xvfb'],
  pulseaudio: ['pulseaudio'],
};

const RESULT = 'UIGameResult/root';

/** Plays the release where the other tests don't; true when all went well. */
export async function soakBrowsers(): Promise<boolean> {
  const missing = (): string[] => Object.entries(PROGRAMS).flatMap(([name, from]) => (findProgram(name) ? [] : from));
  if (missing().length) installPackages(...missing());
  if (missing().length) {
    console.error(`This needs Debian's packages ${missing().join(', ')}.`);
    return false;
  }
  const site = await openSite();
  const desk = await openDesk();
  try {
    const faults: unknown[] = [];
    for (const Browser of [Firefox, WebKit]) {
      const page = await Browser.open(desk.env);
      const earned = await begin(page, site.url).catch((error) => void faults.push(error));
      await page.close();
      console.log(Browser.name, earned ? `has won ${earned} gold and kept it` : faults.at(-1));
    }
    return faults.length === 0;
  } finally {
    desk.close();
    await site.close();
  }
}

/** A newcomer's first battle with its lessons, heard and seen to the end, and what is left of it at the next start. */
async function begin(page: SteeredPage, url: string): Promise<number> {
  const player = new Player(page.asPage);
  const address = `${url}?language=en`;
  await page.goto(address);
  await player.begin(1, 1);
  await page.evaluate(listen);
  await page.tap(10, 10);
  await page.waitForFunction(() => document.title === 'heard');
  await player.begin(1);
  await player.goOn(`${RESULT}/btnGet`);
  const earned = await player.amount(`${RESULT}/rewards/ndItemGold`);
  await player.expectNoErrors();
  // For a while, browsers keep a page that was left, and with it what it holds on to.
  await page.goto('about:blank');
  await page.goto(address);
  await player.begin(2);
  await page.waitForFunction((gold) => window.game.node('UITop/bar/gold/text')?.text === gold, String(earned));
  if ((await player.level()) !== 2) throw new Error('the level that was won is there again');
  await player.expectNoErrors();
  return earned;
}

/** Renames the page when a sound that isn't silent really runs. */
function listen(): void {
  const { start } = AudioBufferSourceNode.prototype;
  AudioBufferSourceNode.prototype.start = function (...when) {
    const isLoud = this.buffer!.getChannelData(0).some((sample) => Math.abs(sample) > 0.01);
    if (isLoud && this.context.state === 'running') document.title = 'heard';
    start.apply(this, when);
  };
}
