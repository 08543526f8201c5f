/*
 * Turns what happens to the heroes, shots, teams and gates of a battle into nodes, animations and
 * sounds. `begin` has to come first: it makes this object the battle's view and builds the helpers
 * that the other methods draw with. Heroes, teams and gates are keys of maps that lead to their
 * looks, so a later call finds the node made by an earlier one. A skill also works backwards: its
 * `strike` callback is held until the animation reaches its blow, so loading and clip lengths
 * decide when the rules take effect.
 */
import { instantiate, Label, type Node, Skeleton, type Sprite, type SpriteFrame, tween, type Vec2 } from '@/engine';
import { AudioMgr, BaseCtrl } from '@/framework';
import { SdkMgr } from '@/platform';
import { slideBanner } from '../../shared/banner';
import { playOnce } from '../../shared/playOnce';
import { type Door, type DoorSide, valueText } from '../rules/Door';
import type { Hero } from '../rules/Hero';
import type { Mate } from '../rules/Mates';
import { type ShooterBattle, SLOT } from '../rules/ShooterBattle';
import type { ShooterView } from '../rules/ShooterView';
import type { Shot } from '../rules/Shot';
import { SKILL_BLOWS } from '../rules/skillBlows';
import { CROWD } from '../sounds';
import { DamageNumbers } from './DamageNumbers';
import { DoorLook } from './DoorLook';
import { HeroLook } from './HeroLook';
import { MateButton } from './MateButton';
import { OneShots } from './OneShots';
import { ShotLayer } from './ShotLayer';

/** Shots, and the stars where they hit, are seen across the whole field. */
const SHOT_SIZE = 1.5;
/** Between two buttons of teams. */
const MATE_STEP = 116;
/** How a boost rises from the hero who got it. */
const TIP = { x: 75, y: 170, rise: 80, seconds: 0.3, stays: 0.5, fades: 0.2 };

/** Shows what the heroes of a shooter do. */
export abstract class ShooterHud extends BaseCtrl implements ShooterView {
  protected abstract readonly bundles: { readonly prefabs: string; readonly imgs: string };
  /**
   * By hero id, how many seconds before the end of the effect the blow lands; a hero without an
   * entry strikes at the very end.
   */
  protected readonly blows = SKILL_BLOWS;
  /** The row, and the template of a hero in it. */
  ndCardGroup!: Node;
  heorNode!: Node;
  bulletLayer!: Node;
  bulletSp: SpriteFrame[] = [];
  hitLayer!: Node;
  /**
   * Template of the star at a hit, copied by `OneShots`.
   */
  hitEffect!: Skeleton;
  bloodLayer!: Node;
  blood!: Node;
  /** Skills. */
  skillLayer!: Node;
  heroBanner!: Sprite;
  buffLayer!: Node;
  /** Template of a gate. */
  buff!: Node;
  mateLayer!: Node;
  mateIcon!: Node;
  banner!: Sprite;
  /** Of the teams, by their ids from 1 on. */
  bannerSp: SpriteFrame[] = [];
  /** Template of what a gate has given. */
  tip!: Node;
  /** Arrows that say that the row can be pushed. */
  ways!: Node;

  protected battle!: ShooterBattle;
  private shots!: ShotLayer;
  private hits!: OneShots;
  private numbers!: DamageNumbers;
  private readonly heroes = new Map<Hero, HeroLook>();
  /**
   * Has an entry only once the prefab has loaded, so a missing one means that the skill is played
   * without a picture.
   */
  private readonly effects = new Map<Hero | Mate, Skeleton>();
  private readonly doors = new Map<Door, DoorLook>();
  private readonly mates = new Map<Mate, MateButton>();

  /** Before anybody joins. */
  begin(battle: ShooterBattle): void {
    this.battle = battle;
    battle.view = this;
    this.shots = new ShotLayer(this.bulletLayer, this.bulletSp, SHOT_SIZE);
    // Set on the template itself, before the first copy is made of it.
    this.hitEffect.node.scale = SHOT_SIZE;
    this.hits = new OneShots(this.hitEffect, this.hitLayer);
    this.numbers = new DamageNumbers(this.blood, this.bloodLayer);
    tween(this.ways).to(0.45, { scaleX: 1.18 }).to(0.45, { scaleX: 1 }).repeatForever().start();
  }

  /** After each frame of the battle. */
  sync(): void {
    this.ndCardGroup.x = this.battle.x;
    this.shots.sync();
    // Comes after the battle's step, so the next frame's first unforced hit may show its number
    // again.
    this.numbers.nextFrame();
    for (const look of this.doors.values()) look.sync(this.battle.isLeft());
  }

  protected play(sound: string): void {
    AudioMgr.getInstance().playEffectFree(sound);
  }

  // ------------------------------------------------------------------------------------------ heroes

  joined(hero: Hero): void {
    const node = this.ndCardGroup.addChild(this.heorNode.clone());
    node.setPosition(this.placeOf(hero));
    node.active = true;
    const look = node.getComponent(HeroLook)!;
    look.initHero(hero, this.bundles.imgs);
    this.heroes.set(hero, look);
    // Counts the hero just put into the map, so the row is one slot wide with the first hero and
    // three with the third.
    this.ndCardGroup.width = SLOT * this.heroes.size;
    if (this.heroes.size > 1) this.ways.active = false;
    this.loadEffect(hero, `skills/CardSkill${hero.id}`);
  }

  /** In the row. */
  protected placeOf({ place }: Hero): Vec2 {
    return { x: SLOT * place, y: 0 };
  }

  boosted(hero: Hero): void {
    const look = this.heroes.get(hero);
    if (look) playOnce(look.addBuffSp, 'emission');
  }

  /**
   * A volley makes one sound, however many shots it has.
   */
  fired(hero: Hero, shots: readonly Shot[]): void {
    for (const shot of shots) this.shots.add(shot);
    this.playShot(hero);
  }

  protected playShot(_hero: Hero): void {
    AudioMgr.getInstance().playEffectFree('bullet', 1, CROWD);
  }

  shotGone(shot: Shot): void {
    this.shots.remove(shot);
  }

  hit(x: number, y: number): void {
    this.hits.play(x, y);
  }

  hurt(damage: number, x: number, y: number, crit: boolean, isForced: boolean): void {
    this.numbers.show(damage, x, y, crit, isForced);
  }

  /**
   * The hero must have joined before, as his look is taken for granted. The banner slides at once
   * and doesn't wait for its picture, which is put in whenever it arrives.
   */
  skill(hero: Hero, strike: () => void): void {
    const { row, battle } = hero;
    const look = this.heroes.get(hero)!;
    playOnce(look.skillSp, 'animation3');
    this.play(row.skillSound);
    this.loadSpriteFrame(this.bundles.imgs, `banner/${row.bannerName}`, (frame) => {
      this.heroBanner.frame = frame;
    });
    const step = battle.bannerStep;
    slideBanner(this.heroBanner.node, { slide: step, hold: step, back: step });
    this.playSkill(hero, this.effects.get(hero), strike);
  }

  /**
   * Strikes when the clip gets to its blow: with a clip of 1.5 seconds and a blow 0.4 before its
   * end, after 1.1. A blow longer than the clip gives 0 and not a negative delay, and so does a
   * hero without an effect.
   */
  protected playSkill(hero: Hero, effect: Skeleton | undefined, strike: () => void): void {
    const seconds = effect ? this.playAt(effect, hero.battle.aim(hero)) : 0;
    this.scheduleOnce(() => strike(), Math.max(0, seconds - (this.blows[hero.id] ?? 0)));
  }

  /** Plays a skill at its place; its length. */
  private playAt(effect: Skeleton, at: { x: number; y: number }): number {
    effect.node.setPosition(at);
    // Not each skeleton has an 'attack' clip; the others play 'animation', and the length returned
    // is that of the clip chosen.
    const clip = effect.data!.clips.attack ? 'attack' : 'animation';
    playOnce(effect, clip);
    return effect.duration(clip);
  }

  /** What is not there yet can't be used; what can't be had does its work unseen. */
  private loadEffect(owner: Hero | Mate, path: string): void {
    // Withheld until the load has ended either way. After a failure the skill is released with no
    // entry in `effects`, which `playSkill` and `mateSkill` both allow for.
    owner.hasSkill = false;
    const ready = (): void => {
      owner.hasSkill = true;
    };
    this.loadPrefab(this.bundles.prefabs, path, {
      done: (prefab) => {
        const node = this.skillLayer.addChild(instantiate(prefab));
        const effect = node.getComponentInChildren(Skeleton)!;
        node.active = false;
        // Stored before the skill is released, so that a use right after it finds the effect.
        this.effects.set(owner, effect);
        ready();
      },
      fail: ready,
    });
  }

  // ------------------------------------------------------------------------------------------ teams

  newMate(mate: Mate, seconds: number): void {
    const node = this.mateLayer.addChild(this.mateIcon.clone());
    // Buttons line up to the left: 0, -116, -232. The size is read before this team is added to
    // the map, else the first would already be shifted.
    node.x = -MATE_STEP * this.mates.size;
    node.active = true;
    const button = node.getComponent(MateButton)!;
    button.initNode(mate);
    this.mates.set(mate, button);
    this.loadEffect(mate, `skills/mateSkill${mate.id}`);
    this.banner.frame = this.bannerSp[mate.id - 1] ?? null;
    slideBanner(this.banner.node, { slide: seconds / 2, hold: seconds / 2, back: 0 });
    SdkMgr.getInstance().shark();
  }

  mateReady(mate: Mate): void {
    this.mates.get(mate)?.ready();
  }

  mateSkill(mate: Mate, strike: () => void): void {
    if (mate.row.mateSound) this.play(mate.row.mateSound);
    const effect = this.effects.get(mate);
    // Without an animation there is no event to wait for, so the strike comes at once, else the
    // team's call would do nothing.
    if (!effect) {
      strike();
      return;
    }
    // Unlike a hero's blow, which is timed by the clip's length, a team's comes with the 'attack'
    // events in the animation. The listener is set before the clip starts, so that an early event
    // isn't missed.
    effect.onEvent((event) => event === 'attack' && strike());
    this.playAt(effect, mate.battle.mateAim(mate));
  }

  // ------------------------------------------------------------------------------------------ gates

  doorOpened(door: Door): void {
    const look = this.buffLayer.addChild(this.buff.clone()).getComponent(DoorLook)!;
    // The look hides itself here until its first portrait has loaded or failed, and only then
    // unlocks the gate.
    look.initNode(door, this.bundles.imgs);
    this.doors.set(door, look);
  }

  doorTaken(door: Door, side: DoorSide): void {
    // Only a boost has a hero to show a tip over; a half with a newcomer has none.
    if (side.hero) this.showTip(side.hero, valueText(side));
    this.doors.get(door)?.node.destroy();
    // Else `sync` would go on moving a look whose node is destroyed.
    this.doors.delete(door);
    this.play('buff');
    SdkMgr.getInstance().shark();
  }

  private showTip(hero: Hero, words: string): void {
    const { x, y } = this.placeOf(hero);
    // A child of the row, so the tip moves along when the heroes are pushed. For the hero at place
    // 0 it starts at x 75, y 170, rises to 250 in 0.3 seconds, stays 0.5, fades in 0.2 and is
    // destroyed after one second in all.
    const node = this.ndCardGroup.addChild(this.tip.clone());
    node.getComponent(Label)!.text = words;
    tween(node)
      .set({ x: x + TIP.x, y: y + TIP.y, active: true })
      .by(TIP.seconds, { y: TIP.rise }, { easing: 'quadOut' })
      .delay(TIP.stays)
      .to(TIP.fades, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}
