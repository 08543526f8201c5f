/** One of three cards. */
export const CHOICE = { w: 216, h: 330 };
