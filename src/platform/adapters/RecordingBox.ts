/*
 * Hands recording, stopping and sharing to one ClipRecorder per adapter, so that share publishes
 * from the same recorder that the other calls started and stopped.
 */
import { silent } from '../PlatformAdapter';
import { ClipRecorder } from './ClipRecorder';
import { GameBox } from './GameBox';
import type { MiniGameHost } from './MiniGameHost';

/** A host whose recorder films the game and publishes the clips itself. */
export abstract class RecordingBox extends GameBox {
  pauseRecord = silent;
  resumeRecord = silent;
  /**
   * This runs before the subclass's fields are set, hence a function and not the host itself.
   */
  private readonly recorder = new ClipRecorder(() => this.recordingHost());

  protected abstract recordingHost(): MiniGameHost;

  recordVideo(): void {
    this.recorder.start();
  }

  stopRecorderManager(_share: boolean, cb?: (path?: string) => void): void {
    this.recorder.stop(cb);
  }

  share(_value: unknown, cb?: (message?: string) => void): void {
    this.recorder.publish(cb);
  }
}
