import { dress } from '@content/interface/themes/dress';
import { PICNIC } from '@content/interface/themes/geese';
import { sister } from '@content/main/prefabs/parts/sister';
import UIReport from '@content/main/prefabs/prefabs/ui/UIReport';
import { prefab } from '@/engine';
import { QQUIReport } from '@/worlds/goose/host/QQUIReport';

export default prefab(() => dress(PICNIC, sister(UIReport, 'QQUIReport', QQUIReport)));
