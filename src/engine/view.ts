export const DESIGN_WIDTH = 750;
export const DESIGN_HEIGHT = 1334;

/** Size of the window in units. */
export const view = { width: DESIGN_WIDTH, height: DESIGN_HEIGHT };
