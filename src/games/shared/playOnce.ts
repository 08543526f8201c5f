import type { Skeleton } from '@/engine';

/** Shows a puppet for the length of one animation. */
export function playOnce(puppet: Skeleton, animation = 'animation'): void {
  puppet.node.active = true;
  puppet.onComplete(() => {
    puppet.node.active = false;
  });
  puppet.setAnimation(0, animation);
}
