import { openScreens, startGame } from '@/app/startGame';
import { Driver, point } from '@/driver/Driver';
import { assets, type Bundle, engine, SkeletonData } from '@/engine';
import { PixiRenderer } from '@/engine/render/PixiRenderer';
import { BaseEventName, EventMgr, LoadingProcess, type UIID as ScreenId, UIMgr } from '@/framework';
import { BrowserHost } from '@/host/BrowserHost';
import { LaneCtrl } from '@/lane';
import { EvoluEventName, emVentrelUIID, PlayerMgr, UIID } from '@/player';
import { installStandIns } from '@/standins';
import type { EvoluGameCtrl } from '@/worlds/main/battle/EvoluGameCtrl';
import { crowdedBattle } from '@/worlds/main/testing/crowdedBattle';
import { HubTab } from '@/worlds/shared/hub/HubWorld';
import { prefabs } from '../../.build/content/prefabs';
import { BareCrowd } from './BareCrowd';
import { load } from './crowd';

/** Milliseconds of each frame. */
export interface BattleTiming {
  script: number[];
  /** Bare PixiJS moving the same figures. */
  bare: number[];
}

export interface Opening {
  name: string;
  /** Milliseconds from the touch to the first sign of life, and to the first frame that shows it. */
  answered: number;
  /**
   * Counted from the lifting of the finger, not from the touch.
   */
  shown: number;
}

const STEP = 1 / 60;
const WARM_UP = 300;
const LEVEL = 20;
/** A skill of the tool gears every so many frames. */
const SKILL = 90;
const SKILLS = 7;

const HUB = 'UIHome/root/ndUI';
const TAB = 'UIHome/ndBottom';
/** What is tapped, what it shows, and the screen that is closed again. */
const TAPS: [name: string, button: string, shows: string, screen?: ScreenId][] = [
  ['soldiers', `${TAB}/${HubTab.Soldiers}`, 'UIHome/ndGearAgeInfo'],
  ['dungeons', `${TAB}/${HubTab.Dungeons}`, 'UIHome/ndDungeonsNew'],
  ['worlds', `${TAB}/${HubTab.Worlds}`, 'UIHome/world'],
  ['home', `${TAB}/${HubTab.Home}`, 'UIHome/EvoluGameCtrl'],
  ['settings', `${HUB}/right/btnSetting`, 'UIVentrelSet', UIID.UIVentrelSet],
  ['store', `${HUB}/left/btnStore2`, 'UIStore', UIID.UIStore],
  ['small games', `${HUB}/right/btnMoreGame`, 'UIMoreGame', emVentrelUIID.UIMoreGame],
];

const host = new BrowserHost(document.getElementById('stage')!, '/content', prefabs);
const renderer = await PixiRenderer.create(host.window.canvas);
host.fonts.onChange = (families) => renderer.useFonts(families);
/**
 * Bound before the property is replaced, as the new function calls the old one.
 */
const frames = host.frames.bind(host);
/** The page plays the frames itself, and doesn't draw them. */
let isTaken = false;
host.frames = (tick) => frames((time) => !isTaken && tick(time));
await host.save.take();
await host.openStorage();
const drawing = {
  draw: () => {
    renderer.fill();
    if (!isTaken) renderer.present();
  },
  resize: renderer.resize.bind(renderer),
  destroy: () => {},
};
engine.start(host, { renderer: drawing });
installStandIns({ video: 'yes' });
/**
 * An empty object serves as the target under which the listener is registered. This has to happen
 * before startGame, or the loading step could pass unheard.
 */
const start = {};
EventMgr.getInstance().on(BaseEventName.Loading, start, (step: LoadingProcess) => {
  if (step === LoadingProcess.PlayerCfg) makeExperienced();
});
await startGame(host);

const nextFrame = (): Promise<number> => new Promise(requestAnimationFrame);
const driver = new Driver(host, renderer, openScreens);

/** A player who has seen everything: neither a battle nor a notice begins by itself. */
function makeExperienced(): void {
  const player = PlayerMgr.getInstance();
  const guide = player.getGearGuideData();
  guide.finishedGuide();
  guide.saveShowDungeonUnlockTip();
  guide.saveShowCardUnLockTip();
  const user = player.getUserData();
  Object.assign(user.data, { level: LEVEL, levelMax: LEVEL });
  user.passLevel(0);
  user.setMainLineInfo(1);
  user.tellChapter();
}

async function openings(): Promise<Opening[]> {
  const found: Opening[] = [];
  // The order of the list counts: the fourth tap leads back home before the buttons of the hub are
  // tapped, and tap throws on a button that isn't visible.
  for (const [name, button, shows, screen] of TAPS) {
    found.push({ name, ...(await tap(button, shows)) });
    if (screen !== undefined) UIMgr.getInstance().closeById(screen);
    for (let i = 0; i < 40; i++) await nextFrame();
  }
  return found;
}

/** A finger that touches for two frames; the screen is counted from its lifting on. */
async function tap(button: string, shows: string): Promise<{ answered: number; shown: number }> {
  const place = driver.node(button);
  if (!place?.visible) throw new Error(`'${button}' can't be tapped`);
  const touched = performance.now();
  point('pointerdown', place);
  let now = await nextFrame();
  while (!isTouchShown()) now = await nextFrame();
  const answered = now - touched;
  await nextFrame();
  const lifted = performance.now();
  point('pointerup', place);
  // 600 frames are ten seconds at 60 per second; then the tap counts as failed.
  for (let wait = 0; !driver.node(shows)?.visible; wait++) {
    if (wait > 600) throw new Error(`'${button}' doesn't open '${shows}'`);
    now = await nextFrame();
  }
  return { answered, shown: now - lifted };
}

const isTouchShown = (): boolean =>
  UIMgr.getInstance()
    .getUIById(UIID.UITouch)!
    .node.children.some(({ name, active }) => name === 'touch' && active);

/** A crowded battle with its effects, in turns with bare PixiJS moving as many of the same figures. */
async function battle(count: number): Promise<BattleTiming> {
  EventMgr.getInstance().emit(EvoluEventName.GameStart);
  const ctrl = LaneCtrl.instance as EvoluGameCtrl;
  const keep = crowdedBattle(ctrl, 100, 60);
  for (let i = 0; i < 60; i++) await nextFrame();
  const bare = await bareCrowd();
  const timing: BattleTiming = { script: [], bare: [] };
  const timed = (list: number[], job: () => void): void => {
    const start = performance.now();
    job();
    list.push(performance.now() - start);
  };
  isTaken = true;
  for (let frame = -WARM_UP; frame < count; frame++) {
    await nextFrame();
    if (frame === 0) timing.script.length = timing.bare.length = 0;
    keep();
    // The added multiple of 7 keeps the remainder from being negative during the warm-up: frame
    // -270 gives 2097 % 7 = 4 and so skill 5, frame 0 gives skill 1, frame 90 skill 2.
    if (frame % SKILL === 0) ctrl.gameData.useSkill(1 + ((frame / SKILL + SKILLS * WARM_UP) % SKILLS), 1);
    const jobs = [
      () => timed(timing.script, () => engine.step(STEP)),
      () =>
        timed(timing.bare, () => {
          bare.move();
          bare.draw();
        }),
    ];
    // Even frames begin with the engine, odd ones with PixiJS, so that neither gains from always
    // going second. The bit test also holds for negative frames: -299 & 1 is 1.
    jobs[frame & 1]!();
    jobs[1 - (frame & 1)]!();
  }
  isTaken = false;
  // Without a kill the times would be those of a crowd that merely stands about.
  if (!ctrl.gameData.killNum) throw new Error('nobody fought');
  return timing;
}

/** Frames per second while the same battle goes on as on a phone. */
async function pace(frames: number): Promise<number> {
  // No GameStart is emitted here: a battle has to be under way already, as it is after a call of
  // battle.
  const keep = crowdedBattle(LaneCtrl.instance as EvoluGameCtrl, 100, 60);
  const start = await nextFrame();
  let now = start;
  for (let i = 0; i < frames; i++) {
    keep();
    now = await nextFrame();
  }
  return (frames * 1000) / (now - start);
}

async function bareCrowd(): Promise<BareCrowd> {
  const kit = await load<Bundle>((done) => assets.loadBundle('interface', done));
  await load<void>((done) => kit.preload(null, (error) => done(error, null)));
  const troop = await load<Bundle>((done) => assets.loadBundle('TroopAni', done));
  const puppets = await load<SkeletonData[]>((done) => troop.loadDir('TimeLine1', SkeletonData, done));
  const bare = new BareCrowd();
  await bare.build(kit, puppets);
  // Draws once for real before the drawing is muted, so that what is set up at a first drawing
  // doesn't fall into the measured frames.
  bare.draw();
  bare.mute();
  return bare;
}

// The functions appear on the window only when the loading screen is gone, so a caller can take
// their presence as the sign that the game is ready.
while (!LaneCtrl.instance || UIMgr.getInstance().getChildByName('UILoading')) await nextFrame();
Object.assign(window, { openings, battle, pace });
