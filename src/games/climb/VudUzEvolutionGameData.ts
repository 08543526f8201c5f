/** Records that the climb has no use for yet. */
export class GameData {}

export class VudUzUIData {}

export class WeightData {}
