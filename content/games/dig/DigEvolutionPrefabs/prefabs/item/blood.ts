import { box, text } from '@content/interface/kit';
import { at, Label, node, part, prefab } from '@/engine';
import { DigEvoluBloodCtrl } from '@/games/dig/DigEvoluBloodCtrl';

export default prefab(() =>
  node(
    'blood',
    {},
    part(DigEvoluBloodCtrl, {
      isCritState: at('isCritState'),
      critLabel: at('critLabel', Label),
      commonLabel: at('commonLabel', Label),
    }),
    box('isCritState', { active: false }),
    text({ name: 'critLabel', size: 50, active: false }),
    text({ name: 'commonLabel', size: 44, colour: 0xd9b5ff }),
  ),
);
