/*
 * Plays the game on a headless host, from entry to exit, and compares the rules' state with what
 * the screen shows. Each test goes in through `enter`, which sets `screen`, and the small helpers
 * look up nodes by paths from there. `codes` gathers the exit codes and starts empty for each
 * test. The tests change the state directly to reach a rare moment, let simulated seconds pass
 * with `runHeadless`, then compare.
 */
import { beforeEach, expect, it } from 'vitest';
import { type AudioClip, engine, Label, type Node, type Voice } from '@/engine';
import { physics } from '@/engine/physics';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { GameSpawnCtrl } from './GameSpawnCtrl';
import { MapCtrl } from './MapCtrl';
import { RSD_App } from './RSD_App';
import { RSD_UIID } from './RSD_Configs';
import { RSD_DataMgr } from './RSD_DataMgr';
import { Tree } from './Tree';
import { Weapon } from './Weapon';

let codes: number[];
let screen: Node;

async function enter(standAlone = false): Promise<void> {
  await new Promise<void>((resolve, reject) => {
    RSD_App.instance.enter_App(resolve, (code) => codes.push(code), standAlone, reject);
    // Not awaited: these frames run while the promise still waits for the app to report its entry
    // or failure.
    runHeadless(1);
  });
  screen = UIMgr.getInstance().getUIById(RSD_UIID.UIGame)!.node;
  await runHeadless(0.1);
}

const node = (path: string): Node => screen.getChildByPath(path)!;
const text = (path: string): string => node(path).getComponent(Label)!.text;
const press = (path: string): void => node(path).emit('touchstart', {});

beforeEach(async () => {
  await startScreens();
  codes = [];
});

it('follows the thumb, stands still while halted, and gives everything back', async () => {
  await enter();
  const bar = 'hud/top/exBar';
  expect([`${bar}/level`, `${bar}/layout/ex`, `${bar}/layout/exMax`, `${bar}/weaponRewardNum`].map(text)).toEqual([
    ...['0', '0', '/ 6', 'X2'],
  ]);
  const { role } = GameSpawnCtrl.instance.game;
  engine.touch('start', 1, 200, 300);
  await runHeadless(0.2);
  // A finger that is down but has not moved gives no direction, so the role stays where it began.
  expect([role.x, role.y]).toEqual([0, 0]);
  // Three units to the right make an angle of 0. The joystick passes on the angle and not the
  // distance, so even this small pull sets the role walking.
  engine.touch('move', 1, 203, 300);
  await runHeadless(0.3);
  expect(role.x).toBeGreaterThan(40);
  expect(node('joystick/invitation').active).toBe(false);
  engine.touch('end', 1, 203, 300);
  await runHeadless(0.1);
  const { x } = role;
  await runHeadless(0.3);
  expect(role.x).toBe(x);

  press('hud/top/pause');
  const before = GameSpawnCtrl.instance.game.timeNow;
  await runHeadless(1);
  expect([GameSpawnCtrl.instance.game.timeNow, node('buttons/pauseUI').active]).toEqual([before, true]);
  press('buttons/pauseUI/btnBackHome');
  // Leaving from the pause menu must lift the pause and turn physics on again, since both belong
  // to the whole engine and outlive this screen.
  expect([engine.paused, physics.enabled, codes]).toEqual([false, true, [0]]);
  // The game has already been left, so a second exit must not report another code.
  RSD_App.instance.exit_App(0);
  await runHeadless(0.1);
  expect([codes, UIMgr.getInstance().getOpenIds(), engine.errors]).toEqual([[0], [], []]);
});

it('lets a dragon come and bring his gifts, and ends with a way back', async () => {
  await enter();
  const { game } = GameSpawnCtrl.instance;
  // Skips the collect phase except for its last half second. The 8 seconds that follow leave time
  // for the clock to vanish and the announcement to come after it.
  game.timeNow = game.timeMax - 0.5;
  await runHeadless(8);
  expect([game.isFight, node('hud/clock').active, node('hud/bossComing').active]).toEqual([true, false, true]);
  game.ring.addWeapon(30);
  const treasure = game.dragon!.units[2]!;
  // One hit point left, so the next blow finishes this piece.
  treasure.hp = 1;
  for (let i = 0; i < 60 && !game.boxOf(treasure); i++) await runHeadless(0.5);
  for (let i = 0; i < 600 && !game.chooseBuff; i++) {
    const box = game.boxOf(treasure)!;
    // Set anew in each frame, because the piece moves: the role stands 120 to its right, near
    // enough for the swords, and full health keeps him from dying meanwhile.
    Object.assign(game.role, { x: box.x + 120, y: box.y, playerHP: 100 });
    await runHeadless(1 / 60);
  }
  await runHeadless(0.6);
  // Which gift the first card holds is left open, so the four values are summed: a change in one
  // of them shows in the total.
  const before = game.weaponAttackDamage + game.weaponBaoji + game.weaponBaoshang + game.waeponRotateSpeed;
  node('UI/RSD_UIBuffChoice/choice1').emit('touchend', {});
  expect(game.weaponAttackDamage + game.weaponBaoji + game.weaponBaoshang + game.waeponRotateSpeed).not.toBe(before);
  engine.touch('start', 1, 200, 300);
  await runHeadless(1);
  expect([game.chooseBuff, node('UI/RSD_UIBuffChoice'), node('joystick/corona').active]).toEqual([false, null, true]);

  game.LoseTheGame();
  await runHeadless(1);
  expect(['ndWin', 'ndFail'].map((name) => node(`UIWinOrLose/root/${name}`).active)).toEqual([false, true]);
  expect(text('UIWinOrLose/root/reached/words')).toBe(`第1晚：枕头 ${20 - game.dragon!.units.length}/20`);
  press('UIWinOrLose/root/backToMainMenuBtn');
  expect([codes, engine.errors]).toEqual([[0], []]);
});

it('sends a beaten dragon off while the next evening already runs, and nothing stays behind', async () => {
  await enter();
  const { game } = GameSpawnCtrl.instance;
  game.timeNow = game.timeMax - 0.5;
  for (let i = 0; i < 200 && !game.dragon; i++) await runHeadless(1 / 60);
  // Keeps the foremost piece alone, so that a single kill beats the whole dragon.
  game.dragon!.units.splice(1);
  await runHeadless(10);
  // The different pictures now worn by the trees. A set of size 1 means that they all look alike.
  const crowns = () =>
    new Set(
      node('field/trees')
        .getComponentsInChildren(Tree)
        .map(({ look }) => look.frame),
    );
  const [summer] = crowns();
  const remains = () => ['head', 'dragon', 'fires', 'DragonHP'].map((layer) => node(`field/${layer}`).children.length);
  game.dragon!.units[0]!.hp = 1;
  game.ring.addWeapon(9);
  for (let i = 0; i < 600 && game.dragon; i++) {
    const { x, y } = game.boxOf(game.dragon.units[0]!)!;
    Object.assign(game.role, { x: x + 120, y, playerHP: 100 });
    await runHeadless(1 / 60);
  }
  await runHeadless(0.3);
  // The rules are already in the second evening while the beaten dragon's head is still on the
  // field.
  expect([game.gameLevel, game.gameStatus, text('hud/top/evening/levelNum'), remains()[0]]).toEqual([2, 0, '2', 1]);
  await runHeadless(3);
  // By now the farewell is over: the four layers are empty and the clock has dropped back into
  // sight.
  expect([remains(), node('hud/clock').active, engine.errors]).toEqual([[0, 0, 0, 0], true, []]);
  expect([crowns().size, crowns().has(summer!)]).toEqual([1, false]);
  RSD_App.instance.exit_App(0);
});

it('leaves no gap in the ground when the window grows', async () => {
  await enter();
  engine.host.view = () => ({ width: 750, height: 1650 });
  engine.resize();
  await runHeadless(0.1);
  // Tiles 0 and 3 share a column in neighbouring rows, so the lower one's top edge must meet the
  // upper one's bottom edge.
  const [left, , , above] = MapCtrl.instance.MapPool.map((tile) => tile.worldRect());
  expect(above!.y).toBeCloseTo(left!.y + left!.height);
});

it('shows testers their buttons after six taps', async () => {
  await enter();
  const buttons = () => node('buttons').children.filter(({ active }) => active).length;
  // Five taps must change nothing; the sixth brings out the buttons.
  for (let tap = 0; tap < 5; tap++) press('buttons/pauseUI/gmNode');
  expect(buttons()).toBe(0);
  press('buttons/pauseUI/gmNode');
  expect(buttons()).toBe(6);
  press('buttons/btnAdd100');
  expect(GameSpawnCtrl.instance.game.ring.weaponNum).toBe(101000);
  RSD_App.instance.exit_App(0);
});

it('leaves a flash where a sword has struck, and plays sounds one over the other', async () => {
  await enter();
  const effects = node('field/effects');
  node('field/swords/ring').getComponentInChildren(Weapon)!.setHitAni(effects);
  expect(effects.children.map(({ name }) => name)).toEqual(['hit']);
  await runHeadless(0.4);
  expect(effects.children).toHaveLength(0);
  const played: unknown[] = [];
  // Replaces the host's player with one that notes each sound and returns a bare voice, so nothing
  // is really heard.
  engine.host.audio.play = (sound) => {
    played.push(sound);
    return { stop() {}, volume: 1 } as unknown as Voice;
  };
  const clip = { sound: 'chop', duration: 1 } as unknown as AudioClip;
  // No frame runs between the three calls, so a sound that waited for the one before it would be
  // missing from the list.
  for (let i = 0; i < 3; i++) GameSpawnCtrl.instance.playTreeSound(clip);
  expect(played).toEqual(['chop', 'chop', 'chop']);
  RSD_App.instance.exit_App(0);
});

it('reads its tables once, and those without a launcher each time', async () => {
  const loads: boolean[] = [];
  const tables = RSD_DataMgr.getInstance();
  const load = tables.load.bind(tables);
  // Wraps the loader of the shared instance, noting which tables are asked for before passing the
  // call on.
  tables.load = (answer, useB) => {
    loads.push(useB === true);
    load(answer, useB);
  };
  for (const standAlone of [true, true, false, false]) {
    await enter(standAlone);
    RSD_App.instance.exit_App(0);
    await runHeadless(0.1);
  }
  // Both stand-alone entries load. The third loads too, as it needs the ordinary tables after
  // them, and the fourth finds those already there.
  expect(loads).toEqual([true, true, false]);
});
