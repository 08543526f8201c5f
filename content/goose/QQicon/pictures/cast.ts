import { bust, portraits } from '@content/figures/cast';
import { GOOSE_BOSSES } from '@content/figures/geese/bosses/index';
import { gooseSoldier } from '@content/figures/geese/index';
import type { Picture } from '@tools/build/types';

const [MUM, SENATOR, CAPTAIN] = [1, 5, 10].map((n) => gooseSoldier(n));
const FOX = GOOSE_BOSSES[0]!('red');

/** Who speaks in the story of the geese. */
const cast = portraits([...[MUM!, SENATOR!, CAPTAIN!].map((goose) => bust(goose, 34, 1.6)), bust(FOX, 180, 0.72)]);

export default Object.fromEntries(cast.map((picture, i) => [`story/speaker${i}`, picture])) as Record<string, Picture>;
