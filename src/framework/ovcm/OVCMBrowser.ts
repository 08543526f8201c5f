import { engine } from '@/engine';

/** The page's address. */
export class OVCMBrowser {
  static getUrlParam(name: string): string | null {
    return engine.host.query(name);
  }
}
