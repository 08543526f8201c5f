import { type NodeDesc, node, part, Skeleton, skel } from '@/engine';

/** What a hero's or a team's skill looks like. */
export const skill = (bundle: string, path: string): NodeDesc =>
  node('skill', {}, part(Skeleton, { data: skel(bundle, path) }));
