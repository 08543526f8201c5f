/**
 * What a world's screens are made of. It draws some pictures of the kit anew, in a bundle of its own, under "kit/" and the
 * kit's names; `dress` puts them into a prefab.
 */
export interface Theme {
  readonly bundle: string;
  readonly pictures: ReadonlySet<string>;
  /** Tones of its own sky; without them it has the launcher's. */
  readonly air?: Air;
}

/** The sky behind the screens, from its top to the horizon. */
export type Air = readonly [top: string, middle: string, horizon: string];

export const dressedPath = (path: string): string => `kit/${path}`;

/** Tones from dark to light. */
export type Tones = readonly [string, string, ...string[]];

/** A theme whose pictures are the kit's own in other colours: `paint` makes them. */
export interface Dyes extends Theme {
  /** In place of wood: frames, signs, the tab bar. */
  readonly frame: Tones;
  /** In place of parchment: what texts and rows lie on. */
  readonly sheet: Tones;
  /** In place of dark wood: counters, tracks of bars. */
  readonly plate: Tones;
  /** In place of blue cloth. */
  readonly ribbon: Tones;
  readonly air: Air;
}

/** Parts of the kit that take dyes. Buttons don't: a colour means the same everywhere. */
export const DYED: ReadonlySet<string> = new Set([
  ...['panel/frame', 'panel/plain', 'panel/foot', 'panel/well', 'row/sand', 'plate/sign', 'plate/counter'],
  ...['plate/counter-small', 'ribbon/blue-74', 'ribbon/blue-112', 'ribbon/stitch', 'tabs/bar'],
  ...['tabs/cell', 'tabs/page', 'tabs/page-chosen'],
]);
