import { prefab } from '@/engine';
import { UIVentrelGuide } from '@/gearboard';
import { lesson } from '../../../prefabs/parts/lesson';

export default prefab(() => lesson('UIVentrelGuide', UIVentrelGuide));
