import { prefab } from '@/engine';
import { UIMainLinePop } from '@/worlds/main/story/UIMainLinePop';
import { mission } from '../../parts/gifts/story';

export default prefab(() => mission('UIMainLinePop', UIMainLinePop));
