/** 0xRRGGBB and alpha 0 to 1 → premultiplied ABGR, as the batch takes it. */
export function packColor(color: number, alpha: number): number {
  if (alpha >= 1) return (0xff000000 | ((color & 255) << 16) | (color & 0xff00) | (color >> 16)) >>> 0;
  if (alpha <= 0) return 0;
  const r = ((color >> 16) * alpha + 0.5) | 0;
  const g = (((color >> 8) & 255) * alpha + 0.5) | 0;
  const b = ((color & 255) * alpha + 0.5) | 0;
  return ((((alpha * 255 + 0.5) | 0) << 24) | (b << 16) | (g << 8) | r) >>> 0;
}

/** Both colours on top of each other, channel by channel. */
export function tinted(color: number, tint: number): number {
  if (tint === 0xffffff) return color;
  const channel = (shift: number) => Math.round((((color >> shift) & 255) * ((tint >> shift) & 255)) / 255) << shift;
  return channel(16) | channel(8) | channel(0);
}
