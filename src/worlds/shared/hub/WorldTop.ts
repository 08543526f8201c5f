import { engine, type Label, type Node, type Vec2 } from '@/engine';
import { AudioMgr, BaseUI, flyPieces, type AudioId as Sound, type UIID, UIMgr, UIUtils, Utils } from '@/framework';
import { LaneCtrl } from '@/lane';
import { AudioId, EvoluParameter, mainWorld } from '@/player';
import type { HubWorld } from './HubWorld';
import type { WorldHome } from './WorldHome';

/** Seconds in which a counter takes in what arrives. */
const COUNTING = 0.5;
/** Seconds between two pieces that ring, and how many of the shared sources they may take: what the player does is heard too. */
const RING_PAUSE = 0.18;
const RING_SOURCES = 3;

/** One currency in the bar. */
interface Counter {
  label: Label;
  icon: Node;
  /** Its children are the pieces that fly in. */
  layout: Node;
  sound: Sound;
  /** What the label stands for. */
  shown?: number;
  total(): number;
}

/**
 * The currency bar of a world. It changes nothing itself: whoever pays or earns sends how much, and a gain may say where
 * on the screen it comes from.
 */
export abstract class WorldTop extends BaseUI {
  goldNum!: Label;
  goldIcon!: Node;
  goldLayout!: Node;
  ndGoldBack!: Node;
  diamondNum!: Label;
  diamondIcon!: Node;
  diamondLayout!: Node;
  ndDiamondBack!: Node;

  protected abstract readonly world: HubWorld;

  /** It may be told to hide before it has started. */
  override onLoad(): void {
    this.addEvent(this.world.events.ShowUITop, (isShown: boolean) => {
      this.node.active = isShown && !LaneCtrl.instance?.gameData.isOpen;
    });
  }

  override start(): void {
    const { world } = this;
    const { events, screens } = world;
    const user = () => world.player.getUserData();
    const gold = this.count(events.RefreshGold, {
      label: this.goldNum,
      icon: this.goldIcon,
      layout: this.goldLayout,
      sound: AudioId.gold,
      total: () => user().getGoldNum(),
    });
    const diamonds = this.count(events.RefreshDiamond, {
      label: this.diamondNum,
      icon: this.diamondIcon,
      layout: this.diamondLayout,
      sound: AudioId.zuanshi,
      total: () => user().getDiamondNum(),
    });
    this.addEvent(events.CleanData, () => {
      write(gold);
      write(diamonds);
    });
    if (world.idler) this.addEvent(mainWorld.events.RefreshDiamond, this.passOn);
    this.leadTo(this.ndGoldBack, () => screens.goldOffer);
    this.leadTo(this.ndDiamondBack, () => screens.diamondOffer);
    // It may also come so late that a battle runs already.
    if (LaneCtrl.instance?.gameData.isOpen) this.node.active = false;
  }

  /** Keeps a counter up to date. */
  protected count(event: string, counter: Counter): Counter {
    write(counter);
    this.addEvent(event, (amount = 0, isGain = false, from?: Vec2) => {
      if (isGain && amount > 0) collect(counter, amount, from);
      else write(counter);
    });
    return counter;
  }

  /** What the main world earns meanwhile doesn't count here: it flies to the way there. */
  private passOn(_amount: number, isGain: boolean, from?: Vec2): void {
    const home = UIMgr.getInstance().getUIById<WorldHome>(this.world.screens.home);
    if (!isGain || !from || !home) return;
    this.diamondLayout.worldPosition = from;
    flyPieces(this.diamondLayout, home.wayOut);
    AudioMgr.getInstance().playEffectFree(AudioId.zuanshi, EvoluParameter.EffectVolume, RING_SOURCES);
  }

  protected leadTo(area: Node, screen: () => UIID): void {
    area.on('touchend', () => this.openUI(screen()), this);
  }
}

function write(counter: Counter): void {
  counter.shown = counter.total();
  counter.label.text = Utils.numberFomat(counter.shown, true);
}

function collect(counter: Counter, amount: number, from?: Vec2): void {
  const { label, icon, layout, sound, total } = counter;
  if (from) layout.worldPosition = from;
  else layout.setPosition(0, 0);
  let isCounting = false;
  let nextRing = 0;
  const count = (): void => {
    isCounting = true;
    // Whoever paid meanwhile has seen the new sum.
    if (counter.shown === total()) return;
    // A text like 2.5万 can't count on.
    if (Number.isNaN(Number(label.text))) label.text = String(counter.shown);
    UIUtils.rollNumLabelAtlas(true, label, amount, total(), () => write(counter), COUNTING);
  };
  flyPieces(layout, icon, () => {
    if (engine.time >= nextRing) {
      nextRing = engine.time + RING_PAUSE;
      AudioMgr.getInstance().playEffectFree(sound, EvoluParameter.EffectVolume, RING_SOURCES);
    }
    if (!isCounting) count();
  });
}
