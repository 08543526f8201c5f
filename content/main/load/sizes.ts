/** Radius of the wheel of ages, teeth included. */
export const WHEEL = 640;
