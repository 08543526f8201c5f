import { sign } from '@content/main/prefabs/parts/gifts/daily';
import { prefab } from '@/engine';
import { UIVentrelSign } from '@/worlds/main/gifts/UIVentrelSign';

export default prefab(() => sign('UIVentrelSign', UIVentrelSign));
