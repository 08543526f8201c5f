/** Id of a screen: a number in the main world, a text everywhere else. */
export type UIID = number | string;

/** Stands for no screen. */
export const UINONE = -1;

/** How a screen is opened. */
export interface UICnf {
  /** Path of the prefab in its bundle. */
  prefab: string;
  /** Name of the screen's node. */
  name: string;
  showTop: boolean;
  /** May open again while it is open. */
  showMult?: boolean;
  /** The layer: a value of `OrderLayer`, one with an offset, or a plain number. */
  zIndex: number;
  bundleName: string;
}

export type UICnfTable = Readonly<Record<UIID, UICnf>>;
