/*
 * Keeps the state that hammer and body share in one object, with the enums for its values. The
 * control starts as AnyControl, and its getter and setter work on the public field without a
 * check.
 */
import { OVCMSingleBase } from '@/framework';

export enum EnumOpenControl {
  PlayerControl = 'PlayerControl',
  HopControl = 'HopControl',
  AnyControl = 'AnyControl',
}

export enum EnumMoveDir {
  UpDir = 'UpDir',
  DownDir = 'DownDir',
}

export enum EnumState {
  FloorState = 'FloorState',
  SkyState = 'SkyState',
}

export enum EnumGameState {
  GamePrepare,
  GameDoing,
  GamePause,
  GameEnd,
}

/** What hammer and body tell each other. */
export class CommonData extends OVCMSingleBase {
  /** The hammer has hold. */
  hopSupport = false;
  playSupport = false;
  openControl = EnumOpenControl.AnyControl;

  getOpenControl(): EnumOpenControl {
    return this.openControl;
  }

  setOpenControl(control: EnumOpenControl): void {
    this.openControl = control;
  }
}
