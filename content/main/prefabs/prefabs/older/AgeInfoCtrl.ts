import { prefab } from '@/engine';
import { AgeInfoCtrl } from '@/worlds/main/older/AgeInfoCtrl';
import { thriftyPanel } from '../../parts/older/thriftyPanel';

export default prefab(() => thriftyPanel(AgeInfoCtrl));
