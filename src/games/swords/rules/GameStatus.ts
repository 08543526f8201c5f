export enum GameStatus {
  Collect,
  Fight,
  Over,
  /** The one step after the dragon has closed a gap. */
  Reform,
}
