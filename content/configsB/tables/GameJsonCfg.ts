import { mainVariant } from '../../configs/sets';

export default { GameJsonCfg: () => mainVariant('B') };
