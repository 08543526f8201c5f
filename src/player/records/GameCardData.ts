/*
 * Keeps which cards and skills the player owns, which skills are equipped and which cards stand in
 * battle, as one saved record. Cards and skills share the same two steps: drawing adds copies
 * through addCopy, and levelUp spends them at a price that the tables give. Two counts per entry
 * drive this: `has` is spent by levelling, while `hasSum` only grows and decides what can still be
 * drawn. Battle slots are created on demand and found by id, not by position; skill slots are
 * plain list positions.
 */
import { GameConfig } from '../config/Config';
import { mainWorld } from '../mainWorld';
import type { CardRow } from '../tables/rows';
import type { World } from '../World';
import { PlayerRecord } from './PlayerRecord';

/** A card or a skill that the player owns. */
export interface OwnedCard {
  id: number;
  level: number;
  /** Copies for the next level, the card itself included. */
  has: number;
  /** Copies ever drawn. */
  hasSum: number;
}

export interface BattleSlot {
  id: number;
  /** 0 for none. */
  cardId: number;
  isUnlocked: boolean;
  /** Videos watched to open it. */
  videoNum: number;
}

interface CardState {
  cardList: OwnedCard[];
  cardLevel: number;
  cardLevelEx: number;
  skillList: OwnedCard[];
  /** Skill by slot; 0 for none. */
  equipSkill: number[];
  battle: BattleSlot[];
  /** Cards that are paid for and not drawn yet. */
  owedDraws: number;
}

/** Slots of this type are open from the start. */
const OPEN_SLOT = 1;

/** Cards and skills: owned, equipped, and in battle. */
export class GameCardData extends PlayerRecord<CardState> {
  gameKey = `${GameConfig.AppCacheName}GameCardData`;
  override aliseMap: Record<string, string> = {
    cardList: 'a',
    cardLevel: 'b',
    cardLevelEx: 'c',
    skillList: 'd',
    equipSkill: 'e',
    battle: 'f',
    owedDraws: 'g',
  };

  constructor(protected readonly world: World = mainWorld) {
    super();
  }

  protected override example(): object {
    const card = { id: 1, level: 1, has: 0, hasSum: 0 };
    const battle = [{ id: 1, cardId: 0, isUnlocked: false, videoNum: 0 }];
    // createData leaves the lists empty, so a sample entry in each one shows the shape of its
    // elements.
    return { ...this.createData(), cardList: [card], skillList: [card], equipSkill: [0], battle };
  }

  createData(): CardState {
    return { cardList: [], cardLevel: 1, cardLevelEx: 0, skillList: [], equipSkill: [], battle: [], owedDraws: 0 };
  }

  protected override repair(): void {
    // Only a record without any slot gets the starting ones; after that the stored slots stand,
    // whatever the table lists.
    if (this.data.battle.length) return;
    for (const slot of this.world.tables.getData().SlotCfg ?? [])
      if (slot.Type === OPEN_SLOT) this.unlockBattle(slot.ID);
  }

  // ---------------------------------------------------------------------------------------------- cards

  getCardList(): readonly OwnedCard[] {
    return this.data.cardList;
  }

  getCard(id: number): OwnedCard | undefined {
    return byId(this.data.cardList, id);
  }

  addCard(id: number): void {
    this.addCopy(this.data.cardList, id);
  }

  /** Copies that can still be drawn, of all cards. */
  getOpenCopies(): number {
    const { tables } = this.world;
    // The limit depends on the quality. With a limit of 10, a card drawn 4 times leaves 6; one
    // drawn 12 times counts as 0 and not as -2, which would hide copies of other cards.
    const open = ({ id, quality }: CardRow): number =>
      Math.max(0, tables.getCardMaxConsumption(quality) - (this.getCard(id)?.hasSum ?? 0));
    return (tables.getCardsCfgList() ?? []).reduce((sum, card) => sum + open(card), 0);
  }

  /** False when every card has all the copies it can use. */
  canGetCard(): boolean {
    return this.getOpenCopies() > 0;
  }

  upCard(id: number): boolean {
    const { tables } = this.world;
    const card = this.getCard(id);
    // Stays undefined for a card that the player doesn't own, and the return below then gives
    // false without trying to level.
    const price = card && tables.getCardLevelUpPrice(tables.getCardsCfg(id), tables.getCardConsumption(card.level));
    return card !== undefined && this.levelUp(card, price);
  }

  getCardLevel(): number {
    return this.data.cardLevel;
  }

  getCardLevelEx(): number {
    return this.data.cardLevelEx;
  }

  /** Experience of draws; one level at most at a time. Returns the level. */
  addCardLevelEx(amount: number): number {
    const { data } = this;
    data.cardLevelEx += amount;
    const needed = this.world.tables.getSummonLevel(data.cardLevel)?.experience;
    // Without a row, or with 0 needed, the level stays and the experience keeps adding up. If 10
    // are needed, 8 plus 5 makes 13: one level up and 3 left over. A larger rest waits for the
    // next call, even if it would pay for another level.
    if (needed && data.cardLevelEx >= needed) {
      data.cardLevel++;
      data.cardLevelEx -= needed;
    }
    this.saveData();
    return data.cardLevel;
  }

  getOwedDraws(): number {
    return this.data.owedDraws;
  }

  /** Between paying and drawing, the program may end or a screen may not load. */
  oweDraws(count: number): void {
    this.data.owedDraws += count;
    this.saveData();
  }

  settleDraws(count: number): void {
    // Settling more than is owed ends at 0: 2 owed and 5 settled leave 0, so no later debt is
    // swallowed.
    this.data.owedDraws = Math.max(0, this.data.owedDraws - count);
    this.saveData();
  }

  // ---------------------------------------------------------------------------------------------- skills

  getSkillList(): readonly OwnedCard[] {
    return this.data.skillList;
  }

  getSkill(id: number): OwnedCard | undefined {
    return byId(this.data.skillList, id);
  }

  addSkill(id: number): void {
    this.addCopy(this.data.skillList, id);
  }

  canGetSkill(): boolean {
    const { tables } = this.world;
    // One limit serves all skills, unlike cards, whose limit goes by quality.
    const most = tables.getSkillMaxConsumption();
    return (tables.getSkillCfgList() ?? []).some(({ id }) => (this.getSkill(id)?.hasSum ?? 0) < most);
  }

  /** Nothing for a skill that the player doesn't own. */
  upSkill(id: number): boolean | undefined {
    const skill = this.getSkill(id);
    // The price is that of the current level. Without a row for it the price is undefined, and
    // levelUp refuses.
    return skill && this.levelUp(skill, this.world.tables.getSkillConsumption(skill.level)?.cons);
  }

  getEquipSkill(slot: number): number | undefined {
    // Turns the stored 0 of an empty slot into undefined, the same answer as for a slot beyond the
    // end of the list.
    return this.data.equipSkill[slot] || undefined;
  }

  setEquipSkill(id: number, slot: number): void {
    const { equipSkill } = this.data;
    // Fills skipped slots with 0 so that the list has no holes: skill 7 in slot 2 of an empty list
    // gives [0, 0, 7].
    while (equipSkill.length < slot) equipSkill.push(0);
    equipSkill[slot] = id;
    this.saveData();
  }

  hasEquipSkill(id: number): boolean {
    return this.data.equipSkill.includes(id);
  }

  removeEquipSkill(id: number): boolean {
    const slot = this.data.equipSkill.indexOf(id);
    if (slot < 0) return false;
    // Writes 0 instead of cutting the entry out, since the position is the slot number and later
    // skills would move.
    this.setEquipSkill(0, slot);
    return true;
  }

  // ---------------------------------------------------------------------------------------------- cards in battle

  getBattleSlot(id: number): BattleSlot | null {
    return byId(this.data.battle, id) ?? null;
  }

  unlockBattle(id: number): void {
    // A slot that isn't in the record yet is created here, so opening works for an id seen for the
    // first time.
    this.slot(id).isUnlocked = true;
    this.saveData();
  }

  getUnlockBattleNum(): number {
    return this.data.battle.filter((slot) => slot.isUnlocked).length;
  }

  /** One more video for a slot; true when that opened it. */
  addBattleVideoNum(id: number, needed: number): boolean {
    const slot = this.slot(id);
    slot.videoNum++;
    // Tested before the slot is opened, so only the video that opens it returns true. With 3
    // needed, the third call gives true; a fourth still counts but gives false.
    const opens = !slot.isUnlocked && slot.videoNum >= needed;
    if (opens) slot.isUnlocked = true;
    this.saveData();
    return opens;
  }

  /** An open slot without a card, 0 when there is none. */
  getEmptyBattleId(): number {
    // 0 means that no slot is free, so a slot id must not be 0.
    return this.data.battle.find((slot) => slot.isUnlocked && !slot.cardId)?.id ?? 0;
  }

  goBattle(slotId: number, cardId: number): void {
    const slot = this.getBattleSlot(slotId);
    // An unknown slot is ignored here, while unlockBattle and addBattleVideoNum would create it.
    if (!slot) return;
    slot.cardId = cardId;
    this.saveData();
  }

  unloadBattle(slotId: number): void {
    const slot = this.getBattleSlot(slotId);
    if (slot) slot.cardId = 0;
  }

  unloadBattleByCardId(cardId: number): void {
    const slot = this.data.battle.find((one) => one.cardId === cardId);
    if (!slot) return;
    slot.cardId = 0;
    this.saveData();
  }

  isInBattle(cardId: number): boolean {
    const { battle } = this.data;
    for (let i = 0; i < battle.length; i++) if (battle[i].cardId === cardId) return true;
    return false;
  }

  getBattleCards(): number[] {
    // Empty slots drop out, so a position in the result says nothing about the slot.
    return this.data.battle.map((slot) => slot.cardId).filter((id) => id > 0);
  }

  /**
   * Finds the slot or adds a locked, empty one. It doesn't save; the callers do that after their
   * own change.
   */
  private slot(id: number): BattleSlot {
    let slot = this.getBattleSlot(id);
    if (!slot) {
      slot = { id, cardId: 0, isUnlocked: false, videoNum: 0 };
      this.data.battle.push(slot);
    }
    return slot;
  }

  private addCopy(list: OwnedCard[], id: number): void {
    const owned = byId(list, id);
    if (owned) {
      owned.has++;
      owned.hasSum++;
    } else list.push({ id, level: 1, has: 1, hasSum: 1 });
    this.saveData();
  }

  private levelUp(card: OwnedCard, price: number | undefined): boolean {
    // An undefined price means that the tables offer no next level, so it refuses like too few
    // copies do.
    if (price === undefined || card.has < price) return false;
    // Only `has` pays. With 5 copies and a price of 3, 2 remain and `hasSum` is untouched, so
    // spent copies don't become drawable again.
    card.has -= price;
    card.level++;
    this.saveData();
    return true;
  }
}

/**
 * Returns the entry itself and not a copy, because callers change levels, counts and slots through
 * it.
 */
function byId<T extends { id: number }>(list: readonly T[], id: number): T | undefined {
  for (let i = 0; i < list.length; i++) if (list[i].id === id) return list[i];
  return undefined;
}
