/*
 * Works out, from where a frame sits on its page, the trimmed box of its picture in units and the
 * map from the picture's points to texture coordinates. Both need `frame.place` to be set.
 */
import type { SpriteFrame } from '../assetTypes';
import type { TextureFile } from './Pictures';
import type { PictureBox } from './spriteQuads';

export function boxOf(frame: SpriteFrame): PictureBox {
  const { width, height, left, top, w, h, scale } = frame.place!;
  return {
    ...{ width, height, left: left / scale, top: top / scale, right: (left + w) / scale, bottom: (top + h) / scale },
    slice: frame.slice ?? undefined,
  };
}

/** Turns points of a picture (units from its upper left corner) into texture coordinates. */
export function pageMap(frame: SpriteFrame, grey = false): (x: number, y: number) => [number, number] {
  const { x, y, left, top, scale, grey: variant } = frame.place!;
  const other = grey && frame.greyTexture ? variant : undefined;
  const { width, height } = (other ? frame.greyTexture : frame.texture) as TextureFile;
  // Taking off the trim makes the whole picture's corner the origin: with x 50, left 10 and scale
  // 2, s = 5 lands on pixel 50.
  const originX = (other ? other[1] : x) - left;
  const originY = (other ? other[2] : y) - top;
  return (s, t) => [(originX + s * scale) / width, (originY + t * scale) / height];
}
