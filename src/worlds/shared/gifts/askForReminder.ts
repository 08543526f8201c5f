import { services } from '@/framework';
import { buildSettings, SubscribeManager } from '@/platform';
import { type GameTrackData, UseInfoKey } from '@/player';

enum Asked {
  Never,
  Once,
  /** WeChat has a second kind, for good. */
  Twice,
}

/** After a collection, hosts that can remind the player of the next one ask whether they may. One question at a time. */
export function askForReminder(track: GameTrackData): void {
  const { isByteDance, isWechat, isEditor } = services.platform;
  const asked = track.getTimeByKey(UseInfoKey.SunOffLine);
  const note = (state: Asked) => () => track.setTimeByKey(UseInfoKey.SunOffLine, state);
  if (asked === Asked.Never) {
    if (isEditor) note(Asked.Once)();
    else if (isByteDance || isWechat) {
      const { byteDance, wechat } = buildSettings.reminders;
      SubscribeManager.instance.openSubscribe([isByteDance ? byteDance : wechat], note(Asked.Once));
    }
  } else if (asked === Asked.Once && isWechat) SubscribeManager.instance.openSubscribeWechatVersion(note(Asked.Twice));
}
