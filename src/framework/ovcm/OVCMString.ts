const DIGITS = '零一二三四五六七八九';
const PLACES = ['', '十', '百', '千'];
const GROUPS = ['', '万', '亿', '兆'];

export class OVCMString {
  /** At most that many decimals, without trailing zeros. */
  static formatNumber(value: number, decimals: number): string {
    return String(Number(value.toFixed(decimals)));
  }

  /** A whole number in Chinese numerals: 12 is 十二. */
  static numberToChinese(value: number): string {
    if (value < 0) return `负${OVCMString.numberToChinese(-value)}`;
    if (value < 10) return DIGITS[value];
    let text = '';
    for (let rest = Math.floor(value), group = 0; rest > 0; rest = Math.floor(rest / 10000), group++) {
      const part = rest % 10000;
      const gap = part < 1000 && rest >= 10000 && part > 0 ? DIGITS[0] : '';
      if (part > 0) text = gap + fourDigits(part) + GROUPS[group] + text;
    }
    return text.replace(/^一十/, '十');
  }

  /** The elements in order without repeats, as one text. */
  static dropRepeat(value: string | readonly unknown[]): string {
    return [...new Set([...value].map(String))].join('');
  }

  static strToObject(text: string): unknown {
    return JSON.parse(text);
  }

  static objToStr(value: unknown): string {
    return JSON.stringify(value);
  }

  /** Splits at placeholders such as +{0}, which stay as pieces of their own. */
  static splitWithMatch(text: string): string[] {
    return text.split(/(\+?-?\{\d\})/).filter((piece) => piece !== '');
  }

  /** True if the text holds Chinese characters and full-width signs only. */
  static isChinese(text: string): boolean {
    return /^[\u4E00-\u9FA5\u3000-\u303F\uFE30-\uFFA0]+$/.test(text);
  }
}

function fourDigits(value: number): string {
  const digits = [...String(value)].map(Number);
  const text = digits.map((digit, i) => (digit ? DIGITS[digit] + PLACES[digits.length - 1 - i] : DIGITS[0])).join('');
  return text.replace(/零+/g, '零').replace(/零$/, '');
}
