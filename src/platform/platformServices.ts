/*
 * Builds the platform's share of the services that the framework calls. Most entries look up their
 * manager at the moment of the call, so building the object doesn't create the managers. The
 * platform flags are worked out at once, which is why the current platform has to be set
 * beforehand. Restart and exit go through a flush of the saved data first.
 */
import { engine, SpriteFrame } from '@/engine';
import { type Answer, answerDone, answerFail, CacheUtils, type Services, services } from '@/framework';
import { Platform } from './BasePlatform';
import { ServerDataMgr } from './cloud/ServerDataMgr';
import { HttpMgr } from './HttpMgr';
import { PlatformManager } from './PlatformManager';
import { runsOn } from './PlatformSetting';

/** What lower rooms ask of the platform. */
export function platformServices(): Pick<Services, 'platform' | 'httpGet' | 'cloud'> {
  const host = () => PlatformManager.getInstance();
  const cloud = () => ServerDataMgr.getInstance();
  return {
    platform: {
      ...services.platform,
      isEditor: runsOn(Platform.EDITOR),
      isWechat: runsOn(Platform.WECHAT),
      isByteDance: runsOn(Platform.BYTEDANCE),
      track: (...event) => host().youmengTrack(...event),
      hostLog: (answer) => host().hostLog(answer),
      remoteImage,
      restart: () => afterSaving(() => host().restart()),
      exit: () => afterSaving(() => host().exit()),
    },
    cloud: {
      needSave: () => cloud().getNeedSaveServer(),
      get: (key) => cloud().getDataByKey(key),
      save: (key, text, callback) => cloud().saveData(key, text, callback),
    },
    httpGet: (url, params, callback) => HttpMgr.getInstance().httpGet(url, params, callback),
  };
}

/** Some hosts end the game at once, and nothing that still waits would be written. */
function afterSaving(end: () => void): void {
  CacheUtils.flush();
  // `end` stands for both outcomes, so a failed write doesn't keep the game from closing.
  engine.host.storage.flush().then(end, end);
}

/** Players' portraits and other pictures that aren't part of the game. */
function remoteImage(url: string, answer: Answer<SpriteFrame>): void {
  // A host that can't load remote pictures gets a rejected promise, so the caller hears of it
  // through the same failing answer as a broken download.
  const load = engine.host.content.remote?.(url) ?? Promise.reject(new Error('no remote pictures here'));
  load.then(
    (texture) => {
      const { width, height } = texture;
      // The frame covers the whole texture: a picture of 64 by 64 gets x 0, y 0, w 64 and h 64,
      // with nothing trimmed.
      const place = { texture: 0, x: 0, y: 0, w: width, h: height, scale: 1, width, height, left: 0, top: 0 };
      answerDone(answer, Object.assign(new SpriteFrame(url, url, ''), { width, height, place, texture }));
    },
    (error) => answerFail(answer, String(error)),
  );
}
