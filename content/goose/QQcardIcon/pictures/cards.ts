import { draw } from '@content/figures/Figure';
import { GOOSE_BOSSES } from '@content/figures/geese/bosses/index';
import { GOOSE_AGES, gooseSoldier, gooseSoldierLook } from '@content/figures/geese/index';
import { blob, INK, line, solid } from '@content/figures/paint';
import { cardPicture } from '@content/main/cardIcon/art/cardPicture';
import { type Army, skills } from '@content/main/cardIcon/art/skills';
import type { Picture } from '@tools/build/types';

/** Those of one kind, from the first age to the last. */
const army = (kind: number) => GOOSE_AGES.map((_, age) => gooseSoldier(3 * age + kind + 1));

/** In the order of the table. */
const figures = [...GOOSE_BOSSES.map((boss) => boss('red')), ...army(2), ...army(1), ...army(0)];

const { skin, shoes } = gooseSoldierLook(1);
const FOOT =
  line('M-8 -62V4', INK, 22) +
  line('M-8 -62V4', shoes, 11) +
  solid(blob('-20,0 -6,-10 12,-4 48,18* 44,28* 28,21* 14,32* 0,22* -18,30* -32,26* -30,12'), shoes, { s: 6 }) +
  line('M-6 4L-20 19M2 4L13 21M10 3L34 18', INK, 4);
const geese: Army = {
  fighter: (team) => gooseSoldier(1, 1, team),
  skin,
  foot: FOOT,
};

const pictures: Record<string, Picture> = {};
figures.forEach((figure, i) => {
  pictures[`card${i + 1}`] = cardPicture(draw(figure));
});
skills(geese).forEach((skill, i) => {
  pictures[`skill${i + 1}`] = cardPicture(skill);
});
export default pictures;
