import { prefab } from '@/engine';
import { UIAgeInfo } from '@/worlds/main/screens/UIAgeInfo';
import { ageList } from '../../parts/ageList';

export default prefab(() => ageList('UIAgeInfo', UIAgeInfo));
