import { node, part, prefab, Skeleton, skel } from '@/engine';

export default prefab(() => node('bombEffect', {}, part(Skeleton, { data: skel('DigEvolutionImgs', 'bang') })));
