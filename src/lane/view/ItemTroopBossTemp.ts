import { Component } from '@/engine';

/** Keeps a boss's place in a prefab until the battle puts the boss there. */
export class ItemTroopBossTemp extends Component {}
