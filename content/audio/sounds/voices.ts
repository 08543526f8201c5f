import { soldierName } from '../../configs/assets';
import { VOICES } from '../../music/voices';

export default Object.fromEntries(VOICES.map((voice, i) => [soldierName(i + 1), voice]));
