import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIReportTop from '@content/main/prefabs/prefabs/ui/UIReportTop';
import { prefab } from '@/engine';
import { QQUIReportTop } from '@/worlds/goose/host/QQUIReportTop';

export default prefab(() => dress(PICNIC, sister(UIReportTop, 'QQUIReportTop', QQUIReportTop)));
