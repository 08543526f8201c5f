import { node, part, pic, prefab, Sprite } from '@/engine';

export default prefab(() => node('Freeze', { y: 42, scale: 0.75 }, part(Sprite, { frame: pic('effect', 'ice') })));
