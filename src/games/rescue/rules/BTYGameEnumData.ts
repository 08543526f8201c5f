/** Parameters of "basicParaCfg" that mean something of their own here; `Basic` has those that all shooters share. */
export enum Street {
  enemyMove = 15,
  wallHp,
  wordsTime,
  wordShow,
  dieWordDistance,
}
