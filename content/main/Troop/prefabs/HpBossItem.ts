import { prefab } from '@/engine';
import { bossBar } from '../bossBar';

/** Over a boss that fights for the player. */
export default prefab(() => bossBar('HpBossItem', 150));
