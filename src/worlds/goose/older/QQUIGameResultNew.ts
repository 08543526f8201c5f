/*
 * Ties the shared RollingResult to the profile of the geese.
 */
import { RollingResult } from '../../shared/result/RollingResult';
import { gooseProfile } from '../gooseProfile';

export class QQUIGameResultNew extends RollingResult {
  protected readonly world = gooseProfile;
}
