import type { Picture } from '@tools/build/types';
import { cardPicture } from '../../cardIcon/art/cardPicture';
import { SKILLS } from '../../cardIcon/art/skills';
import { draw } from '../../figures/Figure';
import { GOOSE_BOSSES } from '../../figures/geese/bosses/index';
import { GOOSE_AGES, gooseSoldier } from '../../figures/geese/index';

/** Those of one kind, from the first age to the last. */
const army = (kind: number) => GOOSE_AGES.map((_, age) => gooseSoldier(3 * age + kind + 1));

/** In the order of the table. */
const figures = [...GOOSE_BOSSES.map((boss) => boss('red')), ...army(2), ...army(1), ...army(0)];

const pictures: Record<string, Picture> = {};
figures.forEach((figure, i) => {
  pictures[`card${i + 1}`] = cardPicture(draw(figure));
});
SKILLS.forEach((skill, i) => {
  pictures[`skill${i + 1}`] = cardPicture(skill());
});
export default pictures;
