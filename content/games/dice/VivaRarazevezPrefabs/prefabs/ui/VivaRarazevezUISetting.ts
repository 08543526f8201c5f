import { pauseScreen } from '@content/games/shared/smallgames/parts/pause';
import { node, part, prefab, Skeleton, skel } from '@/engine';
import { VivaRarazevezUISetting } from '@/games/dice/VivaRarazevezUISetting';

/** They use the time. */
const sleeper = () =>
  node(
    'sleeper',
    { y: 86, scale: 0.48 },
    part(Skeleton, { data: skel('VivaRarazevezPrefabs', 'dice/age1'), skin: 'touzi_skin_1', autoplay: 'sleep' }),
  );

export default prefab(() => pauseScreen('VivaRarazevezUISetting', VivaRarazevezUISetting, sleeper()));
