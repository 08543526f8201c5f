import { engine, Node } from '@/engine';
import { AudioMgr, type BaseUI, ResCacheMgr, services, type UIID, UIMgr, UINONE } from '@/framework';
import { type HeadlessOptions, runHeadless } from '@/host/HeadlessHost';
import { SdkMgr } from '@/platform';
import { AudioCF, type PlayerMgr, UICF, UIVentrelCF } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';

export interface TestScreens {
  player: PlayerMgr;
  /** What the player was told. */
  tips: string[];
  /** Videos that somebody waits for, oldest first. */
  videos: { watched(): void; failed(): void }[];
}

/** Where screens open, in a player's run of the program. */
export function mountScreens(): UIMgr {
  const root = new Node('uiRoot');
  engine.addPersistRoot(root);
  const screens = UIMgr.getInstance();
  screens.Init(root);
  screens.addUICnf(UICF);
  screens.addUICnf(UIVentrelCF);
  ResCacheMgr.getInstance().init();
  return screens;
}

/** A new run of the program in which screens can be opened; no hub is there. */
export async function startScreens(options: HeadlessOptions = {}): Promise<TestScreens> {
  const player = await startPlayer(options);
  const tips: string[] = [];
  const videos: TestScreens['videos'] = [];
  services.tip = (text) => void tips.push(text);
  SdkMgr.getInstance().playVideo = (_type, watched = () => {}, failed = () => {}) =>
    void videos.push({ watched, failed });
  mountScreens();
  AudioMgr.getInstance().init(AudioCF);
  return { player, tips, videos };
}

export async function openScreen<T extends BaseUI>(id: UIID, ...params: unknown[]): Promise<T> {
  UIMgr.getInstance().openUI(id, UINONE, ...params);
  await runHeadless(0.5);
  const screen = UIMgr.getInstance().getUIById<T>(id);
  if (!screen) throw new Error(`screen ${id} didn't open: ${engine.errors.join('; ')}`);
  return screen;
}
