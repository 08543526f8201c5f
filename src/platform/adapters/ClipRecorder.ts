import { CacheUtils } from '@/framework';
import { silent } from '../PlatformAdapter';
import type { Clip, GameRecorder, MiniGameHost } from './MiniGameHost';

/** The recorded video that waits to be published. */
const VIDEO_ID = 'ovzmqvideoId';

/** Records the game, and publishes the last clip with the host's own recorder. */
export class ClipRecorder {
  private recorder: GameRecorder | undefined;

  constructor(private readonly host: () => MiniGameHost) {}

  start(): void {
    this.recorder = this.host().getGameRecorder?.();
    // Heard, and nothing more: a recording that fails has no clip when it stops.
    this.recorder?.on('start', silent);
    this.recorder?.on('error', silent);
    this.recorder?.start();
  }

  /** Answers with the clip's id; at once when nothing was recorded. */
  stop(cb?: (id?: string) => void): void {
    const { recorder } = this;
    if (!recorder) {
      cb?.();
      return;
    }
    const onStop = (clip?: Clip): void => {
      recorder.off('stop', onStop);
      if (!clip?.videoID) return;
      CacheUtils.saveData(VIDEO_ID, clip.videoID);
      cb?.(clip.videoID);
    };
    recorder.on('stop', onStop);
    recorder.stop();
  }

  publish(cb?: (message?: string) => void): void {
    const video = CacheUtils.getData(VIDEO_ID);
    if (!video) {
      cb?.('还没有分享的内容');
      return;
    }
    const callback = (error?: unknown): void => {
      if (error) return;
      CacheUtils.remove(VIDEO_ID);
      cb?.();
    };
    (this.recorder ?? this.host().getGameRecorder?.())?.publishVideo?.({ video, callback });
  }
}
