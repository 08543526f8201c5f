import { prefab } from '@/engine';
import { QQUIReportTop } from '@/worlds/goose/host/QQUIReportTop';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIReportTop from '../../../prefabs/prefabs/ui/UIReportTop';

export default prefab(() => dress(PICNIC, sister(UIReportTop, 'QQUIReportTop', QQUIReportTop)));
