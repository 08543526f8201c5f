// Ids of table rows that code asks for. The tables are written with them too.

/** `GearCfg` of the main world. Soldier gears stand for soldier type id - 5. */
export enum Gear {
  Pointer = 1,
  Rate1,
  Rate2,
  Rate3,
  Rate4,
  Melee,
  Ranged,
  Heavy,
  Gold,
  Meat,
  Speed,
  Freeze,
  Shock,
  Rage,
  Meteor,
  Push,
}

/** `SystemOpenCfg`: what opens after a level. */
export enum Feature {
  Dungeons = 1,
  Cards,
  Soldiers,
  Wheel,
  Potions,
  SignIn,
  Milestones,
  Story,
  BossDungeon,
  /** The games of the older launcher. */
  Game1,
  Game2,
  Game3,
  Game4,
  Worlds,
  Game5 = 16,
  Game6,
}

/** `PayPointCfg`: amounts of gifts. */
export enum PayPoint {
  /** What the gold offer grows from. */
  Gold = 1,
  Diamonds,
  SpeedUpSeconds,
  /** Diamonds. */
  SideBar,
  /** Diamonds. */
  Shortcut,
  /** Seconds for which the enemies stand still after a revive. */
  ReviveFreeze = 7,
  /** Bubbles in a battle of the card world. */
  Bubbles = 9,
}

/** `ADSLimitCfg`: videos that one test group may watch only so often a day. */
export enum LimitedVideo {
  Dungeon = 4,
  Cards,
  Gold,
  Diamonds,
  SpeedUp = 9,
}
