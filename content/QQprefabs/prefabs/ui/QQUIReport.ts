import { prefab } from '@/engine';
import { QQUIReport } from '@/worlds/goose/host/QQUIReport';
import { dress } from '../../../interface/themes/dress';
import { PICNIC } from '../../../interface/themes/geese';
import { sister } from '../../../prefabs/parts/sister';
import UIReport from '../../../prefabs/prefabs/ui/UIReport';

export default prefab(() => dress(PICNIC, sister(UIReport, 'QQUIReport', QQUIReport)));
