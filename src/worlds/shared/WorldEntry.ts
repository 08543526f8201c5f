import { engine, Node } from '@/engine';
import {
  type Answer,
  answerDone,
  answerFail,
  OVCMSingleBase,
  OVCMTimer,
  services,
  type UICnfTable,
  type UIID,
  UIMgr,
  UINONE,
  type WorldApp,
} from '@/framework';
import type { PlayedWorld } from './PlayedWorld';

const SECOND = 1000;
/** Milliseconds in which a new hub fetches its landscape, between two looks at it, and until it is shown as it is. */
const STAYS = 400;
const LOOK = 100;
const LONGEST_COVER = 1500;

/** What happens, one after the other, when the hub is open. */
export type Arrival = 'entered' | 'top bar' | 'age report';

/** How a world is entered. */
export interface WorldDoor {
  readonly screens: readonly UICnfTable[];
  readonly home: UIID;
  readonly top: UIID;
  readonly arrival: readonly Arrival[];
  /** A loading screen of the world's own; the others come behind the common cover. */
  readonly loading?: UIID;
  /** Name of a node that stands in the scene while the player is here. */
  readonly root?: string;
  /** Name of a clock that goes on, from the first visit, while the player is elsewhere: potions run out there too. */
  readonly clock?: string;
}

/** The entry object of a world besides the main one: the main scene knows nothing else of it. */
export abstract class WorldEntry extends OVCMSingleBase implements WorldApp {
  protected abstract readonly world: PlayedWorld;
  protected abstract readonly door: WorldDoor;
  private isLoaded = false;
  private waiting: Answer<void>[] | null = null;
  private exitCall: (() => void) | null = null;

  /** Tables and records, before the first visit. */
  protected abstract load(answer: Answer<void>): void;

  /** To be set right at every visit, before the hub opens. */
  protected onEnter(): void {}

  protected onExit(): void {}

  /** Whoever asks while the world loads already gets the same answer. */
  preloadData(answer?: Answer<void>): void {
    if (this.isLoaded) {
      answerDone(answer, undefined);
      return;
    }
    if (answer && this.waiting) this.waiting.push(answer);
    if (this.waiting) return;
    this.waiting = answer ? [answer] : [];
    const end = (tell: (answer: Answer<void>) => void): void => {
      const { waiting } = this;
      this.waiting = null;
      waiting?.forEach(tell);
    };
    const done = (): void => {
      this.isLoaded = true;
      this.startClock();
      end((one) => answerDone(one, undefined));
    };
    this.load({ done, fail: (error) => end((one) => answerFail(one, error)) });
  }

  enter(onEntered: () => void, onExit: () => void, onFail?: () => void): void {
    const { screens, loading, root } = this.door;
    for (const table of screens) UIMgr.getInstance().addUICnf(table);
    this.exitCall = onExit;
    const fail = (): void => {
      this.exitCall = null;
      this.close();
      onFail?.();
    };
    const done = (): void => {
      const { player } = this.world;
      // Perhaps bought since the last visit.
      if (player.hasSpeedForGood()) player.calculateAddSpeedTime();
      this.onEnter();
      if (root) engine.canvas.addChild(new Node(root));
      const opened = (): void => this.arrive(onEntered);
      UIMgr.getInstance().openUIOfCallback(this.door.home, UINONE, { done: opened, fail });
    };
    const tellAndFail = (error: string): void => {
      engine.log.error('the world stays closed:', error);
      services.notLoaded();
      fail();
    };
    const prepare = (): void => this.preloadData({ done, fail: tellAndFail });
    if (loading === undefined) prepare();
    else {
      UIMgr.getInstance().openUIOfCallback(loading, UINONE, { done: prepare, fail });
      // Already on their way while the loading screen comes.
      this.preloadData();
    }
  }

  private arrive(onEntered: () => void): void {
    const { top, arrival, loading } = this.door;
    const isHere = () => !!this.exitCall;
    const steps: Record<Arrival, () => void> = {
      entered: onEntered,
      'top bar': () => UIMgr.getInstance().openSurely(top, isHere, () => this.keepTop()),
      'age report': () => this.world.player.trackEvolutionAge(),
    };
    for (const step of arrival) steps[step]();
    if (loading !== undefined) this.uncover(loading, STAYS);
  }

  /** Pictures come to the drawing memory when they are first drawn. */
  private uncover(loading: UIID, waited: number): void {
    const look = (): void => {
      if (engine.renderer?.isWhole === false && waited < LONGEST_COVER) this.uncover(loading, waited + LOOK);
      else UIMgr.getInstance().closeById(loading);
    };
    engine.host.setTimeout(look, waited > STAYS ? LOOK : STAYS);
  }

  /** A slow top bar may come when the player has left. */
  private keepTop(): void {
    if (!this.exitCall) UIMgr.getInstance().closeById(this.door.top);
  }

  exit(): void {
    const { exitCall } = this;
    this.exitCall = null;
    this.close();
    this.onExit();
    exitCall?.();
  }

  private close(): void {
    const { root, home, top, loading } = this.door;
    if (root) engine.canvas.getChildByName(root)?.destroy();
    for (const screen of [home, top, loading]) if (screen !== undefined) UIMgr.getInstance().closeById(screen);
  }

  private startClock(): void {
    const { clock } = this.door;
    if (clock) OVCMTimer.inst.addTimer(clock, this.tick, this, SECOND);
  }

  private tick(): void {
    this.world.player.upTime(1);
    this.world.player.getMedicineData().updateMedicinesTime(1);
  }

  /** How far the player has come here, for the list of worlds. Nobody knows before the first visit. */
  progress(): { timeLine: number; age: string } {
    const user = this.isLoaded ? this.world.player.getUserData() : null;
    return { timeLine: user?.getTimeLineNum() ?? 1, age: user?.getTimeLineAgeCfg()?.name ?? '' };
  }
}
