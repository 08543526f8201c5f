import type { SpriteFrame } from '@/engine';
import { type Answer, answerFail } from './Answer';
import type { LanguageType } from './Appcfg';
import { FrameworkText } from './texts';

/** The host's own log, where the host has one. */
export interface HostLog {
  log(text: string): void;
}

export interface PlatformQueries {
  readonly isEditor: boolean;
  readonly isWechat: boolean;
  readonly isByteDance: boolean;
  /** One analytics event; fire and forget. */
  track(eventKey: string, group: string, value: string, info?: string): void;
  remoteImage(url: string, answer: Answer<SpriteFrame>): void;
  /** Answers with null where there is none; the player is never asked to log in for it. */
  hostLog(answer: (log: HostLog | null) => void): void;
  restart(): void;
  exit(): void;
}

/** The copy of the records on the maker's server. */
export interface CloudSave {
  needSave(): boolean;
  get(key: string): string | null;
  save(key: string, text: string, callback?: (result?: unknown) => void): void;
}

/** What pays for a rewarded video instead of watching it. */
export interface AdTickets {
  hasPass(): boolean;
  count(): number;
  spend(count: number): void;
  /** For a video that was watched when nobody waited for its reward any more. */
  add(count: number): void;
  /** Marks the current reward as paid with a ticket, so that analytics leaves it out. */
  setPaidByTicket(on: boolean): void;
}

export interface PlayerQueries {
  abType(): string;
  dynamicAbType(): string;
  versionName(): string;
  addDiamonds(count: number): void;
}

/** The main scene, as the hubs of the worlds need it. */
export interface MainScene {
  /** 1 main, 2 block, 3 card, 4 goose. */
  enterWorld(id: number): void;
  hideLoading(): void;
  isFitHeight(): boolean;
}

/** The entry object of a world other than the main one. */
export interface WorldApp {
  preloadData(answer?: Answer<void>): void;
  /** Whoever fails tells the player why. */
  enter(onEntered: () => void, onExit: () => void, onFail?: () => void): void;
  exit(): void;
}

/** The entry object of a small game. */
export interface SubGameApp {
  enter_App(onEntered: () => void, onExit: (code: number) => void, standAlone?: boolean, onFail?: () => void): void;
  exit_App(code: number): void;
}

export interface Services {
  /** Shows a text to the player, translated, without asking for anything. */
  tip(text: string): void;
  /** Tells the player that something he asked for can't be loaded, or what to do about it. */
  notLoaded(): void;
  /** The fonts have to follow. */
  languageChanged(language: LanguageType): void;
  platform: PlatformQueries;
  cloud: CloudSave;
  /** `ok` is true with the text on success, false on a refusal, null when nothing answered. */
  httpGet(url: string, params: Record<string, string>, callback: (ok: boolean | null, text?: string) => void): void;
  /** Address of the server from which development builds read their tables. */
  tableServer: string;
  /** Who holds the rights in this edition. */
  rightsLine: string;
  /** Password of enciphered records. */
  recordPassword: string;
  tickets: AdTickets;
  /** Gives the goods of a purchase for which no screen waits any more; false when that isn't possible (yet). */
  deliver(productId: string): boolean;
  player: PlayerQueries;
  main: MainScene;
  games: { load(id: number): Promise<SubGameApp> };
}

/** What lower rooms ask of higher ones. The program fills it at start; until then nothing answers, harmlessly. */
export const services: Services = {
  tip: () => {},
  notLoaded: () => services.tip(FrameworkText.loadFailed),
  languageChanged: () => {},
  platform: {
    isEditor: false,
    isWechat: false,
    isByteDance: false,
    track: () => {},
    remoteImage: (url, answer) => answerFail(answer, `no remote pictures here: ${url}`),
    hostLog: (answer) => answer(null),
    restart: () => {},
    exit: () => {},
  },
  cloud: { needSave: () => false, get: () => null, save: (_key, _text, callback) => callback?.() },
  httpGet: (_url, _params, callback) => callback(null),
  tableServer: '',
  rightsLine: '',
  recordPassword: 'GEARED',
  tickets: { hasPass: () => false, count: () => 0, spend: () => {}, add: () => {}, setPaidByTicket: () => {} },
  deliver: () => false,
  player: { abType: () => 'C', dynamicAbType: () => 'C', versionName: () => '', addDiamonds: () => {} },
  main: { enterWorld: () => {}, hideLoading: () => {}, isFitHeight: () => false },
  games: { load: (id) => Promise.reject(new Error(`small game ${id} is not part of this build`)) },
};
