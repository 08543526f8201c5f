import { button, icon } from '@content/interface/kit';
import { at, type ComponentClass, Label, type NodeDesc, part } from '@/engine';
import type { ThriftyPanel } from '@/worlds/shared/soldiers/ThriftyPanel';
import { VideoGold } from '@/worlds/shared/soldiers/VideoGold';
import { facilityPanel } from '../facilityPanel';

export const thriftyPanel = (panel: ComponentClass<ThriftyPanel>): NodeDesc =>
  facilityPanel(
    panel,
    button(
      { name: 'btnGold', colour: 'purple', icon: 'video', w: 300, text: '0' },
      icon('coin', { size: 46, x: 112, y: 4 }),
      part(VideoGold, { labNum: at('layout/text', Label) }),
    ),
  );
