import { BOSSES } from '@content/figures/bosses';
import { bossHead } from '@content/figures/portrait';
import { choiceBoards } from '@content/games/shared/smallgames/draw/choiceBoard';
import type { IconName } from '@content/interface/draw/icons';
import { group, picture } from '@content/interface/draw/svg';
import type { Picture } from '@tools/build/types';
import { bossPennant, PENNANT, skillPennant } from '../draw/pennant';

const SKILLS: Record<string, readonly [IconName, string, string]> = {
  freeze: ['snow', '#5cc4f2', '#2f79b8'],
  wave: ['wave', '#ffb44d', '#c9602a'],
  push: ['push', '#8fd6a0', '#3f8f7a'],
  star: ['meteor', '#a877f0', '#5f37b4'],
  rage: ['rage', '#ff8a6b', '#ffd9a0'],
};

const pictures: Record<string, Picture> = choiceBoards((quality) => `gift/${quality}`);
for (const [name, look] of Object.entries(SKILLS)) {
  pictures[`banner/${name}`] = picture(PENNANT.w, PENNANT.h, skillPennant(...look), { trim: false });
}
for (const id of [2, 3, 4, 5]) {
  const { svg } = bossHead(BOSSES[id - 1]!('red'));
  pictures[`banner/boss${id}`] = picture(PENNANT.w, PENNANT.h + 24, bossPennant(group(-50, -50, svg)), { trim: false });
}
export default pictures;
