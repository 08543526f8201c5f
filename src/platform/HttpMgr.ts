import { engine, type HttpAnswer } from '@/engine';
import { OVCMSingleBase } from '@/framework';
import { Platform } from './BasePlatform';
import { runsOn } from './PlatformSetting';

type Params = Readonly<Record<string, unknown>>;

/** Milliseconds for a POST. */
const TIMEOUT = 7000;
const ACCESS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST',
  'Access-Control-Allow-Headers': 'x-requested-with,content-type',
};

/** `more` is not for Kuaishou. */
const headersOf = (type: string, more: Record<string, string>): Record<string, string> => ({
  ...ACCESS,
  'Content-Type': type,
  ...(!runsOn(Platform.KuaiShou) && more),
});

/** Plain requests, each with exactly one answer. */
export class HttpMgr extends OVCMSingleBase {
  /** Vets the text of a successful POST. */
  static isPass: (text: string) => boolean = () => true;

  /** Answers true with the text, false when the server refuses, null when there is no answer. */
  httpGet(url: string, params: Params | null, cb: (ok: boolean | null, text?: string) => void): void {
    const query = encode(params);
    const headers = headersOf('application/json', { 'Accept-Encoding': 'gzip' });
    const address = query ? `${url}?${query}` : url;
    engine.host.http({ method: 'GET', url: address, headers }, (answer) => {
      const text = textOf(answer, 300);
      if (text !== null) cb(true, text);
      else if ('status' in answer) cb(false, '');
      else cb(null);
    });
  }

  /** Answers null for every kind of failure. */
  httpPost(params: Params | null, cb: (text: string | null) => void, url: string, asJson = false): void {
    const type = asJson ? 'application/json' : 'application/x-www-form-urlencoded';
    const headers = headersOf(type, { Connection: 'close', 'Accept-Encoding': 'gzip' });
    const body = asJson && params ? JSON.stringify(params) : encode(params);
    engine.host.http({ method: 'POST', url, headers, body, timeout: TIMEOUT }, (answer) => {
      const text = textOf(answer, 400);
      cb(text !== null && HttpMgr.isPass(text) ? text : null);
    });
  }
}

const encode = (params: Params | null): string =>
  Object.entries(params ?? {})
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value))}`)
    .join('&');

const textOf = (answer: HttpAnswer, end: number): string | null =>
  'status' in answer && answer.status >= 200 && answer.status < end ? answer.text : null;
