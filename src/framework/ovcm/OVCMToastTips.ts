/*
 * Shows short text toasts on nodes that come from a pool and return to it after the fade. showMsg
 * lets a toast rise or queues it; next runs after each rise and takes the oldest waiting message,
 * so queued toasts start one at a time while earlier ones move up. show goes past both queue and
 * stack. Both paths use put, which fills and attaches a node, and putAway, which detaches and
 * pools it.
 */
import {
  engine,
  Graphics,
  instantiate,
  Label,
  Node,
  type Prefab,
  RichText,
  stopTweens,
  tween,
  type Vec2,
} from '@/engine';
import { UIUtils } from '../utils/UIUtils';
import { OVCMSingleBase } from './OVCMSingleBase';

interface Message {
  msg: string;
  pNode: Node | null;
  isRichLabel: boolean;
  color: number;
}

const WHITE = 0xffffff;
const BLACK = 0x000000;
const ORDER = 999;
const RISE = 0.2;
const STAY = 1;
const FADE = 0.5;
const GAP = 10;

/** Short messages that float up and fade. What comes while one is still rising waits for its turn. */
export class OVCMToastTips extends OVCMSingleBase {
  private readonly tipsPool: Node[] = [];
  /**
   * Kept apart because put looks for a RichText in these and a Label in the others; a node from
   * the wrong pool could keep its old text.
   */
  private readonly richPool: Node[] = [];
  private tipPrefab: Prefab | null = null;
  private tipRichPrefab: Prefab | null = null;
  /**
   * Toasts from showMsg that are not yet put away, in order of appearance. Those from show are not
   * entered, so later messages do not push them.
   */
  private readonly msgTipLists: Node[] = [];
  private _msgMoving = false;
  private readonly _queues: Message[] = [];

  static get inst(): OVCMToastTips {
    return OVCMToastTips.getInstance();
  }

  /** Whoever calls `inst` has done everything already. */
  init(): void {}

  setTipPrefab(prefab: Prefab): void {
    this.tipPrefab = prefab;
  }

  setRichTipPrefab(prefab: Prefab): void {
    this.tipRichPrefab = prefab;
  }

  /** Without `isQueued` the message is dropped while another one rises. */
  showMsg(msg: string, isQueued = true, isRichLabel = false, pNode: Node | null = null, color = WHITE): void {
    const message = { msg, pNode, isRichLabel, color };
    if (!this._msgMoving) this.rise(message);
    else if (isQueued) this._queues.push(message);
  }

  /** At a place of its own, at once, and without regard to other messages. */
  show(msg: string, place: Vec2 = { x: 0, y: 0 }, pNode: Node | null = null, isRichLabel = false, color = WHITE): void {
    const node = this.put({ msg, pNode, isRichLabel, color }, place);
    // Starts as a wide, flat strip that the tween unfolds to full size.
    node.setScale(1.2, 0.1);
    tween(node)
      .to(0.3, { y: place.y + 120, scaleX: 1, scaleY: 1 })
      .delay(STAY)
      .to(FADE, { opacity: 0 })
      .call(() => this.putAway(node, isRichLabel))
      .start();
  }

  getTipRoot(): Node {
    return engine.scene.getChildByName('uiRoot') ?? engine.canvas;
  }

  getTipNode(isRichLabel: boolean): Node {
    const pool = isRichLabel ? this.richPool : this.tipsPool;
    const prefab = isRichLabel ? this.tipRichPrefab : this.tipPrefab;
    // Pooled nodes that were destroyed meanwhile are dropped until a valid one turns up; only an
    // empty pool leads to a new node.
    for (let node = pool.pop(); node; node = pool.pop()) if (node.isValid) return node;
    return prefab ? instantiate(prefab) : this.build(isRichLabel);
  }

  createTipsBg(width: number, height: number, color = BLACK, alpha = 150 / 255): Node {
    const bg = new Node('bg');
    bg.setSize(width, height);
    const drawing = bg.addChild(new Node('drawing')).addComponent(Graphics);
    // Drawn from minus half to plus half of the size, which centres the bar on the node's origin.
    drawing.roundRect(-width / 2, -height / 2, width, height, 5).fill(color, alpha);
    return bg;
  }

  private rise(message: Message): void {
    const node = this.put(message, { x: 0, y: 0 });
    node.setScale(1.9, 0.1);
    this._msgMoving = true;
    // For a toast made by build the first child is the background, so the room is 60 + 10 = 70. A
    // prefab without children leaves just the gap of 10.
    const room = (node.children[0]?.height ?? 0) + GAP;
    // Runs before the new node joins the list, so it does not push itself. The move is relative,
    // so pushes add up, and 0.18 s is shorter than RISE, so one push is over before the next is
    // due.
    for (const earlier of this.msgTipLists) if (earlier.isValid) tween(earlier).by(0.18, { y: room }).start();
    this.msgTipLists.push(node);
    // A timer of its own: the queue goes on even if somebody destroys the toast while it rises.
    UIUtils.scheduleOnce(this.next, this, RISE);
    tween(node)
      .to(RISE, { y: 100, scaleX: 1, scaleY: 1 })
      .delay(STAY)
      .to(FADE, { opacity: 0 })
      .call(() => this.putAway(node, message.isRichLabel))
      .start();
  }

  private next(): void {
    // Cleared first: rise sets it again if a message waits, and with an empty queue the next
    // showMsg rises at once.
    this._msgMoving = false;
    const message = this._queues.shift();
    if (message) this.rise(message);
  }

  private put({ msg, pNode, isRichLabel, color }: Message, place: Vec2): Node {
    const node = this.getTipNode(isRichLabel);
    const label = isRichLabel ? node.getComponentInChildren(RichText) : node.getComponentInChildren(Label);
    if (label) Object.assign(label, { text: msg, color });
    // A pooled node comes back from its fade with opacity 0 and would stay invisible.
    node.opacity = 255;
    node.setPosition(place);
    node.active = true;
    // Decided here and not in showMsg, since the wanted parent may be destroyed while its message
    // waits in the queue.
    (pNode?.isValid ? pNode : this.getTipRoot()).addChild(node, ORDER);
    return node;
  }

  private putAway(node: Node, isRichLabel: boolean): void {
    // A push may still be moving the node and would otherwise disturb its next use.
    stopTweens(node);
    const index = this.msgTipLists.indexOf(node);
    // Toasts from show give -1 here, and splicing at -1 would take the last risen toast out of the
    // list.
    if (index >= 0) this.msgTipLists.splice(index, 1);
    node.active = false;
    node.removeFromParent();
    (isRichLabel ? this.richPool : this.tipsPool).push(node);
  }

  private build(isRichLabel: boolean): Node {
    const toast = new Node('toast');
    const text = new Node('text');
    text.setSize(554, 60);
    if (isRichLabel)
      Object.assign(text.addComponent(RichText), { size: 30, maxWidth: 554, lineHeight: 32, align: 'center' });
    else Object.assign(text.addComponent(Label), { size: 30, lineHeight: 34, overflow: 'shrink' });
    // addChild hands back the child, so the text hangs under the background, and the background is
    // the toast's first child, whose height rise measures.
    toast.addChild(this.createTipsBg(564, 60)).addChild(text);
    return toast;
  }
}
