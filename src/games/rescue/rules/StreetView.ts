import type { BTY_Enemy } from './BTY_Enemy';
import type { BTY_EnemyVehicle } from './BTY_EnemyVehicle';

/** What there is to see on the street besides the heroes; this one shows nothing. */
export class StreetView {
  came(_enemy: BTY_Enemy): void {}
  enemyHurt(_enemy: BTY_Enemy): void {}
  enemyFell(_enemy: BTY_Enemy): void {}
  /** It has struck the barricade, of which `share` is left. */
  enemyStruck(_enemy: BTY_Enemy, _share: number): void {}
  carHurt(_car: BTY_EnemyVehicle): void {}
  /** A stage is beaten; `car.state` says whether it was the last. */
  carBeaten(_car: BTY_EnemyVehicle): void {}
  /** Amy speaks, or falls silent. */
  said(_words: string | null): void {}
}
