import { engine } from '@/engine';
import { LogMgr } from '../manager/LogMgr';
import { OVCMSingleBase } from './OVCMSingleBase';

export enum emResponseType {
  Text = 'text',
  ArrayBuffer = 'arraybuffer',
  Blob = 'blob',
  Document = 'document',
  Json = 'json',
}

type Headers = Record<string, string> | null;

interface Reply {
  code?: number;
  data?: unknown;
  datas?: unknown;
}

/** Requests whose replies carry a code. */
export class OVCMHttpHelp extends OVCMSingleBase {
  static get inst(): OVCMHttpHelp {
    return OVCMHttpHelp.getInstance();
  }

  /** What a reply with code 0 brings; null for any other, and when nothing comes. */
  async postJsonDataResult(
    url: string,
    body: unknown,
    headers: Headers = null,
    responseType = emResponseType.Json,
    timeout = 7000,
  ): Promise<unknown> {
    try {
      const reply = (await this.postJson(url, body, headers, responseType, timeout)) as Reply | null;
      if (reply?.code !== 0) return null;
      return parsed(reply.data ?? reply.datas ?? reply);
    } catch (error) {
      LogMgr.getInstance().error(`post ${url}:`, error);
      return null;
    }
  }

  /** The reply, as an object if it is asked for as JSON. Hosts hand out text only. */
  postJson(url: string, body: unknown, headers: Headers, type: emResponseType, timeout: number): Promise<unknown> {
    const request = {
      method: 'POST',
      url,
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
      timeout,
    };
    return new Promise((resolve, reject) =>
      engine.host.http(request, (answer) => {
        if ('error' in answer) reject(answer.error);
        else if (answer.status < 200 || answer.status >= 400) reject(answer.status);
        else resolve(type === emResponseType.Json ? parsed(answer.text) : answer.text);
      }),
    );
  }
}

/** A text that is no JSON stays what it is. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}
