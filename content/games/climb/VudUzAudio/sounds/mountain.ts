import { climb, hammerHold, slideDown, softLanding, terrace } from '@content/music/climb';

export default {
  MountainGameBGM: climb,
  MountainHopBGM: hammerHold,
  MountainTerrace: terrace,
  MountainFall: slideDown,
  MountainLand: softLanding,
};
