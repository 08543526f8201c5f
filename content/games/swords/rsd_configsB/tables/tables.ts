import { bedtime } from '@content/games/swords/rsd_configs/bedtime';

/** Read when the game runs without a launcher. */
export default { GameJsonCfg: bedtime };
