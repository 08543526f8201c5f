import { engine, type Host } from '@/engine';
import { answerService } from './answerService';
import { boxVideo, metaH5Ad, recorder } from './boxes';
import { ShellStandIn, type StandInOptions } from './ShellStandIn';

export type { Answering, StandInOptions } from './ShellStandIn';

const globals = globalThis as Record<string, unknown>;

/**
 * Puts a pretend host around a game that has none: the Android app, the game boxes, and the maker's servers where no
 * address is set. To be called after `engine.start`; a real host is left alone.
 */
export function installStandIns(options: StandInOptions = {}): void {
  if (globals.SdkManager && !(globals.SdkManager instanceof ShellStandIn)) return;
  answerRequests(engine.host);
  Object.assign(globals, {
    SdkManager: new ShellStandIn(options),
    implode: { createRewardedVideoAd: () => boxVideo(options) },
    ks: { getGameRecorder: recorder },
    MetaH5Ad: metaH5Ad(options),
  });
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
