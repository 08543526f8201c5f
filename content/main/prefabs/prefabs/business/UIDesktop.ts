import { prefab } from '@/engine';
import { UIDesktop } from '@/worlds/main/host/UIDesktop';
import { desktop } from '../../parts/gifts/host';

export default prefab(() => desktop('UIDesktop', UIDesktop));
