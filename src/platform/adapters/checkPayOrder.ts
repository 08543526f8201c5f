import { engine } from '@/engine';
import { buildSettings } from '../buildSettings';
import { HttpMgr } from '../HttpMgr';

const TRIES = 5;
const RETRY_AFTER = 3000;

/** True for a valid order, false for an invalid one, null when the server gave no decision. */
type Verdict = (passed: boolean | null, message: string) => void;

/** Asks the maker's server whether an order was really paid. */
export function checkPayOrder(packageName: string, productId: string, token: string, cb: Verdict): void {
  requestServer(packageName, productId, token, TRIES, cb);
}

function requestServer(packageName: string, productId: string, token: string, tries: number, cb: Verdict): void {
  const left = tries - 1;
  const answer = (text: string | null): void => {
    const { code, msg = '请求失败' } = parse(text);
    if (code === 0) cb(true, '验证正确');
    else if (code === -1) cb(false, msg);
    else if (left <= 0) cb(null, msg);
    else engine.host.setTimeout(() => requestServer(packageName, productId, token, left, cb), RETRY_AFTER);
  };
  const order = { packageName, productId, token };
  HttpMgr.getInstance().httpPost(order, answer, `${buildSettings.purchaseServer}/googlepay/checkOrder2`, true);
}

function parse(text: string | null): { code?: number; msg?: string } {
  try {
    return JSON.parse(text ?? '') ?? {};
  } catch {
    return {};
  }
}
