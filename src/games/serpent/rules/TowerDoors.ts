import { Utils } from '@/framework';
import { Doors } from '../../shooter/rules/Doors';
import type { CharacterRow } from '../../shooter/rules/rows';
import type { BALL_DataMgr } from '../BALL_DataMgr';

/** The tower's gates: tables weigh who gets a boost, and whom the heroes bring along. */
export class TowerDoors extends Doors {
  declare protected readonly tables: BALL_DataMgr;

  protected override getResult(): number {
    const odds = this.tables.getBuffOddsCfgByAmount(this.battle.heroes.length);
    const weights = odds ? [odds.buff1Odds, odds.buff2Odds, odds.buff3Odds] : [1];
    return Utils.weight_rand(weights.map((weight, place) => ({ weight, place }))).place;
  }

  /** The third hero may be offered again, and nothing comes of it. */
  protected override newcomers(): { row: CharacterRow; weight: number }[] {
    const [first, second] = this.battle.heroes;
    return this.battle.heroes
      .flatMap(({ id }) => this.tables.getMateOddsCfgByID(id)?.mateOdds.split('|') ?? [])
      .map((entry) => entry.split(',').map(Number) as [id: number, weight: number])
      .filter(([id]) => id !== first?.id && id !== second?.id)
      .flatMap(([id, weight]) => ({ row: this.tables.getCharacterByID(id)!, weight }));
  }
}
