import { tileButton } from '@content/interface/kit';
import { at, node, part, prefab, Widget } from '@/engine';
import { UIReportTop } from '@/worlds/main/host/UIReportTop';

export default prefab(() =>
  node(
    'UIReportTop',
    { w: 750, h: 1334 },
    part(Widget, { top: 0, bottom: 0, left: 0, right: 0 }),
    part(UIReportTop, { btn_Report: at('btn_Report') }),
    tileButton({ name: 'btn_Report', icon: 'report', key: '反馈', x: 309, y: 300, active: false }),
  ),
);
