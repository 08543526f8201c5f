/*
 * Runs the shared RollingResult on the main world's profile, with reelStart set to 2.
 */
import { RollingResult } from '../../shared/result/RollingResult';
import { mainProfile } from '../mainProfile';

export class UIGameResultNew extends RollingResult {
  protected readonly world = mainProfile;
  protected override readonly reelStart = 2;
}
