import { sideBars } from '@content/main/prefabs/pictures/gifts';

/** Where the host's side bar hides the game, for each edition. */
export default {
  qx_cbl_cbl: sideBars.blue,
  qx_cbl_bz1: sideBars.red,
  qx_cbl_cbl1: sideBars.blue,
  qx_cbl_cbl2: sideBars.gold,
  qx_cbl_cbl3: sideBars.green,
};
