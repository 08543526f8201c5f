import { engine, type Node, stopTweens, type TouchEvent, tween } from '@/engine';
import { BaseEventName, BaseUI, OrderLayer, type UIID, UIMgr } from '@/framework';

const SHOWN = 0.5;
const SPARKS = 46;
/** Seconds until a wait needs a sign. */
const PATIENCE = 0.35;
/** Milliseconds after a touch in which a wait is its doing. */
const RECENT = 1000;
/** Milliseconds between the taps of a double tap, at most. */
const DOUBLE = 300;

/**
 * Lies above all screens: shows where a finger came down, and that what it opened is on its way; keeps touches from the
 * game while it is busy.
 */
export class TouchLayer extends BaseUI {
  ndBg!: Node;
  /** The effect: "ring", and sparks around it. */
  touchNode!: Node;
  /** Turns where the finger was, as long as the player waits. */
  ndWait!: Node;
  needEffect = true;
  private waits = 0;
  private touchedAt = Number.NEGATIVE_INFINITY;
  private isBlocked = false;
  private isShielded = false;
  private shielding = 0;
  private readonly touchNodes: Node[] = [];

  override onLoad(): void {
    this.addEvent(BaseEventName.blocktouch, this.onBlockTouch);
    this.addEvent(BaseEventName.Waiting, this.onWaiting);
    this.addEvent(BaseEventName.OpenUI, this.takeFingers);
    this.addEvent(BaseEventName.CloseUI, (screen: UIID) => this.shield(screen));
    this.node.swallowTouches = false;
    this.node.on('touchstart', this.onTouch, this);
  }

  override start(): void {
    this.ndBg.active = false;
  }

  onBlockTouch(isAllowed: boolean): void {
    this.isBlocked = !isAllowed;
    this.updateCover();
  }

  /** Nothing is tapped behind a screen by a finger that has lain there since before. */
  private takeFingers(screen: UIID): void {
    if (!isToast(screen)) engine.releaseTouches();
    const waited = engine.host.now() - this.touchedAt;
    // Who taps once more because it took long means what lay there before; who didn't have to wait means the new screen.
    this.shield(screen, waited < RECENT ? Math.min(waited, DOUBLE) : 0);
  }

  /** The second tap of a double tap is meant for what the first one has hit, not for what has come in its place. */
  private shield(screen: UIID, least = 0): void {
    const rest = Math.max(this.touchedAt + DOUBLE - engine.host.now(), least);
    if (rest <= 0 || isToast(screen)) return;
    this.isShielded = true;
    this.updateCover();
    // By the host's clock: a closed screen may leave the game paused.
    engine.host.clearTimeout(this.shielding);
    this.shielding = engine.host.setTimeout(() => {
      this.isShielded = false;
      if (this.isValid) this.updateCover();
    }, rest);
  }

  private updateCover(): void {
    this.node.swallowTouches = this.isBlocked || this.isShielded;
  }

  private onWaiting(isBeginning: boolean): void {
    this.waits = Math.max(0, this.waits + (isBeginning ? 1 : -1));
    if (!this.waits) {
      this.unschedule(this.showWait);
      stopTweens(this.ndWait);
      this.ndWait.active = false;
    } else if (isBeginning && engine.host.now() - this.touchedAt < RECENT) this.scheduleOnce(this.showWait, PATIENCE);
  }

  private readonly showWait = (): void => {
    this.ndWait.active = true;
    stopTweens(this.ndWait);
    tween(this.ndWait).by(1, { angle: -180 }).repeatForever().start();
  };

  private onTouch({ x, y }: TouchEvent): void {
    this.touchedAt = engine.host.now();
    if (!this.ndWait.active) this.ndWait.setPosition(this.node.toLocal({ x, y }));
    if (!this.needEffect || engine.paused) return;
    const effect = this.touchNodes.pop() ?? this.node.addChild(this.touchNode.clone());
    effect.setPosition(this.node.toLocal({ x, y }));
    effect.active = true;
    play(effect);
    this.scheduleOnce(() => {
      effect.active = false;
      this.touchNodes.push(effect);
    }, SHOWN);
    // The touch itself may pause the game: then it would stay in the picture.
    engine.host.setTimeout(() => {
      if (engine.paused) effect.active = false;
    }, 0);
  }
}

/** It comes and goes by itself, over whatever the player does. */
const isToast = (screen: UIID): boolean => UIMgr.getInstance().getUICnf(screen)?.zIndex === OrderLayer.tip;

function play({ children: [ring, ...sparks] }: Node): void {
  const time = SHOWN * 0.8;
  stopTweens(ring!);
  Object.assign(ring!, { scale: 0.25, opacity: 255 });
  tween(ring!).to(time, { scaleX: 0.85, scaleY: 0.85, opacity: 0 }, { easing: 'quadOut' }).start();
  sparks.forEach((spark, i) => {
    const a = ((i + 0.5) / sparks.length) * 2 * Math.PI;
    stopTweens(spark);
    Object.assign(spark, { x: 0, y: 0, scale: 1, opacity: 255 });
    const goal = { x: SPARKS * Math.cos(a), y: SPARKS * Math.sin(a), scaleX: 0.2, scaleY: 0.2 };
    tween(spark).to(time, goal, { easing: 'quadOut' }).start();
  });
}
