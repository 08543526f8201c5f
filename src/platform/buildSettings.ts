/** What a build can be told from outside; nothing when the code runs without a bundler. */
const env: Record<string, string | undefined> = import.meta.env ?? {};

/** For people who work on the game the page's address goes before the build's settings. */
const parameters = new URLSearchParams(env.MODE === 'production' ? '' : globalThis.location?.search);

/** One of the values: that of `VITE_PLATFORM`, say, for the name "platform". */
function choice<T extends string>(name: string, values: Record<string, T>, usual: T): T {
  const value = (parameters.get(name) || env[`VITE_${name.toUpperCase()}`] || usual) as T;
  if (Object.values(values).includes(value)) return value;
  throw new Error(`there is no ${name} '${value}', only ${Object.values(values).join(', ')}`);
}

const server = (name: string): string => env[name] || env.VITE_SERVICES || '';

export const buildSettings = {
  choice,
  isDevelopment: env.MODE === 'development',
  /** Addresses of the maker's servers; an empty one means the server that the page comes from. */
  switchServer: server('VITE_SWITCH_SERVER'),
  overseasSwitchServer: server('VITE_OVERSEAS_SWITCH_SERVER'),
  purchaseServer: server('VITE_PURCHASE_SERVER'),
  saveServer: server('VITE_SAVE_SERVER'),
  feedServer: server('VITE_FEED_SERVER'),
  appServer: server('VITE_APP_SERVER'),
  subscribeServer: server('VITE_SUBSCRIBE_SERVER'),
  gameServer: server('VITE_GAME_SERVER'),
  fileServer: server('VITE_FILE_SERVER'),
  /** The edition's entry in the host's feed; the host gives it out. */
  feedContent: env.VITE_FEED_CONTENT || undefined,
  /** Ids of the message that reminds of idle rewards, by host; the hosts give them out. */
  reminders: { byteDance: env.VITE_BYTEDANCE_REMINDER ?? '', wechat: env.VITE_WECHAT_REMINDER ?? '' },
  /** The app's name in the store. */
  packageName: env.VITE_PACKAGE || 'com.gearages.game',
};
