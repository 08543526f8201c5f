/*
 * Opens the main world's top bar and hub in a run without a picture and returns both with the
 * player. The player's state is set before the screens open, since they show it from the start.
 * Tips are collected in a list instead of being shown.
 */
import { engine } from '@/engine';
import { services } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { type PlayerMgr, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import type { UIHome } from '../hub/UIHome';
import type { UITop } from '../screens/UITop';
import { mountScreens } from './openScreens';

export interface TestHome {
  player: PlayerMgr;
  home: UIHome;
  top: UITop;
  /** What the player was told. */
  tips: string[];
}

interface Options {
  /** A new player, whose first battle starts by itself. */
  isNew?: boolean;
  storage?: Map<string, string>;
  level?: number;
}

/** A new run of the program with the main world's hub open. */
export async function openHome({ isNew = false, level, ...options }: Options = {}): Promise<TestHome> {
  const player = await startPlayer(options);
  if (!isNew) player.getGearGuideData().finishedGuide();
  const user = player.getUserData();
  if (level) {
    Object.assign(user.data, { level, levelMax: level });
    user.passLevel(0);
  }
  player.initUnlocks();
  const tips: string[] = [];
  // Replaced before the screens open, so that tips given while they open are caught too.
  services.tip = (text) => void tips.push(text);
  const screens = mountScreens();
  for (const screen of [UIID.UITop, UIID.UIHome]) screens.openUI(screen, UIID.UINONE);
  const find = () => ({ home: screens.getUIById<UIHome>(UIID.UIHome), top: screens.getUIById<UITop>(UIID.UITop) });
  // Waits for the hub frame by frame, at most 60 frames or one second; the top bar is checked only
  // afterwards.
  for (let frame = 0; frame < 60 && !find().home; frame++) await runHeadless(1 / 60);
  await runHeadless(0.1);
  const { home, top } = find();
  if (!home || !top) throw new Error(`the hub didn't open: ${engine.errors.join('; ')}`);
  return { player, home, top, tips };
}
