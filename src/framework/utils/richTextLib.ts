import { stringLib } from './stringLib';

export class richTextLib extends stringLib {
  /** Breaks the line after the first full-width comma only. */
  static override formatString(text: string): string {
    return stringLib.formatStringByChar(text, '，');
  }
}
