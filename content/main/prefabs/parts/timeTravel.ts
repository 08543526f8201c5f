import { backdrop } from '@content/interface/kit';
import { at, type ComponentClass, type NodeDesc, node, part, Skeleton, skel } from '@/engine';
import type { TimeTravel } from '@/worlds/shared/soldiers/TimeTravel';

/** The way into another time line. */
export const timeTravel = (name: string, screen: ComponentClass<TimeTravel>): NodeDesc =>
  node(
    name,
    { w: 750, h: 1334 },
    part(screen, { spAni: at('root/spAni', Skeleton) }),
    backdrop({ darkness: 120 }),
    node('root', {}, node('spAni', {}, part(Skeleton, { data: skel('prefabs', 'tips/travel') }))),
  );
