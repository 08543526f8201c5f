import { flyingBlow, standingBlow } from '@content/games/shared/shooters/blows';
import type { Puppet } from '@tools/build/types';
import { SKILL_BLOWS, SKILLS } from '@/games/rescue/rules/layout';

const puppets: Record<string, Puppet> = {};
for (const [id, { speed }] of Object.entries(SKILLS)) {
  const hero = Number(id);
  const clip = hero === 4 ? 'attack' : 'animation';
  puppets[`skills/${id}`] = speed ? flyingBlow(hero) : standingBlow(hero, SKILL_BLOWS[hero]!, clip);
}
export default puppets;
