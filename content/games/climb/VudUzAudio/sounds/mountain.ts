import { climb, hammerHold, terrace } from '@content/music/climb';

export default { MountainGameBGM: climb, MountainHopBGM: hammerHold, MountainTerrace: terrace };
