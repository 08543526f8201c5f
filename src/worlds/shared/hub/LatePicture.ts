import { Sprite, SpriteFrame } from '@/engine';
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
    const isWanted = () => true;
    this.loadLasting(this.bundle, this.path, SpriteFrame, isWanted, (frame) => {
      sprite.frame = frame;
    });
  }
}
