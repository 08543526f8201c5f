import { Component } from '@/engine';

/** Marks swords that somebody left behind. */
export class SwordPresent extends Component {}
