import { type ButtonOptions, button, FACE, iconPath, type Place, picture, text } from '@content/interface/kit';
import { type NodeDesc, node, part, pic, Sprite } from '@/engine';

/** A picture of the store. */
export const storePicture = (name: string, { x = 0, y = 0 } = {}, path = name): NodeDesc =>
  node(name, { x, y }, part(Sprite, { frame: pic('prefabs', `store/${path}`), sizeMode: 'raw' }));

/** Buys something for money; its label "price" tells for how much. */
export const payButton = (options: Omit<ButtonOptions, 'key' | 'text' | 'icon' | 'height'>): NodeDesc =>
  button(
    { ...options, height: 104 },
    text({ name: 'price', text: '$0', size: 37, y: FACE + 15, w: options.w - 30 }),
    text({ name: 'word', key: '购买', size: 23, y: FACE - 23, w: options.w - 30 }),
  );

export const greenTick = (options: Place & { size: number }): NodeDesc =>
  picture(iconPath('check'), { name: 'tick', ...options, w: options.size, h: options.size, tint: 0x6ad13c });
