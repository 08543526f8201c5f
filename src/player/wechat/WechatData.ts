import { BaseData } from '@/framework';
import { GameConfig } from '../config/Config';

interface WechatState {
  openId: string;
  videos: number;
}

/** What is known of a player who came through an invitation; nobody reads the id in the storage. */
export class WechatData extends BaseData<WechatState> {
  gameKey = `${GameConfig.AppCacheName}WechatData`;
  override ecrypt = true;

  createData(): WechatState {
    return { openId: '', videos: 0 };
  }

  getOpenId(): string {
    return this.data.openId;
  }

  setOpenId(id: string): void {
    this.data.openId = id;
    this.saveData();
  }

  /** Answers with the new count. */
  addVideoCount(): number {
    this.data.videos++;
    this.saveData();
    return this.data.videos;
  }
}
