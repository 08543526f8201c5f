/*
 * Draws what the mine reports and decides nothing about the dig itself. The mine changes its own
 * state first and then calls these methods, so they read ores and factors that are already up to
 * date. `looks` ties each ore to its node from `laidOut` until it is collected or blown up. Each
 * collected ore also adds a row under `goldUIParent`, and the number of rows sets both the next
 * row's place and its note, until `reset` clears them for the next dig.
 */
import { instantiate, Skeleton } from '@/engine';
import { AudioMgr, flyPieces, PoolMgr } from '@/framework';
import { SdkMgr } from '@/platform';
import { AudioId } from '@/player';
import type { DigEvoluBloodCtrl as BloodCtrl } from '../DigEvoluBloodCtrl';
import { DigEvoluBloodCtrl } from '../DigEvoluBloodCtrl';
import { emDigBundles, poolName } from '../DigEvolutionConfig';
import type { DigEvolutionGameDownInfoCtrl } from '../DigEvolutionGameDownInfoCtrl';
import { DigEvolutionGoldItem } from '../DigEvolutionGoldItem';
import { DigEvolutionGoldUI } from '../DigEvolutionGoldUI';
import type { Term } from '../rules/Formula';
import { MINE_TIMES, type Mine } from '../rules/Mine';
import { MineView } from '../rules/MineView';
import type { Ore } from '../rules/Ore';
import { DigItemColor, DigItemType } from '../rules/ores';
import { TermLabel } from './TermLabel';

const { Add, Multiple, Division, Buff, Bomb } = DigItemType;
/** Rows stand under each other. */
const ROW = 56;
/**
 * The label waits 0.1 seconds before it rolls, so the result ends after 0.1 + 1.1 = 1.2, exactly
 * MINE_TIMES.roll.
 */
const ROLL = { factor: 0.3, result: 1.1 };
const FLOAT = 40;
const BANG = 1;
/** Each thing that comes up sounds higher than the one before. */
const NOTES = 6;

/**
 * Negative numbers bring their own sign: 5 becomes "+5", -5 stays "-5".
 */
const signed = (value: number): string => (value < 0 ? String(value) : `+${value}`);
/** What an ore did, in a row. */
const WORDS: Partial<Record<DigItemType, (value: number) => string>> = {
  [Add]: signed,
  [Multiple]: (value) => `x${value}`,
  [Division]: (value) => `/${value}`,
  [Buff]: () => 'Buff',
  [Bomb]: () => '炸弹',
};

/** Shows the ores of a mine, what becomes of them, and the formula that they make. */
export class MineShow extends MineView {
  /**
   * Holds just the ores whose nodes may still go back to the pool; `drop` takes an ore out before
   * its node plays its ending.
   */
  private readonly looks = new Map<Ore, DigEvolutionGoldItem>();
  private readonly terms: Record<Term, TermLabel>;
  private readonly result: TermLabel;

  constructor(
    private readonly mine: Mine,
    private readonly panel: DigEvolutionGameDownInfoCtrl,
  ) {
    super();
    this.terms = {
      base: new TermLabel(panel.baseNumLabel, ''),
      blue: new TermLabel(panel.blueNumLabel, 'x'),
      red: new TermLabel(panel.redNumLabel, 'x'),
      purple: new TermLabel(panel.purpleMultipleNumLabel, 'x'),
      division: new TermLabel(panel.purpleDevisionNumLabel, '/'),
      buff: new TermLabel(panel.buffNumLabel, 'x'),
    };
    this.result = new TermLabel(panel.resLabel, '=');
  }

  override slide(isDown: boolean): void {
    this.panel.slide(isDown);
  }

  override paused(): void {
    this.panel.directSetCamera();
  }

  // ---------------------------------------------------------------------------------------------- ores

  override laidOut(): void {
    const { panel, looks } = this;
    const pool = PoolMgr.getInstance();
    // The mine also calls this with no ores when it closes; then the old nodes are freed and
    // nothing new is laid.
    for (const { node } of looks.values()) pool.freeNode(poolName.goldItem, node);
    looks.clear();
    for (const ore of this.mine.ores) {
      const node = pool.getNode(poolName.goldItem);
      // Without a node the remaining ores stay unseen but can still be dug, which is why lookups
      // in `looks` allow for a missing entry.
      if (!node) return;
      const look = panel.ndGoldItem.addChild(node).getComponent(DigEvolutionGoldItem)!;
      look.onInit(ore, panel.pictureOf(ore.row.icon1));
      looks.set(ore, look);
    }
  }

  /**
   * Gives up the entry for good, so a later `laidOut` can't free a node that is already ending.
   */
  private drop(ore: Ore): DigEvolutionGoldItem | undefined {
    const look = this.looks.get(ore);
    this.looks.delete(ore);
    return look;
  }

  override caught(ore: Ore, isFirst: boolean): void {
    AudioMgr.getInstance().playEffectFree(isFirst ? AudioId.goldCatch : AudioId.goldDive);
    this.looks.get(ore)?.grabbed();
  }

  override carried(ore: Ore): void {
    // From here the node moves along with the drill; keeping its world place avoids a jump at the
    // change of parent.
    this.looks.get(ore)?.node.setParentKeepWorld(this.panel.digItem.movingGoldItemParent);
  }

  override collected(ore: Ore, term: Term | null): void {
    const look = this.drop(ore);
    const { type, color } = ore.row;
    // Counted before `addGoldUI` adds this ore's row: the first plays up1, the sixth and all later
    // ones up6.
    const note = Math.min(this.panel.goldUIParent.children.length + 1, NOTES);
    AudioMgr.getInstance().playEffectFree(AudioId.goldCollect);
    AudioMgr.getInstance().playClip({ path: `up${note}`, bundle: emDigBundles.prefabs });
    SdkMgr.getInstance().shark();
    // The formula already contains this ore, so the label rolls to the new value. Chests and bombs
    // bring null and leave the labels alone.
    if (term) this.changed(term);
    this.addGoldUI(ore);
    if (!look) return;
    // Must come before the look ends, because the text starts from its node's world position.
    if (color === DigItemColor.Purple) this.float(WORDS[type]?.(ore.value) ?? '', look);
    if (type === Bomb) look.destroyComplete();
    else look.complete();
  }

  override exploded(bomb: Ore, victim: Ore | null): void {
    const { bloodLayer, bombEffect, digItem } = this.panel;
    // A victim gets no row and changes no factor; it is simply lost to the haul.
    if (victim) this.drop(victim)?.destroyComplete();
    AudioMgr.getInstance().playEffectFree(AudioId.goldBoom);
    SdkMgr.getInstance().shark();
    const bang = bloodLayer.addChild(instantiate(bombEffect));
    // A carried ore's place is seen from the drill, so the drill's parent node turns it into a
    // world position.
    bang.worldPosition = digItem.movingGoldItemParent.toWorld(bomb);
    bang.getComponentInChildren(Skeleton)?.setAnimation(0, 'animation');
    this.panel.scheduleOnce(() => bang.destroy(), BANG);
  }

  /** What a violet ore did rises from where it was. */
  private float(text: string, { node: { worldPosition } }: DigEvolutionGoldItem): void {
    const { bloodLayer } = this.panel;
    const node = PoolMgr.getInstance().getNode(poolName.blood);
    if (!node) return;
    const words: BloodCtrl = bloodLayer.addChild(node).getComponent(DigEvoluBloodCtrl)!;
    words.resumeNode();
    const { x, y } = bloodLayer.toLocal(worldPosition);
    node.setPosition(x, y + FLOAT);
    words.isCirt(text);
  }

  private addGoldUI({ row, value }: Ore): void {
    const { goldUIParent, digItem } = this.panel;
    const node = PoolMgr.getInstance().getNode(poolName.goldUI);
    if (!node) return;
    // The count is taken before the node is added: the first row stands at 0, the third at -112.
    node.y = -ROW * goldUIParent.children.length;
    const text = WORDS[row.type]?.(value) ?? String(value);
    goldUIParent
      .addChild(node)
      .getComponent(DigEvolutionGoldUI)!
      .init(digItem.T(text), this.panel.pictureOf(row.icon1));
  }

  // ---------------------------------------------------------------------------------------------- the formula

  override changed(term: Term): void {
    this.terms[term].roll(this.mine.formula.valueOf(term), ROLL.factor);
  }

  override counted(food: number): void {
    const { panel } = this;
    // Puts "=0" there first, so the roll starts from zero and not from an earlier value.
    this.result.reset(0, true);
    this.result.roll(food, ROLL.result);
    // Waits as long as the mine does before it pays the food, so pieces and payment come together.
    panel.scheduleOnce(() => {
      AudioMgr.getInstance().playEffectFree(AudioId.gold);
      SdkMgr.getInstance().shark();
      flyPieces(panel.meals, panel.meat);
    }, MINE_TIMES.roll);
  }

  override reset(): void {
    const { base, buff, ...others } = this.terms;
    // These stay hidden until an ore changes them; `roll` shows them again. Base and buff are
    // visible from the start at 1, the value the formula resets to.
    for (const term of Object.values(others)) term.reset(0, false);
    base.reset(1, true);
    buff.reset(1, true);
    this.result.reset(0, false);
    // Goes through a copy, since freeing rows may change the list of children during the loop.
    for (const row of [...this.panel.goldUIParent.children]) PoolMgr.getInstance().freeNode(poolName.goldUI, row);
    this.panel.updateDigTimesView();
  }
}
