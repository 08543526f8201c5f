import { bondPuppets } from '@content/games/shared/shooters/dragon/bonds';
import { freeze, risen } from '@content/games/shared/shooters/dragon/tools';

export default { ...bondPuppets(), freeze: freeze(), risen: risen() };
