import { idle } from '@content/games/boss/huge_ani30k/clips/king';

/** Short enough for a blow every 3.2 s: two rounds, then he strikes. "mad" is for a king who has roared, 80 for web links. */
export default { idle30: idle(false), idle30mad: idle(true), idle80: idle(false), idle80mad: idle(true) };
