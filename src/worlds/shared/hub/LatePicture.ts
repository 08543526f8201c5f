import { Sprite } from '@/engine';
import { BaseCtrl } from '@/framework';

/** A large picture in a panel that is hidden at first. The hub opens without it, and fetches it when it stands. */
export class LatePicture extends BaseCtrl {
  bundle!: string;
  path!: string;
  private isAsked = false;

  override onLoad(): void {
    this.fetch();
  }

  fetch(): void {
    if (this.isAsked) return;
    this.isAsked = true;
    const sprite = this.getComponent(Sprite)!;
    const done = (frame: Sprite['frame']): void => {
      sprite.frame = frame;
    };
    const fail = (): void => {
      this.isAsked = false;
    };
    this.loadSpriteFrame(this.bundle, this.path, { done, fail });
  }
}
