import { type Node, RichText, type Skeleton, Sprite, type SpriteFrame, stopTweens, type Tween, tween } from '@/engine';
import { AudioMgr, BaseUI, labelOf } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId } from '@/player';
import type { CardWorld } from './CardWorld';
import { drawPlace, MOUTH, type Spot, STAGE } from './drawPlaces';

/** The face of what was drawn. */
export interface Face {
  /** 1 legendary to 4 common. */
  readonly quality: number;
  readonly icon: string;
  readonly level: number;
  /** What it is called, and what it does. */
  readonly name?: string;
  readonly effect?: string;
}

/** How a card comes out; the chest needs `strain` seconds before it. */
type Manner = 'plain' | 'small' | 'large';
const STRAIN = { plain: 0, small: 0.4, large: 0.8 };
/** Seconds from a card until the next one can begin. */
const LENGTH = { plain: 0.3, small: 0.3, large: 0.9 };
/** Until the first card. */
const OPENING = 0.45;
/** After the last card begins. */
const LAST = 1;
const FADED = 64;
const EPIC = 2;
const LIGHTS = ['legendary', 'epic', 'rare', 'common'];

/**
 * The greedy chest gives up what was drawn, one after the other. All of it is the player's already; the screen can only
 * be closed when everything has been seen.
 */
export abstract class CardReveal extends BaseUI {
  /** Any place on it closes the screen. */
  ndParent!: Node;
  /** The template of a card. */
  ndItem!: Node;
  btnClose!: Node;
  gulp!: Skeleton;
  rays!: Node;
  /** Names whoever stands in the light: "name" and "effect". */
  caption: Node | null = null;
  /** What a card shows while it turns over. */
  back!: SpriteFrame;
  /** Waiting to be shown. */
  getCardList: number[] = [];
  /** Not the player's before. */
  isNew = new Set<number>();
  canAni = false;
  time = OPENING;
  index = 0;
  private count = 0;
  private readonly shown: Node[] = [];

  protected abstract readonly world: CardWorld;
  protected abstract face(id: number): Face;

  /** Those that are more than one more copy of something ordinary. */
  protected isSpecial(id: number): boolean {
    return this.isNew.has(id);
  }

  override start(): void {
    this.ndItem.active = this.btnClose.active = this.rays.active = false;
    if (this.caption) this.caption.active = false;
    this.sendEvent(this.world.events.ShowUITop, false);
    this.ndParent.on('touchend', this.onTap, this);
    this.count = this.getCardList.length;
    this.fetchPictures();
    this.canAni = true;
    if (this.count) this.strain(OPENING);
  }

  override onClose(): void {
    this.sendEvent(this.world.events.ShowUITop, true);
  }

  /** A card that turns over must have its face. */
  private fetchPictures(): void {
    for (const id of new Set(this.getCardList)) {
      const { quality, icon } = this.face(id);
      for (const path of [`bg${quality}`, icon]) this.loadSpriteFrame(this.world.art.cards, path, () => {});
    }
  }

  /** Who can't wait has the next card sooner. */
  private onTap(): void {
    if (this.btnClose.active) this.closeUI();
    else if (this.getCardList.length) this.time /= 2;
  }

  override update(dt: number): void {
    if (!this.canAni) return;
    this.time -= dt;
    if (this.time > 0) return;
    const id = this.getCardList.shift();
    if (id === undefined) {
      this.canAni = false;
      this.btnClose.active = true;
      if (this.count > 1) AudioMgr.getInstance().playEffectFree(AudioId.allOut);
      return;
    }
    this.time = this.isSpecial(id) ? this.aniStress(id) : this.aniNormal(id);
    this.index++;
    if (!this.getCardList.length) this.time = LAST;
  }

  /** Both return the seconds until the next card comes. */
  protected aniNormal(id: number): number {
    this.spit(id, 'plain');
    return this.strain(LENGTH.plain);
  }

  protected aniStress(id: number): number {
    const manner = this.manner(id);
    this.spit(id, manner);
    return this.strain(LENGTH[manner]);
  }

  private manner(id: number): Manner {
    if (!this.isSpecial(id)) return 'plain';
    return this.face(id).quality <= EPIC ? 'large' : 'small';
  }

  /** After `delay` he begins to fight for the next card. */
  private strain(delay: number): number {
    const [next] = this.getCardList;
    if (next === undefined) return delay;
    this.scheduleOnce(this.fight, delay);
    return delay + STRAIN[this.manner(next)];
  }

  /** The light between his teeth tells the next card's quality. */
  private readonly fight = (): void => {
    const { gulp } = this;
    const next = this.getCardList[0]!;
    const manner = this.manner(next);
    const seconds = STRAIN[manner];
    gulp.skin = LIGHTS[this.face(next).quality - 1];
    if (!seconds) return;
    gulp.setAnimation(0, 'strain');
    // A small one is out sooner.
    gulp.setRange(gulp.duration('strain') - seconds, gulp.duration('strain'));
    if (manner !== 'large') return;
    AudioMgr.getInstance().playEffectFree(AudioId.creak);
    for (const card of this.shown) fadeTo(card, FADED);
  };

  private spit(id: number, manner: Manner): void {
    const { gulp, count } = this;
    const { quality } = this.face(id);
    // The player may have had it out before the fight.
    this.unschedule(this.fight);
    gulp.skin = LIGHTS[quality - 1];
    const card = this.makeCard(id);
    const place = drawPlace(this.index, count);
    gulp.setAnimation(0, manner === 'plain' ? 'spit' : 'burp');
    gulp.addAnimation(0, 'idle', true);
    const audio = AudioMgr.getInstance();
    if (manner === 'plain') audio.playEffectFree(AudioId.Place);
    else audio.playEffectFree(manner === 'large' ? AudioId.burp : AudioId.smallBurp);
    if (manner !== 'plain') SdkMgr.getInstance().shark();
    if (quality === 1) audio.playEffectFree(AudioId.legendary);
    if (manner === 'large') this.present(card, place);
    else {
      this.turnOver(card, id, place.scale);
      tween(card)
        .delay(manner === 'plain' ? 0.11 : 0.07)
        .set({ active: true })
        .parallel(flight(card, place, 0.3), tween(card).to(0.3, { opacity: 255 }))
        .call(() => hop(card, place))
        .start();
    }
    this.shown.push(card);
  }

  /** Something rare stands in the light for a moment, alone. */
  private present(card: Node, place: Spot): void {
    const { rays, count } = this;
    this.dress(card);
    this.tell(card.data.id as number);
    stopTweens(rays);
    tween(rays).set({ active: true, opacity: 0, scale: 0.3 }).delay(0.1).to(0.15, { opacity: 255, scale: 1 }).start();
    tween(rays).by(12, { angle: -360 }).repeatForever().start();
    const stage = count > 1 ? STAGE : place;
    const arrival = tween(card)
      .delay(0.07)
      .set({ active: true, opacity: 255 })
      .to(0.16, { x: stage.x, y: stage.y, scale: stage.scale * 1.1 }, { easing: 'quadOut' })
      .to(0.1, { scale: stage.scale }, { easing: 'quadInOut' });
    if (count > 1)
      arrival
        .delay(0.34)
        .call(() => {
          tween(rays).to(0.15, { opacity: 0 }).set({ active: false }).start();
          if (this.caption) this.caption.active = false;
          for (const other of this.shown) if (other !== card) fadeTo(other, 255);
        })
        .to(0.2, place, { easing: 'quadIn' })
        .call(() => hop(card, place));
    arrival.start();
  }

  /** He throws them with their backs up. */
  private turnOver(card: Node, id: number, scale: number): void {
    const ground = card.getChildByName('ndBg')!;
    ground.getComponent(Sprite)!.frame = this.back;
    card.data.id = id;
    tween(ground)
      .delay(0.2)
      .to(0.08, { scaleX: 0 })
      .call(() => {
        this.dress(card);
        if (this.count === 1) this.tell(id);
      })
      .to(0.08, { scaleX: 1 })
      .start();
    card.scale = 0.2 * scale;
  }

  private tell(id: number): void {
    const { caption } = this;
    const { name, effect } = this.face(id);
    if (!caption || !name) return;
    caption.active = true;
    labelOf(caption, 'name').text = this.T(name);
    caption.getChildByName('effect')!.getComponent(RichText)!.text = effect ?? '';
    tween(caption).set({ opacity: 0 }).delay(0.15).to(0.15, { opacity: 255 }).start();
  }

  private makeCard(id: number): Node {
    const card = this.ndParent.addChild(this.ndItem.clone());
    card.active = false;
    card.setPosition(MOUTH.x, MOUTH.y);
    card.scale = 0.2;
    card.data.id = id;
    // A second one is special, too, but has no tag.
    card.data.isNew = this.isNew.has(id) && !this.shown.some(({ data }) => data.id === id);
    for (const { name, active } of card.children)
      if (active && name !== 'ndBg') card.getChildByName(name)!.active = false;
    return card;
  }

  private dress(card: Node): void {
    const id = card.data.id as number;
    const { quality, icon, level } = this.face(id);
    const show = (name: string, path: string): void =>
      this.loadSpriteFrame(this.world.art.cards, path, (frame) => {
        const place = card.getChildByName(name)!;
        place.active = true;
        place.getComponent(Sprite)!.frame = frame;
      });
    show('ndBg', `bg${quality}`);
    show('sprIcon', icon);
    const label = labelOf(card, 'labLevel');
    label.text = `LV.${level}`;
    label.node.active = true;
    card.getChildByName('ndLight')!.active = quality <= EPIC;
    card.getChildByName('ndNew')!.active = card.data.isNew as boolean;
  }
}

/** Up in a curve, out of his mouth and into its place. */
const flight = (card: Node, { x, y, scale }: Spot, seconds: number): Tween =>
  tween(card).parallel(
    tween(card).to(seconds, { x, scale }, { easing: 'quadOut' }),
    tween(card).to(seconds, { y }, { easing: 'backOut' }),
  );

function hop(card: Node, { y, scale }: Spot): void {
  tween(card)
    .to(0.07, { y: y + 10, scale: scale * 1.06 }, { easing: 'quadOut' })
    .to(0.09, { y, scale }, { easing: 'quadIn' })
    .start();
}

const fadeTo = (card: Node, opacity: number): void => void tween(card).to(0.2, { opacity }).start();
