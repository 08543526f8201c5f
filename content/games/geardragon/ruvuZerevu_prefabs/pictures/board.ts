import { bondImages } from '@content/games/shared/shooters/dragon/bonds';
import { MACHINE, machine } from '@content/games/shared/shooters/dragon/machine';
import { picture } from '@content/interface/draw/svg';

export default {
  ...bondImages(),
  machine: picture(MACHINE.w, MACHINE.h, `<g transform="translate(0 ${MACHINE.y})">${machine()}</g>`, { scale: 1.5 }),
};
