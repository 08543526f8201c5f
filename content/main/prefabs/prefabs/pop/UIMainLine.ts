import { prefab } from '@/engine';
import { UIMainLine } from '@/worlds/main/story/UIMainLine';
import { talk } from '../../parts/gifts/story';

export default prefab(() => talk('UIMainLine', UIMainLine));
