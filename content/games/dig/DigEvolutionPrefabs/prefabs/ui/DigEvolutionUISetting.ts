import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { node, part, prefab, Sprite } from '@/engine';
import { DigEvolutionUISetting } from '@/games/dig/DigEvolutionUISetting';
import { imgs } from '../../parts/mole';

/** Time for a nap. */
const mole = () => node('mole', { y: 92, scale: 0.72, angle: 90 }, part(Sprite, { frame: imgs('mole/rest') }));

export default prefab(() => pauseScreen('DigEvolutionUISetting', DigEvolutionUISetting, mole()));
