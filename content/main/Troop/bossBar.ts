import { kitPicture, picture, stretched, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, type NodeProps, node, part, Sprite } from '@/engine';
import { ItemHpBoss } from '@/lane';

const HEIGHT = 34;

export interface BossBar extends NodeProps {
  /** It tells the hit points, too. */
  readonly hasNumber?: boolean;
  /** How far it hangs below the window's upper edge, if not as usual. */
  readonly below?: number;
}

/** Bar with a boss's portrait at its left end: wide at the top of a battle, small over a boss of the own side. */
export function bossBar(name: string, w: number, { hasNumber = false, below, ...props }: BossBar = {}): NodeDesc {
  const size = { w: w + 10, h: HEIGHT + 10 };
  const strip = (child: string, picturePath: string) =>
    node(child, { w, h: HEIGHT }, part(Sprite, { frame: kitPicture(picturePath), type: 'filled', sizeMode: 'custom' }));
  return node(
    name,
    { w, h: HEIGHT, ...props },
    part(ItemHpBoss, {
      sprPro1: at('own', Sprite),
      sprPro2: at('foe', Sprite),
      sprPro3: at('rest', Sprite),
      labHp: at('labHp', Label),
      sprIcon: at('portrait/sprIcon', Sprite),
      ...(below !== undefined && { below }),
    }),
    stretched('bar/track-34', { name: 'track', ...size }),
    strip('rest', 'bar/white'),
    strip('own', 'bar/blue-34'),
    strip('foe', 'bar/red-34'),
    stretched('bar/rim-34', { name: 'rim', ...size }),
    text({ name: 'labHp', size: 24, active: hasNumber }),
    picture(
      'round/red-66',
      { name: 'portrait', x: -w / 2, w: 76, h: 76 },
      node('sprIcon', { w: 56, h: 56, y: 3 }, part(Sprite, { sizeMode: 'custom' })),
    ),
  );
}
