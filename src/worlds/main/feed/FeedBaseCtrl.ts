import { BaseCtrl, TimeUtils } from '@/framework';
import { AppName, buildSettings, FeedPlayableMgr, PlatformSetting } from '@/platform';

/** Editions with an entry in the host's feed. */
const IN_FEED = [AppName.Main, AppName.TALMI, AppName.BOVRA, AppName.PRESK];
/** The scene of the feed that is a battle. */
export const BATTLE_SCENE = 3;

/** Knows whether the feed has sent the player straight into a battle. One of them lives as long as the program. */
export class FeedBaseCtrl extends BaseCtrl {
  static instance: FeedBaseCtrl | undefined;
  /** 1 or more: into a scene; -1 when that has happened. */
  static FeedLaunchSceneId = BATTLE_SCENE;
  static contentID: string | undefined;
  sceneId = BATTLE_SCENE;

  static getFeedLaunchSceneId(): number {
    return FeedBaseCtrl.FeedLaunchSceneId;
  }

  static setFeedLaunchSceneId(id: number): void {
    FeedBaseCtrl.FeedLaunchSceneId = id;
  }

  override onLoad(): void {
    FeedBaseCtrl.instance = this;
    FeedBaseCtrl.FeedLaunchSceneId = FeedPlayableMgr.instance.getLaunchSceneId();
    const isInFeed = IN_FEED.includes(PlatformSetting.currentApp);
    FeedBaseCtrl.contentID = isInFeed ? buildSettings.feedContent : undefined;
  }

  getLaunchSceneId(): number {
    return FeedBaseCtrl.FeedLaunchSceneId;
  }

  setLaunchSceneId(id: number): void {
    FeedBaseCtrl.FeedLaunchSceneId = id;
  }

  loadSceneSuccess(): void {
    this.setLaunchSceneId(-1);
    FeedPlayableMgr.instance.loadSceneSuccess();
  }

  sendUserData(
    content: string | undefined = buildSettings.feedContent,
    scene = BATTLE_SCENE,
    cb?: (ok: boolean, result: boolean) => void,
  ): void {
    FeedPlayableMgr.instance.sendUserData(scene, content, TimeUtils.GetTimeBySecond(), cb);
  }
}
