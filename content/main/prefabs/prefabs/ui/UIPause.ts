import { prefab } from '@/engine';
import { UIPause } from '@/worlds/main/screens/UIPause';
import { pauseDialog } from '../../parts/pauseDialog';

export default prefab(() => pauseDialog('UIPause', UIPause));
