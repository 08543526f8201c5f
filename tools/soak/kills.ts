import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { seededRandom } from '@/engine/random';
import type { GameUserData } from '@/player';
import { findBrowser } from '../browser';
import { openSite } from '../site';
import { beginning, USER } from './beginning';

/** What one kill cost the player. */
export interface Loss {
  /** How often his progress had changed since the start. */
  changes: number;
  /** Milliseconds of play that are missing at the next start. */
  missing: number;
  /** Tickets that were bought and are gone. */
  tickets: number;
}

interface Options {
  kills: number;
  seed?: number;
  /** Seconds of play at most, after the first change of the player's progress. */
  longest?: number;
  onLoss?: (loss: Loss) => void;
}

/** What the player had from a certain moment on. */
interface Progress {
  since: number;
  state: string;
  tickets: number;
}

/** Milliseconds of play that a player may lose. */
export const LONGEST_LOSS = 1000;
/** Small, so that a slow machine has time for the game. */
const SIZE = { width: 225, height: 400 };
/** Purchases that were paid and not delivered yet come this late after a start. */
const LATE = 20_000;

const LANE = 'UIHome/EvoluGameCtrl';
/** Whatever of this is on the screen may be tapped: battles, soldiers, the base, tickets for money. */
const TARGETS = [
  ...['ndPreDown/btnStart', 'gearShop/btnPlay', 'gearShop/gears/gear1/buyinfo', 'corner/btnPased'].map(
    (path) => `${LANE}/${path}`,
  ),
  ...['UIPause/root/btnVideo', 'UIGameResult/root/btnGet', 'UIVentrelRelive/root/btnClose'],
  ...['UIHome/ndBottom/ToggleGear', 'UIHome/ndBottom/Toggle3'],
  ...['ndHomeBase', 'roles/RoleItem', 'roles/RoleItem2', 'roles/RoleItem3'].map(
    (path) => `UIHome/ndGearAgeInfo/${path}/btn`,
  ),
  ...['UITop/bar/ad', 'UIStore/root/rootAd/item1/btnGet', 'UIStore/root/BtnClose'],
];

/** As often as somebody has time for; true when nobody lost anything. */
export async function soakKills(kills: number, seed: number): Promise<boolean> {
  const site = await openSite();
  const onLoss = ({ changes, missing, tickets }: Loss): void =>
    console.log(`${changes} changes, then ${missing} ms missing${tickets ? `, and ${tickets} TICKETS` : ''}`);
  try {
    const losses = await killInPlay(site.url, { kills, seed, longest: 8, onLoss });
    const worst = Math.max(...losses.map(({ missing }) => missing));
    const tickets = losses.reduce((sum, loss) => sum + loss.tickets, 0);
    console.log(`${kills} kills: at most ${worst} ms of play and ${tickets} tickets are missing`);
    return worst <= LONGEST_LOSS && tickets === 0;
  } finally {
    await site.close();
  }
}

/**
 * Plays in a browser with a profile of its own, ends that browser at random moments as a power cut does, and compares
 * what the next start finds with what the player had.
 */
export async function killInPlay(url: string, { kills, seed = 1, longest = 2, onLoss }: Options): Promise<Loss[]> {
  const random = seededRandom(seed);
  const profile = mkdtempSync(join(tmpdir(), 'gear-ages-'));
  const losses: Loss[] = [];
  let browser = await openBrowser(profile);
  try {
    let history = await openGame(browser.page, url);
    for (let i = 0; i < kills; i++) {
      const playing = play(browser.page, random);
      while (history.length < 2) await pause(20);
      await pause(random() * longest * 1000);
      const end = Date.now();
      await browser.kill();
      await playing;
      browser = await openBrowser(profile);
      const next = await openGame(browser.page, url);
      const loss = await compare(history, end, next);
      losses.push(loss);
      onLoss?.(loss);
      history = next;
    }
  } finally {
    await browser.kill();
    rmSync(profile, { recursive: true, force: true, maxRetries: 5 });
  }
  return losses;
}

async function openBrowser(profile: string): Promise<{ page: Page; kill(): Promise<void> }> {
  const program = findBrowser();
  if (!program) throw new Error('no browser: name one with CHROMIUM=/path/to/it');
  const sandbox = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const flags = ['--headless=new', '--no-first-run', '--remote-debugging-port=0', `--user-data-dir=${profile}`];
  // All its processes are one group, so that they can end in the same moment. The pipes 3 and 4 are never used: when
  // this program is interrupted they close, and the browser ends by itself.
  const child = spawn(program, [...flags, '--remote-debugging-pipe', ...sandbox, 'about:blank'], {
    detached: true,
    stdio: ['ignore', 'ignore', 'pipe', 'pipe', 'pipe'],
  });
  const exit = once(child, 'exit');
  const kill = async (): Promise<void> => {
    if (child.exitCode === null && child.signalCode === null) process.kill(-child.pid!, 'SIGKILL');
    await exit;
  };
  const address = await new Promise<string>((resolve, reject) => {
    let said = '';
    child.stderr!.on('data', (text) => {
      said += text;
      const [, found] = /listening on (ws:\S+)/.exec(said) ?? [];
      if (found) resolve(found);
    });
    exit.then(() => reject(new Error(`the browser did not start: ${said}`)), reject);
  });
  const [context] = (await chromium.connectOverCDP(address)).contexts();
  return { page: context!.pages()[0] ?? (await context!.newPage()), kill };
}

/** The first start in this page finds somebody who is past the lessons. */
export function plantSave(page: Page, level = 6): Promise<unknown> {
  return page.addInitScript(
    (save) => {
      if (!localStorage.getItem('gear-ages')) localStorage.setItem('gear-ages', save);
    },
    JSON.stringify(beginning(level)),
  );
}

/** Opens the game and notes from then on what the player has. */
async function openGame(page: Page, url: string): Promise<Progress[]> {
  const history: Progress[] = [];
  await page.setViewportSize(SIZE);
  await page.exposeFunction('note', (progress: Progress) => void history.push(progress));
  await plantSave(page);
  await page.goto(`${url}?pay=yes&video=yes`);
  await page.waitForFunction(() => window.game?.screens().includes('UIHome') && !window.game.node('UILoading'));
  await page.evaluate(watch, USER);
  while (!history.length) await pause(10);
  return history;
}

/** Runs in the page. */
function watch(key: string): void {
  const { note } = window as unknown as { note(progress: Progress): void };
  let last = '';
  setInterval(() => {
    const user = window.game.records()[key] as GameUserData['data'];
    const { goldNum, diamondNum, owed, ADNum: tickets, level, levelMax, levelBase, ageNum, roleInfo, taskInfo } = user;
    const purse = [goldNum + (owed?.gold ?? 0), diamondNum + (owed?.diamonds ?? 0), tickets];
    const state = JSON.stringify([purse, level, levelMax, levelBase, ageNum, roleInfo, taskInfo]);
    if (state !== last) note({ since: Date.now(), state, tickets });
    last = state;
  }, 10);
}

/** Taps what can be tapped until the browser is gone. */
async function play(page: Page, random: () => number): Promise<void> {
  try {
    for (;;) await page.evaluate(tapOne, { targets: TARGETS, chance: random() });
  } catch {
    // As it should.
  }
}

/** Runs in the page. */
function tapOne({ targets, chance }: { targets: string[]; chance: number }): Promise<boolean> {
  const visible = targets.filter((path) => window.game.node(path)?.visible);
  return window.game.tap(visible[Math.floor(chance * visible.length)]!);
}

async function compare(before: Progress[], end: number, after: Progress[]): Promise<Loss> {
  const found = after[0]!.state;
  const kept = before.findLastIndex(({ state }) => state === found);
  const next = before[kept + 1];
  const missing = kept < 0 ? Number.POSITIVE_INFINITY : next ? end - next.since : 0;
  const { tickets } = before.at(-1)!;
  const deadline = Date.now() + LATE;
  while (after.at(-1)!.tickets < tickets && Date.now() < deadline) await pause(200);
  return { changes: before.length - 1, missing, tickets: tickets - after.at(-1)!.tickets };
}

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
