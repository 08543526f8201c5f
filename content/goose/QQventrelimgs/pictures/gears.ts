import { group, picture } from '@content/interface/draw/svg';
import main from '@content/main/ventrelimgs/pictures/gears';
import { loaf } from '../draw/biscuits';

export default { ...main, 'gears/meat': picture(60, 60, group(0, 0, loaf(), 0.48), { trim: false }) };
