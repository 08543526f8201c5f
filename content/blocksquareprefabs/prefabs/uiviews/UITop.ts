import { part, prefab } from '@/engine';
import { UBlockTop } from '@/worlds/block/screens/UBlockTop';
import { BLOCKS } from '../../../interface/themes/blocks';
import { dress } from '../../../interface/themes/dress';
import { purse, topBar, WIDE_PURSE } from '../../../prefabs/parts/topBar';

export default prefab(() => dress(BLOCKS, topBar('UIBlockTop', part(UBlockTop, purse()), WIDE_PURSE)));
