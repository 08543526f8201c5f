/*
 * Imitates several hosts' ways of showing a video on top of one stage: each function turns the
 * stage's answer into the events, callbacks or numbers of its host. Where a `fail` is passed, a
 * broken video is reported apart; where none is, it looks like a closed one.
 */
import type { BoxVideo, GameBoxHost } from '@/platform/adapters/ImplodeManager';
import type { IosShell } from '@/platform/adapters/IosManager';
import type { MetaH5Ad } from '@/platform/adapters/iOS233H5Manager';
import type { PageApi } from '@/platform/adapters/Platform4399Manager';
import type { PpxBridge } from '@/platform/adapters/PlatformPpxManager';
import { call } from './ShellStandIn';
import type { Stage } from './Stage';

type Handler = (result?: { code?: number }) => void;

/** The Implode game box: it tells a video that was watched from one that was closed. */
export function gameBox(stage: Stage): GameBoxHost {
  const error = new Set<Handler>();
  const closed = new Set<Handler>();
  const completed = new Set<Handler>();
  const tell = (handlers: Set<Handler>, result?: { code: number }): void => {
    // A copy, so handlers may take themselves off while being called.
    for (const handler of [...handlers]) handler(result);
  };
  const end = (isWatched: boolean): void => tell(isWatched ? completed : closed, { code: 2002 });
  const video: BoxVideo = {
    onError: (handler) => void error.add(handler),
    offError: (handler) => void error.delete(handler),
    onClose: (handler) => void closed.add(handler),
    offClose: (handler) => void closed.delete(handler),
    onCompleted: (handler) => void completed.add(handler),
    offCompleted: (handler) => void completed.delete(handler),
    load: async () => {},
    // The promise ends without waiting for the video; the handlers bring the outcome, and a broken
    // video calls only those for errors.
    show: async () => stage.video(end, () => tell(error)),
  };
  return { createRewardedVideoAd: () => video };
}

/** The ad object of the 233 host: it reports a video's progress in numbers. */
export function metaH5Ad(stage: Stage): MetaH5Ad {
  return {
    isSupport: (_type, answer) => answer({ code: 0, data: 1 }),
    showAd: (_type, notice) => {
      const tell = (status: number): void => notice({ data: { status } });
      const end = (isWatched: boolean): void => {
        // A watched video reports 0, 4, 1, one closed early 0, 1 and a broken one 0, -1. Since 1
        // ends both of the first two, only the 4 tells them apart.
        if (isWatched) tell(4);
        tell(1);
      };
      if (stage.answering('video') !== 'silent') tell(0);
      stage.video(end, () => tell(-1));
    },
  };
}

export function ppxBridge(stage: Stage): PpxBridge {
  return {
    call: () => (answer) =>
      stage.video(
        (isWatched) => answer(null, { status: isWatched ? 1 : 0 }),
        () => answer('no fill'),
      ),
  };
}

export function pageApi(stage: Stage): PageApi {
  return {
    playAd: (answer) => {
      // Comes before any outcome, because the stage answers later, by timer or page.
      if (stage.answering('video') !== 'silent') answer({ code: 10000 });
      stage.video((isWatched) => answer({ code: isWatched ? 10001 : 10010 }));
    },
  };
}

/** The iOS app around the game. */
export function iosShell(stage: Stage): IosShell {
  return {
    call: (method, path) => {
      if (method === 'showVideoAd:') stage.video((isWatched) => call(String(path), isWatched ? 1 : -1));
      // Shows nothing: without a page function 'ask' becomes a yes, so the path gets true unless
      // the host setting says otherwise.
      if (method === 'toAppStore:') stage.answer('host', null, (isYes) => call(String(path), isYes));
    },
  };
}
