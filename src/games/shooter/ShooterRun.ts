import { engine } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import { GameConfig } from '@/player';
import { LevelUserData } from '../shared/LevelUserData';

/** The record of the tower shooters: all of them read and write one entry, and none has raised its level yet. */
export class ShooterRecord extends LevelUserData {
  gameKey = `${GameConfig.AppCacheName}gad_udata`;
}

/** State of a run that no rule asks for yet, and the record. */
export abstract class ShooterRun<T = unknown> extends OVCMSingleBase {
  userData: ShooterRecord | null = null;
  private state = 0;
  private cards: T[] = [];
  private tagID = 0;
  private groupID = 0;

  protected createRecord(): ShooterRecord {
    return new ShooterRecord();
  }

  preload(done: () => void = () => {}): void {
    this.userData = this.createRecord();
    this.userData.getData();
    done();
  }

  reset(): void {
    this.state = 0;
    this.cards = [];
  }

  addCard(card: T): void {
    this.cards.push(card);
  }
  removeCard(card: T): void {
    const index = this.cards.indexOf(card);
    if (index >= 0) this.cards.splice(index, 1);
  }
  getCardByRandom(): T | undefined {
    return this.cards[Math.floor(engine.random() * this.cards.length)];
  }

  getState(): number {
    return this.state;
  }
  setState(state: number): void {
    this.state = state;
  }

  getTagID(): number {
    return ++this.tagID;
  }
  getGroupID(): number {
    return ++this.groupID;
  }
}
