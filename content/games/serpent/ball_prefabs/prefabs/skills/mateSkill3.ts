import { skill } from '@content/games/shared/shooters/parts/skill';
import { prefab } from '@/engine';

export default prefab(() => skill('shooters', 'team/3'));
