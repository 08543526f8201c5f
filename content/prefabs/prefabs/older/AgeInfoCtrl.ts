import { at, Label, part, prefab } from '@/engine';
import { AgeInfoCtrl } from '@/worlds/main/older/AgeInfoCtrl';
import { VideoGold } from '@/worlds/main/older/VideoGold';
import { button, icon } from '../../../interface/kit';
import { facilityPanel } from '../../parts/facilityPanel';

export default prefab(() =>
  facilityPanel(
    AgeInfoCtrl,
    button(
      { name: 'btnGold', colour: 'purple', icon: 'video', w: 300, text: '0' },
      icon('coin', { size: 46, x: 112, y: 4 }),
      part(VideoGold, { labNum: at('layout/text', Label) }),
    ),
  ),
);
