import { stretched, text } from '@content/interface/kit';
import { at, Label, node, part, prefab } from '@/engine';
import { UITips } from '@/worlds/main/screens/UITips';

export default prefab(() =>
  node(
    'UITips',
    // No camera shows this group, so it stays in the window wherever a small game looks.
    { w: 750, h: 1334, group: 'toast' },
    part(UITips, { tipsNode: at('layout'), tips: at('layout/text', Label) }),
    stretched('plate/toast', { name: 'layout', w: 460, h: 66 }, text({ size: 28, style: 'plain', colour: 0xfff3d6 })),
  ),
);
