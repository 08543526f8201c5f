import { CARDS } from '@content/interface/themes/cards';
import { paint } from '@content/interface/themes/paint';

export default paint(CARDS);
