import { prefab } from '@/engine';
import { UITipsTimeLine } from '@/worlds/main/screens/UITipsTimeLine';
import { timeTravel } from '../../parts/timeTravel';

export default prefab(() => timeTravel('UITipsTimeLine', UITipsTimeLine));
