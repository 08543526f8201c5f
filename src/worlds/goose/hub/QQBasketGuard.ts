import { Sentinels } from '../../shared/hub/Sentinels';
import { gooseProfile } from '../gooseProfile';

/** Stands on the lid of the forgotten basket, and has seen nothing. */
export class QQBasketGuard extends Sentinels {
  protected readonly world = gooseProfile;
  protected override readonly pace = 0.7;
}
