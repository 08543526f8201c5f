/** Stands for the data of a game that keeps none. */
export class GameData {}
