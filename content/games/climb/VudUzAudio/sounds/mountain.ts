import { climb, hammerHold } from '@content/music/climb';

export default { MountainGameBGM: climb, MountainHopBGM: hammerHold };
