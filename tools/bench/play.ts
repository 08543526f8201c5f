/*
 * Plays rounds of looking around and fighting on one long-lived home screen, all in engine time,
 * and compares heap and node count before and after two hours of it. A warm-up of twenty minutes
 * comes first, so that what is loaded or pooled once isn't taken for growth. Each round must end
 * as it began, at home with its screens closed and the player back on the same level, since the
 * next one builds on it.
 */
import { engine, type Node, Toggle } from '@/engine';
import { AudioMgr, EventMgr, UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { AudioCF, EvoluEventName, emVentrelUIID, UIID } from '@/player';
import type { EvoluGameCtrl } from '@/worlds/main/battle/EvoluGameCtrl';
import type { UIGameResult } from '@/worlds/main/screens/UIGameResult';
import { crowdedBattle } from '@/worlds/main/testing/crowdedBattle';
import { openHome, type TestHome } from '@/worlds/main/testing/openHome';
import { HubTab } from '@/worlds/shared/hub/HubWorld';
import type { Measure } from './Measure';
import { heap } from './processor';

const LEVEL = 20;
const WARM_UP = 20 * 60;
const TWO_HOURS = 2 * 60 * 60;
const BATTLE = 60;
/** On each side. */
const UNITS = 20;
/**
 * Home comes last, so that the screens and the fight begin there.
 */
const TABS = [HubTab.Soldiers, HubTab.Dungeons, HubTab.Worlds, HubTab.Home];
const { UIVentrelSet, UIStore, UIPassForever, UISpeedUp, UIselectLang, UIGameResult: RESULT } = UIID;
const SCREENS = [UIVentrelSet, UIselectLang, UIStore, UIPassForever, UISpeedUp, emVentrelUIID.UIMoreGame];

/** Two hours of tabs, screens and battles, on the real content without a picture. */
export async function measurePlay(): Promise<Measure[]> {
  const hub = await openHome({ level: LEVEL });
  AudioMgr.getInstance().init(AudioCF);
  await playFor(hub, WARM_UP);
  const [memory, nodes] = [heap(), countNodes(engine.scene)];
  await playFor(hub, TWO_HOURS);
  const name = 'two hours of play';
  return [
    { name: `${name}: memory`, value: heap() - memory, unit: 'MB', limit: 2 },
    { name: `${name}: nodes more`, value: countNodes(engine.scene) - nodes, unit: '', limit: 20 },
    { name: `${name}: errors`, value: engine.errors.length, unit: '', limit: 0 },
  ];
}

/** Ends at home, between two rounds. */
async function playFor(hub: TestHome, seconds: number): Promise<void> {
  // Looked at only between rounds, so play runs on past the end until the round is over.
  const end = engine.time + seconds;
  while (engine.time < end) {
    await lookAround(hub);
    await fight(hub);
  }
}

async function lookAround({ home }: TestHome): Promise<void> {
  const screens = UIMgr.getInstance();
  for (const tab of TABS) {
    home.togCon.node.getChildByName(tab)!.getComponent(Toggle)!.isChecked = true;
    await runHeadless(0.5);
  }
  for (const screen of SCREENS) {
    screens.openUI(screen, UIID.UIHome);
    await until(() => !!screens.getUIById(screen));
    screens.closeById(screen);
    await until(() => !screens.getUIById(screen));
  }
}

async function fight({ home, player }: TestHome): Promise<void> {
  EventMgr.getInstance().emit(EvoluEventName.GameStart);
  const ctrl = home.ndMain as EvoluGameCtrl;
  const keep = crowdedBattle(ctrl, UNITS, UNITS);
  for (let second = 0; second < BATTLE; second++) {
    // 59 plain steps and one awaited frame make a second. The awaited one lets promises go on,
    // which synchronous steps would hold up.
    for (let frame = 0; frame < 59; frame++) {
      keep();
      engine.step(1 / 60);
    }
    await runHeadless(1 / 60);
  }
  ctrl.gameData.onEndGame1(true);
  const result = () => UIMgr.getInstance().getUIById<UIGameResult>(RESULT);
  await until(() => !!result());
  await runHeadless(1);
  result()!.btnGet.emit('click');
  // Both the result and the battle have to be gone, or the next round would begin on top of them.
  await until(() => !result() && !ctrl.gameData.isOpen);
  // A new age would bring figures of its own.
  Object.assign(player.getUserData().data, { level: LEVEL, levelMax: LEVEL });
  await runHeadless(2);
}

/**
 * Plays frame by frame until the condition holds. After some 600 frames, ten seconds of engine
 * time, it gives up and reports the errors of the engine, so that a hang ends the run.
 */
async function until(isDone: () => boolean): Promise<void> {
  for (let frame = 0; !isDone(); frame++) {
    if (frame > 600) throw new Error(`play has come to a halt: ${engine.errors.join('; ')}`);
    await runHeadless(1 / 60);
  }
}

/**
 * Counts the node itself too: one with three childless children gives 4.
 */
const countNodes = (node: Node): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);
