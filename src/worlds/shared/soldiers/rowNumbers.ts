import { OVCMString, Utils } from '@/framework';

const PLAIN = 10_000;
const DIGITS = 4;

/** Attack and hit points as a row has room for them. */
export const splitNumStr = (value: number): string =>
  value < PLAIN ? OVCMString.formatNumber(value, 2) : numberFomat(value);

/** The usual number display, cut to four digits. */
export function numberFomat(value: number): string {
  const [, whole = '', decimals = '', unit = ''] = /^(\d+)(?:\.(\d+))?(.*)$/.exec(Utils.numberFomat(value)) ?? [];
  const shown = decimals.slice(0, Math.max(0, DIGITS - whole.length)).replace(/0+$/, '');
  return whole + (shown && `.${shown}`) + unit;
}
