/*
 * Reads query parameters through the engine's host and compares them as text: the number 1 matches
 * "1".
 */
import { engine } from '@/engine';

/** The page's address. */
export class OVCMBrowser {
  static getUrlParam(name: string): string | null {
    return engine.host.query(name);
  }

  static hasUrlParam(name: string, value: string | number = 1): boolean {
    const param = OVCMBrowser.getUrlParam(name);
    return param !== 'null' && param === String(value);
  }
}
