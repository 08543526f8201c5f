import { at, node, part, prefab, Skeleton, skel } from '@/engine';
import { UITipsTimeLine } from '@/worlds/main/screens/UITipsTimeLine';
import { backdrop } from '../../../interface/kit';

export default prefab(() =>
  node(
    'UITipsTimeLine',
    { w: 750, h: 1334 },
    part(UITipsTimeLine, { spAni: at('root/spAni', Skeleton) }),
    backdrop({ darkness: 120 }),
    node('root', {}, node('spAni', {}, part(Skeleton, { data: skel('prefabs', 'tips/travel') }))),
  ),
);
