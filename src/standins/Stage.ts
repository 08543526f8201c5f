import type { Host } from '@/engine';
import { ask, type Question, showToast, showVideo } from './pages';
import { type Say, type StandInText, wordsIn } from './texts';

/**
 * How the player, or the host, answers: a shown page decides, or one of these at once. 'twice' says yes and repeats it,
 * 'late' says it when the game has given up, 'broken' can't do it at all.
 */
export type Answering = 'ask' | 'yes' | 'no' | 'silent' | 'twice' | 'late' | 'broken';

export interface StandInOptions {
  /** Where to show videos and boxes. Without one the player says yes to everything. */
  page?: HTMLElement;
  /** The game's language. */
  language?: () => string;
  country?: string;
  video?: Answering;
  pay?: Answering;
  /** Everything else that a host is asked for. */
  host?: Answering;
}

/** Clock and network of whoever shows the stand-in: the game's own, or the page's around a finished game. */
export type Outside = Pick<
  Host,
  'now' | 'setTimeout' | 'setInterval' | 'clearInterval' | 'query' | 'language' | 'http'
>;

const REPEATED_AFTER = 200;
const LATE = 130_000;

type Show = (page: HTMLElement) => Promise<boolean>;

/** What all stand-ins share: a page above the game, and the faults that somebody wants to see. */
export class Stage {
  constructor(
    readonly options: StandInOptions,
    readonly outside: Outside,
  ) {}

  get say(): Say {
    return wordsIn(this.options.language?.() ?? '');
  }

  answering(what: 'video' | 'pay' | 'host'): Answering {
    return this.options[what] ?? (this.outside.query(what) as Answering | null) ?? 'ask';
  }

  /** Ends in `done` as often as the answer wants it, or in `fail`. */
  answer(
    what: 'video' | 'pay' | 'host',
    show: Show | null,
    done: (isYes: boolean) => void,
    fail = () => done(false),
  ): void {
    const how = this.answering(what);
    const { page } = this.options;
    const { outside } = this;
    if (how === 'silent') return;
    if (how === 'ask' && page && show) void show(page).then(done);
    else if (how === 'broken') outside.setTimeout(fail, 0);
    else outside.setTimeout(() => done(how !== 'no'), how === 'late' ? LATE : 0);
    if (how === 'twice') outside.setTimeout(() => done(true), REPEATED_AFTER);
  }

  /** True when it was watched to the end. */
  video(done: (isWatched: boolean) => void, fail?: () => void): void {
    this.answer('video', (page) => showVideo(page, this.say, this.outside), done, fail);
  }

  /** A question of the host to the player. */
  ask(question: Question, done: (isYes: boolean) => void, fail?: () => void, what: 'host' | 'pay' = 'host'): void {
    this.answer(what, (page) => ask(page, this.say, question), done, fail);
  }

  /** One of the host's own questions, with a picture of what is meant. */
  offer(text: StandInText, done: (isYes: boolean) => void, fail?: () => void): void {
    const { say } = this;
    this.ask({ title: say('hostAsks'), text: say(text), no: say('cancel'), yes: say('yes') }, done, fail);
  }

  toast(text: string, milliseconds: number): () => void {
    const { page } = this.options;
    return page ? showToast(page, this.say, this.outside, text, milliseconds) : () => {};
  }
}
