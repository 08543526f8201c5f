/** Parameters of "basicParaCfg" that only this game has; `Basic` has those that all shooters share. */
export enum Feast {
  basicHp1 = 23,
  basicHp2,
  basicHp3,
  forthCharAtk,
  fifthCharAtk,
  BossATKCoefficient1,
  BossATKCoefficient2,
  BossRoarCoefficient,
  /** "share of the life at which he roars, share that he heals": with an odd number of lives left, and with an even one. */
  BossTrigger1,
  basicHp4,
  basicHp5,
  BossTrigger2,
}
