import { beforeEach, describe, expect, it } from 'vitest';
import { Camera, engine, Node, seededRandom, type TouchEvent, v2 } from '@/engine';
import { physics } from '@/engine/physics';
import { AudioMgr, EventMgr, PoolMgr, UIMgr } from '@/framework';
import { runHeadless, settled } from '@/host/HeadlessHost';
import { UIID } from '@/player';
import { startScreens } from '@/worlds/main/testing/openScreens';
import { Tumble } from './Tumble';
import { Climber } from './testing/Climber';
import { Hand } from './testing/Hand';
import { ledgesOf } from './testing/ledges';
import { climbOf, enterClimb, openClimb } from './testing/openClimb';
import { CommonData, EnumGameState } from './VudUzCommonData';
import { VudUzEvolutionApp } from './VudUzEvolutionApp';
import { emVudUzEvolutionEvent, emVudUzEvolutionUIID, VudUz_AudioId } from './VudUzEvolutionConfig';
import type { VudUzEvolutionUISetting } from './VudUzEvolutionUISetting';
import type { VudUzEvolutionUITop } from './VudUzEvolutionUITop';
import { VudUzMapMgr } from './VudUzMapMgr';
import type { VudUzQiuShengMountainMain } from './VudUzQiuShengMountainMain';

let core: VudUzQiuShengMountainMain;
const exits: number[] = [];

beforeEach(async () => {
  exits.length = 0;
  core = await openClimb((code) => exits.push(code));
});

it('can be climbed from the meadow to the flag', async () => {
  let wins = 0;
  EventMgr.getInstance().on(emVudUzEvolutionEvent.VudUzWinGame, {}, () => wins++);
  const ledges = ledgesOf();
  const hand = new Hand(climbOf(core), { delay: 0.1, miss: 0.05 }, seededRandom(1));
  expect(await new Climber(hand, ledges, 0.1).climbTo(ledges.length - 1, 40 * 60)).toBe(true);
  await runHeadless(1);
  expect([core.skinIndex, wins]).toEqual([4, 1]);
  expect(UIMgr.getInstance().getUIShowNum(emVudUzEvolutionUIID.UIResult)).toBe(1);
  expect(engine.errors).toEqual([]);
}, 300_000);

it.each([
  { radius: 170, pace: 1 },
  { radius: 170, pace: 0.6 },
  { radius: 130, pace: 1.3 },
])('a finger that only stirs stays low: %o', async ({ radius, pace }) => {
  const climb = climbOf(core);
  const finger = (step: number) => {
    const angle = (step / 60) * pace * 2 * Math.PI;
    return v2(375 + radius * Math.cos(angle), 530 - radius * Math.sin(angle));
  };
  climb.touchStart({ id: 1, ...finger(0) } as TouchEvent);
  let highest = 0;
  for (let step = 1; step < 150 * 60; step++) {
    const { x, y } = finger(step - 1);
    climb.touchMove({ id: 1, ...finger(step), prevX: x, prevY: y } as TouchEvent);
    climb.step();
    if (step % 6 === 0) await climb.breathe();
    highest = Math.max(highest, core.reached()!.share!);
  }
  expect(highest).toBeGreaterThan(0.1);
  expect(highest).toBeLessThan(1 / 3);
});

it('praises a new terrace once, takes the clothes off their rack, and tells who leaves how far she got', async () => {
  let praise = 0;
  AudioMgr.getInstance().playEffectFree = (id) => {
    if (id === VudUz_AudioId.terrace) praise++;
  };
  const stand = async (x: number, y: number): Promise<void> => {
    for (let i = 0; i < 20; i++) {
      core.playerNode!.setPosition(x, y);
      await runHeadless(0.1);
    }
  };
  const clothes = () => core.mapNode.getChildByPath('map2/checkPoint2/clothes')!.active;
  await stand(1000, 960);
  expect([praise, clothes(), core.reached()!.words]).toEqual([0, true, '平台 0/16']);
  await stand(1190, 960);
  await stand(0, 0);
  await stand(1190, 960);
  expect([praise, clothes(), core.reached()!.words]).toEqual([1, false, '平台 1/16']);
});

it('the time of her climb stands still under the pause', async () => {
  const { words } = core.reached(true)!;
  core.setGameState(EnumGameState.GamePause);
  await runHeadless(3);
  expect(core.reached(true)!.words).toBe(words);
});

it('a hop leaves her calm; a long fall frightens her, leaves her dizzy, and is forgotten', async () => {
  const { head, fear, dizzy } = core.playerNode!.getComponent(Tumble)!;
  const moods = async (height: number): Promise<unknown[]> => {
    core.playerNode!.setPosition(0, height);
    const seen = new Set<unknown>();
    for (let i = 0; i < 200; i++) {
      await runHeadless(1 / 60);
      seen.add(head.mood);
    }
    return [...seen];
  };
  await runHeadless(1);
  expect(await moods(100)).toEqual([null]);
  expect(await moods(700)).toEqual([null, fear, dizzy]);
  expect(head.mood).toBeNull();
});

it('the hammer finds no hold in the air of a gate', async () => {
  core.touchStart({ x: 375, y: 500 } as TouchEvent);
  core.touchMove({ x: 375, y: 680, prevX: 375, prevY: 500 } as TouchEvent);
  await runHeadless(1);
  expect([core.hopNode.y > 90, CommonData.getInstance().hopSupport]).toEqual([true, false]);
});

const CORNERS = [v2(0, 150), v2(160, 60), v2(120, -150), v2(-140, -120), v2(-90, 140), v2(150, 100), v2(20, -170)];

/** Where the body is after a wild drag from corner to corner, seen so many times per second. */
async function dragged(rate: number): Promise<{ x: number; y: number }> {
  const at = (time: number) => {
    const corner = Math.min(Math.floor(time + 1e-6), CORNERS.length - 2);
    const [from, to] = [CORNERS[corner]!, CORNERS[corner + 1]!];
    const share = time - corner;
    return v2(375 + from.x + (to.x - from.x) * share, 667 + from.y + (to.y - from.y) * share);
  };
  core.touchStart({ ...at(0) } as TouchEvent);
  for (let frame = 1; frame <= (CORNERS.length - 1) * rate; frame++) {
    const [now, before] = [at(frame / rate), at((frame - 1) / rate)];
    core.touchMove({ ...now, prevX: before.x, prevY: before.y } as TouchEvent);
    engine.step(1 / rate);
    if (frame % rate === 0) await settled();
  }
  return core.playerNode!.position;
}

it.each([30, 120])('the same drag gives the same climb at %i frames a second', async (rate) => {
  await runHeadless(2);
  const usual = await dragged(60);
  core = await openClimb();
  await runHeadless(2);
  const other = await dragged(rate);
  expect(Math.hypot(usual.x - other.x, usual.y - other.y)).toBeLessThan(0.5);
});

describe('the mountain around the climber', () => {
  const solid = (container: string) => core.mapNode.getChildByName(container)!.children.length;
  const carry = (flight: number) => core.playerNode!.setPosition(1200 * flight, 970 * flight + 60);

  it('comes and goes, and is whole again after a fall', async () => {
    const { data } = VudUzMapMgr.getInstance();
    await runHeadless(2);
    expect(solid('map1')).toBe(data.map1!.length);
    carry(6);
    await runHeadless(3);
    expect([solid('map1'), solid('map7')]).toEqual([0, data.map7!.length]);
    carry(0);
    await runHeadless(0.2);
    carry(6);
    await runHeadless(0.2);
    carry(0);
    await runHeadless(3);
    expect([solid('map1'), solid('map7')]).toEqual([data.map1!.length, 0]);
  });
});

it('another climb begins on an empty mountain, with the usual hammer', async () => {
  core.scaleHop();
  core.quickGame();
  expect([core.hopNode.scale, core.drive.maxGround, core.drive.rateHop]).toEqual([1.5, 270, 50]);
  core.cutModel();
  expect(core.mapNode.children.every(({ children }) => children.length === 0)).toBe(true);
  core.MountainStart();
  await runHeadless(1);
  expect([core.isLoad_player, core.hopNode.scale, core.drive.maxGround]).toEqual([true, 1, 180]);
  expect(core.mapNode.getChildByName('map1')!.children.length).toBe(VudUzMapMgr.getInstance().data.map1!.length);
  expect(engine.errors).toEqual([]);
});

describe('looks', () => {
  it('only a higher skin counts, and a tester’s button asks for one after the other', async () => {
    const top = UIMgr.getInstance().getUIById<VudUzEvolutionUITop>(emVudUzEvolutionUIID.UITop)!;
    core.checkRoleSkin(3);
    await runHeadless(0.2);
    expect([core.skinIndex, top.evoSp.node.active]).toEqual([3, true]);
    await runHeadless(3.2);
    expect(top.evoSp.node.active).toBe(false);
    const skins = [1, 2, 3, 4].map(() => {
      top.onClickEvo();
      return core.skinIndex;
    });
    expect(skins).toEqual([3, 3, 4, 4]);
  });
});

describe('the way back', () => {
  it('is open to who loses the network at the first step; the window is the main world’s again', async () => {
    await startScreens();
    const camera = UIMgr.getInstance().getUIRoot().addChild(new Node('Main Camera'));
    camera.addComponent(Camera);
    const gone = (): Promise<never> => Promise.reject(new Error('no network'));
    const cut = (): void => void Object.assign(engine.host.content, { index: gone, json: gone, module: gone });
    VudUzEvolutionApp.instance.enter_App(cut, (code) => exits.push(code));
    await runHeadless(2);
    const top = UIMgr.getInstance().getUIById<VudUzEvolutionUITop>(emVudUzEvolutionUIID.UITop)!;
    top.btnPaused.emit('click');
    await runHeadless(0.5);
    expect([camera.active, UIMgr.getInstance().getUIShowNum(emVudUzEvolutionUIID.UISetting)]).toEqual([false, 1]);
    VudUzEvolutionApp.instance.exit_App(0);
    await runHeadless(0.5);
    expect([camera.active, exits]).toEqual([true, [0]]);
  });

  it('leaves everything as it was', async () => {
    const gravity = { ...physics.gravity };
    const stored = engine.host.storage.get('Ventrel:udata');
    const top = UIMgr.getInstance().getUIById<VudUzEvolutionUITop>(emVudUzEvolutionUIID.UITop)!;
    top.btnPaused.emit('click');
    await runHeadless(0.5);
    const place = { ...core.playerNode!.position };
    const pause = UIMgr.getInstance().getUIById<VudUzEvolutionUISetting>(emVudUzEvolutionUIID.UISetting)!;
    await runHeadless(0.5);
    expect(core.playerNode!.position).toEqual(place);
    pause.btnBackHome.emit('click');
    pause.btnBackHome.emit('click');
    await runHeadless(1);
    expect(exits).toEqual([0]);
    expect([physics.fixedStep, physics.enabled]).toEqual([0.05, true]);
    expect(physics.gravity).not.toEqual(gravity);
    expect(PoolMgr.getInstance().getNode('plank')).toBeNull();
    expect(UIMgr.getInstance().getOpenIds()).toContain(UIID.UIHome);
    expect(engine.host.storage.get('Ventrel:udata')).toBe(stored);
    core = await enterClimb();
    expect([core.isLoad_player, core.skinIndex]).toEqual([true, 1]);
  });
});
