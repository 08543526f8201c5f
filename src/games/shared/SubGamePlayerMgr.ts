/*
 * Holds the saved record of a small game's player together with what a run needs: a hand of cards,
 * a state and two counters. `preload` has to come before `getUserData`, which has no record to
 * give until then. `reset` empties the hand and the state but leaves the record and both counters,
 * so a new run goes on counting.
 */
import { engine } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import type { LevelUserData } from './LevelUserData';

/** The player of a small game: its record, and what lasts for one run only. */
export abstract class SubGamePlayerMgr<Card = unknown> extends OVCMSingleBase {
  private _groupID = 0;
  private _tagID = 0;
  private _state = 0;
  private _cards: Card[] = [];
  private _userData: LevelUserData | null = null;

  protected abstract createUserData(): LevelUserData;

  preload(done: () => void = () => {}): void {
    this._userData = this.createUserData();
    this._userData.getData();
    done();
  }

  reset(): void {
    this._state = 0;
    this._cards = [];
  }

  getUserData(): LevelUserData {
    return this._userData!;
  }

  addCard(card: Card): void {
    this._cards.push(card);
  }

  /**
   * The drawn card stays in the hand until `removeCard`; an empty hand gives undefined.
   */
  getCardByRandom(): Card | undefined {
    return this._cards[Math.floor(engine.random() * this._cards.length)];
  }

  removeCard(card: Card): void {
    const index = this._cards.indexOf(card);
    // A card that isn't held gives -1, with which `splice` would take the last card.
    if (index >= 0) this._cards.splice(index, 1);
  }

  getState(): number {
    return this._state;
  }

  setState(state: number): void {
    this._state = state;
  }

  /** A new number with each call. */
  getTagID(): number {
    return ++this._tagID;
  }

  getGroupID(): number {
    return ++this._groupID;
  }
}
