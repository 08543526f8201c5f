import { LogMgr, TimeUtils } from '@/framework';
import { FeedPlayableMgr } from '@/platform';
import { EvoluEventName, PlayerMgr } from '@/player';
import { BATTLE_SCENE, FeedBaseCtrl } from './FeedBaseCtrl';

/** On the hub: begins the battle that the feed has promised. */
export class FeedHomeCtrl extends FeedBaseCtrl {
  /** The main scene's component stays the one that everybody knows. */
  override onLoad(): void {
    this.sceneId = this.getLaunchSceneId();
  }

  /** The promised battle begins, and must not come again with the next hub. False when there is none. */
  keepPromise(): boolean {
    if (!FeedBaseCtrl.instance || !(this.getLaunchSceneId() >= 1)) return false;
    this.loadSceneSuccess();
    return true;
  }

  /** False when the player has come another way, or was there already. */
  enterFeedLaunchScene(): boolean {
    if (!this.keepPromise()) return false;
    const user = PlayerMgr.getInstance().getUserData();
    user.setGMLevel(user.getLevelMax());
    this.sendEvent(EvoluEventName.GameStart);
    FeedPlayableMgr.instance.sendUserData(BATTLE_SCENE, FeedBaseCtrl.contentID, TimeUtils.GetTimeBySecond(), (ok) =>
      LogMgr.getInstance().info(ok ? '发送直玩数据成功' : '发送直玩数据失败'),
    );
    return true;
  }
}
