import { prefab } from '@/engine';
import { UIVentrelTurntable } from '@/worlds/main/gifts/UIVentrelTurntable';
import { wheel } from '../../parts/gifts/daily';

export default prefab(() => wheel('VentrelTurntable', UIVentrelTurntable));
