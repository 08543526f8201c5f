import { OVCMSingleBase } from '@/framework';
import { Platform } from '../BasePlatform';
import { buildSettings } from '../buildSettings';
import { HttpMgr } from '../HttpMgr';
import { runsOn } from '../PlatformSetting';

const FIRST_CITIES = ['北京', '上海', '广州', '深圳'];

/** Whether the player lives in one of the largest cities, by what the makers' server finds out about the address. */
export class CityMgr extends OVCMSingleBase {
  private readonly isWechat = runsOn(Platform.WECHAT);
  firstCity = this.isWechat ? FIRST_CITIES : [];
  isget = false;
  isFirstCity = true;

  constructor() {
    super();
    this.parseIp();
  }

  parseIp(): void {
    if (this.isWechat) return;
    HttpMgr.getInstance().httpGet(`${buildSettings.gameServer}/getIpInfo`, null, (ok, text = '') => {
      if (!ok) return;
      this.isget = true;
      if (this.firstCity.some((city) => text.includes(city))) this.isFirstCity = false;
    });
  }

  getIsFirstCity(): boolean {
    if (!this.isget) this.parseIp();
    return this.isFirstCity;
  }
}
