import { engine, type Host } from '@/engine';
import { PlatformSetting } from '@/platform';
import { answerService } from './answerService';
import { HOSTS } from './registry';
import { Stage, type StandInOptions } from './Stage';

export type { Answering, StandInOptions } from './Stage';

const globals = globalThis as Record<string, unknown>;
const own = new Set<unknown>();

/**
 * Puts a pretend host around a game that has none, and the maker's servers where no address is set. To be called after
 * `engine.start`; a real host is left alone.
 */
export function installStandIns(options: StandInOptions = {}): void {
  const { host } = engine;
  const objects = HOSTS[PlatformSetting.currentPlatform]?.(new Stage(options, host)) ?? {};
  if (Object.keys(objects).some((name) => globals[name] && !own.has(globals[name]))) return;
  answerRequests(host);
  Object.assign(globals, objects);
  for (const object of Object.values(objects)) own.add(object);
}

/** Requests to the maker's servers have no address in front when the build names none. */
function answerRequests(host: Host): void {
  const http = host.http.bind(host);
  host.http = (request, done) => {
    const reply = answerService(request.url, request.body ?? '');
    if (reply) host.setTimeout(() => done({ status: 200, text: JSON.stringify(reply) }), 0);
    else http(request, done);
  };
}
