import { node, part, prefab } from '@/engine';
import { TileCtrl } from '@/games/swords/unplaced/TileCtrl';
import { groundTile } from '../../parts';

export default prefab(() => node('tile', { w: 750, h: 1334 }, part(TileCtrl), { ...groundTile(), name: 'bg' }));
