import { mainVariant } from '@content/main/configs/sets';

export default { GameJsonCfg: () => mainVariant('B') };
