import { GameResult } from '../shared/GameResult';
import { VivaRarazevezApp } from './VivaRarazevezApp';

export class VivaRarazevezUIResult extends GameResult {
  protected readonly app = VivaRarazevezApp.instance;
}
