/** Colours that all callers share. */
const colors = { inner: 'f2ac44', outer: '454443' };

/** Line breaks, insertions, and texts in two colours. */
export class stringLib {
  /** A negative position counts from the end; -1 is behind the last character. */
  static insertStr(text: string, position: number, insertion: string): string {
    const at = position < 0 ? text.length + 1 + position : position;
    if (at < 0 || at > text.length) throw new Error('insert position is error');
    return text.slice(0, at) + insertion + text.slice(at);
  }

  /** Breaks the line after every comma and full stop. */
  static formatString(text: string): string {
    return text.replace(/[,，。]/g, '$&\n');
  }

  /** Breaks the line after the first occurrence of the character. */
  static formatStringByChar(text: string, character: string): string {
    const at = text.indexOf(character);
    return at < 0 ? text : stringLib.insertStr(text, at + character.length, '\n');
  }

  static setInColor(color: string): void {
    colors.inner = color;
  }

  static setOutColor(color: string): void {
    colors.outer = color;
  }

  /** Rich text in the outer colour; what stands between the braces is in the inner one and gives way to the value. */
  static getRichText(template: string, value: unknown): string {
    const inner = `</c><color=#${colors.inner}>${value}</c><color=#${colors.outer}>`;
    return `<color=#${colors.outer}>${template.replace(/\{[^}]*\}/, () => inner)}</c>`;
  }
}
