import { type NodeDesc, node, part, Skeleton, skel } from '@/engine';

/** An animated effect, as large as what it happens to. */
export const skill = (name: string, scale = 1): NodeDesc =>
  node(name, { scale }, part(Skeleton, { data: skel('effect', name) }));
