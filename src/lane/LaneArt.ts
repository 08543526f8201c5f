import { EvoluBundelName, EvoluPrefabName } from '@/player';

type Place = readonly [bundle: string, path: string];

/** Where a lane finds its pictures and prefabs. */
export interface LaneArt {
  /** Prefabs: the bar of a wounded unit, and that of an own boss. */
  readonly hpBar: Place;
  readonly bossBar: Place;
  /** Bundle of the prefabs "Star", "ImpactWave", "Back", "Freeze" and "Trick". */
  readonly effects: string;
  /** Bundle of the bases' upper layers. */
  readonly bases: string;
  /** Folder of the bosses' portraits. */
  readonly portraits: Place;
  /** Bundles of the buttons' pictures. */
  readonly soldiers: string;
  readonly skills: string;
  /** Bundle of the soldiers' voices. */
  readonly voices: string;
  /** Who waits behind the front steps back in the picture too: the tint. */
  readonly behind: number;
}

/** The art that worlds and small games share. */
export const LANE_ART: LaneArt = {
  hpBar: [EvoluBundelName.EvoluTroop, EvoluPrefabName.HpItemName],
  bossBar: [EvoluBundelName.EvoluTroop, 'HpBossItem'],
  effects: EvoluBundelName.EvoluEffect,
  bases: EvoluBundelName.EvoluMap,
  portraits: [EvoluBundelName.EvoluIcon, 'boss'],
  soldiers: EvoluBundelName.EvoluIcon,
  skills: EvoluBundelName.EvoluCardIcon,
  voices: 'audio',
  behind: 0xd3dae3,
};
