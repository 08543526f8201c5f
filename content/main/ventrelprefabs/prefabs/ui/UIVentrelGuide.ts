import { lesson } from '@content/main/prefabs/parts/lesson';
import { prefab } from '@/engine';
import { UIVentrelGuide } from '@/gearboard';

export default prefab(() => lesson('UIVentrelGuide', UIVentrelGuide));
