import { soldierName } from '@content/main/configs/assets';
import { VOICES } from '@content/music/voices';

export default Object.fromEntries(VOICES.map((voice, i) => [soldierName(i + 1), voice]));
