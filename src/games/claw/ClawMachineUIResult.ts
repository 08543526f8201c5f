/*
 * Binds the shared result page to this game's app.
 */
import { GameResult } from '../shared/GameResult';
import { ClawMachineApp } from './ClawMachineApp';

export class ClawMachineUIResult extends GameResult {
  protected readonly app = ClawMachineApp.instance;
}
