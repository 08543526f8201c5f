import { button, type Place, place } from '@content/interface/kit';
import {
  at,
  type Component,
  type Item,
  type Label,
  type Node,
  type NodeDesc,
  node,
  part,
  pic,
  RichText,
  Skeleton,
  Sprite,
  skel,
} from '@/engine';

/** What a class must have for its prefab: fields of one kind, by their names. */
export type Bound<Names extends string, Kind = Node> = { [Name in Names]: Kind | null };
export type Labels<Names extends string> = Bound<Names, Label>;

/** Fields whose nodes lie directly in `path` under their own names. */
export const under = <Name extends string>(path: string, ...names: Name[]): Record<Name, Node> =>
  Object.fromEntries(names.map((name) => [name, at(`${path}/${name}`)])) as Record<Name, Node>;

export const gift = (
  path: string,
  options: Place & { w: number; h: number; tint?: number },
  ...items: Item[]
): NodeDesc =>
  node(
    options.name ?? path,
    { ...place(options, options.w, options.h), tint: options.tint },
    part(Sprite, { frame: pic('prefabs', `gifts/${path}`), sizeMode: 'custom' }),
    items,
  );

/** The greedy chest; his feet are the node's place, he is 200 wide. */
export const gulp = (clip: string, options: Place, skin = 'common'): NodeDesc =>
  node(options.name ?? 'gulp', place(options), part(Skeleton, { data: skel('prefabs', 'gulp'), autoplay: clip, skin }));

export const richText = (options: Place & { text?: string; size?: number; w?: number }): NodeDesc =>
  node(
    options.name ?? 'text',
    place(options, options.w),
    part(RichText, { text: options.text ?? '', size: options.size ?? 28, maxWidth: options.w ?? 0, align: 'center' }),
  );

/** Takes an idle reward, or twice as much for a video. */
export const takeOrDouble = (): NodeDesc[] => {
  const shape = { height: 104, w: 264, y: -274 } as const;
  return [
    button({ name: 'btnVideo', colour: 'purple', ...shape, x: -143, key: '双倍领取', icon: 'video' }),
    button({ name: 'btnGet', colour: 'yellow', ...shape, x: 143, key: '领取' }),
  ];
};

export type Screen = Component & { openAniType: number };
