import { engine } from '@/engine';
import type { BoxVideo, GameRecorder } from '@/platform/adapters/ImplodeManager';
import type { MetaH5Ad } from '@/platform/adapters/iOS233H5Manager';
import { showVideo } from './pages';
import type { StandInOptions } from './ShellStandIn';
import { wordsIn } from './texts';

type Handler = (result?: { code?: number }) => void;

const watch = async ({ page, language }: StandInOptions): Promise<boolean> =>
  page ? showVideo(page, wordsIn(language?.() ?? '')) : true;

/** The rewarded video of the Implode game box. */
export function boxVideo(options: StandInOptions): BoxVideo {
  const closed = new Set<Handler>();
  const completed = new Set<Handler>();
  const tell = (handlers: Set<Handler>, result?: { code: number }): void => {
    for (const handler of [...handlers]) handler(result);
  };
  return {
    onError: () => {},
    offError: () => {},
    onClose: (handler) => void closed.add(handler),
    offClose: (handler) => void closed.delete(handler),
    onCompleted: (handler) => void completed.add(handler),
    offCompleted: (handler) => void completed.delete(handler),
    load: async () => {},
    show: async () => void watch(options).then((isWatched) => tell(isWatched ? completed : closed, { code: 2002 })),
  };
}

/** Records nothing, and says what a recorder says. */
export function recorder(): GameRecorder {
  const stopped = new Set<(result?: { videoID?: string }) => void>();
  return {
    on: (_event, handler) => void stopped.add(handler),
    off: (_event, handler) => void stopped.delete(handler),
    start: () => {},
    stop: () => {
      for (const handler of [...stopped]) handler({ videoID: `video-${engine.host.now()}` });
    },
    publishVideo: ({ callback }) => callback(),
  };
}

/** The ad object of the 233 host: it reports a video's progress in numbers. */
export function metaH5Ad(options: StandInOptions): MetaH5Ad {
  return {
    isSupport: (_type, answer) => answer({ code: 0, data: 1 }),
    showAd: (_type, notice) => {
      const tell = (status: number): void => notice({ data: { status } });
      tell(0);
      void watch(options).then((isWatched) => {
        if (isWatched) tell(4);
        tell(1);
      });
    },
  };
}
