import { skill } from '@content/games/shared/shooters/parts/skill';
import { prefab } from '@/engine';

export default prefab(() => skill('bty_prefabs', 'skills/8'));
