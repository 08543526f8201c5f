import type { AdOptions, HostAd, MiniGameHost } from './MiniGameHost';

interface Size {
  width: number;
  height: number;
}

/** A banner that stays at the lower edge, in the middle, whatever size the host gives it. */
export function lowBanner(
  host: MiniGameHost,
  options: AdOptions,
  screen: Size,
  onSize: (size: Size) => void,
  shift = 0,
): HostAd | undefined {
  const ad = host.createBannerAd?.(options);
  ad?.onResize?.((size) => {
    onSize(size);
    if (!ad.style) return;
    ad.style.top = screen.height - size.height;
    ad.style.left = (screen.width - size.width) / 2 + shift;
  });
  return ad;
}
