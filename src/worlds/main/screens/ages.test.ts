/*
 * Checks the list of ages, the journey into another time line and the notice of something
 * unlocked. Each test starts with a new player and newly mounted screens, sets the player's age or
 * time line, and opens a screen through open(). Simulated time then carries the animations to the
 * moment of interest, where nodes, positions and tints are compared.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { engine, Node, type Skeleton, type SkeletonData } from '@/engine';
import { UIMgr } from '@/framework';
import { runHeadless } from '@/host/HeadlessHost';
import { type GameUserData, UIID } from '@/player';
import { startPlayer } from '@/player/testing/startPlayer';
import { AgeCard } from '../../shared/soldiers/AgeCard';
import { mountScreens } from '../testing/openScreens';
import type { UIAgeInfo } from './UIAgeInfo';
import type { UILock } from './UILock';
import type { UITipsTimeLine } from './UITipsTimeLine';

let user: GameUserData;

beforeEach(async () => {
  user = (await startPlayer()).getUserData();
  mountScreens();
});

async function open<T>(id: UIID, ...params: unknown[]): Promise<T> {
  // The parameters after UINONE reach the screen itself; the short wait after it lets the screen
  // come up.
  UIMgr.getInstance().openUI(id, UIID.UINONE, ...params);
  await runHeadless(0.1);
  return UIMgr.getInstance().getUIById(id) as T;
}

describe('the list of the ages', () => {
  /** What an item shows. */
  const look = (list: UIAgeInfo, index: number) => {
    const item = list.ndList.getItemByListId(index)!;
    const names = ['ndLock', 'ndPass', 'ndLine1', 'ndLine2', 'ndLine3', 'ndLine4'];
    // The names keep a fixed order, so the visible parts of an item can be compared as one text.
    return names.filter((name) => item.getChildByName(name)!.active).join(' ');
  };

  it('begins at the present age; those before it are open and lit, later ones locked', async () => {
    user.data.ageNum = 3;
    const list = await open<UIAgeInfo>(UIID.UIAgeInfo);
    await runHeadless(0.1);
    expect(list.ndList.numItems).toBe(12);
    // Items count from 0 and ages from 1: at age 3, item 1 is a past age, item 2 the present one
    // and item 3 is still locked.
    expect([1, 2, 3].map((index) => look(list, index))).toEqual([
      'ndPass ndLine1 ndLine2 ndLine3 ndLine4',
      'ndPass ndLine1 ndLine2 ndLine4',
      'ndLock ndLine1 ndLine2',
    ]);
  });

  it.each([
    [1, 'ndPass ndLine1 ndLine2 ndLine4'],
    [15, 'ndPass ndLine2 ndLine4'],
  ])('shows a way on after the last age, but not in the last time line: %i', async (line, last) => {
    user.setTimeLineNum(line);
    // The player stands at the last age of the line, whose item is one below its number.
    user.data.ageNum = user.getTimeLineMaxAgeCfg()!.age;
    const list = await open<UIAgeInfo>(UIID.UIAgeInfo);
    await runHeadless(0.1);
    expect(look(list, user.getAgeNum() - 1)).toBe(last);
  });

  it.each([false, true])('leads from the old age to the new one, also past a tap: %s', async (isTapped) => {
    user.data.ageNum = 2;
    // With true the list plays the step from age 1 to age 2, so it begins at the old age.
    const list = await open<UIAgeInfo>(UIID.UIAgeInfo, true);
    await runHeadless(0.3);
    // Shortly after the start the new age must still be locked, although the player's data already
    // has it.
    expect([look(list, 0), look(list, 1)]).toEqual(['ndPass ndLine1 ndLine3', 'ndLock ndLine1 ndLine2 ndLine4']);
    const start = list.ndList.offset.x;
    // A tap in the middle of the journey must not stop it or keep the new age locked.
    if (isTapped) for (const phase of ['start', 'end'] as const) engine.touch(phase, 1, 375, 667);
    await runHeadless(2);
    expect(look(list, 1)).toBe('ndPass ndLine1 ndLine2 ndLine4');
    // The list has also moved on, by more than 300, towards the new age.
    expect(list.ndList.offset.x - start).toBeGreaterThan(300);
  });

  it('keeps what is to come in the dark, also when the player looks on before the new age has woken', async () => {
    user.data.ageNum = 4;
    const { ndList } = await open<UIAgeInfo>(UIID.UIAgeInfo, true);
    // Stops the clock before the new age has woken; the scrolling that follows happens in between.
    await runHeadless(1.1);
    ndList.scrollToIndex(7);
    await runHeadless(1);
    const cards = ndList.content.getComponentsInChildren(AgeCard).filter(({ node }) => node.active);
    // One tint among the heroes of all visible cards means that no later age was lit by mistake.
    expect(new Set(cards.flatMap(({ heroes }) => heroes.map(({ node }) => node.tint))).size).toBe(1);
  });

  it('comes to rest with an age in its middle', async () => {
    const { ndList } = await open<UIAgeInfo>(UIID.UIAgeInfo);
    const ages = [0, 1].map((index) => ndList.getItemPos(index)!.left);
    const width = ages[1]! - ages[0]!;
    // Let go at 1.4 widths, the list must settle at the nearest age, exactly one width along.
    ndList.scrollToOffset({ x: 1.4 * width }, 0.1);
    await runHeadless(1);
    expect(ndList.offset.x).toBeCloseTo(width);
  });
});

describe('the way into another time line', () => {
  /** Puppets without the event that should be there. */
  const silence = (puppet: Skeleton): void => {
    const data = puppet.data as SkeletonData;
    // Emptying the event lists leaves the animation playing, but it can no longer announce the
    // arrival.
    for (const clip of Object.values(data.clips)) Object.assign(clip, { events: [] });
  };

  it.each([true, false])('arrives once; the animation has its event: %s', async (hasEvent) => {
    let arrivals = 0;
    const travel = await open<UITipsTimeLine>(UIID.UITipsTimeLine, { x: 100, y: 900 }, () => arrivals++);
    if (!hasEvent) silence(travel.spAni);
    await runHeadless(0.8);
    // After 0.8 seconds the puppet has come from (100, 900) to the origin, but the arrival isn't
    // reported yet.
    expect([arrivals, travel.spAni.node.x, travel.spAni.node.y]).toEqual([0, 0, 0]);
    await runHeadless(2);
    // Also without the event the traveller must arrive, once, and the screen must close.
    expect([arrivals, travel.isValid]).toEqual([1, false]);
  });
});

it('shows what has opened, and flies to its tab', async () => {
  // A bare node at a known place serves as the tab to fly to.
  const tab = UIMgr.getInstance().getUIRoot().addChild(new Node('tab'));
  tab.setPosition(-150, -600);
  const lock = await open<UILock>(UIID.UILock, tab);
  const root = lock.node.getChildByName('root')!;
  await runHeadless(4);
  // The root was kept from before, so its final place can be read after the screen has closed; it
  // matches the tab's.
  expect([lock.isValid, root.x, root.y, root.scale]).toEqual([false, -150, -600, 1]);
});
