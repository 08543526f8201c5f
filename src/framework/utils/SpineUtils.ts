import { type Skeleton, SpriteFrame } from '@/engine';
import { type Answer, answerDone, answerVia } from '../Answer';
import { ResourceMgr } from '../manager/ResourceMgr';

/** How much larger than the picture its part is, and where in it the picture's lower left corner lies; units. */
export interface PartFit {
  diffWidth?: number;
  diffHeight?: number;
  offsetX?: number;
  offsetY?: number;
}

export interface SpineInfo extends PartFit {
  imgbundle: string;
  imgPath: string;
}

/** Puppets whose parts show other pictures. A slot shows one picture at a time, so the attachment's name is not needed. */
export class SpineUtils {
  static changePartImgBundle(
    skeleton: Skeleton,
    slot: string,
    attachment: string,
    info: SpineInfo,
    answer?: Answer<void>,
  ): void {
    const wear = (frame: SpriteFrame): void => {
      if (skeleton.isValid) SpineUtils.changePartImgTexture(skeleton, slot, attachment, frame, info);
      answerDone(answer, undefined);
    };
    ResourceMgr.getInstance().loadSpriteframe(info.imgbundle, info.imgPath, answerVia(answer, wear));
  }

  static changePartImgTexture(
    skeleton: Skeleton,
    slot: string,
    _attachment: string,
    frame: SpriteFrame,
    fit: PartFit = {},
  ): void {
    skeleton.setPicture(slot, SpineUtils.CreateRegion(frame, fit));
  }

  /** The same picture with room around it. */
  static CreateRegion(frame: SpriteFrame, fit: PartFit): SpriteFrame {
    const { diffWidth = 0, diffHeight = 0, offsetX = 0, offsetY = 0 } = fit;
    const region = new SpriteFrame(frame.name);
    region.texture = frame.texture;
    region.width = frame.width + diffWidth;
    region.height = frame.height + diffHeight;
    if (!frame.place) return region;
    const { left, top, scale } = frame.place;
    region.place = {
      ...frame.place,
      width: region.width,
      height: region.height,
      left: left + offsetX * scale,
      top: top + (diffHeight - offsetY) * scale,
    };
    return region;
  }

  /** Plays only what lies between the two times of the present animation; seconds. */
  static setPlayFrame(skeleton: Skeleton, start: number, end: number): void {
    skeleton.setRange(start, end);
  }
}
