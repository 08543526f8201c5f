/** Places of the rows in `basicParaCfg`. */
export enum enumBasicParaCfg {
  basicASPD = 1,
  collectionTime = 2,
  basicATK = 3,
  // biome-ignore lint/suspicious/noDuplicateEnumValues: both read the first row
  basicWeaponry = 1,
  basicHP = 5,
  weaponryEndurance = 6,
  travelSpeed = 7,
  dragonMoveSpeed = 8,
  dragonBasicATK = 9,
  basicCrit = 10,
  critDamage = 11,
  treeExperiences = 12,
  treeDurability = 13,
  quake = 14,
  dragonMoveAmni = 15,
  speedPlusTimes = 16,
  randomDropNumber = 17,
  randomDropProb = 18,
}
