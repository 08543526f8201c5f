import { prefab } from '@/engine';
import { UIVentrelSet } from '@/worlds/main/screens/UIVentrelSet';
import { settings } from '../../parts/settings';

export default prefab(() => settings('UIVentrelSet', UIVentrelSet));
