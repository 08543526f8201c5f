import { prefab } from '@/engine';
import { UIVentrelSign } from '@/worlds/main/gifts/UIVentrelSign';
import { sign } from '../../../prefabs/parts/gifts/daily';

export default prefab(() => sign('UIVentrelSign', UIVentrelSign));
