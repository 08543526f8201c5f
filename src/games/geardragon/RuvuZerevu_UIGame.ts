/*
 * Joins the rules of a run to the parts that show them: it creates the battle, wires the serpent,
 * the soldiers, the shop and the cards to it, and passes each frame on to them. A choice goes from
 * the battle through the show to the shop or to a page of cards, and the answer comes back through
 * `done`. In a frame the base class goes first, so that the parts show the state it leaves behind.
 */
import { engine, instantiate, type Node, type Prefab } from '@/engine';
import type { VentrelGrid } from '@/gearboard';
import type { Reached } from '../shared/ReachedBar';
import type { SerpentShow } from '../shooter/serpent/SerpentShow';
import { BattleScreen } from '../shooter/view/BattleScreen';
import type { AgeBeam } from './AgeBeam';
import type { BondBadges } from './BondBadges';
import type { BondFaces } from './BondFaces';
import type { ball_VentrelShop } from './ball_VentrelShop';
import type { DragonShow } from './DragonShow';
import { RuvuZerevu_App } from './RuvuZerevu_App';
import { emRuvuZerevuBundles, RuvuZerevu_UIID } from './RuvuZerevu_Configs';
import { RuvuZerevu_DataMgr } from './RuvuZerevu_DataMgr';
import { RuvuZerevu_page_buffctrl } from './RuvuZerevu_page_buffctrl';
import { DragonBattle } from './rules/DragonBattle';
import { DragonBoard } from './rules/DragonBoard';
import { gapY } from './rules/layout';

const QUAKE = 12;
/** One from each page of pictures. */
const CARDS = ['buffBoard/common', 'buff/all-power'];
/**
 * Look of a serpent's box by its round's `treasureType`; a type that isn't listed gets 0.
 */
const LOOKS: Readonly<Record<string, number>> = { box_02: 1, box_01: 2 };

/** The gear dragon's game screen. */
export class RuvuZerevu_UIGame extends BattleScreen<DragonBattle> {
  ventrelGrid!: VentrelGrid;
  gearShop!: ball_VentrelShop;
  serpent!: SerpentShow;
  show!: DragonShow;
  beam!: AgeBeam;
  bonds!: BondBadges;
  bondFaces!: BondFaces;
  terraces!: Node;
  buffPrefab!: Prefab;
  protected readonly app = RuvuZerevu_App.instance;
  protected readonly screens = { result: RuvuZerevu_UIID.UIResult, pause: RuvuZerevu_UIID.UISetting };

  protected createBattle(): DragonBattle {
    return new DragonBattle(RuvuZerevu_DataMgr.getInstance(), DragonBoard.getInstance(), engine.view.height);
  }

  protected begin(): void {
    const { battle, serpent, show } = this;
    // The listener only hears later changes, hence the call of `fit` right after it.
    engine.on('resize', this.fit, this);
    this.fit();
    battle.link.view = serpent;
    serpent.boxLook = (round) => LOOKS[battle.tables.getLevelCfgByID(round)?.treasureType ?? ''] ?? 0;
    serpent.onBurst = () => this.onScreenShake(QUAKE);
    battle.serpent.isHasty = this.app.isStandAlone;
    serpent.begin(battle.serpent);
    show.begin(battle);
    show.openShop = (gears, done) => this.gearShop.showShop(gears, done);
    show.openCards = (cards, done) => {
      const page = instantiate(this.buffPrefab);
      page.getComponent(RuvuZerevu_page_buffctrl)!.setInfomation(battle, cards, done);
      this.showPage(page);
    };
    // Looked up anew at each call, since the gears on the board change during the run.
    show.pointer = () => battle.board.grid.getGears().find(({ isPointer }) => isPointer)?.node ?? null;
    this.bonds.begin(battle);
    // Kept for the whole run, so that the cards come with their pictures.
    for (const picture of CARDS) this.loadSpriteFrame(emRuvuZerevuBundles.imgs, `buffIcon/${picture}`, () => {});
  }

  private fit(): void {
    const { height } = engine.view;
    // A gap of 120 gives a scale of 1.2.
    this.terraces.scaleY = gapY(height) / 100;
    this.battle.resize(height);
  }

  /**
   * The grid comes first, because the battle's start already offers the first gears.
   */
  override start(): void {
    this.ventrelGrid.initGame();
    this.battle.start();
  }

  /**
   * A shop that is still open closes as if no gear had been taken; `onPlay` clears `isOpen`, so
   * this doesn't repeat itself.
   */
  protected override endChoice(): void {
    super.endChoice();
    if (this.gearShop.isOpen) this.gearShop.onPlay();
  }

  override onDestroy(): void {
    engine.off('resize', this.fit, this);
    this.battle.board.close();
    super.onDestroy();
  }

  protected override reached(): Reached {
    return this.serpent.reached();
  }

  override update(dt: number): void {
    const { battle } = this;
    super.update(dt);
    // In a pause the serpent is still drawn, but no time passes for it.
    this.serpent.sync(battle.isPaused ? 0 : dt);
    this.show.sync(this.ventrelGrid.dragGrid !== null);
    this.beam.sync(battle);
    this.bonds.sync(battle);
    this.bondFaces.sync(battle);
  }
}
