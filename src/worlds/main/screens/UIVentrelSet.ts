import { Platform } from '@/platform';
import { edition, emVentrelUIID, PlayerMgr, UIID } from '@/player';
import { GameSettings } from '../../shared/settings/GameSettings';
import type { SettingsWorld } from '../../shared/settings/SettingsWorld';

const { BYTEDANCE, WEB_LINK, GOOGLE, EDITOR } = Platform;

const mainSettings: SettingsWorld = {
  get user() {
    return PlayerMgr.getInstance().getUserData();
  },
  get codes() {
    return PlayerMgr.getInstance().getExchangeCodeData();
  },
  get version() {
    const player = PlayerMgr.getInstance();
    const track = player.getTrackData();
    const name = edition.isGoogle() ? [] : [track.getVersionName()];
    return [`lv${track.getVersionConf()}`, ...name, player.getAbType()].join('_');
  },
  codeHosts: [BYTEDANCE, WEB_LINK],
  language: { hosts: [GOOGLE, EDITOR], screen: UIID.UIselectLang },
  testers: [emVentrelUIID.UIGMVentrel, 0],
  wipeHosts: [WEB_LINK],
};

/** The main world's settings. */
export class UIVentrelSet extends GameSettings {
  protected readonly world = mainSettings;
}
