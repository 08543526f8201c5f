import { DYED, type Dyes } from './Theme';

/** A card table at sunset: orange card backs for frames, ivory paper, green felt for cloth. */
export const CARDS: Dyes = {
  bundle: 'cardevolutionprefabs',
  pictures: DYED,
  frame: ['#8c3516', '#c2541c', '#f0843a', '#ffb877'],
  sheet: ['#e3b685', '#f5d7ad', '#ffefd6', '#fffcf5'],
  plate: ['#6d2c17', '#8c4021'],
  ribbon: ['#0f5b4a', '#1f8468', '#35b58d', '#8fe0c0'],
  air: ['#ff9a62', '#ffcf95', '#fff3cf'],
};
