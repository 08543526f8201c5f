/*
 * Offers the gifts drawn for a treasure, turns each into the face of a card and applies the one
 * taken to the game. setInfomation has to come first, since it hands over the game that setbuff
 * and goOn work on.
 */
import { engine } from '@/engine';
import { AudioMgr } from '@/framework';
import type { CardFace } from '../shared/ChoiceCard';
import { ChoicePage } from '../shared/ChoicePage';
import { PICTURES, RSD_AudioId } from './RSD_Configs';
import type { BuffType } from './RSDGameData';
import { drawGifts, takeGift } from './rules/gifts';
import type { SwordsGame } from './rules/SwordsGame';

/** Its values are whole numbers, however small. */
const DURABILITY = '武器耐久+';

/** Three gifts, one of which the child may take. */
export class buffCtrl extends ChoicePage<BuffType> {
  private game!: SwordsGame;

  setInfomation(treasure: string, game: SwordsGame): void {
    this.game = game;
    this.offer(() => drawGifts(treasure, game, () => engine.random()));
  }

  protected face({ buffName, buffCopy, buffParametric, icon, qualityBezel }: BuffType): CardFace {
    const isShare = buffParametric <= 1 && buffCopy !== DURABILITY;
    // A share of 0.15 reads 15%, rounded because products like 100 × 0.07 carry a tail; a value of
    // 3 stays 3.
    const value = isShare ? `${Math.round(100 * buffParametric)}%` : String(buffParametric);
    return {
      ...{ bundle: PICTURES, board: `board/${qualityBezel}`, picture: `buff/${icon}`, name: this.T(buffName) },
      words: `<outline color=#000000 width=2><b><color=#ffffff>${this.T(buffCopy)}</c></b><color=#ffcc00>${value}</c></outline>`,
    };
  }

  protected setbuff(gift: BuffType): void {
    AudioMgr.getInstance().playEffectFree(RSD_AudioId.buff);
    takeGift(this.game, gift);
  }

  protected goOn(): void {
    // Role.walk() does nothing while this is set.
    this.game.chooseBuff = false;
  }
}
