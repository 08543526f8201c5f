import { Graphics, node, part, prefab } from '@/engine';
import { BlockSquareDemo } from '@/worlds/block/board/BlockSquareDemo';

export default prefab(() => node('Cut', {}, part(Graphics), part(BlockSquareDemo)));
