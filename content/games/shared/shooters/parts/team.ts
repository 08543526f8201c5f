import { hand, text } from '@content/interface/kit';
import { at, Label, type NodeDesc, node, part, pic, Skeleton, Sprite, skel } from '@/engine';
import { MateButton } from '@/games/shooter/view/MateButton';
import { TEAMS } from '../names';

/** Template of the button of a complete team, below the names of the heroes. `Button`: a game's own class. */
export const teamButton = (Button: typeof MateButton = MateButton): NodeDesc =>
  node(
    'mateIcon',
    { y: -4, w: 108, h: 108, active: false, scale: 0.84 },
    part(Button, {
      spArr: TEAMS.map((team) => pic('shooters', `team/${team}`)),
      cdLabel: at('cdLabel', Label),
      skillLabel: at('skillLabel', Label),
      cdPercent: at('cdPercent', Sprite),
      skillIcon: at('skillIcon', Sprite),
      spNode: at('spNode', Skeleton),
      hand: at('hand'),
    }),
    node('spNode', { active: false }, part(Skeleton, { data: skel('shooters', 'glow') })),
    node('skillIcon', { w: 108, h: 108 }, part(Sprite, { sizeMode: 'custom' })),
    node(
      'cdPercent',
      { w: 88, h: 88 },
      part(Sprite, {
        frame: pic('shooters', 'team/wait'),
        type: 'filled',
        fillDir: 'radial',
        fillStart: 0.25,
        fillRange: 0,
        sizeMode: 'custom',
      }),
    ),
    text({ name: 'cdLabel', size: 40, digits: true, w: 80 }),
    text({ name: 'skillLabel', size: 28, y: -48, w: 124 }),
    // From above: below the button the window ends.
    hand({ angle: 180, scale: 0.75 }),
  );
