type Ids = readonly number[];

/** What the gifts of a game do, by their ids in its table. Their worth stands there. */
export interface Gifts {
  /** Stronger soldiers of type 1, 2, 3; all of them; while there are few; while our age lags behind. */
  readonly soldiers: readonly [Ids, Ids, Ids];
  readonly army: Ids;
  readonly few: Ids;
  readonly behind: Ids;
  /** Stronger guests. */
  readonly bosses?: Ids;
  /** More soldiers with the next order; and with every order so many times as many. */
  readonly more: Ids;
  readonly times: number;
  /** The machine has rested sooner. */
  readonly coolDown?: Ids;
  /** Taken at once: the next age, a boss, three skills. */
  readonly home: number;
  readonly guest?: number;
  readonly skills?: number;
  /** For the next throw: better skills, three alike, luck with bosses and with ages. */
  readonly skillPower?: Ids;
  readonly triple?: number;
  readonly bossLuck?: Ids;
  readonly homeLuck: Ids;
  /** Offered once only. */
  readonly once?: Ids;
}

/** Dice and slot machine have the same ones. */
export const diceGifts: Gifts = {
  soldiers: [
    [10001, 10002, 10003, 10004],
    [10101, 10102, 10103, 10104],
    [10201, 10202, 10203, 10204],
  ],
  army: [10301, 10302, 10303, 10304],
  few: [12001, 12002, 12003, 12004],
  behind: [10601],
  bosses: [13001, 13002, 13003, 13004],
  more: [10401, 10402, 10403, 10404],
  times: 180001,
  coolDown: [14001, 14002],
  home: 10701,
  guest: 10801,
  skills: 17001,
  skillPower: [15001, 15002],
  triple: 16001,
  bossLuck: [10501, 10502, 10503, 10504],
  homeLuck: [11001, 11002, 11003, 11004],
  once: [18001, 180001],
};
