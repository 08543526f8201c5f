import type { HttpAnswer, HttpRequest } from '../../src/engine/Host';
import { answerService, SWITCH_VALUE } from '../../src/standins/answerService';

/** What a server can do wrong: be gone, say nothing, refuse, or talk nonsense. */
export const FAULTS = ['down', 'silent', 'refuse', 'rubbish'] as const;
export type Fault = (typeof FAULTS)[number];

interface Asked {
  path: string;
  /** Of the address, and of the body, whatever its form. */
  params: Readonly<Record<string, unknown>>;
  body: string;
  /** Of the login that the caller refers to. */
  token?: string;
}

interface Player {
  texts: Record<string, string>;
  token: string;
}

const PLAYER = 'player-1';
const done = (data?: unknown): object => ({ code: 0, msg: 'ok', data });
const ELSEWHERE = { code: -10, msg: 'logged in on another device' };

/** The maker's servers for people who work on the game: all of them in one, with what they keep in memory. */
export class Services {
  readonly faults = new Map<string, Fault>();
  /** What was asked for, by path. */
  readonly asked: Asked[] = [];
  private readonly players = new Map<string, Player>();
  private logins = 0;

  constructor(private readonly switchValue = SWITCH_VALUE) {}

  /** The player's copy on one of the hosts, by its number. */
  saveOf(platform = 0): Record<string, string> {
    return this.player({ platform, thirdId: PLAYER }).texts;
  }

  /** What a request is answered with; how long that takes is up to whoever carries it. */
  http({ url, headers, body = '' }: HttpRequest): HttpAnswer {
    const [path = '', query = ''] = url.split('?');
    const fault = this.faults.get(path);
    if (fault === 'down' || fault === 'silent') return { error: fault };
    if (fault === 'rubbish') return { status: 200, text: '<html>Welcome to our hotel' };
    const token = headers?.Authorization?.replace('Bearer ', '');
    const reply = fault
      ? { code: -1, msg: 'refused' }
      : this.answer({ path, params: paramsOf(query, body), body, token });
    return { status: reply ? 200 : 404, text: JSON.stringify(reply ?? {}) };
  }

  private answer(asked: Asked): object | null {
    this.asked.push(asked);
    const answer = this.paths[asked.path];
    return answer ? answer(asked.params, asked) : answerService(asked.path, asked.body, this.switchValue);
  }

  private player({ platform, thirdId }: Asked['params']): Player {
    const key = `${platform}:${thirdId}`;
    const player = this.players.get(key) ?? { texts: {}, token: '' };
    this.players.set(key, player);
    return player;
  }

  private readonly paths: Record<string, (params: Asked['params'], asked: Asked) => object> = {
    // One player, on whatever device.
    '/getOpenId': ({ platform }, { body }) => done(platform === 1 && body ? PLAYER : { openid: PLAYER }),
    '/loginData': (params) => {
      const player = this.player(params);
      player.token = `login-${++this.logins}`;
      return { ...done(player.texts), token: player.token };
    },
    '/saveData': (params, { token }) => {
      const player = this.player(params);
      if (token !== player.token) return ELSEWHERE;
      player.texts[String(params.key)] = String(params.value);
      return done();
    },
    '/remove': (params, { token }) => {
      const player = this.player(params);
      if (token !== player.token) return ELSEWHERE;
      player.texts = {};
      return done();
    },

    '/feedplayable/getOpenId': () => done(PLAYER),
    '/feedplayable/addUserData': ({ openId }) => (openId ? done() : { code: -1 }),
    '/appCfg': () => done([{ id: 1, target: 3 }]),
    '/data.json': () => ({}),

    '/wxpay/getOpenId': () => done(PLAYER),
    '/wxpay/getOpenIdByKey': () => done({ openid: PLAYER, key: 'key-1' }),
    '/wxpay/checkSessionKey': () => done(0),
    '/wxpay/genOrder': ({ productId }) =>
      done({ signData: JSON.stringify({ outTradeNo: `order-${productId}` }), paySig: 'sig', signature: 'sig' }),
    '/wxpay/queryOrder': () => ({ code: 0, msg: '支付成功' }),
    '/wxpay/queryAllOrder': () => done([]),
    '/wxInvite/new/getOpenID': () => ({ code: 400, data: PLAYER }),
    '/getIpInfo': () => done({ city: '杭州' }),
    '/live/getRoomInfo': () => done({ room_id: 'room-1' }),
    '/live/test/liveMsg': () => done(),
  };
}

/** The fields of a body, written as JSON or as a form. */
function paramsOf(query: string, body: string): Record<string, unknown> {
  const form = (text: string): object => Object.fromEntries(new URLSearchParams(text));
  let fields = {};
  try {
    fields = body.startsWith('{') ? JSON.parse(body) : form(body);
  } catch {
    // Then it has none.
  }
  return { ...form(query), ...fields };
}
