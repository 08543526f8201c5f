import { climb, hammerHold } from '../../music/climb';

export default { MountainGameBGM: climb, MountainHopBGM: hammerHold };
