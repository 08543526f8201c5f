/** How somebody plays. Nobody here pays, and in battles nobody watches a video: whoever does has it easier. */
export interface Style {
  readonly name: 'careless' | 'average' | 'good';
  /** Seconds that a look into the shop takes, and each thing that is done there. */
  readonly look: number;
  readonly act: number;
  /** Seconds between two battles, and for each purchase there. */
  readonly pause: number;
  readonly purchase: number;
  /** Merges equal gears. */
  readonly merges: boolean;
  /** Weighs offers by what they add to the army; else takes what comes first. */
  readonly weighs: boolean;
  /** Draws a new offer when nothing fits. */
  readonly refreshes: boolean;
  /** An upgrade may cost this share of the next age at most: the rest is saved for it. */
  readonly thrift: number;
  /** Most purchases between two battles. */
  readonly taps: number;
  /** Draws cards and puts them into battle. */
  readonly cards: boolean;
  /** Collects what the home screen gives, with the videos there or without. */
  readonly gifts: 'none' | 'free' | 'videos';
}

export const STYLES: readonly Style[] = [
  {
    name: 'careless',
    look: 2,
    act: 1,
    pause: 6,
    purchase: 1,
    merges: false,
    weighs: false,
    refreshes: false,
    thrift: 1,
    taps: 3,
    cards: false,
    gifts: 'none',
  },
  {
    name: 'average',
    look: 2.5,
    act: 1.5,
    pause: 8,
    purchase: 1,
    merges: true,
    weighs: false,
    refreshes: false,
    thrift: 0.12,
    taps: 20,
    cards: true,
    gifts: 'free',
  },
  {
    name: 'good',
    look: 3,
    act: 2,
    pause: 8,
    purchase: 1.5,
    merges: true,
    weighs: true,
    refreshes: true,
    thrift: 0.1,
    taps: 20,
    cards: true,
    gifts: 'videos',
  },
];
