/** The columns of a switch record, one per kind of host. */
const COLUMNS = [
  ...['h5_wechat', 'h5_bytedance', 'h5_oppo', 'h5_vivo', 'h5_qq', 'h5_kuaikan', 'h5_baidu', 'kuaishou', 'implode'],
  ...['android_google', 'android_vivo', 'android_233', 'android_4399', 'android_xiaomi', 'ios'],
];

/** The value of every switch: no review, no debugging, and test group A for everybody. */
export const SWITCH_VALUE = 2;

/** The reply of the maker's servers to a POST; null for a path that they don't know. */
export function answerService(path: string, body: string, switchValue = SWITCH_VALUE): object | null {
  if (path === '/getPlatformInfo4') return platformInfo(body, switchValue);
  if (path === '/googlepay/checkOrder2') return checkOrder(body);
  return null;
}

function platformInfo(form: string, value: number): object {
  const ids = (new URLSearchParams(form).get('appIds') ?? '').split(',').filter(Boolean);
  const versions = Object.fromEntries(COLUMNS.map((column) => [column, value]));
  return { code: 0, data: ids.map((id) => ({ appId: Number(id), ...versions })) };
}

/** Orders of the stand-in shop are all paid; there is nothing to look them up in. */
function checkOrder(json: string): object {
  try {
    const { packageName, productId, token } = JSON.parse(json);
    if (packageName && productId && token) return { code: 0, msg: 'ok' };
  } catch {
    // No order at all.
  }
  return { code: -1, msg: 'no such order' };
}
