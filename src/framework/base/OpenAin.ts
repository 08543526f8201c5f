/** The opening animation of a screen. */
export enum OpenAin {
  None = 0,
  /** The screen's root has exactly two children, "bg" and "root": the first fades in, the second pops up. */
  Pop = 1,
}
