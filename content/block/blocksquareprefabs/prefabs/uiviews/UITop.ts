import { BLOCKS } from '@content/interface/themes/blocks';
import { dress } from '@content/interface/themes/dress';
import { purse, topBar, WIDE_PURSE } from '@content/main/prefabs/parts/topBar';
import { part, prefab } from '@/engine';
import { UBlockTop } from '@/worlds/block/screens/UBlockTop';

export default prefab(() => dress(BLOCKS, topBar('UIBlockTop', part(UBlockTop, purse()), WIDE_PURSE)));
