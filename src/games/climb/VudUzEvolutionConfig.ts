/*
 * Names what the climb is made of: its events, bundles, screens and sounds. The tables are built
 * from the ids, so an id is at once the key and part of the path under which the thing is loaded.
 */
import { type AudioCnfTable, OrderLayer, type UICnfTable } from '@/framework';
import { screen } from '@/player';
import { laneGameScreens, laneGameScreenTable, laterGameEvents } from '../lanegame/registry';

export { poolName } from '../dig/DigEvolutionConfig';

const WORD = 'VudUzEvolution';

/** Only the first four are sent. */
export const emVudUzEvolutionEvent = {
  /** Shows and hides the testers' buttons. */
  VudUzDebug: 'VudUzEvolution_VudUzDebug',
  VudUzEndGame: 'VudUzEvolution_VudUzEndGame',
  VudUzWinGame: 'VudUzEvolution_VudUzWinGame',
  VudUzEvoLution: 'VudUzEvolution_VudUzEvoLution',
  VudUzPause: 'VudUzEvolution_VudUzPuase',
  ...laterGameEvents(WORD),
};

/**
 * The values are the bundle names handed to the loader, so their spelling has to stay as it is.
 */
export enum emVudUzBundles {
  prefabs = 'VudUzEvolutionPrefabs',
  imgs = 'VudUzEvolutionImgs',
  configs = 'VudUzEvlotuionCfgs',
  audio = 'VudUzAudio',
  /** The mountain: where everything stands, what is seen behind it, and its rocks. */
  map = 'VudUzMapConfigsA',
  views = 'VudUzMountainBgMapPrefabs',
  rocks = 'VudUzMountainScenePrefabs',
  player = 'VudUzCommonPrefab',
  skins = 'VudUzSkinImg',
}

/** `UIBuff` is reserved. */
export const emVudUzEvolutionUIID = { ...laneGameScreens(WORD), UITop: 'VudUzEvolutionUITop' };

/**
 * The shared screens come from the lane game's table; UITop is added with its own path,
 * `ui/VudUzEvolutionUITop`, on the layer pop2.
 */
export const UIVudUzEvolutionCF: UICnfTable = {
  ...laneGameScreenTable(WORD, emVudUzBundles.prefabs),
  [emVudUzEvolutionUIID.UITop]: screen(emVudUzBundles.prefabs, `ui/${emVudUzEvolutionUIID.UITop}`, OrderLayer.pop2),
};

export enum VudUz_AudioId {
  bgm = 'MountainGameBGM',
  hop = 'MountainHopBGM',
  terrace = 'MountainTerrace',
  fall = 'MountainFall',
  land = 'MountainLand',
}

/**
 * A sound's id is also its path: bgm becomes the entry MountainGameBGM with that same path in the
 * audio bundle.
 */
export const VudUz_AudioCF: AudioCnfTable = Object.fromEntries(
  Object.values(VudUz_AudioId).map((id) => [id, { path: id, bundle: emVudUzBundles.audio }]),
);
