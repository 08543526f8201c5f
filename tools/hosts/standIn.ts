import { http } from '@/host/http';
import { HOSTS } from '@/standins/registry';
import { Stage } from '@/standins/Stage';

declare const PLATFORM: keyof typeof HOSTS;

/** Around a finished game: the page's own clock, and the page as soon as there is one. */
const query = (name: string): string | null => new URLSearchParams(location.search).get(name);
const outside = {
  now: () => Date.now(),
  setTimeout: (job: () => void, wait: number) => window.setTimeout(job, wait),
  setInterval: (job: () => void, wait: number) => window.setInterval(job, wait),
  clearInterval: (id: number) => window.clearInterval(id),
  query,
  language: () => query('language') ?? navigator.language,
  http,
};
const options = {
  get page() {
    return document.getElementById('stage') ?? undefined;
  },
  language: () => query('language') ?? '',
};

Object.assign(window, HOSTS[PLATFORM]?.(new Stage(options, outside)));
