import { engine } from '@/engine';

/** The mine begins so far above the lane's lower edge. */
const SHARED = 250;

/** Height of the middle of the window when it shows the mine; 0 is its middle at the lane. */
export const mineMiddle = (): number => SHARED - engine.view.height;
