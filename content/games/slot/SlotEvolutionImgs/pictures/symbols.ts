import {
  ageSymbol,
  bossSymbol,
  SYMBOL,
  skillSymbol,
  troopSymbol,
} from '@content/games/slot/SlotEvolutionPrefabs/draw/faces';
import { picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';

const symbol = (art: string): Picture => picture(SYMBOL.w, SYMBOL.h, art, { trim: false, page: 'reels' });

const pictures: Record<string, Picture> = { 'reel/boss': symbol(bossSymbol()), 'reel/skill': symbol(skillSymbol()) };
for (let n = 1; n <= 18; n++) pictures[`reel/soldier${n}`] = symbol(troopSymbol(n));
for (let age = 1; age <= 5; age++) pictures[`reel/home${age}`] = symbol(ageSymbol(age));
export default pictures;
