/*
 * Shows one skill and lets the player raise it or change whether it is equipped. init has to run
 * before start, since it brings the id that both halves of the screen are drawn from. Each button
 * changes the player's data first, then sends skillEvent, and redraws only the half that it
 * touched.
 */
import { Button, type Label, type Node, Sprite } from '@/engine';
import { AudioMgr, BaseUI, labelOf } from '@/framework';
import { AudioId, EvoluParameter, TextConfig } from '@/player';
import type { CardWorld } from './CardWorld';
import { showCopies } from './cardTile';

/** One skill: its next level, and whether it comes along into battle. */
export abstract class SkillInfo extends BaseUI {
  ndItem!: Node;
  labName!: Label;
  labInfo!: Label;
  /** Looks disabled while it takes the skill off, and works all the same. */
  btnEquip!: Node;
  btnUpgrade!: Node;
  btnClose!: Node;
  skillID = 0;

  protected abstract readonly world: CardWorld;
  /** Sent when the player's skills have changed. */
  protected abstract readonly skillEvent: string;

  override init(skill: number): void {
    super.init();
    this.skillID = skill;
  }

  override start(): void {
    this.btnClose.on('click', this.closeUI, this);
    this.btnUpgrade.on('click', this.upgrade, this);
    // Listens to the touch, not the click, because initDown makes the Button not interactable for
    // an equipped skill, and that is just when it must take the skill off.
    this.btnEquip.on('touchend', this.equip, this);
    this.initTopView();
    this.initDown();
  }

  private initTopView(): void {
    const { tables, player } = this.world;
    // The player must own the skill and the table must know it; neither is checked.
    const { level, has } = player.getCardData().getSkill(this.skillID)!;
    const { name, info, icon } = tables.getSkillsCfg(this.skillID)!;
    const price = tables.getSkillConsumption(level)?.cons;
    // On the last level there is no price, so the skill is never ready and the upgrade button goes
    // away.
    const isReady = !!price && has >= price;
    this.loadSpriteFrame(this.world.art.cards, icon, (frame) => {
      const picture = this.ndItem.getChildByName('sprIcon')!;
      picture.active = true;
      picture.getComponent(Sprite)!.frame = frame;
    });
    labelOf(this.ndItem, 'labLevel').text = `LV.${level}`;
    showCopies(this.ndItem.getChildByName('ndPro')!, { spare: has, price, isReady });
    this.labName.text = this.T(name);
    this.labInfo.text = this.T(info);
    this.btnUpgrade.active = isReady;
  }

  private initDown(): void {
    const isEquipped = this.world.player.getCardData().hasEquipSkill(this.skillID);
    labelOf(this.btnEquip, 'text').text = this.T(isEquipped ? TextConfig.Name07 : TextConfig.Name08);
    this.btnEquip.getComponent(Button)!.interactable = !isEquipped;
  }

  private equip(): void {
    const { player } = this.world;
    // The result of the removal tells whether the skill was equipped; it is added only if there
    // was nothing to remove.
    if (!player.getCardData().removeEquipSkill(this.skillID)) player.addEquipSkill(this.skillID);
    this.sendEvent(this.skillEvent);
    this.initDown();
  }

  private upgrade(): void {
    // A refused upgrade changes nothing, so there is no event and no sound either.
    if (!this.world.player.getCardData().upSkill(this.skillID)) return;
    this.sendEvent(this.skillEvent);
    AudioMgr.getInstance().playEffectFree(AudioId.leveup, EvoluParameter.EffectVolume);
    this.initTopView();
  }
}
