import { HomeFigure } from '../../shared/hub/HomeFigure';
import { gooseProfile } from '../gooseProfile';

/** Stands on the lid of the forgotten basket, and has seen nothing. */
export class QQBasketGuard extends HomeFigure {
  protected readonly world = gooseProfile;
}
