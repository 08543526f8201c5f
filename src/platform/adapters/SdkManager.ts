/**
 * The native shell around the game: a class whose methods are called by name. Numbers are floats, all other arguments
 * text. It answers by calling methods of the global `AndroidManager`.
 */
export interface SdkManager {
  /** Answers at `callback`, a path such as "window.AndroidManager.videoCallback". */
  showVideoAd(callback: string, args: string): void;
  showBanner(): void;
  showInsertAd(placement: string, args: string): void;
  onPay(productId: string, count: string, price: string): void;
  ResumePayData(productId: string): void;
  /** The revenue of a purchase that was confirmed. */
  AdjustPurse(productId: string, price: number, info: string, token: string): void;
  /** The same for purchases that the shell began by itself. */
  AdjustPurse2(productId: string, price: number, info: string, token: string): void;
  onEventObject(event: string, group: string, value: string): void;
  onEventObject2(event: string, group: string, value: string): void;
  /** Asks for a rating in the store. */
  score(): void;
  /** The device's country. */
  setLanguage(): string;
}

/** The shell, without any method where there is none. */
export const shell = (): Partial<SdkManager> => (globalThis as { SdkManager?: SdkManager }).SdkManager ?? {};

/** "CN", "TW", "US" or another code; empty without a shell. */
export const deviceCountry = (): string => shell().setLanguage?.() ?? '';
